using System.Numerics;

namespace Quenmara.Engine;

/// <summary>Moves what hangs on it around its pivot, together with its parent. Parents stand before their children; the first ones have none, -1.</summary>
readonly record struct Bone(int Parent, Vector2 Pivot);
