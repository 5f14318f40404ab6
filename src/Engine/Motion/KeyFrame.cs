namespace Quenmara.Engine;

/// <summary>A value at a time, in seconds, and how it goes on from there.</summary>
public readonly record struct KeyFrame(float Time, float Value, Ease Ease = Ease.Soft);
