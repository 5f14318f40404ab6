namespace Quenmara;

/// <summary>The opponent of a duel: a hero of the player's level, with skin and items like those that a player has by then.</summary>
public sealed partial class BotPvp(GameRules rules) : Bot(rules)
{
    const float TutorialHealthPointsBoostMultiplier = 0.95f;
    const int RaceCount = 3;
    const int GenerateItemPerSlotCount = 2;

    /// <summary>The opponent himself stands between two others.</summary>
    const int OwnPlace = 1;

    public Difficulty difficulty;

    /// <summary>Which of the difficulty's duels it is. None in the tutorial.</summary>
    public uint uniqueId = uint.MaxValue;

    public void Load(Player player, Difficulty difficulty) => Load(player.heroLevel, player.heroRace, difficulty, null);

    public void Load(uint playerLevel, Race playerRace, Difficulty difficulty, Configuration? predefinedConfiguration)
    {
        this.difficulty = difficulty;
        (heroSex, heroRace, heroHead) = DrawLook();
        (heroLevel, heroRank) = (playerLevel, 0);
        playerMinionCardEstimatedPowerBoost = PlayerMinionCard.CalculateEstimatedPowerBoost(heroLevel);
        bool isTutorial = !rules.advisorManager.IsTutorialCompleted();
        SetSkin(isTutorial ? GetTutorialSkin(OwnPlace) : GenerateSkin(heroLevel, (OpponentMinionCard.RankType)difficulty));
        AddItems();
        if (isTutorial) LoadTutorial(playerRace);
        else LoadDuel(predefinedConfiguration);
        heroName = rules.languageManager.raceNamesSingular[(int)heroRace];
        isReady = true;
    }

    void LoadDuel(Configuration? predefinedConfiguration)
    {
        var configurations = Configurations[(int)difficulty];
        uniqueId = rules.random.GetRandomValueFromRange(0, (uint)configurations.Length);
        var configuration = predefinedConfiguration ?? configurations[uniqueId];
        var wave = configuration.minionCards.ToArray();
        rules.random.ShuffleArray<OpponentMinionCard>(wave, wave.Length);
        // The cards belong to all duels, so that those with looks are copies.
        opponentMinionCards = [[.. wave.Select((card, place) => card with { pvpEnemyType = place == OwnPlace ? GetOwnLook() : DrawCompanion(card.rankType) })]];
        predefinedTiles = configuration.predefinedTiles;
        randomCombatFields = configuration.randomCombatFields;
    }

    OpponentMinionCard.PvpLook DrawCompanion(OpponentMinionCard.RankType rankType)
    {
        var (sex, race, head) = DrawLook();
        return new(sex, race, head, GenerateSkin(heroLevel, rankType));
    }

    /// <summary>He is a little weaker, and of another race, so that the player sees one.</summary>
    void LoadTutorial(Race playerRace)
    {
        maxHealthPoints = (uint)(maxHealthPoints * TutorialHealthPointsBoostMultiplier);
        if (heroRace == playerRace) heroRace = (Race)(((int)playerRace + 1) % RaceCount);
        opponentMinionCards =
        [[
            unguidedPvpCombatConfiguration[0] with { pvpEnemyType = GetTutorialCompanion(0, HeadVariationCount - 1) },
            unguidedPvpCombatConfiguration[1] with { pvpEnemyType = GetOwnLook() },
            unguidedPvpCombatConfiguration[2] with { pvpEnemyType = GetTutorialCompanion(2, 1) },
        ]];
    }

    OpponentMinionCard.PvpLook GetTutorialCompanion(int position, uint headStep) =>
        new(heroSex == Sex.Man ? Sex.Woman : Sex.Man, heroRace, (heroHead + headStep) % HeadVariationCount, GetTutorialSkin(position));

    OpponentMinionCard.PvpLook GetOwnLook() => new(heroSex, heroRace, heroHead, currentSkin);

    (Sex sex, Race race, uint head) DrawLook() =>
        ((Sex)rules.random.GetRandomValueFromRange(0, 2), (Race)rules.random.GetRandomValueFromRange(0, RaceCount),
            rules.random.GetRandomValueFromRange(0, HeadVariationCount));

    /// <summary>Wears the skin for what it adds, too.</summary>
    void SetSkin(Skin skin)
    {
        currentSkin = skin;
        AddSkinValues(new Skin.Desc(Skin.SkinDescs[Skin.FindSkinDescIndex(skin.id)], heroRace));
    }

    // ---- items

    /// <summary>The rarity that the best items have by then, and how many slots hold one of them.</summary>
    static (Item.Rarity rarity, uint count) GetLevelConfig(uint level) => level switch
    {
        1 => (Item.Rarity.Common, 4),
        <= 8 => (Item.Rarity.Uncommon, Math.Min(level - 1, 5)),
        _ => (Item.Rarity.Magic, 1 + (level - 9) / 8),
    };

    /// <summary>Only what they add is kept.</summary>
    void AddItems()
    {
        var (best, bestCount) = GetLevelConfig(heroLevel);
        var second = best == Item.Rarity.Common ? Item.Rarity.Common : best - 1;
        for (uint slot = 0; slot < ItemManager.GetSlotCountForLevel(heroLevel); slot++)
            AddItemValues(ChooseItem(slot < bestCount ? best : second, (Item.Slot)slot));
    }

    /// <summary>The healthiest of a few.</summary>
    Item ChooseItem(Item.Rarity rarity, Item.Slot slot) => Enumerable.Range(0, GenerateItemPerSlotCount)
        .Select(_ => rules.itemManager.GenerateItem(new()
        {
            rarity = rarity, level = heroLevel, heroRace = heroRace, slot = slot, property = ItemManager.ItemProperty.OmitPlayerMinionCardBoost,
        }))
        .Aggregate((first, second) => second.healthPoints < first.healthPoints ? first : second);
}
