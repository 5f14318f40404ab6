/*
 * Decides what the advisor says once the tutorial is over. IsAdviceCheckDue tells when a check may
 * run, and CheckGadaboutAndGuideAndInGameAdvices then tries the offer, the guide and the Advices
 * list, and opens one thing at most. An advice opens when MayGive and IsUseful both agree, and
 * while it is in currentInGameAdvice no further check is due. Completing it sets its bit in
 * Player.inGameAdvices, dropping it sets the bit in droppedInGameAdvices, and MayGive respects
 * both.
 */
using System.Collections.Immutable;

namespace Quenmara;

// What the advisor says after the tutorial, while nothing else goes on: offers first, then guides, then advice.
public sealed partial class AdvisorManager
{
    /// <summary>
    /// In seconds, measured with CurrentRealtimeSinceStartup and not with the clock's date. A
    /// forced check doesn't wait for it.
    /// </summary>
    public const double IntervalBetweenInGameAdviceChecks = 0.2;
    public const uint BuildGoldMineAfterTutorialStoryCombatCount = 2;
    public const uint RecruitMinionAfterTutorialStoryCombatCount = 3;

    /// <summary>In seconds: the advisor leaves the player alone for a while.</summary>
    public const double AdvisorDelayMinimumInterval = 30;

    /// <summary>The first of these don't wait: they explain what the player has just opened.</summary>
    const int PromptAdviceCount = 3;

    /// <summary>The first one that is due is given.</summary>
    static readonly ImmutableArray<InGameAdvice> Advices =
    [
        InGameAdvice.WarSummary, InGameAdvice.UnlockPvpDifficulty, InGameAdvice.ReceiveMinion,
        InGameAdvice.BuildGoldMine, InGameAdvice.BuildLaboratory, InGameAdvice.BuildWarRoom, InGameAdvice.BuildGemMine,
        InGameAdvice.UpgradeCityHall, InGameAdvice.UnlockMarket, InGameAdvice.AcquireGem, InGameAdvice.AcquireRewardBonus,
        InGameAdvice.SpinVpBonusWheel, InGameAdvice.SummonMinion, InGameAdvice.RecruitMinion, InGameAdvice.Rifts,
        InGameAdvice.BlockGame,
    ];

    /// <summary>Whether none of these was given yet.</summary>
    public bool IsInGameAdvisorNotCompleted(InGameAdvice inGameAdvice) => (Player.inGameAdvices & (uint)inGameAdvice) == 0;

    /// <summary>The advice has been understood, and never comes again.</summary>
    public void CompleteCurrentInGameAdvice()
    {
        // Without this check None would be marked too: no bit would change, but a save would be
        // requested for nothing.
        if (currentInGameAdvice == InGameAdvice.None) return;
        MarkAsGiven(currentInGameAdvice);
        currentInGameAdvice = InGameAdvice.None;
    }

    /// <summary>The advice has nothing to point at. It may come again when the game is started anew.</summary>
    public void DropCurrentInGameAdvice()
    {
        // Only this manager's own mask changes and no save is requested, unlike on completion. If
        // no advice is current, None adds no bit.
        droppedInGameAdvices |= currentInGameAdvice;
        currentInGameAdvice = InGameAdvice.None;
    }

    /// <summary>Whether a screen may open by itself.</summary>
    public bool IsAutoLoadAllowed() =>
        IsTutorialCompleted() && rules.screens.IsMainSceneLoaded() && !rules.screens.IsAnyPanelVisible()
        && !rules.screens.IsUtilityPanelVisible() && currentGadaboutState == GadaboutState.Off;

    /// <summary>The advisor speaks half a minute after the last time at the earliest.</summary>
    public bool IsAdvisorRested(DateTime now) => now >= Player.advisorLastActive.AddSeconds(AdvisorDelayMinimumInterval);

    /// <summary>
    /// Being forced skips only the interval; the other conditions still hold. PresentOffer and
    /// ShowSummary pass because they have a panel yet to open, while OfferPresented and
    /// SummaryShown block checks until the player has dealt with what is on the screen.
    /// </summary>
    bool IsAdviceCheckDue(bool force) =>
        hasPanel && IsTutorialCompleted() && currentInGameAdvice == InGameAdvice.None
        && currentGadaboutState is GadaboutState.Off or GadaboutState.PresentOffer or GadaboutState.ShowSummary
        && (force || rules.clock.CurrentRealtimeSinceStartup - inGameAdviceLastHandledTime >= IntervalBetweenInGameAdviceChecks)
        && !rules.screens.IsRestartPending() && !IsAnythingOpen()
        && Player.IsPlayerLoaded() && !rules.combatManager.IsCombatInProgress();

    void CheckGadaboutAndGuideAndInGameAdvices()
    {
        var now = rules.clock.CurrentDateTime;
        if (IsMapVisible())
        {
            // Away from the maps a waiting offer keeps its state and the list of advices is still
            // tried, since some of those belong to other screens, such as the war summary.
            if (currentGadaboutState != GadaboutState.Off)
            {
                LoadAdvisorSceneForGadabout(now);
                return;
            }
            // This has to come before the test below, which reads the guide it may have chosen.
            // Guide.Type.Count counts as no guide.
            Player.guide.CheckPeriodicalGuides(now);
            if (Player.guide.currentGuide != Guide.Type.Count)
            {
                LoadAdvisorSceneForGuide();
                return;
            }
        }
        CheckInGameAdvices(now);
    }

    void CheckInGameAdvices(DateTime now)
    {
        // Before the half minute is over only the first three entries are looked at: WarSummary,
        // UnlockPvpDifficulty and ReceiveMinion. Moving an entry across that border in Advices
        // changes whether it waits.
        int count = IsAdvisorRested(now) ? Advices.Length : PromptAdviceCount;
        foreach (var advice in Advices.AsSpan(0, count))
        {
            // MayGive goes first for a reason: IsUseful can itself mark SummonMinion as given and
            // request a save, which mustn't happen again for an advice that is already done.
            if (!MayGive(advice) || !IsUseful(advice, now)) continue;
            // IsUseful has let it through, so without a reward bonus there is at least one amulet
            // in the inventory.
            if (advice == InGameAdvice.AcquireRewardBonus && !HasRewardBonus()) rules.OnItemsChanged(); // the inventory puts amulets first for this
            // The progress picks the step at which the advice begins. For AcquireRewardBonus it is
            // 0 on a map without a bonus, 1 in the inventory without one, 2 on a map with one and
            // 3 in the inventory with one. Only AcquireGem carries an extra object.
            LoadAdvisorScene(advice, GetProgress(advice), advice == InGameAdvice.AcquireGem ? GemAdvice.Create(Player) : null);
            return;
        }
    }

    /// <summary>Whether the advisor may still give it.</summary>
    bool MayGive(InGameAdvice inGameAdvice) =>
        hasPanel && IsTutorialCompleted() && IsInGameAdvisorNotCompleted(inGameAdvice) && !droppedInGameAdvices.HasFlag(inGameAdvice);

    bool IsUseful(InGameAdvice inGameAdvice, DateTime now)
    {
        var (screens, world) = (rules.screens, Player.playerWorld);
        // Each case asks for the screen on which the advice makes sense, and most also for a state
        // of the player that makes it worth giving. Advices that combats open through their own
        // methods, such as EnemyTrait, have no case and end in false.
        return inGameAdvice switch
        {
            InGameAdvice.WarSummary => screens.IsWarSummaryVisible(),
            InGameAdvice.UnlockPvpDifficulty => screens.IsLobbyCombatVisible() && Player.heroLevel >= BotPvp.DifficultyReq[1]
                && Player.pvpInfo.currentDifficulty == BotPvp.Difficulty.Easy, // the others have found out alone
            InGameAdvice.ReceiveMinion => IsMapVisible() && Player.minionInfo.poolCards.Count > 0,
            InGameAdvice.BuildGoldMine => (screens.IsCityVisible() || screens.IsStoryVisible())
                && Player.WonAfterTutorialStoryCombats(BuildGoldMineAfterTutorialStoryCombatCount) && CanBuild(PlayerWorld.ResourceType.Gold),
            InGameAdvice.BuildLaboratory => screens.IsCityVisible() && CanBuild(PlayerWorld.ResourceType.Energy),
            InGameAdvice.BuildWarRoom => screens.IsCityVisible() && world.warRoom.level == 0 && world.IsLevelUpPossible(world.warRoom),
            InGameAdvice.BuildGemMine => screens.IsCityVisible() && CanBuild(PlayerWorld.ResourceType.Gem),
            InGameAdvice.UpgradeCityHall => (screens.IsCityVisible() || screens.IsStoryVisible())
                && world.cityHall.level == 1 && world.IsLevelUpPossible(world.cityHall, Player.heroLevel),
            InGameAdvice.UnlockMarket => screens.IsCityVisible() && world.cityHall.level >= MarketManager.MarketReq,
            InGameAdvice.AcquireGem => IsMapVisible() && GemWorkshop.IsOpen(Player) && Player.gems.FindIndexNotEqual(0) >= 0,
            InGameAdvice.AcquireRewardBonus => (IsMapVisible() || screens.IsHeroProfileInventoryVisible()) && (HasRewardBonus() || HasAmulet()),
            InGameAdvice.SpinVpBonusWheel => screens.IsRegionsVisible() && world.IsVpWheelSpinFree(now),
            InGameAdvice.SummonMinion => IsMapVisible() && IsSummoningUseful(),
            InGameAdvice.RecruitMinion => (screens.IsCityVisible() || screens.IsRegionsVisible())
                && !IsInGameAdvisorNotCompleted(InGameAdvice.ReceiveMinion)
                && Player.WonAfterTutorialStoryCombats(RecruitMinionAfterTutorialStoryCombatCount) && Player.minionInfo.AnyPossibleRecruit(now),
            InGameAdvice.Rifts => (screens.IsCityVisible() || screens.IsRegionsVisible()) && Player.storyInfo.IsRiftChapter(),
            InGameAdvice.BlockGame => IsMapVisible() && Player.heroLevel >= Experience.MaxLevel,
            _ => false,
        };
    }

    /// <summary>The advisor begins where the player is.</summary>
    uint GetProgress(InGameAdvice inGameAdvice) => inGameAdvice switch
    {
        InGameAdvice.BuildGoldMine or InGameAdvice.UpgradeCityHall or InGameAdvice.RecruitMinion => rules.screens.IsCityVisible() ? 0u : 1,
        InGameAdvice.AcquireRewardBonus => (HasRewardBonus() ? 2u : 0) + (IsMapVisible() ? 0u : 1),
        _ => 0,
    };

    /// <summary>
    /// Panels and the lobby don't count as maps. Offers and guides open only while this is true.
    /// </summary>
    bool IsMapVisible() => rules.screens.IsCityVisible() || rules.screens.IsRegionsVisible() || rules.screens.IsStoryVisible();

    bool CanBuild(PlayerWorld.ResourceType resourceType)
    {
        // The generators are indexed by resource type. Level 0 means that it isn't built yet, so
        // the advice ends by itself with the first level.
        var generator = Player.playerWorld.generators[(int)resourceType];
        return generator.level == 0 && Player.playerWorld.IsLevelUpPossible(generator);
    }

    bool HasRewardBonus() => Player.rewardBonus[0].type != Item.RewardBonusType.None;

    bool HasAmulet() => Player.inventoryItems.Exists(item => item.slot == Item.Slot.Amulet);

    /// <summary>After the first gate. Who has no tokens left has found out alone.</summary>
    bool IsSummoningUseful()
    {
        var quest = Player.storyInfo.currentStoryQuest;
        // Only this one quest counts, and only once it has some progress. Before and after it the
        // advice is held back but not marked as given.
        if (quest.id != StoryQuest.Id.Chapter1_FiveGates || quest.currentValue == 0) return false;
        if (StoreGoods.IsSummonAffordable(Player, MinionSummonManager.SummonType.StoreSpecial)) return true;
        // A question with a side effect: the player can't afford the summoning, so the advice is
        // used up without having been shown. Later tokens won't bring it back.
        MarkAsGiven(InGameAdvice.SummonMinion);
        return false;
    }

    void MarkAsGiven(InGameAdvice inGameAdvice)
    {
        // Setting a bit that is already set changes nothing, so marking twice does no harm.
        Player.inGameAdvices |= (uint)inGameAdvice;
        rules.saves.SaveDelayed();
    }

    void LoadAdvisorScene(InGameAdvice inGameAdvice, uint inGameAdviceProgress = 0, GemAdvice? inGameAdviceAuxObject = null)
    {
        // These fields and the time are set before the panel is loaded, so that it opens on the
        // new advice. The auxiliary object is overwritten even with null, or an earlier gem advice
        // would linger.
        currentInGameAdvice = inGameAdvice;
        currentInGameAdviceProgress = inGameAdviceProgress;
        currentInGameAdviceAuxObject = inGameAdviceAuxObject;
        // The half minute of rest counts from the opening of an advice, not from its completion.
        // Advices opened by combats come through here too and start it anew.
        Player.advisorLastActive = rules.clock.CurrentDateTime;
        LoadAdvisorScene();
    }
}
