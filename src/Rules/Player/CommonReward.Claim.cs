/*
 * Turns a reward into a change of what the player holds. Claim works out the amount once, then
 * picks by kind where it goes: a city storage, a counter, a material slot or a method of the
 * player's data. Resources given as time are first converted with the present speed of the
 * player's generator, then take the same path as plain ones. Combat tokens and stamina depend on
 * whether the hero exists yet.
 */
namespace Quenmara;

public sealed partial class CommonReward
{
    /// <summary>
    /// Credits the reward to the player. The caller saves, and says whether the city is to show its storages anew.
    /// </summary>
    public void Claim(DateTime now, Player player, Quest? quest, bool expired, bool updateStorages)
    {
        // Relative kinds need a quest here, since its type and starting experience set the amount;
        // an expired quest uses the experience it stored itself, a running one that of the
        // player's quest info. For other kinds the quest may be null, and the decimal is cut to a
        // whole number, so 2.9 counts as 2.
        uint value = GetRewardValue(player, quest, expired);
        switch (rewardType)
        {
            case Type.Wood or Type.WoodRelative: ClaimForResourceType(PlayerWorld.ResourceType.Wood, value); break;
            case Type.Stone or Type.StoneRelative: ClaimForResourceType(PlayerWorld.ResourceType.Stone, value); break;
            case Type.Gold or Type.GoldRelative: ClaimForResourceType(PlayerWorld.ResourceType.Gold, value); break;
            // For the three timed kinds the value is seconds, which ClaimTimed turns into an
            // amount of the resource before anything is stored.
            case Type.WoodTimed: ClaimTimed(PlayerWorld.ResourceType.Wood); break;
            case Type.StoneTimed: ClaimTimed(PlayerWorld.ResourceType.Stone); break;
            case Type.GoldTimed: ClaimTimed(PlayerWorld.ResourceType.Gold); break;
            case Type.Energy: player.AddEnergy(value); break;
            // The value is the gem's level, not a number of gems.
            case Type.Gem: player.AddGem(value, forceNotificationsDisabled: false); break;
            case Type.Diamond: player.AddDiamond(value); break;
            case Type.SkinToken: player.skinToken += value; break;
            case Type.VictoryPoints: player.playerWorld.CollectPassiveVpFromQuest(now, value); break;
            case Type.CombatToken: ClaimCombatToken(now, player, value); break;
            case Type.Stamina: ClaimStamina(now, player, value); break;
            // The value is not used: each claim makes one call to level up the generator, whatever
            // the amount says.
            case Type.MaxStamina: player.storyInfo.LevelUpStaminaGenerator(); break;
            case Type.NormalSummonToken: player.minionInfo.normalSummonToken += value; break;
            case Type.SpecialSummonToken: player.minionInfo.specialSummonToken += value; break;
            case Type.RecruitToken: player.minionInfo.recruitToken += value; break;
            // The distance from the first material is the slot in the player's materials, so the
            // first kind goes to slot 0 and the third to slot 2. GetHeldAmount reads by the same
            // distance, so the order of the enum and of the slots must stay in step.
            case >= FirstMaterial and <= LastMaterial: player.minionInfo.materials[rewardType - FirstMaterial] += value; break;
        }

        void ClaimTimed(PlayerWorld.ResourceType resourceType)
        {
            var world = player.playerWorld;
            // The speed is estimated for the moment of the claim, so the same reward can bring
            // more or less depending on when it is taken.
            uint perHour = world.generators[(int)resourceType].EstimateGenerationSpeed(now, world.regions);
            // Multiplying comes before dividing because whole-number division would turn anything
            // under an hour into zero. With 600 seconds at 100 an hour, 60000 / 3600 gives 16, the
            // rest being dropped.
            ClaimForResourceType(resourceType, value * perHour / DateUtil.PerHourSecondCount);
        }

        void ClaimForResourceType(PlayerWorld.ResourceType resourceType, uint finalRewardValue)
        {
            player.playerWorld.storages[(int)resourceType].AddToCapacity(finalRewardValue);
            // The storage is credited either way; the flag only decides whether the rules are told
            // of it at once.
            if (updateStorages) player.rules.OnResourcesChanged();
        }
    }

    /// <summary>Before the hero is made, the first rewards only see to it that nothing is missing.</summary>
    static void ClaimCombatToken(DateTime now, Player player, uint value)
    {
        // Without a hero the value is left out, and the tickets are refilled instead of raised by
        // it.
        if (player.rules.advisorManager.IsHeroCreated()) player.pvpInfo.AddTicket(now, value);
        else player.pvpInfo.RefillTicket(now);
    }

    /// <summary>
    /// Follows the same rule as combat tokens: the value counts only once the hero exists, and
    /// until then stamina is just refilled.
    /// </summary>
    static void ClaimStamina(DateTime now, Player player, uint value)
    {
        if (player.rules.advisorManager.IsHeroCreated()) player.storyInfo.AddStamina(now, value);
        else player.storyInfo.RefillStamina(now);
    }
}
