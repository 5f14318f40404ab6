namespace Quenmara;

/// <summary>The whole state of the person who plays. What belongs to one part of the game stands in a model of its own.</summary>
public sealed partial class Player : Hero
{
    public const uint KeyElementCount = 2;
    public const uint MaxUltimateCount = 2;
    public const uint GemLevelCount = 12;
    public const uint GemsNeededForUpgrade = 3;
    public const uint BaseGemBoost = 4;
    public const string FakeUserMarker = "#";

    // Ids that mark a way to play. They have no player on the server.
    public const string DeveloperUserId = "#Dev";
    public const string ExpoUserId = "#Expo";

    public const string LevelUpMessage = "Level up to {0}";
    const uint FakeUserIdLength = 20;

    public PlayerWorld playerWorld;

    /// <summary>Marks this installation's lines in the server's log.</summary>
    public string rndHash = "";

    public string userId = "";

    /// <summary>Counts the saves.</summary>
    public uint version;

    public uint marketing;
    public NewElement newElement;
    public AdvisorManager.Advice currentAdvice;

    /// <summary>The <see cref="AdvisorManager.InGameAdvice"/> that was already given.</summary>
    public uint inGameAdvices;

    public uint xp;

    /// <summary>What the player passes on to friends.</summary>
    public string code = "";

    /// <summary>The player who referred this one; 0 for none.</summary>
    public uint parent;

    /// <summary>By player id. The durations of the tutorial's combats travel among them, under the ids 0 to 2.</summary>
    public readonly SortedDictionary<uint, PlayerInfo> refFriends = [];

    public uint pet = 1;
    public uint guild;
    public uint diamond;
    public uint energy;

    /// <summary>Loose gems, level 1 first.</summary>
    public readonly SecureUintArray gems = new(GemLevelCount);

    /// <summary>Owned skins by id.</summary>
    public readonly SortedDictionary<uint, Skin> skins = [];

    public uint skinToken;

    /// <summary>The table of skins as it is for this hero's race.</summary>
    public Skin.Desc[] skinDescs = [];

    public readonly SortedDictionary<Item.Slot, Item> equippedItems = [];
    public readonly List<Item> inventoryItems = [];

    /// <summary>Which of the first items, that every player is sure to get, chests have given.</summary>
    public uint itemStatus;

    public MinionInfo minionInfo;

    /// <summary>By time slot.</summary>
    public readonly SortedList<uint, MultiplierSlotBonus> xpBonuses = [];

    public DateTime nextPeriodicalChest = DateUtil.MinValue;

    /// <summary>The newest news that a badge has announced.</summary>
    public uint lastNews;

    public PvpInfo pvpInfo = new();
    public StoryInfo storyInfo;
    public QuestInfo questInfo = new();

    /// <summary>By <see cref="Quest.Type"/>, then by <see cref="Quest.Id"/>.</summary>
    public readonly SortedDictionary<uint, Quest>[] quests =
        ArrayUtil.InitializeAllValues(new SortedDictionary<uint, Quest>[(int)Quest.Type.Count]);

    /// <summary>Quests of past periods whose reward waits. General quests have no period.</summary>
    public readonly List<Quest>[] unclaimedExpiredQuests =
        ArrayUtil.InitializeAllValues(new List<Quest>[(int)Quest.Type.General]);

    public Market market = new();
    public DailyReward dailyReward;
    public Gadabout gadabout = new();
    public Guide guide;

    /// <summary>By <see cref="Message.GetKey"/>.</summary>
    public readonly SortedDictionary<ulong, Message> messages = [];

    public Ranking ranking;
    public Source source;

    // The hero without the bonuses of item sets.
    public readonly uint[] baseStats = ArrayUtil.SetAllValues(new uint[(int)Element.ElementType.Count], InitElementStat);
    public uint baseMaxHealthPoints = InitMaxHealthPoints;

    /// <summary>The two item sets that may give a bonus, and how many of their items are worn.</summary>
    public readonly uint[] currentSetBonusIds = [ItemManager.SetCount, ItemManager.SetCount];
    public readonly uint[] currentSetBonusSlotCounts = [0, 0];

    /// <summary>Which two elements are those of the hero's race.</summary>
    public readonly bool[] keyElements = new bool[(int)Element.ElementType.Count];

    public readonly Item.Ultimate[] ultimates = new Item.Ultimate[MaxUltimateCount];
    public readonly Item.RewardBonus[] rewardBonus = ArrayUtil.InitializeAllValues(new Item.RewardBonus[Item.MaxRewardBonus]);
    public DateTime advisorLastActive = DateUtil.MinValue;
    public uint combatLoadingTip;

    /// <summary>The most health that any item had, by slot. Chests favour slots that lag behind.</summary>
    public uint[] bestItems = new uint[(int)Item.Slot.Count];

    public Player(GameRules rules) : base(rules)
    {
        playerWorld = new PlayerWorld(this);
        newElement = new NewElement(this);
        minionInfo = new MinionInfo(rules.clock.CurrentDateTime, this);
        storyInfo = new StoryInfo(this);
        dailyReward = new DailyReward(this);
        guide = new Guide(rules);
        ranking = new Ranking(rules.questManager);
    }

    /// <summary>A developer's switch against saves on the server.</summary>
    public bool IsForbiddenSavePlayer { get; set; }

    /// <summary>The version that saved this player, which tells the layout of the texts.</summary>
    public string LoadAppVersion { get; set; } = Patch.AppVersion;

    public uint LoadAppVersionInt { get; set; } = Patch.AppVersionInt;

    /// <summary>Tells this game's local records from others.</summary>
    public static string GetDomain() => "P0";

    /// <summary>Whether an id was made here because the sign-in had none.</summary>
    public static bool IsFakeUserId(string userId) => userId.StartsWith(FakeUserMarker, StringComparison.Ordinal);

    public static Source ConfigureSource(string src) => src switch
    {
        "ad" => Source.Ad,
        "org" => Source.Organic,
        _ => Source.Unknown,
    };

    public static uint GetGemBoost(uint gemLevel) => gemLevel + BaseGemBoost;

    public string GenerateFakeUserId() => FakeUserMarker + rules.random.GetRandomNumericalString(FakeUserIdLength);

    public bool CanSavePlayer(string userId) => !IsForbiddenSavePlayer && userId is not ("" or PlayerManager.BaseUserId or DeveloperUserId or ExpoUserId);

    /// <summary>For what is settled by now, and that no restart may settle anew. The source names the caller in logs.</summary>
    public void SaveAtOnce(string source)
    {
        if (CanSavePlayer(userId)) rules.saves.SavePlayerSync(source, SavePlayerTask.None, "");
    }

    public bool IsPlayerLoaded() => heroId != 0;

    public void Unload() => heroId = 0;

    public Storage GetGoldStorage() => playerWorld.storages[(int)PlayerWorld.ResourceType.Gold];

    public void AddDiamond(uint value) => diamond += value;

    /// <summary>Pays, and tells whether there was enough.</summary>
    public bool UseDiamond(uint value)
    {
        if (diamond < value) return false;
        diamond -= value;
        return true;
    }

    public void AddEnergy(uint value) => energy += value;

    /// <summary>Pays one, and tells whether there was one.</summary>
    public bool UseEnergy()
    {
        if (energy == 0) return false;
        energy--;
        return true;
    }

    /// <summary>Notes how long a combat of the tutorial took the first time. The start is a reading of the clock's elapsed time.</summary>
    public void OnCombatEnd(uint combatId, uint roundCount, double startTime)
    {
        uint duration = (uint)(rules.clock.CurrentRealtimeSinceStartup - startTime);
        refFriends.TryAdd(combatId, new PlayerInfo { id = combatId, level = duration });
    }
}
