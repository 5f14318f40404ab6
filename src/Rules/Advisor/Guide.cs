namespace Quenmara;

/// <summary>Short hints for new players, each at most once a day.</summary>
public sealed partial class Guide(GameRules rules)
{
    public const uint MaxHeroLevelForGuide = 10;

    // In seconds.
    public const double NoRecruitmentMinimumInterval = 86400;
    public const double EndOfBattleTimeAlert = 7200;

    public const uint EndOfBattleAfterTutorialStoryCombatCount = 5;
    public const uint FullStorageCityHallLevel = 2;

    /// <summary>The best region rank has nothing left to gain from the day.</summary>
    const uint EndOfBattleLastRank = Region.MaxRank - 1;

    readonly GameRules rules = rules;

    /// <summary>By <see cref="Type"/>: the game day on which it was last shown.</summary>
    public uint[] lastActiveDays = new uint[(int)Type.Count];

    /// <summary>The guide that waits to be shown; the panel clears it.</summary>
    public Type currentGuide = Type.Count;

    Player Player => rules.player;

    /// <summary>At the end of every combat.</summary>
    public void CheckLostCombatGuide(bool isWinner, bool isClassicCombat)
    {
        if (isClassicCombat && !isWinner && IsDue(Type.LostCombat, rules.clock.CurrentDateTime)) currentGuide = Type.LostCombat;
    }

    /// <summary>The player leaves the regions, where minions are recruited.</summary>
    public void CheckNoRecruitmentGuide()
    {
        var now = rules.clock.CurrentDateTime;
        var minionInfo = Player.minionInfo;
        if (IsDue(Type.NoRecruitment, now)
            && !rules.advisorManager.IsInGameAdvisorNotCompleted(AdvisorManager.InGameAdvice.RecruitMinion)
            && !minionInfo.AnyRecruitInProgressOrPossibleToClaim()
            && now >= minionInfo.lastRecruitClaimTime.AddSeconds(NoRecruitmentMinimumInterval)) currentGuide = Type.NoRecruitment;
    }

    public void CheckPeriodicalGuides(DateTime now)
    {
        if (currentGuide != Type.Count) return;
        if (IsDue(Type.EndOfBattle, now) && IsBattleEnding(now)) currentGuide = Type.EndOfBattle;
        else if (IsDue(Type.FullStorage, now) && IsStorageTooSmall()) currentGuide = Type.FullStorage;
    }

    public void OnShown(DateTime now) => lastActiveDays[(int)currentGuide] = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);

    bool IsDue(Type type, DateTime now) =>
        rules.advisorManager.IsTutorialCompleted() && Player.heroLevel <= MaxHeroLevelForGuide
        && rules.advisorManager.IsAdvisorRested(now)
        && lastActiveDays[(int)type] < DateUtil.DateTimeToDaysExcludingMidnightTicks(now);

    bool IsBattleEnding(DateTime now)
    {
        uint today = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        return Player.WonAfterTutorialStoryCombats(EndOfBattleAfterTutorialStoryCombatCount)
            && Player.ranking.GetRegionRank(today) <= EndOfBattleLastRank
            && (DateUtil.DaysToDateTimeIncludingMidnightTicks(today + 1) - now).TotalSeconds <= EndOfBattleTimeAlert;
    }

    bool IsStorageTooSmall() =>
        Player.playerWorld.cityHall.level >= FullStorageCityHallLevel && Player.playerWorld.IsAnyStorageFull();
}
