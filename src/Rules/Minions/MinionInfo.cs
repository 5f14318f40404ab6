using System.Collections.Immutable;

namespace Quenmara;

/// <summary>The player's minions, and what summons, recruits and ascends them.</summary>
public sealed partial class MinionInfo(DateTime now, Player player) : IStringEncodable
{
    /// <summary>Claims of recruits stop there; other gifts go beyond.</summary>
    public const uint MinionLimitCount = 50;

    public const uint HandMinionCount = 5;

    /// <summary>For each level of the city hall. Stone and gold for cards rise with it, and wood for recruits.</summary>
    const double CityHallLevelCostBoostMultiplier = 1.1;

    /// <summary>By rarity.</summary>
    static readonly ImmutableArray<ImmutableArray<MaterialType>> PerRarityMaterials =
    [
        [MaterialType.BracersOfStrength, MaterialType.RopeOfCourage],
        [MaterialType.CunningPin, MaterialType.EternityTreeBloosom, MaterialType.QuillOfWhispers, MaterialType.ThornedBranch, MaterialType.VortexShell],
        [MaterialType.GreyWolfsFang, MaterialType.RagingBoltHammer, MaterialType.ReinforcingScroll, MaterialType.StoutVolume, MaterialType.TotemOfEnergy],
        [MaterialType.BlisteringCandle, MaterialType.CryingTreeLeaf, MaterialType.RunicStone, MaterialType.ValourRing, MaterialType.WhisperingAsh],
        [MaterialType.CrimsonGoblet, MaterialType.HornOfSwirls, MaterialType.RunicTablet],
    ];

    /// <summary>By <see cref="CombatManager.CombatResult"/>, then by <see cref="BotPvp.Difficulty"/>.</summary>
    static readonly uint[,] RecruitTokenPvpReward = { { 6, 9, 12 }, { 16, 24, 32 } };

    public readonly Player player = player;
    public readonly List<PlayerMinionCard> handCards = [];
    public readonly List<PlayerMinionCard> poolCards = [];

    /// <summary>The cards are to be split anew.</summary>
    public bool riftCardsDirty;

    // The same cards, split for rifts.
    readonly List<PlayerMinionCard> riftHandCards = [];
    readonly List<PlayerMinionCard> riftPoolCards = [];

    public uint normalSummonToken;
    public uint specialSummonToken;

    /// <summary>By <see cref="MaterialType"/>.</summary>
    public readonly SecureUintArray materials = new((uint)MaterialType.Count);

    public uint recruitToken;

    /// <summary>By the overall rank that offers them.</summary>
    public readonly SortedDictionary<uint, RecruitGenerator> recruitGenerators = [];

    public DateTime lastRecruitClaimTime = now;

    /// <summary>The recruit tokens that a duel pays.</summary>
    public static uint GetPvpReward(CombatManager.CombatResult combatResult, BotPvp.Difficulty difficulty) =>
        RecruitTokenPvpReward[(int)combatResult, (int)difficulty];

    /// <summary>The team, which is edited in place.</summary>
    public List<PlayerMinionCard> GetHandCards(bool forRifts) => forRifts ? GetRiftCards(riftHandCards) : handCards;

    /// <summary>The reserve, which is edited in place.</summary>
    public List<PlayerMinionCard> GetPoolCards(bool forRifts) => forRifts ? GetRiftCards(riftPoolCards) : poolCards;

    /// <summary>Team and reserve.</summary>
    public IEnumerable<PlayerMinionCard> GetAllCards() => handCards.Concat(poolCards);

    public uint GetMinionCount() => (uint)(handCards.Count + poolCards.Count);

    public uint GetHandMinionPower() => (uint)handCards.Sum(card => card.perXpData.power);

    /// <summary>A rift begins with rested cards and with the usual team.</summary>
    public void ResetRiftCards()
    {
        foreach (var card in GetAllCards())
        {
            card.RestoreMaxFitness();
            card.isOnRiftHand = false;
        }
        player.rules.OnCardsChanged();
    }

    /// <summary>The distribution is over rarities.</summary>
    public CommonReward.Type GetRandomMaterial(ReadOnlySpan<float> rarityCdf)
    {
        var random = player.rules.random;
        var materials = PerRarityMaterials[(int)random.GetRandomValueFromCdf(rarityCdf)];
        return CommonReward.FirstMaterial + (byte)materials[random.GetRandomValueFromRange(0, materials.Length)];
    }

    /// <summary>A price as it is in the player's city.</summary>
    public uint GetCostAtCityHall(double cost) =>
        (uint)(cost * Math.Pow(CityHallLevelCostBoostMultiplier, player.playerWorld.cityHall.level - 1));

    public string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy)
        .Add(handCards).Add(poolCards).Add(normalSummonToken).Add(specialSummonToken)
        .Add(materials.EncodeAsStringAndOptimizeZeroes(StringUtil.ListLevelSeparator[levelInHierarchy].ToString()))
        .Add(recruitToken).Add(recruitGenerators.Values).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        Read(handCards);
        Read(poolCards);
        normalSummonToken = reader.ReadNumber();
        specialSummonToken = reader.ReadNumber();
        materials.DecodeFromStringWithOptimizedZeroes(reader.ReadTexts());
        recruitToken = reader.ReadNumber();
        recruitGenerators.Clear();
        foreach (var generator in reader.ReadObjects(() => new RecruitGenerator(0))) recruitGenerators.TryAdd(generator.currentRecruit, generator);
        riftCardsDirty = true;

        void Read(List<PlayerMinionCard> cards)
        {
            cards.Clear();
            cards.AddRange(reader.ReadObjects(() => new PlayerMinionCard(player)));
        }
    }

    List<PlayerMinionCard> GetRiftCards(List<PlayerMinionCard> cards)
    {
        if (riftCardsDirty) SyncRiftCards();
        return cards;
    }

    /// <summary>Splits the cards by their marks. Unless these make a whole team, the usual one goes into rifts too.</summary>
    void SyncRiftCards()
    {
        var cards = GetAllCards();
        if (cards.Count(card => card.isOnRiftHand) != HandMinionCount)
        {
            foreach (var card in handCards) card.isOnRiftHand = true;
            foreach (var card in poolCards) card.isOnRiftHand = false;
        }
        riftHandCards.Clear();
        riftHandCards.AddRange(cards.Where(card => card.isOnRiftHand));
        riftPoolCards.Clear();
        riftPoolCards.AddRange(cards.Where(card => !card.isOnRiftHand));
        riftCardsDirty = false;
    }
}
