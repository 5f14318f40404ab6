/*
 * Gives filmed screens something to show by acting on them through the rehearsal's host. Play
 * looks the name up and runs one pass of its hand; the caller repeats it, so a pass has to leave
 * the screen fit for the next or restore what it needs at its start. Most hands alternate an input
 * with a stretch of running time in which the answer can be seen. What a pass uses up, such as
 * spins, gems or stored goods, it grants again itself.
 */
using Quenmara.Engine;

namespace Quenmara.Tools;

using Tab = TabsSceneManager.SceneType;
using View = MainSceneManager.SceneType;

/// <summary>
/// Who plays on a screen while it is filmed. A screen gets its hand here: it clicks, drags and types on the rehearsal's
/// host like a person, and begins again until the film is full. A screen without one is only watched.
/// </summary>
public static class Hands
{
    /// <summary>
    /// The keys are the names under which screens are opened, and each action is a single pass, not
    /// a loop.
    /// </summary>
    static readonly Dictionary<string, Action<Rehearsal>> hands = new()
    {
        [CombatScreens.Combat] = Fight,
        [CombatScreens.Selection] = PlayUltimate,
        [nameof(View.City)] = LookIntoQuests,
        [CityScreens.Sawmill] = RaiseBuilding,
        [nameof(View.Regions)] = CollectPoints,
        [RegionsScreens.Wheel] = TurnWheel,
        [nameof(View.Story)] = WalkAbout,
        [nameof(Tab.HeroCreation)] = ChooseLooks,
        [HeroScreens.Comparison] = ChangeClothes,
        [HeroScreens.Gem] = CarryGem,
        [HeroScreens.Upgrade] = MergeGems,
        [MinionScreens.Change] = ExchangeMinions,
        [MinionScreens.LevelUp] = FeedMinion,
        [nameof(Tab.Skins)] = TurnCarousel,
        [nameof(Tab.LobbyCombat)] = PointAtDifficulties,
        [RegionsScreens.War] = WatchCeremony,
        [nameof(Tab.DailyRewardStreak)] = ClaimReward,
        [SummonScreens.Many] = SummonOn,
    };

    /// <summary>The screens that have a hand.</summary>
    public static IEnumerable<string> Names => hands.Keys;

    /// <summary>Plays for a while on the screen, which stands.</summary>
    public static void Play(Rehearsal rehearsal, string name)
    {
        // Without a hand one frame still goes by, so time moves on for a film that waits for its
        // next picture.
        if (hands.TryGetValue(name, out var play)) play(rehearsal);
        else rehearsal.host.Frame();
    }

    static void Fight(Rehearsal rehearsal)
    {
        // Act does at most one thing and nothing when none is due, so a frame follows each time.
        // The hand is new on every call and carries no choice over.
        new FightHand(rehearsal.run).Act();
        rehearsal.host.Frame();
    }

    /// <summary>On the first minion that stands there, if it can still be played; then the round goes on.</summary>
    static void PlayUltimate(Rehearsal rehearsal)
    {
        var combat = rehearsal.game.gameSceneManager.matchThreeCombat;
        // Needs an open offer, a ready ultimate and none played so far; otherwise the pass is an
        // ordinary step of the fight.
        if (combat.offer.MayChoose && combat.FindAll<CombatUltimate>().FirstOrDefault(ultimate => ultimate.IsReady) is { } ultimate && rehearsal.game.combatManager.playedUltimate == Item.Ultimate.None)
        {
            rehearsal.host.Click(ultimate);
            rehearsal.host.Run(0.5);
            // The ultimate is chosen first and its target second. First throws when no field is
            // taken, so a minion must stand somewhere.
            rehearsal.host.Click(combat.lanes.combatFields.First(field => field.IsTaken));
            rehearsal.host.Run(0.5);
        }
        Fight(rehearsal);
    }

    static void LookIntoQuests(Rehearsal rehearsal)
    {
        rehearsal.host.Click(rehearsal.hub.view.quests);
        rehearsal.host.Run(0.6);
        // Escape leaves the quests again, so that the next pass can click the same button.
        rehearsal.host.Press(Key.Escape);
        rehearsal.host.Run(0.6);
    }

    static void CollectPoints(Rehearsal rehearsal)
    {
        var regions = rehearsal.hub.mainSceneManager.regions;
        // An hour is skipped in each pass so that points gather; First relies on at least one
        // collect button being active afterwards.
        rehearsal.time.Skip(TimeSpan.FromHours(1));
        rehearsal.host.Run(1.2);
        rehearsal.host.Click(regions.view.marks.First(marks => marks.vpCollectButton.Active).vpCollectButton);
        rehearsal.host.Run(1.5);
    }

    static void TurnWheel(Rehearsal rehearsal)
    {
        var wheel = rehearsal.hub.mainSceneManager.regions.wheel;
        // Every pass brings its own spin, so the wheel can be turned however often the film asks.
        rehearsal.game.player.playerWorld.GrantVpWheelSpin();
        rehearsal.host.Run(0.2);
        rehearsal.host.Click(wheel.spinButton);
        // Waits for the wheel itself and not for a fixed time, so the next pass does not click
        // while it still turns.
        rehearsal.host.RunUntil(() => !wheel.IsSpinning, "the arrow rests");
    }

    static void WatchCeremony(Rehearsal rehearsal)
    {
        RegionsScreens.ShowSummary(rehearsal.hub.mainSceneManager.regions, day: 4);
        rehearsal.host.Run(4);
    }

    static void WalkAbout(Rehearsal rehearsal)
    {
        var (host, story) = (rehearsal.host, rehearsal.game.storyManager);
        var hand = new StoryHand(host, rehearsal.run);
        // Takes a neighbour that is accessible and carries no extension, so the walk does not run
        // into an enemy on the way. First throws if no neighbour is free.
        hand.Tap(story.currentStoryTile!.GetNeighbors().First(tile => tile is { accessible: true, storyTileExtension: null }));
        host.Run(0.6);
        // Then the pointer drags 400 to the left and 100 up across the map.
        host.Drag(new(1200, 500), new(800, 400));
        host.Run(0.6);
    }

    static void ChooseLooks(Rehearsal rehearsal)
    {
        // The filter runs lazily, so each choice is tested just before its turn, after the clicks
        // on those before it.
        foreach (var choice in rehearsal.hub.FindAll<LookChoice>().Where(choice => choice.ActiveInTree))
        {
            rehearsal.host.Click(choice);
            rehearsal.host.Run(0.4);
        }
    }

    static void ChangeClothes(Rehearsal rehearsal)
    {
        var inventory = rehearsal.hub.tabsSceneManager.heroProfileInventory;
        // FirstTile is asked for anew at each step, because the bag may have another first tile
        // once an item was carried off.
        Carry(rehearsal.host, inventory.inventoryPanel.FirstTile!, inventory.Find<EquipmentPanel>()!);
        Carry(rehearsal.host, inventory.inventoryPanel.FirstTile!, inventory.exitHeroProfileButton); // nobody takes it there
        rehearsal.host.Click(inventory.inventoryPanel.FirstTile!);
        rehearsal.host.Run(0.4);
    }

    static void CarryGem(Rehearsal rehearsal)
    {
        var gems = rehearsal.hub.tabsSceneManager.heroProfileGems;
        Carry(rehearsal.host, gems.gems[3], gems.equipmentPanel[(int)Item.Slot.Ring]);
        rehearsal.host.Click(gems.gemElements[0]);
        rehearsal.host.Run(0.4);
    }

    static void MergeGems(Rehearsal rehearsal)
    {
        var gems = rehearsal.hub.tabsSceneManager.heroProfileGems;
        // The screen opens with the confirmation already up, and a former pass may have left
        // something there too, so it is closed first.
        gems.OnExitConfirmationPanelButton();
        rehearsal.host.Run(0.3);
        // Index 0 holds the gems of level 1, as in HeroScreens.Equip. The number is set, not
        // added, so each pass starts with just enough for one upgrade.
        rehearsal.game.player.gems[0] = Player.GemsNeededForUpgrade;
        FillStorages(rehearsal);
        gems.OnUpgradeGem(1);
        rehearsal.host.Run(0.4);
        // The last active gold button is taken, as others may lie in the tree before it.
        rehearsal.host.Click(gems.FindAll<Button>().Last(button => button.ActiveInTree && button.Look == Theme.GoldButton));
        rehearsal.host.Run(1.4);
    }

    static void RaiseBuilding(Rehearsal rehearsal)
    {
        var details = rehearsal.hub.mainSceneManager.city.details;
        FillStorages(rehearsal);
        // The storages were filled behind the view's back, so the details are redrawn before their
        // build button is clicked.
        details.Redraw(rehearsal.game.rules.clock.CurrentDateTime);
        rehearsal.host.Run(0.2);
        rehearsal.host.Click(details.cityDetailsBuildButton);
        rehearsal.host.Run(1.2);
    }

    static void FillStorages(Rehearsal rehearsal)
    {
        foreach (var storage in rehearsal.game.player.playerWorld.storages) storage.currentCapacity = storage.maxCapacity;
    }

    static void ClaimReward(Rehearsal rehearsal)
    {
        // Clicks only a step that is visible and claimable; once none is left, the pass just lets
        // time go by.
        if (rehearsal.hub.tabsSceneManager.FindAll<RewardStep>().FirstOrDefault(step => step.ActiveInTree && step.IsClaimable) is { } step) rehearsal.host.Click(step.Find<Button>()!);
        rehearsal.host.Run(1.5);
    }

    static void SummonOn(Rehearsal rehearsal)
    {
        SummonScreens.Summon(rehearsal.game.minionSummonManager, SummonScreens.Many);
        rehearsal.host.Click(Stage.Size / 2);
        rehearsal.host.Run(1.6);
    }

    static void ExchangeMinions(Rehearsal rehearsal)
    {
        var minions = rehearsal.hub.tabsSceneManager.heroProfileMinions;
        // Shows both ways to exchange: first by dragging the pool's first minion onto the hand's
        // last, then by clicking one in the hand and one in the pool. The tiles are fetched anew
        // each time, since an exchange may change them.
        Carry(rehearsal.host, MinionScreens.Tiles(minions.minionsPool)[0], MinionScreens.Tiles(minions.minionsHand)[^1]);
        rehearsal.host.Click(MinionScreens.Tiles(minions.minionsHand)[0]);
        rehearsal.host.Run(0.4);
        rehearsal.host.Click(MinionScreens.Tiles(minions.minionsPool)[1]);
        rehearsal.host.Run(0.6);
    }

    static void FeedMinion(Rehearsal rehearsal)
    {
        var minions = rehearsal.hub.tabsSceneManager.heroProfileMinions;
        var panel = minions.Find<MinionLevelUpPanel>()!;
        // The panel may still be open from the pass before, and then the button is left alone.
        if (!panel.IsOpen) minions.OnLevelUpButton();
        rehearsal.host.Run(0.4);
        // Looks from the end for a tile that is neither in the team nor selected and can be
        // touched. Last throws when no minion is left to feed.
        rehearsal.host.Click(MinionScreens.Tiles(panel).Last(tile => !tile.IsMarkedTeamMember && !tile.IsSelected && tile.Touchable));
        rehearsal.host.Run(0.6);
        // Single demands exactly one gold button in this panel; a second one would make it throw.
        rehearsal.host.Click(panel.FindAll<Button>().Single(button => button.Look == Theme.GoldButton));
        rehearsal.host.Run(1);
    }

    static void TurnCarousel(Rehearsal rehearsal)
    {
        rehearsal.host.Drag(new(1300, 950), new(1100, 950), frames: 5);
        rehearsal.host.Run(1.5);
    }

    /// <summary>
    /// The cast is needed for Drag and fails on any other kind of host. Both middles are read
    /// before the drag starts, so a target that moves meanwhile is not followed.
    /// </summary>
    static void Carry(Host host, Node from, Node to)
    {
        ((HeadlessHost)host).Drag(from.StageBox.Middle, to.StageBox.Middle, frames: 20);
        host.Run(0.5);
    }

    static void PointAtDifficulties(Rehearsal rehearsal)
    {
        foreach (var button in rehearsal.hub.tabsSceneManager.lobbyCombat.difficultyButtons)
        {
            rehearsal.host.Click(button);
            rehearsal.host.Run(0.5);
        }
    }
}
