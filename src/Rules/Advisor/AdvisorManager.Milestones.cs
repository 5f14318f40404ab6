using System.Collections.Immutable;
using Reward = Quenmara.CommonReward.Type;

namespace Quenmara;

// Eight times the tutorial stops to show how far the player has come, and pays for it.
public sealed partial class AdvisorManager
{
    /// <summary>By <see cref="TutorialProgressState"/>: the step at which the milestone's screen opens. The next one reaches it.</summary>
    public static readonly ImmutableArray<Advice> TutorialProgressStateToAdviceMappings =
    [
        Advice.TutorialProgressStoryBegins, Advice.TutorialProgressHeroCreated, Advice.TutorialProgressFirstCombatCompleted,
        Advice.TutorialProgressBuildSawmill, Advice.TutorialProgressSkinsCompleted, Advice.TutorialProgressBuildQuarry,
        Advice.TutorialProgressRegionsRanking, Advice.TutorialProgressTutorialCompleted,
    ];

    /// <summary>By <see cref="TutorialProgressState"/>. The created hero gets the first minions instead.</summary>
    public static readonly ImmutableArray<ImmutableArray<CommonReward>> TutorialProgressRewards =
    [
        [new(Reward.Stamina, 72), new(Reward.CombatToken, 5)],
        [],
        [new(Reward.SpecialSummonToken, 20), new(Reward.RecruitToken, 50)],
        [new(Reward.SpecialSummonToken, 20), new(Reward.WoodTimed, 300)],
        [new(Reward.SpecialSummonToken, 20), new(Reward.SkinToken, 10)],
        [new(Reward.SpecialSummonToken, 20), new(Reward.StoneTimed, 300)],
        [new(Reward.VictoryPoints, 10000), new(Reward.CombatToken, 1)],
        [new(Reward.SpecialSummonToken, 20), new(Reward.Diamond, 10)],
    ];

    /// <summary>The <see cref="TutorialProgressState"/> whose screen opens at that step, which must be such a step.</summary>
    public static uint GetTutorialProgressIndex(Advice advice) => (uint)TutorialProgressStateToAdviceMappings.BinarySearch(advice);

    public static bool MinionsAsRewardFromTutorialProgress(uint index) => index == (uint)TutorialProgressState.HeroCreated;

    /// <summary>Whether the milestone is reached.</summary>
    public bool IsTutorialProgressStateCompleted(TutorialProgressState state) =>
        IsAfter(TutorialProgressStateToAdviceMappings[(int)state]);

    /// <summary>Shows a milestone.</summary>
    public void LoadTutorialProgress(TutorialProgressState state)
    {
        SetCurrentAdvice(TutorialProgressStateToAdviceMappings[(int)state]);
        rules.screens.LoadTutorialProgress();
    }

    /// <summary>Pays the milestone whose screen has opened, and tells whether there was one. It is reached then, and pays no more.</summary>
    public bool ClaimTutorialProgress(DateTime now)
    {
        if (!TutorialProgressStateToAdviceMappings.Contains(Player.currentAdvice)) return false;
        uint index = GetTutorialProgressIndex(Player.currentAdvice);
        AdvanceToNextAdvice();
        if (MinionsAsRewardFromTutorialProgress(index))
            for (var type = MinionSummonManager.SummonType.StartingFire; type <= MinionSummonManager.SummonType.StartingWater; type++)
                rules.minionSummonManager.AddMinionsToSummon(type, 1, MinionSummonManager.SummonTypeCategory.Multi);
        foreach (var reward in TutorialProgressRewards[(int)index])
            reward.Claim(now, Player, quest: null, expired: false, updateStorages: false);
        rules.saves.SaveDelayed();
        return true;
    }

    /// <summary>Shows the milestone that the player has come to, once its map is back on the screen.</summary>
    void CheckTutorialProgress()
    {
        var screens = rules.screens;
        TutorialProgressState? reached = Player.currentAdvice switch
        {
            Advice.TutorialProgressHeroCreated when screens.IsStoryVisible() => TutorialProgressState.HeroCreated,
            Advice.BuildSawmillCompleted when screens.IsCityVisible() => TutorialProgressState.BuildSawmill,
            Advice.SkinsCompleted when screens.IsStoryVisible() => TutorialProgressState.SkinsCompleted,
            Advice.BuildQuarryCompleted when screens.IsCityVisible() => TutorialProgressState.BuildQuarry,
            Advice.TutorialProgressRegionsRanking when screens.IsRegionsVisible() => TutorialProgressState.RegionsRanking,
            Advice.StoryGrandFinaleCompleted when screens.IsStoryVisible() => TutorialProgressState.TutorialCompleted,
            _ => null,
        };
        if (reached is { } state) LoadTutorialProgress(state);
    }
}
