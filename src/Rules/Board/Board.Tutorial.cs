namespace Quenmara;

public sealed partial class Board
{
    /// <summary>By <see cref="TutorialCombat"/>. None holds a ready line.</summary>
    static readonly SortedList<(uint x, uint y), Tile.Desc>?[] tutorialBoards =
    [
        null,
        Read("""
            4  3  1  0  2  3  4
            2  0  3  1  3  1  2
            4  1  4  2  1  4  0
            2  0  1  4  0  3  2
            3  2  0  2  1  0  3
            3  0  4  3  2  3  1
            1  4  0  1  3  4  3
            """),
        Read("""
            #  1  4  0  3  2  #
            4  0  3  1  1  4  4
            2  1  4  2  4  1  4
            4  3  3  0  3  3  0
            1  4  1  3  4  2  4
            3  2  4  2  1  0  2
            #  4  2  4  3  4  #
            """),
        Read("""
            4  3  0  0  1  4  1
            0  1  3  2  2  1  3
            0  3  4m 3  2m 2  4
            1  2  3b 0b 1b 2  1
            3  0  4m 2  4m 0  3
            3  2  1  4  1  3  1
            0  3  2  0  3  2  2
            """),
        Read("""
            1  4  1  0  3  1  4
            1  4  2  2  4  0  2
            0  2  #  #  #  3  2
            0  0  3  #  0  1  3
            2  3  1  3  3  0  1
            0  0  1  4  1  2  0
            2  2  0  1  1  3  1
            """),
    ];
}
