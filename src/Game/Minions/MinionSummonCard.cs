/*
 * Builds one summoned card from two sides that lie on each other, and plays its entrance as a
 * single clip. The constructor picks the pictures by element and star count and names both sides
 * for the animator. AppearSingle and AppearMulti differ only in the start, depth and slowness that
 * they hand to Appear.
 */
namespace Quenmara;

/// <summary>A summoned minion: its card comes face down and turns over.</summary>
public sealed class MinionSummonCard : Node
{
    const float FlightSeconds = 0.3f, TurnSeconds = 0.15f;

    /// <summary>Among many, each card follows the one before.</summary>
    const float SecondsBetweenCards = 0.06f;

    readonly Node front, back;
    readonly ClipPlayer animator = new();

    public MinionSummonCard(LanguageManager texts, PlayerMinionCard.Type type, float scale)
    {
        var desc = PlayerMinionPool.CardDescs[(int)type];
        // The node takes the scaled size, so that the rows around it leave the right room.
        Size = MinionCardFace.CardSize * scale;
        Children =
        [
            back = Side(scale, new Image($"Cards/Back{desc.elementType}") { Size = MinionCardFace.CardSize }),
            front = Side(
                scale,
                new Image("Cards/Glow") { Place = new(-20, -20, 240, 304) },
                new Image($"Dynamic/CardAvatar{type}") { Place = new(12, 12, 176, 176) },
                new Image($"Cards/Frame{desc.elementType}") { Size = MinionCardFace.CardSize },
                new Image { PictureName = MinionCardFace.GetCrown(desc.starCount), Place = new(-20, -30, 240, 300) },
                new Image($"Cards/Stars{desc.starCount}") { Place = new(14, 162, 172, 43) },
                new Label(texts.minionNames[(int)type]) { Style = Theme.Outlined(36), Align = TextAlign.Middle, Lines = 1, Place = new(18, 204, 164, 52) }),
            animator,
        ];
        // These names must match those of the ScaleX tracks in Appear, or the card would not turn
        // over.
        animator.Parts["front"] = front;
        animator.Parts["back"] = back;
    }

    /// <summary>
    /// A side keeps its unscaled size and is scaled about its middle, so it must be shifted by half
    /// the growth. At scale 1.6 that is 0.3 of the width, and the side then covers exactly 0 to 1.6
    /// widths.
    /// </summary>
    static Kept Side(float scale, params Node[] content) => new()
    {
        Size = MinionCardFace.CardSize, Position = MinionCardFace.CardSize * (scale - 1) / 2, Scale = scale, Children = content,
    };

    /// <summary>A single one rises slowly from below.</summary>
    public void AppearSingle() => animator.Play(Appear("MinionSummonCardAppearSingle", 0.1f, 420, 2));

    /// <summary>
    /// Place counts from zero: the first card starts at once, the sixth after 5 * 0.06 = 0.3
    /// seconds.
    /// </summary>
    public void AppearMulti(int place) => animator.Play(Appear("MinionSummonCardAppearMulti", place * SecondsBetweenCards, 90, 1));

    static Clip Appear(string name, float start, float depth, float slowness)
    {
        // Each phase begins where the last one ends. A single card starts at 0.1, lands at 0.7,
        // stands edge on at 1.0 and is open at 1.42 seconds. The back reaches zero width at the
        // moment when the front begins to widen from zero, which makes two flat pictures look like
        // one turning card.
        float landed = start + FlightSeconds * slowness, edgeOn = landed + TurnSeconds * slowness, open = edgeOn + TurnSeconds * slowness * 1.4f;
        return new(name, open)
        {
            Tracks =
            [
                new(Channel.Y, [new(start, depth, Ease.Out), new(landed, 0)]),
                new(Channel.Scale, [new(start, 0.4f, Ease.Out), new(landed, 1)]),
                new(Channel.Alpha, [new(start, 0, Ease.Out), new(start + 0.1f, 1)]),
                new("back", Channel.ScaleX, [new(landed, 1, Ease.In), new(edgeOn, 0)]),
                new("front", Channel.ScaleX, [new(edgeOn, 0, Ease.Over), new(open, 1)]),
            ],
        };
    }
}
