/*
 * Builds a player from the server's answer and the device's own notes, in an order that later
 * steps rely on. Load unloads the previous player, sets the clock and notes the saved version,
 * then runs the loaders for account, hero, items, world and goals. Only then does it lay the local
 * data over the new models, patch old players and work out the badges. The heroId and isReady are
 * set last, so an exception on the way leaves isReady false.
 */
namespace Quenmara;

public sealed partial class Player
{
    const int NameLengthFromUserId = 7;

    /// <summary>
    /// Takes over a player from the server, with what the device remembers of them. If that fails, no player is loaded:
    /// half a one must never be saved.
    /// </summary>
    public void Load(LoadPlayerResponse playerConfiguration, PlayerData? localPlayerData)
    {
        Unload();
        isReady = false;
        // The clock is set to the server's time first, because the loaders below are given now.
        rules.clock.OnPlayerLoaded(DateUtil.SecondsToDateTime(playerConfiguration.currentDateTime));
        var now = rules.clock.CurrentDateTime;
        LoadAppVersion = playerConfiguration.appVersion;
        // Needed before anything is decoded, since Patch chooses the old or new layout by this
        // number. An empty version counts as 0 and thus as old, where parsing it would throw. For
        // comparison, "0.12.0" becomes (0 * 100 + 12) * 100 + 0 = 1200.
        LoadAppVersionInt = LoadAppVersion == "" ? 0 : Patch.ConvertToAppVersionInt(LoadAppVersion);

        LoadAccount(playerConfiguration);
        LoadHero(playerConfiguration);
        LoadItems(playerConfiguration);
        LoadWorldAndStory(now, playerConfiguration, localPlayerData);
        LoadGoals(now, playerConfiguration);
        // Writes into playerWorld, pvpInfo, storyInfo, minionInfo, gadabout and guide, so the
        // loaders above must have made them.
        LoadLocalData(localPlayerData);
        Patch.Execute(this);
        newElement.SetNotifications();
        var advisor = rules.advisorManager;
        advisor.currentGadaboutState = advisor.IsGadaboutAvailable() && gadabout.IsVpOfferAvailable(now)
            ? AdvisorManager.GadaboutState.PresentOffer
            : AdvisorManager.GadaboutState.Off;

        // All zeros mean that the device had no usable notes, so the best items are worked out
        // from what the player wears and carries. PrepareBestItems saves the local data too, so
        // either branch stores it.
        if (bestItems.All(best => best == 0)) PrepareBestItems();
        else SaveLocalData();
        heroId = playerConfiguration.playerId;
        isReady = true;
    }

    void LoadAccount(LoadPlayerResponse playerConfiguration)
    {
        userId = playerConfiguration.userId;
        code = playerConfiguration.playerCode;
        source = ConfigureSource(playerConfiguration.src);
        version = playerConfiguration.version;
        marketing = playerConfiguration.marketing;
        newElement = SavedField.Read(playerConfiguration.newElement, new NewElement(this));
        currentAdvice = (AdvisorManager.Advice)playerConfiguration.currentAdvice;
        inGameAdvices = playerConfiguration.inGameAdvices;
        parent = playerConfiguration.parent;
        refFriends.Clear();
        // TryAdd keeps the first of two friends with the same id, where Add would throw and end
        // the whole load.
        foreach (var friend in SavedField.ReadList(playerConfiguration.refFriends, () => new PlayerInfo())) refFriends.TryAdd(friend.id, friend);
        guild = playerConfiguration.guild;
        nextPeriodicalChest = DateUtil.SecondsToDateTime(playerConfiguration.nextPeriodicalChest);
        lastNews = playerConfiguration.lastNews;
        rules.newsRebuiltRequired = true;
    }

    void LoadHero(LoadPlayerResponse playerConfiguration)
    {
        // A player without a name goes by the first seven characters of the user id. Math.Min
        // covers a shorter id, for which the range would otherwise throw.
        heroName = playerConfiguration.name != "" ? playerConfiguration.name : userId[..Math.Min(userId.Length, NameLengthFromUserId)];
        heroSex = (Sex)playerConfiguration.sex;
        heroRace = (Race)playerConfiguration.race;
        heroHead = playerConfiguration.head;
        pet = playerConfiguration.pet;
        // Chooses skinDescs by race, so it must follow heroRace and precede LoadItems, where
        // EquipSkin looks the skin up in them.
        TakeOnRace();
        xp = playerConfiguration.xp;
        heroLevel = playerConfiguration.lvl;
        xpBonuses.Clear();
        foreach (var bonus in SavedField.ReadList(playerConfiguration.xpBonuses, () => new MultiplierSlotBonus())) bonus.AddTo(xpBonuses);
        diamond = playerConfiguration.diamond;
        energy = playerConfiguration.energy;
        skinToken = playerConfiguration.skinToken;
        rules.mainValuesRebuiltBlocked = false;
    }

    void LoadItems(LoadPlayerResponse playerConfiguration)
    {
        // Empties the slots first, because EquipItem adds to a dictionary and throws if the slot
        // is still taken.
        UnequipAllItemsAndSkinAndResetStats();
        SavedField.Read(playerConfiguration.gems, text => gems.DecodeFromStringWithOptimizedZeroes(text, StringUtil.ListSeparator));
        var worn = SavedField.Read(playerConfiguration.currentSkin, new Skin());
        // The type None stands for no skin, and then the id is not looked up.
        if (worn.type != Skin.Type.None) EquipSkin(Skin.FindSkinDescIndex(worn.id), worn.type);
        skins.Clear();
        foreach (var skin in SavedField.ReadList(playerConfiguration.skins, () => new Skin())) skins.TryAdd(skin.id, skin);

        SavedField.ReadList(playerConfiguration.eqItems, () => new Item(), EquipItem);
        inventoryItems.Clear();
        inventoryItems.AddRange(SavedField.ReadList(playerConfiguration.invItems, () => new Item()));
        itemStatus = playerConfiguration.itemStatus;
        rules.OnItemsChanged();
    }

    void LoadWorldAndStory(DateTime now, LoadPlayerResponse playerConfiguration, PlayerData? localPlayerData)
    {
        minionInfo = SavedField.Read(playerConfiguration.minionInfo, new MinionInfo(now, this));
        rules.OnCardsChanged();
        playerWorld = new PlayerWorld(this);
        playerWorld.Load(now, playerConfiguration, localPlayerData);
        pvpInfo = SavedField.Read(playerConfiguration.pvpInfo, new PvpInfo());
        pvpInfo.Load(now);
        storyInfo = SavedField.Read(playerConfiguration.storyInfo, new StoryInfo(this));
        storyInfo.Load(now);
        market = SavedField.Read(playerConfiguration.market, new Market());
        ranking = new Ranking(rules.questManager);
        ranking.Load(playerConfiguration);
    }

    void LoadGoals(DateTime now, LoadPlayerResponse playerConfiguration)
    {
        rules.questManager.Load(now, playerConfiguration);
        dailyReward = SavedField.Read(playerConfiguration.dailyReward, new DailyReward(this));
        gadabout = SavedField.Read(playerConfiguration.gadabout, new Gadabout());
        // Gets nothing from the server; its lastActiveDays come from the device in LoadLocalData.
        guide = new Guide(rules);
        Message.LoadInbox(this, playerConfiguration.messages);
    }
}
