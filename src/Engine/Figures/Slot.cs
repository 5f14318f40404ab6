namespace Quenmara.Engine;

/// <summary>A place for one drawing. It shows the same picture always, or else what the figure wears there.</summary>
readonly record struct Slot(string Name, int Bone, Picture? Picture, bool IsDressed);
