using System.Collections.Immutable;

namespace Quenmara;

/// <summary>The pictures that code looks up by name, and the tags that put them into texts.</summary>
public sealed class ResourceManager
{
    public enum StorageType : byte { Combat, UI, UI2, UI3, Story }

    /// <summary>Hero levels that share one badge.</summary>
    public const uint LevelsPerLevelImage = 10;

    public const string DynamicBundleName = "dynamic";

    /// <summary>By the kind of a skin's bonus: five elements, then health points, critical chance and critical damage.</summary>
    public static readonly ImmutableArray<string> SkinBonusIconName =
        ["Fire", "Wind", "Lightning", "Earth", "Water", "HealthPoints", "CriticalChance", "CriticalDamage"];

    public Dictionary<string, Picture> combatResources = [];
    public Dictionary<string, Picture> uiResources = [];
    public Dictionary<string, Picture> uiResources2 = [];
    public Dictionary<string, Picture> uiResources3 = [];
    public Dictionary<string, Picture> storyResources = [];
    public Dictionary<string, Picture> dynamicResources = [];

    /// <summary>Of heroes, by <see cref="Hero.Sex"/>; story enemies have the man's.</summary>
    public Skeleton[] skeletonDataAsset = [];

    public Skeleton petSkeleton = null!;
    public Skeleton advisorSkeleton = null!;

    public void OnStart(PictureBook pictures)
    {
        combatResources = pictures.Set("Combat");
        uiResources = pictures.Set("UI");
        uiResources2 = pictures.Set("UI2");
        uiResources3 = pictures.Set("UI3");
        storyResources = pictures.Set("Story");
        var parts = pictures.Set("Figures");
        skeletonDataAsset = [ReadSkeleton("man"), ReadSkeleton("woman")];
        petSkeleton = ReadSkeleton("pet");
        advisorSkeleton = ReadSkeleton("advisor");

        Skeleton ReadSkeleton(string name) => Skeleton.Read(File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "figures", name + ".json")), parts);
    }

    public void LoadDynamicBundle(Dictionary<string, Picture> dynamicAssetBundle) => dynamicResources = dynamicAssetBundle;

    public Dictionary<string, Picture>? GetSpriteStorage(StorageType storageType) => storageType switch
    {
        StorageType.Combat => combatResources,
        StorageType.UI => uiResources,
        StorageType.UI2 => uiResources2,
        StorageType.UI3 => uiResources3,
        StorageType.Story => storyResources,
        _ => null,
    };

    /// <summary>The badge on which a hero's level stands.</summary>
    public static string GetLevelImageName(uint heroLevel) => $"UI/Level{heroLevel / LevelsPerLevelImage}";

    public static string GetIconNameForDiamond() => Tag("DiamondIcon");
    public static string GetIconNameForSkinsOwned() => Tag("SkinsOwned");
    public static string GetIconNameForCombatToken() => Tag("CombatToken");
    public static string GetIconNameForSkinToken() => Tag("SkinToken");
    public static string GetIconNameForStamina() => Tag("Stamina");
    public static string GetIconNameForMaxStamina() => Tag("MaxStamina");
    public static string GetIconNameForVictoryPoints() => Tag("VictoryPoints");
    public static string GetIconNameForRecruitToken() => Tag("RecruitToken");
    public static string GetIconNameForPowerCrystal(StoryTilePowerCrystal.Type type) => Tag($"PowerCrystal{(int)type}");
    public static string GetIconNameForKey(StoryTileGate.Type type) => Tag($"Key{(int)type}");
    public static string GetIconNameForMaterial(CommonReward.Type type) => Tag(type.ToString());

    public static string GetIconNameForResource(PlayerWorld.ResourceType resourceType) => Tag(resourceType switch
    {
        PlayerWorld.ResourceType.Wood => "WoodIcon",
        PlayerWorld.ResourceType.Stone => "StoneIcon",
        PlayerWorld.ResourceType.Gold => "GoldIcon",
        PlayerWorld.ResourceType.Energy => "EnergyIcon",
        PlayerWorld.ResourceType.Gem => "Gem",
        _ => "",
    });

    static string Tag(string name) => $" <sprite name=\"{name}\">";
}
