/*
 * Spreads the loose gems, one GemDraggable per level, evenly around a ring and turns drops on it
 * into calls on the screen. Two drop places are nested: the outer one fills the circle and takes
 * items that hold a gem, the inner one takes gems below the highest level, since those have a next
 * level to become. Show redraws counts, focus and the middle from what the screen passes in;
 * nothing about the choice is kept here.
 */
namespace Quenmara;

/// <summary>All loose gems in a ring. Its middle takes a gem to be merged, the whole circle an item to be freed of its gems.</summary>
public sealed class GemCircle : Node
{
    const float Side = 622, RingRadius = 233;

    readonly Image chosen = new() { Place = new(247, 237, 128, 128) };
    readonly Label boost = new() { Style = Theme.Outlined(34) with { Colour = Theme.Gold }, Align = TextAlign.Middle, Lines = 1, Place = new(231, 358, 160, 46) };

    /// <summary>From level 1 on.</summary>
    public readonly GemDraggable[] gems;

    public GemCircle(HeroProfileGems screen)
    {
        Place = new(72, 226, Side, Side);
        gems = [.. Enumerable.Range(0, (int)Player.GemLevelCount).Select(place => CreateGem(screen, place))];
        Children =
        [
            new DropPlace
            {
                Fills = true, Takes = thing => thing is DraggableItem { item: var item } && item.HasAnyGem(), Dropped = thing => screen.OnRemoveGem(((DraggableItem)thing).item),
                Glow = new Glow("Hero/GemFocus") { Slice = Slice.None },
                Children =
                [
                    new Image("Hero/GemCircle") { Fills = true },
                    new DropPlace
                    {
                        Place = new(201, 200, 220, 220), Takes = thing => thing is GemDraggable { level: < Player.GemLevelCount },
                        Dropped = thing => screen.OnUpgradeGem(((GemDraggable)thing).level),
                        Glow = new Glow("Hero/GemFocus") { Slice = Slice.None },
                    },
                    chosen, boost, .. gems,
                ],
            },
        ];
    }

    /// <summary>Clockwise, the first one at the top.</summary>
    static GemDraggable CreateGem(HeroProfileGems screen, int place)
    {
        // SinCos returns the sine first, so x runs to the right and y upwards from the middle, and
        // y is subtracted because positions count downwards. Place 0 has sine 0 and cosine 1,
        // which puts level 1 at (311, 78), the top of the ring.
        var (x, y) = MathF.SinCos(place * MathF.Tau / Player.GemLevelCount);
        return new((uint)place + 1, new(Side / 2 + x * RingRadius, Side / 2 - y * RingRadius))
        {
            Touched = screen.OnGemTouched, Tapped = screen.OnGemTapped, PickedUp = screen.OnGemSeen, MayBeCarried = () => !screen.IsChoosing,
        };
    }

    public void Show(Player player, uint focusedLevel, bool blinks)
    {
        foreach (var gem in gems)
        {
            gem.Show(player.gems[gem.level - 1], gem.level == focusedLevel, player.newElement.gemLevels.Contains((byte)gem.level));
            // A level with no loose gems stays still, because tapping it could not complete an
            // insertion.
            gem.Blinks = blinks && player.gems[gem.level - 1] > 0;
        }
        chosen.PictureName = focusedLevel > 0 ? Gem.GetPicture(focusedLevel) : null;
        boost.Text = focusedLevel > 0 ? $"+{Player.GetGemBoost(focusedLevel)}%" : "";
    }
}
