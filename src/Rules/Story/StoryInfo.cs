namespace Quenmara;

/// <summary>How far the player has come in the story.</summary>
public sealed partial class StoryInfo(Player player) : IStringEncodable
{
    /// <summary>Where the story and every rift begin.</summary>
    public static readonly (int x, int y) StartingTilePosition = (0, 0);

    public readonly Player player = player;
    public readonly StaminaGenerator staminaGenerator = new();

    /// <summary>By <see cref="StoryTilePowerCrystal.Type"/>.</summary>
    public readonly SecureUintArray powerCrystalCount = new((uint)StoryTilePowerCrystal.Type.Count);

    /// <summary>By <see cref="StoryTileGate.Type"/>.</summary>
    public readonly SecureUintArray keyCount = new((uint)StoryTileGate.Type.Count);

    public Chapter currentChapter;
    public readonly RiftInfo riftInfo = new(player);
    public StoryQuest currentStoryQuest = new();
    public (int x, int y) currentStoryTile = StartingTilePosition;

    /// <summary>Tiles whose content is used up.</summary>
    public readonly SortedSet<(int x, int y)> completedStoryTiles = [];

    /// <summary>By the enemy's tile; an array of one, so that the story screen can change it in place.</summary>
    public SortedDictionary<(int x, int y), ExtraRewardStatus[]> extraRewards = [];

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }

    /// <summary>Reads the layout from before version 0.12.0.</summary>
    public void DecodeFromString_0(string str, uint levelInHierarchy) { }

    public void Load(DateTime now) { }

    public bool IsIntroChapter() => currentChapter == Chapter.Introduction;

    public bool IsRiftChapter() => currentChapter == Chapter.Rifts;
}
