/*
 * Checks that in the show room keys start animations and change outfits as the buttons do, and
 * that Escape returns to the hub without leaving keyboard focus behind.
 */
using Quenmara.Engine;
using Quenmara.Tools;

namespace Quenmara.Tests;

public sealed class ShowRoomTests : GameTest
{
    [Fact]
    public void Keys_work_beside_the_buttons_and_lead_back()
    {
        var room = (ShowRoom)Screens.Open(host, run, nameof(ShowRoom));
        var figures = room.FindAll<SpineHero>().ToArray();
        Press("Victory");
        host.Type("d");
        // The key replaces the Victory just begun; each figure is asked for its own name of
        // Defeat.
        Assert.All(figures, figure => Assert.Equal(figure.GetAnimationName("Defeat"), figure.Playing(Figure.Body)));
        host.Type("s");
        Assert.Contains("Outfit 1", ShownTexts());
        Assert.Contains("Figures/torso_set001", figures[0].Worn);
        host.Press(Key.Escape);
        WaitFor(hub);
        Assert.Null(host.stage.keyboard.Focus);
    }
}
