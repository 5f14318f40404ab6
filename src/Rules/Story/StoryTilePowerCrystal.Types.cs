/*
 * Lists five crystal colours in the gates' order; Count stays last.
 */
namespace Quenmara;

public sealed partial class StoryTilePowerCrystal
{
    public enum Type : byte { Red, Purple, Yellow, Green, Blue, Count }
}
