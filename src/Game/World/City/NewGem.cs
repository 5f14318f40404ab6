using System.Numerics;

namespace Quenmara;

/// <summary>A gem that was just made: it rises out of the mine, shines to be seen, and flies to the hero.</summary>
public sealed class NewGem : Node
{
    static readonly Clip appear = new("NewGemAppear", 1.5f)
    {
        Tracks =
        [
            new(Channel.Scale, [new(0, 0.2f, Ease.Over), new(0.45f, 1), new(1.5f, 1.06f)]),
            new(Channel.Y, [new(0, 60, Ease.Out), new(0.5f, 0)]),
            new("halo", Channel.Rotation, [new(0, 0, Ease.Line), new(1.5f, 60)]),
            new("halo", Channel.Alpha, [new(0, 0), new(0.5f, 1), new(1.2f, 1), new(1.5f, 0)]),
        ],
    };

    readonly Image newGemImage = new() { Place = new(30, 30, 140, 140) };
    readonly ClipPlayer newGemAnimator = new(appear);

    public NewGem()
    {
        Size = new(200, 200);
        Active = Touchable = false;
        var halo = new Image("Cards/Rays") { Place = new(-60, -60, 320, 320) };
        newGemAnimator.Parts["halo"] = halo;
        Children = [halo, newGemImage, newGemAnimator];
    }

    /// <summary>At a point of the stage; the flight ends at a node.</summary>
    public void Show(uint level, Vector2 at, Node end)
    {
        newGemImage.PictureName = $"UI/Gem{level}";
        Position = at - Size / 2;
        Active = true;
        newGemAnimator.Ended = () => this.FlyTo(end);
        newGemAnimator.Play("NewGemAppear");
    }
}
