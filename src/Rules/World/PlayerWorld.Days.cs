namespace Quenmara;

public sealed partial class PlayerWorld
{
    /// <summary>
    /// Applies the result of yesterday's battle, once a game day, and takes the ranks that earlier battles have not renewed.
    /// </summary>
    public void CloseDay(DateTime now)
    {
        uint today = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        uint yesterday = today - 1;
        var region = regions[(int)GetRegion(yesterday)];
        if (region.lastRankDay >= yesterday) return;
        if (region.currentDayForVp == yesterday) AssignRegionRankAndWorkers(yesterday, region);
        UnassignExpiredRegionRanksAndWorkers(today);
        CloseExpiredWarSummaries(now);
        player.rules.saves.SaveDelayed();
    }

    /// <summary>By <see cref="ResourceType"/>: a region's workers or, with Count, those of all and the city hall.</summary>
    public uint[] GetWorkerCount(DateTime validFor, RegionType forRegion = RegionType.Count) =>
        Array.ConvertAll(generators, generator => generator.GetWorkerCount(validFor, regions, forRegion));

    public bool IsWarSummaryToConsume() => GetWarSummaryToConsume() != null;

    /// <summary>The oldest one that the player has not seen. Asked in every frame, where a query would leave garbage behind.</summary>
    public WarSummary? GetWarSummaryToConsume()
    {
        for (int i = 0; i < warSummaries.Count; i++) if (!warSummaries.Values[i].consumed) return warSummaries.Values[i];
        return null;
    }

    /// <summary>The player sees it. That of a running war stays for its next battles; the last one pays the war's rewards.</summary>
    public void ConsumeWarSummary(WarSummary warSummary)
    {
        if (warSummary.consumed) return;
        warSummary.consumed = true;
        player.rules.saves.SaveDelayed();
        if (GetRegion(warSummary.day) == RegionType.Volcanic)
        {
            warSummaries.Remove(warSummary.day);
            if (warSummary.warRank > 0) PayWarRewards(warSummary.warRank); // damaged data may know no rank
            return;
        }
        warSummary.playerVp = 0;
        warSummary.refFriendVp = 0;
        Array.Clear(warSummary.prevWorkerCounts);
        Array.Clear(warSummary.workerCounts);
    }

    void PayWarRewards(uint warRank)
    {
        int row = (int)warRank - 1;
        for (int chest = 0; chest < ChestManager.ChestTypeAfterWar.GetLength(1); chest++)
            player.rules.chestManager.AddChest(ChestManager.ChestTypeAfterWar[row, chest]);
        player.AddDiamond(Diamond.DiamondsAfterWar[row]);
        player.SaveAtOnce(nameof(WarSummary));
    }

    void AssignRegionRankAndWorkers(uint day, Region region)
    {
        uint playerVp = region.activeVp + region.passiveVp;
        uint rank = Ranking.CalculateRegionRank(playerVp + region.refFriendVp);
        if (!region.AssignRank(rank, DateUtil.DaysToDateTimeIncludingMidnightTicks(day + 1), playerVp, region.refFriendVp)) return;
        foreach (var generator in generators)
        {
            var workers = generator.workers[(int)region.regionType];
            workers.Set(DefaultWorkerDistribution[(int)region.regionType, (int)generator.resourceType], workers.current);
        }

        if (!warSummaries.TryGetValue(GetInternalWarId(day), out var summary))
            warSummaries.Add(GetInternalWarId(day), summary = new WarSummary());
        summary.regionRanks[(int)region.regionType] = rank;
        summary.CalculateWarRank();
        UpdateWarSummary(summary, day, playerVp, region.refFriendVp);
    }

    void UnassignExpiredRegionRanksAndWorkers(uint today)
    {
        foreach (var region in regions)
        {
            uint lostRanks = region.UnassignExpiredRegionRank(GetLastBattleEnd(today, region.regionType));
            if (lostRanks == 0) continue;
            foreach (var generator in generators)
            {
                var workers = generator.workers[(int)region.regionType];
                workers.Set(0, lostRanks == 1 ? workers.current : 0);
            }
            if (warSummaries.TryGetValue(GetInternalWarId(region.lastRankDay), out var summary))
                UpdateWarSummary(summary, region.lastRankDay, 0, 0);
        }
    }

    /// <summary>A war that ended before the last one, while nobody played, gets its final summary.</summary>
    void CloseExpiredWarSummaries(DateTime now)
    {
        uint currentWarId = GetInternalWarId(DateUtil.DateTimeToDaysExcludingMidnightTicks(now));
        foreach (var (warId, summary) in warSummaries)
        {
            if (warId + WarLength >= currentWarId || summary.day == warId) continue;
            summary.day = warId;
            summary.playerVp = 0;
            summary.refFriendVp = 0;
            summary.prevWorkerCounts = GetWorkerCount(now);
            summary.workerCounts = GetWorkerCount(now);
            summary.consumed = false;
        }
    }

    void UpdateWarSummary(WarSummary summary, uint day, uint playerVp, uint refFriendVp)
    {
        var validFrom = DateUtil.DaysToDateTimeIncludingMidnightTicks(day + 1);
        summary.day = day;
        summary.playerVp = playerVp;
        summary.refFriendVp = refFriendVp;
        summary.prevWorkerCounts = GetWorkerCount(validFrom.AddSeconds(-1));
        summary.workerCounts = GetWorkerCount(validFrom);
        summary.consumed = false;
    }
}
