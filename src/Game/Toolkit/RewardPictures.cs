/*
 * Maps a reward's type to picture names, text icons and the emitter for its burst. The switches
 * test ranges of the enum from the top down, so each arm takes only what the earlier ones left,
 * and both the order of the arms and that of the enum's members matter. Values from Type.Count on
 * have no picture and an empty text icon.
 */
using System.Collections.Concurrent;
using Type = Quenmara.CommonReward.Type;

namespace Quenmara;

/// <summary>The names of the pictures that stand for rewards.</summary>
public static class RewardPictures
{
    const string Set = "UI/";

    /// <summary>
    /// Keyed by picture name, so rewards with the same plain picture share one emitter, which is
    /// made on first use.
    /// </summary>
    static readonly ConcurrentDictionary<string, Emitter> materials = [];

    /// <summary>
    /// The members without static take their type from a reward, while the static ones are called
    /// on CommonReward with a bare type. The large and the plain picture can differ: VictoryPoints
    /// gives UI/QuestRewardVp for the first and UI/VictoryPointsIcon for the second.
    /// </summary>
    extension(CommonReward reward)
    {
        /// <summary>The large one.</summary>
        public string? GetIconSprite() => CommonReward.GetIconSprite(reward.rewardType);

        /// <summary>The plain one, as it stands in lists.</summary>
        public string? GetRawSprite() => reward.rewardType switch
        {
            <= Type.WoodTimed => Set + "WoodIcon",
            <= Type.StoneTimed => Set + "StoneIcon",
            <= Type.GoldTimed => Set + "GoldIcon",
            Type.Energy or Type.Diamond or Type.VictoryPoints => $"{Set}{reward.rewardType}Icon",
            >= Type.WorkersWood and <= Type.WorkersGem => reward.GetIconSprite(),
            Type.SkinToken or Type.CombatToken or Type.Stamina or Type.MaxStamina => $"{Set}{reward.rewardType}Medium",
            < Type.Count => $"{Set}{reward.rewardType}",
            _ => null,
        };

        /// <summary>What bursts from the button when the reward is claimed; nothing for workers.</summary>
        public Emitter? GetMaterial() =>
            reward.rewardType is >= Type.WorkersWood and <= Type.WorkersGem || reward.GetRawSprite() is not { } picture ? null
            : materials.GetOrAdd(picture, RewardBurst.Of);

        /// <summary>The tag that puts it behind an amount in a text.</summary>
        public string GetTextIconName() => CommonReward.GetTextIconName(reward.rewardType);

        // For workers the prefix is cut off the member's name, so WorkersWood gives
        // UI/RegionDetailsWood1. Renaming an enum member therefore changes which picture is looked
        // up.
        public static string? GetIconSprite(Type type) => type switch
        {
            <= Type.WoodTimed => Set + "CityDetailsWoodIcon",
            <= Type.StoneTimed => Set + "CityDetailsStoneIcon",
            <= Type.GoldTimed => Set + "CityDetailsGoldIcon",
            Type.Energy => Set + "QuestRewardEnergy",
            Type.Gem => Set + "CityDetailsGemIcon",
            <= Type.WorkersGem => $"{Set}RegionDetails{type.ToString()["Workers".Length..]}1",
            Type.VictoryPoints => Set + "QuestRewardVp",
            < Type.Count => $"{Set}QuestReward{type}",
            _ => null,
        };

        // Workers get an empty string, not null, so the result can be put into a text as it is.
        public static string GetTextIconName(Type type) => type switch
        {
            <= Type.WoodTimed => ResourceManager.GetIconNameForResource(PlayerWorld.ResourceType.Wood),
            <= Type.StoneTimed => ResourceManager.GetIconNameForResource(PlayerWorld.ResourceType.Stone),
            <= Type.GoldTimed => ResourceManager.GetIconNameForResource(PlayerWorld.ResourceType.Gold),
            Type.Energy => ResourceManager.GetIconNameForResource(PlayerWorld.ResourceType.Energy),
            Type.Gem => ResourceManager.GetIconNameForResource(PlayerWorld.ResourceType.Gem),
            <= Type.WorkersGem => "",
            Type.Diamond => ResourceManager.GetIconNameForDiamond(),
            < Type.Count => ResourceManager.GetIconNameForMaterial(type), // all others go by their own name
            _ => "",
        };
    }
}
