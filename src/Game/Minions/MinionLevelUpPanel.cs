/*
 * Lets the player choose other cards to feed to one card, and previews the result. The list
 * levelUpCardsUsedForLeveling ties it together: OnMinionClick changes it, Init marks tiles by it,
 * ShowGain works out XP, numbers and cost from it, and the button hands it to the levelUp action.
 * Open empties the list and fills the panel for a new card, and every click on a pool tile ends in
 * ShowGain. The preview leaves the card itself as it is.
 */
using System.Numerics;

namespace Quenmara;

/// <summary>Here cards of the reserve are chosen and fed to another one, which shows meanwhile what it would become.</summary>
public sealed class MinionLevelUpPanel : ViewPanel
{
    /// <summary>
    /// 52 places are 13 full rows of 4. UsualPlaces should stay a multiple of Columns, or the last
    /// row will have a gap.
    /// </summary>
    const int Columns = 4, UsualPlaces = 52;
    const float FoodScale = 0.8f;

    readonly GameManager gameManager;
    /// <summary>
    /// The levelUp action gets this very list and not a copy, and the next Open clears it. Whoever
    /// needs the cards for longer has to copy them.
    /// </summary>
    readonly List<PlayerMinionCard> levelUpCardsUsedForLeveling = [];
    readonly HeroProfileMinion levelUpMinion = new(showsLevel: true) { Position = new(104, 190), Pivot = Vector2.Zero, Scale = 1.6f };
    readonly HeroProfileMinionStats levelUpCurrentStats, levelUpNewStats;
    readonly MinionTiles levelUpPool;
    readonly StorageBar resourcefillBar = new(PlayerWorld.ResourceType.Stone) { Position = new(516, 534), Scale = 1.5f };
    readonly CommonRewardIcon cost;
    readonly Button levelUpButton;
    readonly Label levelUpButtonText;

    /// <summary>
    /// Set by Open, which has to run before any click or preview.
    /// </summary>
    PlayerMinionCard card = null!;

    public MinionLevelUpPanel(GameManager gameManager, Action<IReadOnlyList<PlayerMinionCard>> levelUp, Action exit)
    {
        this.gameManager = gameManager;
        var texts = gameManager.languageManager;
        Content =
        [
            new TitledPanel(new(40, 72, 1840, 998), 720)
            {
                title = { Text = texts.heroProfileMinionsLevelUpTitle },
                Content =
                [
                    new Button { Look = Theme.CloseButton, Place = new(1752, -58, 100, 100), Pressed = exit },
                    levelUpMinion,
                    levelUpCurrentStats = new(texts, showsAscensions: false) { Position = new(488, 160), Pivot = Vector2.Zero, Scale = 0.84f },
                    new Image("Kit/ArrowRight") { Place = new(732, 256, 48, 48) },
                    levelUpNewStats = new(texts, showsAscensions: false) { Position = new(780, 160), Pivot = Vector2.Zero, Scale = 0.84f },
                    Caption(texts.heroProfileMinionsRequiredResources, new(488, 436, 536, 60)),
                    resourcefillBar,
                    cost = new(
                        new Image { Place = new(806, 512, 96, 96) },
                        new Label { Style = Theme.Outlined(44), Lines = 1, Place = new(910, 528, 114, 64) }),
                    levelUpButton = new()
                    {
                        Look = Theme.GoldButton, Place = new(540, 684, 430, 124), Padding = new(16, 0), Pressed = () => levelUp(levelUpCardsUsedForLeveling),
                        Children = [levelUpButtonText = new(texts.heroProfileMinionsLevelUp) { Style = Theme.Outlined(58), Lines = 1 }],
                    },
                    Caption(texts.heroProfileMinionsChooseMinions, new(1046, 46, 744, 60)),
                    levelUpPool = new(new(1046, 112, 744, 826), Columns, new(172, 230), () => new(new(), FoodScale), Init),
                ],
            },
        ];
    }

    static Label Caption(string text, Box place) => new(text) { Style = Theme.Body(40) with { Font = Font.Black }, Align = TextAlign.Middle, Lines = 1, Place = place };

    public void Open(PlayerMinionCard card)
    {
        // The card and the emptied list come first, because Init reads both when the pool fills
        // its tiles. With the old list, cards chosen earlier would still look selected.
        this.card = card;
        levelUpCardsUsedForLeveling.Clear();
        levelUpMinion.Init(gameManager, card, null, HeroProfileMinion.Location.Count);
        levelUpCurrentStats.Init(card);
        levelUpNewStats.Init(card);
        resourcefillBar.Init(card.player.playerWorld.storages[(int)PlayerMinionCard.LevelUpResourceType], gameManager.languageManager.maxCapacityPrefix);
        // Nothing is chosen yet, so the cost starts at 0 and ShowGain raises it with each card.
        cost.Init(gameManager, card.GetPerCardLevelUpCost(), forcedValue: 0);
        // The card cannot be fed to itself, so it is left out. Cards of the team stay in and are
        // only marked.
        PlayerMinionCard[] others = [.. card.player.minionInfo.GetAllCards().Where(other => other != card).OrderDescending(PlayerMinionCardLevelUpComparer.Instance)];
        // Rounds up to full rows but keeps at least the usual places. 57 others give (57 + 3) / 4
        // * 4 = 60 places; 10 others give 12, so it stays at 52.
        levelUpPool.Show(others, Math.Max(UsualPlaces, (others.Length + Columns - 1) / Columns * Columns));
        levelUpPool.ScrollToTop();
        // ShowGain is not needed here, since the Init calls above already show the card without
        // any gain.
        ShowPossible();
        Open();
    }

    /// <summary>
    /// The pool calls this for a tile and the card it is to show. Both marks are set to true or
    /// false each time, so a tile that is filled again keeps none from its former card.
    /// </summary>
    void Init(HeroProfileMinion tile, PlayerMinionCard food)
    {
        tile.Init(gameManager, food, OnMinionClick, HeroProfileMinion.Location.Count);
        tile.IsMarkedTeamMember = card.player.minionInfo.handCards.Contains(food);
        tile.IsSelected = levelUpCardsUsedForLeveling.Contains(food);
    }

    void OnMinionClick(HeroProfileMinion tile)
    {
        var food = tile.minionCard;
        // Remove returns true if the card was chosen, so a second click takes it back without
        // asking IsFeedingPossible. A card that may not be fed leaves the list as it was.
        if (levelUpCardsUsedForLeveling.Remove(food)) tile.IsSelected = false;
        else if (card.IsFeedingPossible(levelUpCardsUsedForLeveling, food))
        {
            levelUpCardsUsedForLeveling.Add(food);
            tile.IsSelected = true;
        }
        ShowGain();
        gameManager.audioManager.PlaySelectCard();
    }

    void ShowGain()
    {
        uint gainedXp = card.GetGainedXp(levelUpCardsUsedForLeveling);
        // The gain is added to all the XP of the card, not to that within its level, so it can
        // span several levels: 250 XP and a gain of 100 are worked out as 350.
        var perXpData = PlayerMinionCard.CalculatePerXpData(card.type, card.ascension, card.xp + gainedXp);
        levelUpMinion.ShowGain(gainedXp, perXpData);
        // The zeros have no effect, because this block was built without ascension marks.
        levelUpNewStats.UpdateValues(perXpData, card.CalculatePerPlayerData(perXpData), 0, 0);
        // Each chosen card costs the same: 3 cards at 200 make 600.
        cost.value.SetValue((uint)levelUpCardsUsedForLeveling.Count * card.GetPerCardLevelUpCostResourceValue());
        cost.value.Join();
        ShowPossible();
    }

    void ShowPossible()
    {
        uint count = (uint)levelUpCardsUsedForLeveling.Count;
        cost.SetColor();
        // With no card chosen the button is off and IsLevelUpPossible is not even asked.
        GameObjectUtil.SetButtonInteractableWithInnerText(count > 0 && card.IsLevelUpPossible(count), levelUpButton, levelUpButtonText, colorReverted: false);
    }
}
