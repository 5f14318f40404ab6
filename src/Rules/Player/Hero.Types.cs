/*
 * Race and sex are cast from loaded numbers, so their order matters.
 */
namespace Quenmara;

public partial class Hero
{
    public enum Race : byte { Lowlanders, Seaborn, Untamed, Count }

    public enum Sex : byte { Man, Woman, Count }
}
