/*
 * Lets the script's lines reach into the other screens without knowing where anything lies.
 * Advisor hands this object to the delegates of an AdvisorLine: First when a state begins, Text,
 * Control and Shown while he speaks, Branch and Leave when it ends. Most members look their target
 * up at the moment of the call, so they follow the scene that is open then, and a line must only
 * ask for what its screen has. A null control is an answer too: Advisor gives the line up. Some
 * members also act, by opening the bag, freeing cards or completing the advice.
 */
namespace Quenmara;
/// <summary>What the advisor can speak of, point at and do on the other screens: the words of his script.</summary>
public sealed class AdvisorReach(GameManager gameManager, AdvisorView view)
{
    /// <summary>
    /// These three are taken once, at construction, whereas player and the screens below are read
    /// anew each time.
    /// </summary>
    public readonly LanguageManager texts = gameManager.languageManager;
    public readonly AdvisorManager advisor = gameManager.advisorManager;
    public readonly GameSceneManager scenes = gameManager.gameSceneManager;

    public Player player => gameManager.player;
    public Story story => hub.mainSceneManager.story;
    /// <summary>
    /// Only to be asked for once the combat's grid has its board.
    /// </summary>
    public Board board => combat.boardTurn.grid.board!;

    Main hub => scenes.main;
    City city => hub.mainSceneManager.city;
    Regions regions => hub.mainSceneManager.regions;
    MatchThreeCombat combat => scenes.matchThreeCombat;
    TabsSceneManager tabs => hub.tabsSceneManager;
    /// <summary>
    /// The three casts depend on the open tab: asking for a hero profile button while a lobby is
    /// open throws. The members that go through tabs.lobbyStory or tabs.heroProfileGems don't
    /// depend on the current tab in this way.
    /// </summary>
    HeroProfileBase heroProfile => (HeroProfileBase)tabs.currentScene!;
    LobbyBase lobby => (LobbyBase)tabs.currentScene!;
    RankingBase ranking => (RankingBase)tabs.currentScene!;
    /// <summary>
    /// The rules' clock, so that region, day change and countdown agree on the time.
    /// </summary>
    DateTime Now => gameManager.rules.clock.CurrentDateTime;

    // ---- the hub

    public Node mainCombatButton => hub.view.combat;
    public Node mainHeroProfileButton => hub.view.heroProfile;
    public Node mainSkinButton => hub.view.skins;
    public Node mainStoreButton => hub.view.store;
    public Node goToCityButton => hub.view.city;
    public Node goToRegionsButton => hub.view.regions;
    public Node rankingButton => hub.view.ranking;

    // ---- the city

    public Node woodResourceBar => city.marks.woodResourceBar;
    public Node stoneResourceBar => city.marks.stoneResourceBar;
    public Node goldResourceBar => city.marks.goldResourceBar;
    public Node collectWoodButton => city.marks.collectButtons[(int)PlayerWorld.ResourceType.Wood];
    public Node sawmillDetailsButton => city.map.sawmillDetailsButton;
    public Node quarryDetailsButton => city.map.quarryDetailsButton;
    public Node goldMineDetailsButton => city.map.goldMineDetailsButton;
    public Node laboratoryDetailsButton => city.map.laboratoryDetailsButton;
    public Node gemMineDetailsButton => city.map.gemMineDetailsButton;
    public Node warRoomDetailsButton => city.map.warRoomDetailsButton;
    public Node cityHallDetailsButton => city.map.cityHallDetailsButton;
    public Node marketButton => city.map.marketButton;
    public Node cityDetailsBuildButton => city.details.cityDetailsBuildButton;
    public Node cityDetailsExitButton => city.details.cityDetailsExitButton;

    // ---- the regions and their rankings

    /// <summary>Where today's battle is.</summary>
    public Node collectVpButton => regions.view.marks[(int)PlayerWorld.GetRegion(Today)].vpCollectButton;

    public Node playerVpButton => regions.view.wheelButton;
    public Node recruitMinionsButton => regions.view.recruitButton;
    public Node vpBonusWheelSpinButton => regions.wheel.spinButton;
    public Node vpBonusWheelExitButton => regions.wheel.exitButton;
    public Node warRankingTab => ranking.warTab;
    public Node overallRankingTab => ranking.overallTab;
    public Node exitRankingButton => ranking.exitButton;

    // ---- the story, the lobbies and the store

    public Node storyCombatFightButton => story.storyCombatFightButton;
    public Node storyCombatExtraRewardButton => story.storyCombatExtraRewardButton;
    public Node lobbyCombat => lobby.lobbyCombat;
    public Node lobbyStory => lobby.lobbyStory;
    public Node selectChapterIntroButton => tabs.lobbyStory.selectChapterIntroButton;
    public Node selectChapterRiftsButton => tabs.lobbyStory.selectChapterRiftsButton;
    public Node fightButton => tabs.lobbyCombat.fightButton;
    public Node mediumDifficultyButton => tabs.lobbyCombat.difficultyButtons[(int)BotPvp.Difficulty.Medium];
    public Node storeSummonSpecialMinionButton => tabs.store.storeSummonSpecialMinionButton;
    public bool IsStoryLobbyLast => scenes.IsStoryLastLobbySceneType();

    /// <summary>The map takes nothing but what is on the tile, which lies above the mask with a hand of its own.</summary>
    public Node? PointAtTile((int x, int y) tile, AdvisorManager.AdviceTrigger trigger)
    {
        // No handler on the tile means nothing to point at: the tutorial then goes on to the next
        // state, and an advice is dropped.
        if (story.GetTileHandler(tile) is not { } handler) return null;
        handler.tutorialPointer.Active = true;
        // Advisor.End sets this back to None when the state is over.
        advisor.expectedTriggerForStoryMap = trigger;
        return handler;
    }

    // ---- the hero

    public Node exitHeroProfileButton => heroProfile.exitHeroProfileButton;
    public Node minionsTab => heroProfile.minionsTab;
    public Node gemsTab => heroProfile.gemsTab;
    public Node itemEquipButton => tabs.heroProfileInventory.itemEquipButton;
    public IReadOnlyList<Node> rewardBonusButtons => tabs.heroProfileInventory.rewardBonusButtons;
    public Node skinBuyButton => tabs.skins.skinBuyButton;
    public Node skinEquipButton => tabs.skins.skinEquipButton;
    public Node exitSkinsButton => tabs.skins.exitSkinsButton;

    /// <summary>Of all that lie in the bag.</summary>
    public Node? FirstItem
    {
        get
        {
            // Reading this property changes the screen: the whole bag has to show first, or the
            // first tile would be that of whatever selection was open.
            tabs.heroProfileInventory.ShowWholeBag();
            return tabs.heroProfileInventory.inventoryPanel.FirstTile;
        }
    }

    // ---- the team

    public Node minionsEdit => tabs.heroProfileMinions.minionsEdit;
    public Node minionsApply => tabs.heroProfileMinions.minionsApply;
    /// <summary>
    /// Null if the pool shows no minion, which makes the advisor give the line up.
    /// </summary>
    public HeroProfileMinion? FirstPoolMinion => Minions(tabs.heroProfileMinions.minionsPool).FirstOrDefault();

    /// <summary>Of the newcomer's element, if there is one.</summary>
    public HeroProfileMinion? HandMinionToReplace
    {
        get
        {
            // A lazy query, which runs again for the second search below.
            var hand = Minions(tabs.heroProfileMinions.minionsHand);
            // With a newcomer of fire and a hand of water, fire, fire, it is the second tile; with
            // no match, the first. Without a newcomer the comparison is with null, and again the
            // first is taken. An empty hand gives null.
            return hand.FirstOrDefault(tile => tile.minionCard.GetDesc().elementType == FirstPoolMinion?.minionCard.GetDesc().elementType) ?? hand.FirstOrDefault();
        }
    }

    /// <summary>
    /// Hidden tiles stay in the tree, and must not be pointed at.
    /// </summary>
    static IEnumerable<HeroProfileMinion> Minions(Node place) => place.FindAll<HeroProfileMinion>().Where(tile => tile.ActiveInTree);

    // ---- a gem

    public GemAdvice Gem => advisor.currentInGameAdviceAuxObject!;
    public Node insertGem => tabs.heroProfileGems.insertGem;
    /// <summary>
    /// Gem levels count from 1 and the array from 0, so level 3 is at index 2.
    /// </summary>
    public Node GemTile => tabs.heroProfileGems.gems[(int)Gem.gemLevel - 1];
    /// <summary>
    /// Needs a worn item, so it isn't for the case NoItemWorn.
    /// </summary>
    public Node GemItemTile => tabs.heroProfileGems.equipmentPanel[(int)Gem.item!.slot].worn;
    /// <summary>
    /// GemElement takes Count to mean that the gem has no element to strengthen, and then looks for
    /// the first true entry in the player's keyElements; at least one has to be set, since IndexOf
    /// gives -1 otherwise.
    /// </summary>
    public Node GemElementButton => tabs.heroProfileGems.gemElements[(int)GemElement];

    /// <summary>If the item has nothing that the gem could make stronger, the hero at least has an element of his own.</summary>
    public Element.ElementType GemElement => Gem.element < Element.ElementType.Count ? Gem.element : (Element.ElementType)Array.IndexOf(player.keyElements, true);

    public uint GemBoost => Player.GetGemBoost(Gem.gemLevel);

    /// <summary>Without an item there is no more to tell; with one that takes no gem it is worth another try some day.</summary>
    public void BeginGemAdvice()
    {
        // Completing and dropping are different ends: the first counts as given, the second leaves
        // the advice for another day. In any other case it stays open, for a later state to
        // complete.
        if (Gem.socket == GemAdvice.Socket.NoItemWorn) advisor.CompleteCurrentInGameAdvice();
        else if (Gem.socket == GemAdvice.Socket.NotPossible) advisor.DropCurrentInGameAdvice();
    }

    // ---- a combat

    /// <summary>The player needs every corner but one.</summary>
    public bool IsFighting => scenes.currentScene == combat && !combat.IsSummaryShown;

    public Node collectRewardsButton => combat.collectRewardsButton;
    public Node ultimates => combat.offer.ultimates;
    /// <summary>
    /// Null when no opponent's minion has a trait; the line is then given up.
    /// </summary>
    public Node? MinionWithTrait => combat.lanes.combatOpponentMinions.FirstOrDefault(lane => lane.HasTrait);
    /// <summary>
    /// The score is a factor, of which only the part above 1 is the bonus: 1.25 is told as 25.
    /// </summary>
    public string DrawingBonus => Percent(Symbol.FinalScore[(int)gameManager.combatManager.currentSymbolEval] - 1);
    /// <summary>
    /// The difference between two neighbouring limits, told as the size of one step: limits of 0.10
    /// and 0.15 would give 5.
    /// </summary>
    public static string FitnessStep => Percent(PlayerMinionCard.FitnessAttackLimits[2] - PlayerMinionCard.FitnessAttackLimits[1]);

    /// <summary>
    /// Cuts off and doesn't round: 0.129 becomes 12. The share must not be negative, as the
    /// conversion of a decimal to uint throws then.
    /// </summary>
    static string Percent(decimal share) => ((uint)(share * 100)).ToString();

    /// <summary>No other one: pieces that have just fallen in would be free.</summary>
    public void AllowSwap((int x, int y) from, (int x, int y) to)
    {
        // The lock is for the whole board and outlasts this call; in this class only
        // EndTraitAdvice lifts it.
        board.AllowDragForAllPieces(false);
        combat.boardTurn.grid.StartTutorialPointerAnimation(board.tiles[from.x, from.y], board.tiles[to.x, to.y]);
    }

    public void OfferCard(int index)
    {
        var card = combat.offer.minionSelectionCards[index];
        // The card takes clicks and shows its hand together, so that the player is never pointed
        // at something that doesn't react.
        card.canBeClicked = card.tutorialPointer.Active = true;
    }

    public void OfferField(int index)
    {
        var field = combat.lanes.combatFields[index];
        field.canBeClicked = field.tutorialPointer.Active = true;
        field.EnableBlink();
    }

    public void EndTraitAdvice()
    {
        // The pieces are freed before the advice is completed, since no later step here would
        // unlock them.
        board.AllowDragForAllPieces(true);
        advisor.CompleteCurrentInGameAdvice();
    }

    // ---- the beginning

    public void LogIntroduction(int step) => gameManager.LogMessage(player.rndHash, GameManager.AdvisorTutorialIntroMessage, step);

    /// <summary>The start screen keeps the pictures until the curtain has closed over them.</summary>
    public void Reveal(int step, int first, int? second = null)
    {
        // The introduction moves to the start screen with the first picture; later calls find it
        // there and only reveal more, so Show runs once.
        if (view.introduction.Parent != scenes.splashScreen)
        {
            scenes.splashScreen.Add(view.introduction);
            view.introduction.Show();
        }
        view.introduction.Reveal(first, second);
        LogIntroduction(step);
    }

    public void BeginHeroCreation()
    {
        gameManager.LogMessage(player.rndHash, GameManager.AdvisorCreateHeroMessage, 1);
        story.storyPlayerMainObject.Active = false;
    }

    public void LoadHeroCreation()
    {
        gameManager.LogMessage(player.rndHash, GameManager.AdvisorCreateHeroMessage, 3);
        scenes.LoadHeroCreation();
    }

    // ---- what the day and the storages tell

    public uint Today => DateUtil.DateTimeToDaysExcludingMidnightTicks(Now);
    public string RegionName => texts.regionNames[(int)PlayerWorld.GetRegion(Today)];
    /// <summary>
    /// Turns the number of the next day back into a time and subtracts the present one.
    /// </summary>
    public string TimeToNextDay => DateUtil.FormatAsCountdown(DateUtil.DaysToDateTimeIncludingMidnightTicks(Today + 1) - Now);

    /// <summary>
    /// The first full one in the order of the array: with the second and third full, the second. If
    /// the player has emptied them meanwhile, the last one stands in, so that name and case still
    /// have a storage to tell of. It is searched anew at each call.
    /// </summary>
    Storage FullStorage => Array.Find(player.playerWorld.storages, storage => storage.IsFull()) ?? player.playerWorld.storages[^1];
    /// <summary>
    /// The names lie in the same order as the player's storages.
    /// </summary>
    public string FullStorageName => texts.storageNames[Array.IndexOf(player.playerWorld.storages, FullStorage)];

    /// <summary>Whether it can grow at once, or after the city hall, or not before the hero has a higher level.</summary>
    public int StorageCase =>
        !FullStorage.IsAtCurrentMaxLevel(player.playerWorld.cityHall.level) ? 0
        : player.playerWorld.cityHall.IsAtCurrentMaxLevel(player.heroLevel) ? 2
        : 1;

    // ---- the offer for coming back

    public string OfferedVp => NumberUtil.NumberWithShortendEncoding(advisor.currentVpGadaboutVpCount, false);
    public static string VpIcon => ResourceManager.GetIconNameForVictoryPoints();

    /// <summary>
    /// Hands over the same count that OfferedVp shows.
    /// </summary>
    public void PassVpToParent() => player.playerWorld.PassVpToParent("CollectPassiveVp", advisor.currentVpGadaboutVpCount);
}
