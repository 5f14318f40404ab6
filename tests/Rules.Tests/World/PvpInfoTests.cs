/*
 * Checks the bank of duel tickets, which is kept as seconds: 3600 make a ticket and 18,000 the
 * full five. Asking for tickets first brings the bank up to the given moment. The constructor
 * therefore sets lastUpdate to Now, so that each case knows how much time has passed.
 */
namespace Quenmara.Tests;

public sealed class PvpInfoTests
{
    static readonly DateTime Now = GameDay.At(2000);

    readonly PvpInfo pvpInfo = new();
    readonly PvpTicketGenerator bank;

    public PvpInfoTests()
    {
        bank = pvpInfo.pvpTicketGenerator;
        bank.lastUpdate = Now;
    }

    [Fact]
    public void A_new_player_begins_with_all_tickets()
    {
        pvpInfo.DecodeFromString("0/0|0|0", 0);
        pvpInfo.Load(Now);
        Assert.Equal($"18000/{DateUtil.DateTimeToSeconds(Now)}|0|0", pvpInfo.EncodeAsString(0));
    }

    /// <summary>
    /// For example, 14,400 + 1800 = 16,200: four tickets and 1800 seconds to the next. A clock set
    /// back adds nothing, but lastUpdate still follows it.
    /// </summary>
    [Theory]
    [InlineData(14400u, 0, 4u, 3600u)] // four whole tickets: a full hour to go
    [InlineData(14400u, 1800, 4u, 1800u)]
    [InlineData(17999u, 3600, 5u, 0u)]
    [InlineData(18000u, 86400, 5u, 0u)]
    [InlineData(28800u, 86400, 8u, 0u)] // above full, from rewards: none to come
    [InlineData(14400u, -60, 4u, 3600u)] // a clock that was set back
    public void Tickets_refill_up_to_five(uint capacity, int seconds, uint tickets, uint next)
    {
        bank.currentCapacity = capacity;
        Assert.Equal(tickets, pvpInfo.GetTicket(Now.AddSeconds(seconds)));
        Assert.Equal(next, bank.NextInSeconds());
        Assert.Equal(Now.AddSeconds(seconds), bank.lastUpdate);
    }

    /// <summary>
    /// 7199 seconds are one ticket and 3599 over; the refused duel takes nothing, and one more
    /// second completes the next ticket.
    /// </summary>
    [Fact]
    public void A_duel_is_paid_with_a_ticket_or_not_at_all()
    {
        bank.currentCapacity = 7199;
        Assert.True(pvpInfo.OnStartCombat());
        Assert.False(pvpInfo.OnStartCombat());
        Assert.Equal(3599u, bank.currentCapacity);
        Assert.True(pvpInfo.HasTicket(Now.AddSeconds(1), 1));
    }

    [Fact]
    public void Rewards_go_beyond_the_limit_and_a_refill_does_not_take_them()
    {
        pvpInfo.RefillTicket(Now);
        pvpInfo.AddTicket(Now, 3);
        pvpInfo.RefillTicket(Now);
        Assert.Equal(8u, pvpInfo.GetTicket(Now));
    }
}
