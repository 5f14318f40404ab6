using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tests;

using static AdvisorManager.AdviceTrigger;
using static StoryInfo.ExtraRewardStatus;

public sealed class StoryScreenTests : StoryTest
{
    bool IsOpen<T>() where T : ViewPanel => host.stage.root.FindAll<T>().Single().IsOpen;

    /// <summary>All that lies between the bay and the green with the red gate.</summary>
    void ClearTheWood() => Clear((3, 2), (4, 3), (4, 5), (7, 7));

    [Fact]
    public void A_tap_moves_the_hero_but_neither_a_drag_nor_fog_does()
    {
        hand.Tap(Tile(2, 1));
        Frames(2);
        Assert.Equal((2, 1), storyInfo.currentStoryTile);

        var before = hand.PlaceOf(Tile(2, 1));
        hand.Drag(new(-200, 100));
        Assert.InRange(Vector2.Distance(before + new Vector2(-200, 100), hand.PlaceOf(Tile(2, 1))), 0, 2);
        Assert.Equal((2, 1), storyInfo.currentStoryTile);

        hand.Tap(Tile(4, 3)); // a crystal, guessed through thin fog
        Frames(1);
        Assert.Contains(game.languageManager.storyTileBlocked, ShownTexts());
        Assert.Equal((2, 1), storyInfo.currentStoryTile);
        Assert.Equal(0u, storyInfo.powerCrystalCount.Sum());
    }

    [Fact]
    public void An_enemys_head_belongs_to_him_and_the_ground_beside_it_does_not()
    {
        Clear((3, 2), (4, 3));
        var head = hand.PlaceOf(Tile(4, 5)) - new Vector2(0, 100);
        host.Click(head + new Vector2(70, 0));
        Frames(2);
        Assert.False(IsOpen<StoryCombatPanel>());
        host.Click(head);
        Frames(2);
        Assert.True(IsOpen<StoryCombatPanel>());
    }

    [Fact]
    public void The_map_stops_where_only_fog_would_show()
    {
        for (int i = 0; i < 12; i++) hand.Drag(new(700, 0));
        float end = hand.PlaceOf(Tile(0, 0)).X;
        Assert.InRange(end, Stage.Size.X / 2, Stage.Size.X + 400);
        hand.Drag(new(300, -60));
        Assert.InRange(hand.PlaceOf(Tile(0, 0)).X, end, end + 100);
        Assert.NotEqual(Stage.Size.Y / 2, hand.PlaceOf(Tile(0, 0)).Y); // the other direction still moves
    }

    [Fact]
    public void The_enemys_panel_goes_on_living_and_a_won_fight_pays_what_was_switched_on()
    {
        storyInfo.AddPowerCrystal(StoryTilePowerCrystal.Type.Purple);
        while (storyInfo.OnStartCombat(1, OpponentMinionCard.RankType.Easy)) { }
        Clear((3, 2), (4, 3));

        hand.Tap(Tile(4, 5));
        Frames(2);
        Assert.False(IsMapShown); // no advice may open over a panel
        Assert.False(hand.Story.storyCombatFightButton.Enabled);
        rehearsal.time.Skip(TimeSpan.FromHours(1));
        host.Run(1.5);
        Assert.True(hand.Story.storyCombatFightButton.Enabled);

        var statuses = new List<StoryInfo.ExtraRewardStatus>();
        for (int i = 0; i < 3; i++)
        {
            statuses.Add(storyInfo.extraRewards[(4, 5)][0]);
            host.Click(hand.Story.storyCombatExtraRewardButton);
        }
        Assert.Equal([On, Disabled, On], statuses);
        host.Click(hand.Story.storyCombatExtraRewardButton);

        Win(isWon: false);
        Assert.Contains(story.currentStoryTile, Tile(4, 5).GetNeighbors());
        uint tokens = player.skinToken;
        hand.Tap(Tile(4, 5));
        Frames(2);
        Win();
        Assert.Equal(((4, 5), tokens + 20, 0u), (storyInfo.currentStoryTile, player.skinToken, storyInfo.powerCrystalCount.Sum()));
    }

    [Fact]
    public void A_chest_gives_one_reward_and_only_to_those_who_choose()
    {
        ClearTheWood();
        hand.Tap(Tile(7, 9));
        Frames(2);
        Escape();
        Assert.False(Tile(7, 9).storyTileExtension!.completed);

        uint tokens = player.minionInfo.recruitToken;
        hand.Tap(Tile(7, 9));
        host.Run(0.5);
        var buttons = host.stage.root.FindAll<StoryChestPanel>().Single().storyChestRewardButton;
        host.stage.pointer.Press(buttons[0].StageBox.Middle);
        host.stage.pointer.Release(buttons[0].StageBox.Middle);
        host.stage.pointer.Press(buttons[1].StageBox.Middle);
        host.stage.pointer.Release(buttons[1].StageBox.Middle);
        Frames(3);
        Assert.Equal((tokens + 50, (7, 9)), (player.minionInfo.recruitToken, storyInfo.currentStoryTile));
        Assert.All(buttons, button => Assert.False(button.Enabled));
    }

    [Fact]
    public void Without_its_key_a_gate_stays_shut_and_the_hero_steps_beside_it()
    {
        ClearTheWood();
        hand.Tap(Tile(10, 8));
        Frames(3);
        Assert.Contains(game.languageManager.storyKeyNeeded[(int)StoryTileGate.Type.Red], ShownTexts());
        Assert.Contains(story.currentStoryTile, Tile(10, 8).GetNeighbors());
        Assert.True(Tile(10, 8).IsBlocking());
        Assert.False(hub.tabsSceneManager.IsAnyTabVisible());
    }

    [Fact]
    public void What_the_tutorial_waits_for_is_all_that_can_be_dealt_with()
    {
        ClearTheWood();
        game.advisorManager.expectedTriggerForStoryMap = Story_Gate;
        hand.Tap(Tile(7, 9));
        hand.Tap(Tile(8, 5));
        Frames(3);
        Assert.True(IsMapShown);
        Assert.NotEqual(Story_Enemy, game.advisorManager.currentTrigger);

        hand.Story.GetTileHandler((10, 8))!.tutorialPointer.Active = true;
        hand.Tap(Tile(10, 8));
        Frames(3);
        Assert.Equal(Story_Gate, game.advisorManager.currentTrigger);
        Assert.False(hand.Story.GetTileHandler((10, 8))!.tutorialPointer.Active);
    }

    [Fact]
    public void A_tile_lifted_over_a_mask_takes_the_tap()
    {
        var mask = new Blocker();
        game.panelsSceneManager.Add(mask);
        mask.Add(new Lift(hand.Story.GetTileHandler((3, 2))!));
        hand.Tap(Tile(3, 2));
        Frames(2);
        Assert.True(IsOpen<StoryCombatPanel>());
        mask.Destroy();
    }

    [Fact]
    public void A_rift_offers_to_be_skipped_once_and_the_next_one_follows()
    {
        storyInfo.CompleteIntro();
        storyInfo.riftInfo.triggerSkipRift = true; // the player has asked for it after a combat
        story.map!.isOver = true;
        hub.mainSceneManager.LoadScene(MainSceneManager.SceneType.Story);
        host.RunUntil(IsOpen<SkipRiftPanel>, "the offer");
        Escape();
        host.Run(0.5);
        Assert.False(IsOpen<SkipRiftPanel>());

        Press("Skip");
        host.Run(0.5);
        host.Click(host.stage.root.FindAll<SkipRiftPanel>().Single().FindAll<Button>().Last());
        host.RunUntil(() => game.gameSceneManager.IsRegionsVisible() || game.gameSceneManager.IsCityVisible(), "the way out");
        OpenStory();
        Assert.Equal(1u, story.map!.rift);
    }

    [Fact]
    public void The_quest_shows_as_long_as_there_is_one()
    {
        Assert.True(hand.Story.storyQuestPanel.Active);
        storyInfo.currentStoryQuest = new(StoryQuest.Id.Chapter1_AncientTablet);
        hand.Story.UpdateStoryQuest();
        Assert.Contains(game.languageManager.storyQuestDescriptions[1].TrimEnd('.'), ShownTexts());
        storyInfo.currentStoryQuest = new(StoryQuest.Id.Count);
        hand.Story.UpdateStoryQuest();
        Assert.False(hand.Story.storyQuestPanel.Active);
    }
}
