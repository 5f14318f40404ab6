namespace Quenmara.Engine;

/// <summary>
/// The pictures of a button. Without one for the disabled state it turns grey. Pressed, the content sinks by so much.
/// </summary>
public sealed record ButtonLook(string Normal, string Pressed, string? Disabled = null, Slice Slice = default, float Sink = 5);
