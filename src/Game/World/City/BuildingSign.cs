/*
 * Shows either the level number or an arrow with sparks on a board beside a building. The
 * constructor builds all three children once, and Refresh only switches them and picks the board,
 * so it can be called again at any time.
 */
namespace Quenmara;

/// <summary>Stands beside a building and tells its level, or that it can be raised right now.</summary>
public sealed class BuildingSign : Button
{
    /// <summary>Levels that share one board; the boards get ever finer.</summary>
    const uint LevelsPerBoard = 8;

    const int BoardCount = 3;

    readonly Label level = new() { Floats = true, Style = Theme.Outlined(32), Align = TextAlign.Middle, Lines = 1, Place = new(4, 8, 64, 42) };
    readonly Image upgradeArrow = new("City/UpgradeArrow") { Floats = true, Place = new(15, 9, 42, 42), Children = [new Breathing()] };
    readonly Node upgradeParticles = new() { Floats = true, Children = [Spark(-12, -18, 42, 0), Spark(50, 22, 30, 0.8f)] };

    public BuildingSign()
    {
        Size = new(72, 70.6f);
        Pivot = new(0.5f, 1);
        Floats = true;
        Children = [level, upgradeArrow, upgradeParticles];
    }

    public void Refresh(uint levelValue, bool upgradePossible)
    {
        Active = levelValue > 0;
        level.Active = !upgradePossible;
        upgradeArrow.Active = upgradeParticles.Active = upgradePossible;
        // Must come before the board is worked out: at level 0 the unsigned levelValue - 1 would
        // wrap around to a huge number.
        if (!Active) return;
        level.Text = levelValue.ToString();
        // Levels 1 to 8 give board 0, 9 to 16 board 1, and from 17 on Min holds it at 2.
        string board = $"City/LevelSign{Math.Min((levelValue - 1) / LevelsPerBoard, BoardCount - 1)}";
        if (Look?.Normal != board) Look = new(board, board, Sink: 2);
    }

    /// <summary>It flashes up now and then.</summary>
    static Image Spark(float x, float y, float size, float delay)
    {
        const float Length = 2.4f;
        var twinkle = new ClipPlayer();
        var spark = new Image("City/Sparkle") { Place = new(x, y, size, size), Children = [twinkle] };
        // The last key, delay + 1.2, must fall within Length; the longest delay of 0.8 ends at 2.
        twinkle.Play(new Clip("Twinkle", Length, ClipEnd.Loop)
        {
            Tracks =
            [
                new(Channel.Scale, [new(delay, 0.3f), new(delay + 0.4f, 1), new(delay + 1.2f, 0.3f)]),
                new(Channel.Alpha, [new(delay, 0), new(delay + 0.4f, 1), new(delay + 1.2f, 0)]),
            ],
        });
        return spark;
    }
}
