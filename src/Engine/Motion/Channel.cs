namespace Quenmara.Engine;

/// <summary>
/// What a track moves, seen from where the node rests: X, Y and Rotation are added to it (rest 0), the others are
/// factors (rest 1). Scale is ScaleX and ScaleY at once; Fill is that of an <see cref="Image"/>.
/// </summary>
public enum Channel : byte { X, Y, Rotation, ScaleX, ScaleY, Alpha, Fill, Scale }
