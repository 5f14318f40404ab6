/*
 * Lists the two kinds of fountain; Count, kept last, equals their number.
 */
namespace Quenmara;

public sealed partial class StoryTileFountain
{
    public enum Type : byte { IncrementFitness, RestoreMaxFitness, Count }
}
