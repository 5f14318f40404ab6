/*
 * Puts the amounts that a player holds, wherever they are kept, into one list of names with a
 * getter and a setter each. Code can then walk through All to read or set amounts without knowing
 * the storages, gems or generators behind them, as Describe does.
 */
using static Quenmara.PlayerWorld;

namespace Quenmara.Tests;

/// <summary>Something that players have some of, and pay with.</summary>
public sealed record Stock(string Name, Func<Player, uint> Get, Action<Player, uint> Set)
{
    /// <summary>
    /// Storages and materials take their names from the enum value of their index, so the enums
    /// must keep the order of the arrays. Gems are named from 1 but indexed from 0. The setters of
    /// Ticket and Stamina take whole units and multiply them, because the generators store a finer
    /// measure.
    /// </summary>
    public static readonly Stock[] All =
    [
        .. Enumerable.Range(0, StoragedCount).Select(i => new Stock(
            $"{(ResourceType)i}", player => player.playerWorld.storages[i].currentCapacity, (player, value) => player.playerWorld.storages[i].currentCapacity = value)),
        .. Enumerable.Range(0, (int)Player.GemLevelCount).Select(i => new Stock($"Gem{i + 1}", player => player.gems[i], (player, value) => player.gems[i] = value)),
        .. Enumerable.Range(0, (int)MinionInfo.MaterialType.Count).Select(i => new Stock(
            $"{(MinionInfo.MaterialType)i}", player => player.minionInfo.materials[i], (player, value) => player.minionInfo.materials[i] = value)),
        new("Diamond", player => player.diamond, (player, value) => player.diamond = value),
        new("Energy", player => player.energy, (player, value) => player.energy = value),
        new("SkinToken", player => player.skinToken, (player, value) => player.skinToken = value),
        new("RecruitToken", player => player.minionInfo.recruitToken, (player, value) => player.minionInfo.recruitToken = value),
        new("NormalSummonToken", player => player.minionInfo.normalSummonToken, (player, value) => player.minionInfo.normalSummonToken = value),
        new("SpecialSummonToken", player => player.minionInfo.specialSummonToken, (player, value) => player.minionInfo.specialSummonToken = value),
        new("Ticket", player => player.pvpInfo.pvpTicketGenerator.Get(), (player, value) => player.pvpInfo.pvpTicketGenerator.currentCapacity = value * PvpTicketGenerator.PvpTicketInSeconds),
        new("Stamina", player => player.storyInfo.staminaGenerator.currentCapacity, (player, value) => player.storyInfo.staminaGenerator.currentCapacityScaled = value * StaminaGenerator.CapacityResolution),
    ];

    /// <summary>
    /// Names follow the order of All, amounts of zero are left out, and a player with nothing gives
    /// an empty text: 5 diamonds and 2 energy read "5 Diamond 2 Energy".
    /// </summary>
    public static string Describe(Player player) =>
        string.Join(' ', All.Where(stock => stock.Get(player) > 0).Select(stock => $"{stock.Get(player)} {stock.Name}"));
}
