namespace Quenmara;

// Some enemies pay more to those who bring power crystals. A switch on each says whether the player wants it.
public sealed partial class StoryInfo
{
    /// <summary>
    /// The player looks at the enemy: the switch follows the crystals, unless the player has set it to Disabled. An enemy
    /// without an extra reward has no switch.
    /// </summary>
    public ExtraRewardStatus? UpdateExtraReward((int x, int y) tilePosition, StoryTileEnemy enemy)
    {
        var costs = enemy.configuration.extraRewardPowerCrystals;
        if (costs.Length == 0) return null;
        var followed = HasPowerCrystals(costs) ? ExtraRewardStatus.On : ExtraRewardStatus.Off;
        var status = extraRewards.TryGetValue(tilePosition, out var entry) ? entry[0] : (ExtraRewardStatus?)null;
        return status == ExtraRewardStatus.Disabled || status == followed ? status : SetExtraReward(tilePosition, followed);
    }

    /// <summary>Switches the reward off by hand, or on again. Does nothing while crystals are missing.</summary>
    public ExtraRewardStatus? ToggleExtraReward((int x, int y) tilePosition, StoryTileEnemy enemy) =>
        UpdateExtraReward(tilePosition, enemy) switch
        {
            ExtraRewardStatus.On => SetExtraReward(tilePosition, ExtraRewardStatus.Disabled),
            ExtraRewardStatus.Disabled when HasPowerCrystals(enemy.configuration.extraRewardPowerCrystals) =>
                SetExtraReward(tilePosition, ExtraRewardStatus.On),
            var status => status,
        };

    /// <summary>After a win: pays the crystals, and tells whether the reward was wanted and is the player's.</summary>
    public bool ClaimExtraReward(DateTime now, (int x, int y) tilePosition, StoryTileEnemy enemy)
    {
        bool isOn = extraRewards.TryGetValue(tilePosition, out var entry) && entry[0] == ExtraRewardStatus.On;
        if (!isOn || enemy.configuration.extraReward is not { } reward) return false;
        if (!UsePowerCrystals(enemy.configuration.extraRewardPowerCrystals)) return false;
        extraRewards.Remove(tilePosition);
        reward.Claim(now, player, null, false, true);
        return true;
    }

    ExtraRewardStatus SetExtraReward((int x, int y) tilePosition, ExtraRewardStatus status)
    {
        extraRewards[tilePosition] = [status];
        player.SaveLocalData();
        return status;
    }
}
