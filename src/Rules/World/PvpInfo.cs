using System.Collections.Immutable;

namespace Quenmara;

/// <summary>The player's duels: tickets, and what is left until the next chest.</summary>
public sealed class PvpInfo : IStringEncodable
{
    /// <summary>In tickets, by <see cref="BotPvp.Difficulty"/>.</summary>
    public static readonly ImmutableArray<uint> PvpCombatCost = [1, 1, 1];

    public readonly PvpTicketGenerator pvpTicketGenerator = new();
    public uint combatWithoutChestCount;
    public uint winWithoutChestCount;

    // What the lobby remembers, on this device only.
    public BotPvp.Difficulty currentDifficulty;
    public uint combatLobbyTip;

    public static uint GetPvpCombatCost(BotPvp.Difficulty difficulty) => PvpCombatCost[(int)difficulty];

    /// <summary>After decoding: a new player begins with all tickets.</summary>
    public void Load(DateTime now)
    {
        if (pvpTicketGenerator.lastUpdate == DateUtil.MinValue) RefillTicket(now);
    }

    public bool HasTicket(DateTime now, uint ticketCount) => GetTicket(now) >= ticketCount;

    public uint GetTicket(DateTime now)
    {
        pvpTicketGenerator.UpdateCurrentCapacity(now);
        return pvpTicketGenerator.Get();
    }

    public void AddTicket(DateTime now, uint ticketCount)
    {
        pvpTicketGenerator.UpdateCurrentCapacity(now);
        pvpTicketGenerator.AddExternal(ticketCount);
    }

    public void RefillTicket(DateTime now)
    {
        pvpTicketGenerator.UpdateCurrentCapacity(now);
        pvpTicketGenerator.Refill();
    }

    /// <summary>Pays for a duel, and tells whether there were enough tickets.</summary>
    public bool OnStartCombat() => pvpTicketGenerator.Use(GetPvpCombatCost(currentDifficulty));

    public string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy)
        .Add(pvpTicketGenerator).Add(combatWithoutChestCount).Add(winWithoutChestCount).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        reader.ReadInto(pvpTicketGenerator);
        combatWithoutChestCount = reader.ReadNumber();
        winWithoutChestCount = reader.ReadNumber();
    }
}
