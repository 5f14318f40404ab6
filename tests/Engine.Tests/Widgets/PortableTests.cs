/*
 * Checks picking a thing out of a scrolling list and dropping it on a place that takes it. The
 * list holds two cards and a tall node, which gives it something to scroll; the place takes just
 * the first card and writes what it gets into taken. Pull presses and moves but keeps holding, so
 * that a test can look at the carried state before it releases, lets go or hides the list.
 */
using System.Numerics;
using Quenmara.Engine;
using SkiaSharp;

namespace Quenmara.Tests;

public sealed class PortableTests : StageTest
{
    sealed class Card : Portable
    {
        public int Clicks { get; private set; }

        public override void OnPointerClick(PointerEvent e) => Clicks++;

        protected override void Draw(Painter painter) => painter.Fill(new(0, 0, Width, Height), SKColors.Red);
    }

    readonly List<Node> taken = [];
    readonly Card card = new() { Size = new(100, 100) }, other = new() { Size = new(100, 100) };
    readonly ScrollView list;
    readonly DropPlace place;

    public PortableTests()
    {
        list = new() { Place = new(100, 100, 100, 300), Content = new Column { Children = [card, other, new Node { Size = new(100, 900) }] } };
        place = new() { Place = new(600, 100, 300, 300), Takes = thing => thing == card, Dropped = taken.Add, Glow = new Node { Fills = true } };
        host.stage.root.Children = [list, place];
        host.Frame();
    }

    [Fact]
    public void What_is_dropped_where_it_fits_is_taken_and_the_place_has_glowed()
    {
        Pull(new(150, 150), new(700, 160));
        Assert.True(card.IsCarried && place.Glow!.Active);
        Assert.Equal(1, place.Glow.Alpha);
        Assert.Equal(SKColors.Red, ColourAt(700, 160));
        Assert.NotEqual(SKColors.Red, ColourAt(150, 150)); // pale

        host.stage.pointer.Release(new(700, 160));
        host.Frame();
        Assert.Equal([card], taken);
        Assert.Equal((false, false, 0), (card.IsCarried, place.Glow.Active, card.Clicks));
        // The drop is merely told to the place: the card still stands in the list, in its full
        // colour again.
        Assert.Equal(SKColors.Red, ColourAt(150, 150));
    }

    [Fact]
    public void A_place_within_another_leaves_to_it_what_it_does_not_take()
    {
        // Covers the whole outer place and lies above it, so the drop meets this one first, is
        // refused and goes on to the parent.
        place.Children = [new DropPlace { Size = place.Size, Takes = thing => thing == other, Dropped = _ => Assert.Fail("not meant for it") }];
        host.Drag(new(150, 150), new(700, 160));
        Assert.Equal([card], taken);
    }

    [Fact]
    public void What_is_carried_when_the_game_is_left_drops_nowhere()
    {
        Pull(new(150, 150), new(700, 160));
        // The carry ends here, so the release that follows over a fitting place must neither drop
        // nor click.
        host.stage.pointer.LetGo();
        host.stage.pointer.Release(new(700, 160));
        host.Run(0.5);
        Assert.Equal((0, false, 0), (taken.Count, card.IsCarried, card.Clicks));
    }

    [Fact]
    public void A_place_glows_weakly_until_the_thing_is_over_it()
    {
        // x = 500 is short of the place, which begins at 600.
        Pull(new(150, 150), new(500, 160));
        Assert.True(place.Glow!.Active);
        Assert.InRange(place.Glow.Alpha, 0.1f, 0.9f);
        host.stage.pointer.Move(new(700, 160));
        host.Frame();
        Assert.Equal(1, place.Glow.Alpha);
        host.stage.pointer.Move(new(500, 500));
        host.Frame();
        Assert.InRange(place.Glow.Alpha, 0.1f, 0.9f);
    }

    [Fact]
    public void What_nobody_takes_flies_back()
    {
        // Takes hold of the second card, at 200 to 300 down, which the place refuses.
        Pull(new(150, 250), new(700, 260));
        Assert.False(place.Glow!.Active);
        host.stage.pointer.Release(new(700, 260));
        host.Run(0.1);
        // Halfway between (700, 260) and (150, 250). The card reaches 50 to each side of its
        // middle, so the flight need not be there to the unit.
        Assert.Equal(SKColors.Red, ColourAt(425, 255)); // half the way
        host.Run(0.2);
        Assert.Equal(SKColors.Red, ColourAt(150, 250));
        Assert.Empty(taken);
    }

    /// <summary>
    /// The list lies at 100 to 200 across, so 80 to the left leads out of it and 80 up runs along
    /// it. Each row expects either a carry or a scroll, not both, and no click.
    /// </summary>
    [Theory]
    [InlineData(0, 80, 0, true)]  // out of the list, as quick as may be
    [InlineData(0, 0, 80, false)] // along it: scrolls
    [InlineData(0.2, 0, 80, true)] // along it, after a moment of holding
    public void A_pull_picks_up_or_scrolls(double heldFor, float x, float y, bool picksUp)
    {
        host.stage.pointer.Press(new(150, 150));
        host.Frame();
        host.Run(heldFor);
        host.stage.pointer.Move(new(150 - x, 150 - y));
        host.Frame();
        Assert.Equal((picksUp, !picksUp), (card.IsCarried, list.Offset > 0));
        host.stage.pointer.Release(new(150 - x, 150 - y));
        host.Frame();
        Assert.Equal(0, card.Clicks);
    }

    [Fact]
    public void What_leaves_the_screen_is_carried_no_longer()
    {
        Pull(new(150, 150), new(700, 160));
        // Hides the list while its card is carried elsewhere, which has to end the carry.
        list.Active = false;
        host.Frame();
        Assert.False(card.IsCarried);
        host.stage.pointer.Release(new(700, 160));
        host.Frame();
        Assert.Empty(taken);
    }

    void Pull(Vector2 from, Vector2 to)
    {
        host.stage.pointer.Press(from);
        host.Frame();
        host.stage.pointer.Move(to);
        host.Frame();
        host.Frame();
    }

    SKColor ColourAt(int x, int y)
    {
        host.Draw();
        return host.Pixel(x, y);
    }
}
