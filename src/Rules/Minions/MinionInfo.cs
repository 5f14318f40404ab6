namespace Quenmara;

/// <summary>The player's minions, and what summons, recruits and ascends them.</summary>
public sealed partial class MinionInfo(DateTime now, Player player) : IStringEncodable
{
    public readonly Player player = player;
    public readonly List<PlayerMinionCard> handCards = [];
    public readonly List<PlayerMinionCard> poolCards = [];

    // The same cards, split for rifts.
    public bool riftCardsDirty;
    public readonly List<PlayerMinionCard> riftHandCards = [];
    public readonly List<PlayerMinionCard> riftPoolCards = [];

    public uint normalSummonToken;
    public uint specialSummonToken;

    /// <summary>By <see cref="MaterialType"/>.</summary>
    public readonly SecureUintArray materials = new((uint)MaterialType.Count);

    public uint recruitToken;

    /// <summary>By the overall rank that offers them.</summary>
    public readonly SortedDictionary<uint, RecruitGenerator> recruitGenerators = [];

    public DateTime lastRecruitClaimTime = now;

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
