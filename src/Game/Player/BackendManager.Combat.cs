/*
 * Gathers the figures of one combat into named fields, turns them into text and sends them signed.
 * The numbers are mostly whole percentages or averages per round, so the combat must have had at
 * least one round.
 */
namespace Quenmara;

public sealed partial class BackendManager
{
    /// <summary>Tells the server how a combat was fought, before it is paid for. Nobody waits for an answer.</summary>
    public void LogCombat(CombatManager combat)
    {
        var player = combat.player!;
        // Count stands for no difficulty and is sent as empty text; otherwise the first letter of
        // the name is sent. The result has just two forms as well: whatever is not a win goes out
        // as a loss.
        var difficulty = combat.GetDifficulty();
        // Each lane must hold a minion, as their health is read one by one and as a sum.
        var opponents = combat.combatOpponentMinions.Select(lane => lane.minion!).ToArray();
        // Without a board both scores are 0, and Percent then reports 0.
        uint initialMultiTileScore = combat.board?.initialMultiTileScore ?? 0;
        (string, object)[] fields =
        [
            ("userId", player.userId),
            ("type", combat.IsStoryCombat() ? "S" : "P"),
            ("index", combat.GetCombatUniqueId()),
            ("difficulty", difficulty == BotPvp.Difficulty.Count ? "" : $"{difficulty}"[..1]),
            ("result", combat.combatResult == CombatManager.CombatResult.Win ? "W" : "L"),
            ("playerLevel", player.heroLevel),
            ("playerHp", player.maxHealthPoints),
            ("playerStats", string.Join(',', [.. player.stats, player.criticalChance, player.criticalDamage])),
            ("teamPower", player.minionInfo.GetHandMinionPower()),
            ("minions", string.Join(',', player.minionInfo.GetHandCards(combat.IsRiftCombat()).Select(card => card.EncodeAsStringForLogCombat()))),
            ("items", string.Join(',', player.equippedItems.Values.Select(item => item.EncodeAsStringForLogCombat()))),
            ("wave", combat.currentWave + 1),
            ("round", combat.currentRound),
            ("avgSwap", combat.currentMatchThreeSwapCounter * 100 / combat.currentRound),
            ("playerHpLeft", combat.currentHealthPoints * 100 / player.maxHealthPoints),
            ("oppHpLeft", Percent(opponents.Sum(minion => minion.currentHp), opponents.Sum(minion => minion.maxHp))),
            ("oppMinionsHpLeft", string.Join(',', opponents.Select(minion => Percent(minion.currentHp, minion.maxHp)))),
            ("multiTileLeft", Percent(combat.board?.currentMultiTileScore ?? 0, initialMultiTileScore)),
            ("avgSpawnMinionPower", combat.spawnMinionPowerCount / combat.currentRound),
            ("minionOverride", combat.spawnOnExistingMinionCount),
        ];
        var request = Request(Operation.LogCombat, "", [.. fields.Select(field => (field.Item1, $"{field.Item2}"))]);
        request.Authenticate();
        // No deliver action is set, so the request keeps its empty default and the answer is
        // dropped.
        SendInternal(request);

        // Rounds down: 37 of 120 gives 30. A whole of zero gives 0 instead of a division by zero,
        // and long leaves room for the multiplication by 100.
        static long Percent(long part, long whole) => whole == 0 ? 0 : part * 100 / whole;
    }
}
