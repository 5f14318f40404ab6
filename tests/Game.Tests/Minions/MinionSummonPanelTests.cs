/*
 * Drives the panel that shows summoned minions: its batches, its fading in, the layout of its
 * cards and its tutorial text. Open queues the minions in the summon manager first, then loads the
 * scene and waits for the panel. Touch clicks on it, and Cards reads what it holds at that moment.
 */
using System.Numerics;
using Quenmara.Engine;
using static Quenmara.MinionSummonManager;

namespace Quenmara.Tests;

public sealed class MinionSummonPanelTests : GameTest
{
    readonly PanelsSceneManager panels;

    public MinionSummonPanelTests()
    {
        OpenHub();
        panels = game.panelsSceneManager;
    }

    /// <summary>
    /// Searched anew at each use, so the count follows when the panel changes to the next batch.
    /// </summary>
    MinionSummonCard[] Cards => [.. panels.minionSummon.FindAll<MinionSummonCard>()];

    void Open(SummonTypeCategory category, uint count)
    {
        game.minionSummonManager.AddMinionsToSummon(SummonType.OneStar, count, category);
        panels.LoadScene(PanelsSceneManager.SceneType.MinionSummon);
        WaitFor(panels.minionSummon);
        host.Frame();
    }

    void Touch()
    {
        host.Click(new Vector2(400, 900));
        Frames(2);
    }

    [Fact]
    public void Many_minions_come_in_batches_until_a_touch_closes_the_panel()
    {
        Open(SummonTypeCategory.Multi, 17);
        Assert.Equal(15, Cards.Length);
        Touch();
        // A touch right after opening changes nothing; only after another 0.2 seconds does one
        // bring the next batch. Of 17 minions 15 come first, so 2 are left.
        Assert.Equal(15, Cards.Length); // meant for the screen before

        host.Run(0.2);
        Touch();
        Assert.Equal(2, Cards.Length);
        host.Run(0.2);
        host.Press(Key.Escape);
        Frames(3);
        Assert.False(panels.IsAnyPanelVisible());
    }

    [Fact]
    public void The_panel_comes_over_the_screen_without_a_flash()
    {
        host.FramesPerPicture = 1;
        game.minionSummonManager.AddMinionsToSummon(SummonType.OneStar, 3, SummonTypeCategory.Multi);
        panels.LoadScene(PanelsSceneManager.SceneType.MinionSummon);
        int before = Light();
        int[] lights = [.. Enumerable.Range(0, 12).Select(_ =>
        {
            host.Frame();
            return Light();
        })];
        // Without this a panel that never appears would pass as well, since equal values also
        // count as sorted in the next check.
        Assert.NotInRange(lights[^1], before - 20, before + 20);
        // Sorting by distance from the first light must change nothing. From 100, the row 90, 70,
        // 70, 40 passes, but 90, 70, 80 fails because the light came back.
        Assert.Equal(lights.OrderBy(light => Math.Abs(light - before)), lights); // further away from frame to frame

        int Light() => host.Pixel(20, 60).Green;
    }

    /// <summary>The rows, from above, by the number of their cards.</summary>
    [Theory]
    [InlineData(1u, "1")]
    [InlineData(5u, "5")]
    [InlineData(7u, "4 3")]
    [InlineData(9u, "3 3 3")]
    [InlineData(10u, "5 5")]
    [InlineData(13u, "5 5 3")]
    public void All_cards_have_room_beside_each_other(uint count, string rows)
    {
        Open(SummonTypeCategory.Multi, count);
        host.Run(3);
        Box[] places = [.. Cards.Select(card => card.StageBox)];
        // Cards with the same rounded Y form a row, and GroupBy keeps the order in which the rows
        // are first met. Seven cards in rows of four and three therefore read "4 3".
        Assert.Equal(rows, string.Join(' ', places.GroupBy(place => MathF.Round(place.Y)).Select(row => row.Count())));
        Assert.All(places, place => Assert.True(place.X > 0 && place.Y > 0 && place.X + place.Width < Stage.Size.X && place.Y + place.Height < 950));
    }

    [Fact]
    public void The_tutorial_presents_the_first_minions()
    {
        Open(SummonTypeCategory.Single, 1);
        Assert.DoesNotContain(game.languageManager.startingMinionsText, ShownTexts());
        host.Run(0.2);
        Touch();

        // Set before the panel opens; the first opening, without this advice and with a single
        // minion, must not show the text.
        game.player.currentAdvice = AdvisorManager.Advice.HeroCreated;
        Open(SummonTypeCategory.Multi, 5);
        Assert.Contains(game.languageManager.startingMinionsText, ShownTexts());
        Assert.Equal(5, Cards.Length);
    }
}
