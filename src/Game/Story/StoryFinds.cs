namespace Quenmara;

/// <summary>What the story screen says of things that the hero takes.</summary>
public static class StoryFinds
{
    /// <summary>How much of what it will give; none where nothing is to be said.</summary>
    public static string? GetMessage(this StoryTileFind find, Player player) => find switch
    {
        StoryTilePowerCrystal crystal => "+1" + ResourceManager.GetIconNameForPowerCrystal(crystal.type),
        StoryTileKey key => "+1" + ResourceManager.GetIconNameForKey(key.type),
        StoryTileStamina stamina => $"+{stamina.value}{ResourceManager.GetIconNameForStamina()}",
        StoryTileCombatToken token => $"+{token.value}{ResourceManager.GetIconNameForCombatToken()}",
        StoryTileMaxStamina => $"+{GetRise(player.storyInfo.staminaGenerator)}{ResourceManager.GetIconNameForMaxStamina()}",
        StoryTileFountain fountain when player.storyInfo.riftInfo.CanApplyFountain(fountain.type) =>
            player.rules.languageManager.fountainActivationTexts[(int)fountain.type],
        _ => null,
    };

    static uint GetRise(StaminaGenerator generator) => StaminaGenerator.CalculateMaxCapacity(generator.level + 1) - generator.maxCapacity;
}
