namespace Quenmara.Engine;

/// <summary>A moment of a clip that somebody waits for.</summary>
public readonly record struct ClipEvent(float Time, int Number);
