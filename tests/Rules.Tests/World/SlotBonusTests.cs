/*
 * Checks bonuses that hold for a two-hour slot and are known by a number. Keys count on in steps
 * of four hours from the first slot, so key 5 starts 20 hours after key 0. MultiplierSlotBonus
 * adds a percentage and is kept in a list sorted by key.
 */
namespace Quenmara.Tests;

public sealed class SlotBonusTests
{
    [Theory]
    [InlineData(0u, "2019-01-01 18:00:00Z")]
    [InlineData(5u, "2019-01-02 14:00:00Z")] // ends where the next game day begins
    [InlineData(8u, "2019-01-03 02:00:00Z")] // on the date after its game day's start
    public void The_key_tells_the_two_hours(uint key, string start)
    {
        var bonus = new SlotBonus();
        bonus.Set(key);
        Assert.Equal(start, bonus.startDateTime.ToString("u"));
        Assert.Equal(bonus.startDateTime.AddHours(2), bonus.endDateTime);
        Assert.Equal(key, SlotBonus.ConvertToKey(bonus.startDateTime, key % SlotBonus.PeriodCount));
        Assert.Equal((true, false), (bonus.IsBonusActive(bonus.startDateTime), bonus.IsBonusActive(bonus.endDateTime)));
    }

    /// <summary>
    /// AddTo merges a key that is already there: 200 % of 150 % is 300 %.
    /// </summary>
    [Fact]
    public void Two_bonuses_of_one_slot_multiply()
    {
        SortedList<uint, MultiplierSlotBonus> bonuses = [];
        foreach (string text in (string[])["9000/200", "9000/150", "9001/120"])
        {
            var bonus = new MultiplierSlotBonus();
            bonus.DecodeFromString(text, 1);
            bonus.AddTo(bonuses);
        }
        Assert.Equal(["9000/300", "9001/120"], bonuses.Values.Select(bonus => bonus.EncodeAsString(1)));
    }

    /// <summary>
    /// At endDateTime the bonus is no longer active, but CleanUp removes it only after that moment.
    /// </summary>
    [Fact]
    public void A_bonus_outlives_its_last_moment_only()
    {
        SortedList<uint, MultiplierSlotBonus> bonuses = [];
        var bonus = new MultiplierSlotBonus();
        bonus.Set(1, 200);
        bonus.AddTo(bonuses);
        MultiplierSlotBonus.CleanUp(bonuses, bonus.endDateTime);
        Assert.Single(bonuses);
        MultiplierSlotBonus.CleanUp(bonuses, bonus.endDateTime.AddSeconds(1));
        Assert.Empty(bonuses);
    }
}
