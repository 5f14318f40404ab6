/*
 * Pins the numbers behind enum names by comparing chosen members with fixed values. A row with
 * Count notices a name that is added or removed anywhere before it, and the other rows pin places
 * further up. A second test ties the material rewards to the materials themselves.
 */
namespace Quenmara.Tests;

/// <summary>Saved games hold the numbers of these names: one that moves would turn a player's belongings into others.</summary>
public sealed class SavedNumbersTests
{
    [Theory]
    [InlineData(AdvisorManager.Advice.UnguidedPvpCombatDrawing, 60)]
    [InlineData(AdvisorManager.Advice.TutorialProgressTutorialCompletedCompleted, 79)]
    [InlineData(AdvisorManager.Advice.TutorialCompleted, 255)]
    [InlineData(AdvisorManager.InGameAdvice.BlockGame, 2_097_152)]
    [InlineData(Quest.Id.Completionist, 32)]
    [InlineData(Quest.Id.Count, 35)]
    [InlineData(Item.Slot.Count, 7)]
    [InlineData(Item.RewardBonusType.Count, 7)]
    [InlineData(Item.Ultimate.Count, 11)]
    [InlineData(PlayerMinionCard.Type.Asger, 20)]
    [InlineData(PlayerMinionCard.Type.Jarl, 45)]
    [InlineData(PlayerMinionCard.Type.Count, 70)]
    [InlineData(MinionInfo.MaterialType.RunicStone, 12)]
    [InlineData(MinionInfo.MaterialType.Count, 20)]
    public void Stay(Enum name, int number) => Assert.Equal(number, Convert.ToInt32(name));

    [Fact]
    public void Materials_follow_the_other_rewards_in_their_own_order()
    {
        Assert.Equal(25, (int)CommonReward.FirstMaterial);
        // Reward and material differ by a fixed 25: RunicStone is 12, so reward 37 must be called
        // RunicStoneMaterial. A number without a name turns into digits and fails as well.
        for (var material = default(MinionInfo.MaterialType); material < MinionInfo.MaterialType.Count; material++)
            Assert.Equal($"{material}Material", ((CommonReward.Type)((int)CommonReward.FirstMaterial + (int)material)).ToString());
    }
}
