/*
 * Sets a card as it is beside what its next ascension would make of it, and lists the cost. Open
 * does the work: it fills both blocks of numbers with the card's own values, works out the next
 * ascension, builds a plate for each cost and sets the button. Once the panel is open, the right
 * block moves to the new values. The card is not changed here; that is left to the ascend action
 * given to the constructor.
 */
using System.Numerics;
using SkiaSharp;

namespace Quenmara;

/// <summary>What a card's next ascension makes of it, and what it takes.</summary>
public sealed class MinionAscensionPanel : ViewPanel
{
    readonly GameManager gameManager;
    readonly HeroProfileMinion ascendMinion = new() { Position = new(100, 100), Pivot = Vector2.Zero, Scale = 1.25f };
    /// <summary>
    /// The left block stays at the card's own values after Init, while the right one is also given
    /// the new ones.
    /// </summary>
    readonly HeroProfileMinionStats ascendCurrentStats, ascendNewStats;
    readonly Row ascendRequiredResourcesPanel = new() { Place = new(50, 526, 1100, 164), Along = Along.Middle, Gap = 18 };
    readonly StorageBar resourcefillBar = new(PlayerWorld.ResourceType.Gold) { Position = new(110, 742), Scale = 1.7f };
    readonly Label maxLevelReqText;
    readonly Button ascendButton;
    readonly Label ascendButtonText;

    public MinionAscensionPanel(GameManager gameManager, Action ascend, Action exit)
    {
        this.gameManager = gameManager;
        var texts = gameManager.languageManager;
        Content =
        [
            new TitledPanel(new(360, 72, 1200, 910), 720)
            {
                title = { Text = texts.heroProfileMinionsAscendTitle },
                Content =
                [
                    new Button { Look = Theme.CloseButton, Place = new(1130, -40, 100, 100), Pressed = exit },
                    ascendMinion,
                    ascendCurrentStats = new(texts, showsAscensions: true) { Position = new(420, 90) },
                    new Image("Kit/ArrowRight") { Place = new(728, 220, 64, 64) },
                    ascendNewStats = new(texts, showsAscensions: true) { Position = new(810, 90) },
                    new Label(texts.heroProfileMinionsRequiredResources)
                    {
                        Style = Theme.Body(40) with { Font = Font.Black }, Align = TextAlign.Middle, Lines = 1, Place = new(60, 458, 1080, 60),
                    },
                    ascendRequiredResourcesPanel, resourcefillBar,
                    maxLevelReqText = new(texts.heroProfileMinionsMaxLevelRequired)
                    {
                        Style = Theme.Body(32) with { Font = Font.Black, Colour = Theme.Warning }, Align = TextAlign.Middle, Lines = 2, Place = new(450, 722, 290, 110),
                    },
                    ascendButton = new()
                    {
                        Look = Theme.GoldButton, Place = new(760, 722, 340, 110), Padding = new(16, 0), Pressed = ascend,
                        Children = [ascendButtonText = new(texts.heroProfileMinionsAscend) { Style = Theme.Outlined(50), Lines = 1 }],
                    },
                ],
            },
        ];
    }

    public void Open(PlayerMinionCard card)
    {
        // The null leaves this tile without a click handler, as it is only for show.
        ascendMinion.Init(gameManager, card, null, HeroProfileMinion.Location.Count);
        ascendCurrentStats.Init(card);
        // The right block starts with the card's own values too. They are the baseline by which
        // UpdateValues later decides what is green.
        ascendNewStats.Init(card);
        // The last argument is the XP, and it is 0: a card at ascension 1 is previewed at
        // ascension 2 with no XP, whatever it has now.
        var perXpData = PlayerMinionCard.CalculatePerXpData(card.type, card.ascension + 1, 0);
        // The plates are made anew at each opening, since both the cost and the amounts held
        // depend on the card and the moment.
        ascendRequiredResourcesPanel.Children = [.. card.GetAscensionCost().Select(cost => Plate(cost, card.player))];
        resourcefillBar.Init(card.player.playerWorld.storages[(int)PlayerMinionCard.AscensionResourceType], gameManager.languageManager.maxCapacityPrefix);
        // A maxXpPerLevel above 0 means that there is still a level to reach, so the note about
        // the required top level shows. At the top level it is 0 and the note is hidden.
        maxLevelReqText.Active = card.perXpData.maxXpPerLevel > 0;
        // IsAscensionPossible alone decides about the button; the colours of the plates play no
        // part in it.
        GameObjectUtil.SetButtonInteractableWithInnerText(card.IsAscensionPossible(), ascendButton, ascendButtonText, colorReverted: false);
        Open();
        // Comes after Open, so that the numbers start towards their new values with the panel
        // already open. The marks show one ascension more than on the left.
        ascendNewStats.UpdateValues(perXpData, card.CalculatePerPlayerData(perXpData), card.GetAscensionCount(), card.ascension + 1);
    }

    /// <summary>The gold that there is shows in its bar, the materials only here.</summary>
    static Node Plate(CommonReward cost, Player player)
    {
        // Reward types from FirstMaterial on show both amounts, as in "3 / 5", and lower ones only
        // what is needed. In both cases the text takes the negative colour if less is held than
        // needed; 5 held of 5 is enough and stays white.
        uint needed = cost.GetRewardValue(), held = cost.GetHeldAmount(player);
        return new()
        {
            Size = new(184, 164),
            Children =
            [
                new Image("Kit/Inset") { Slice = Slice.All(32, 0.7f), Fills = true },
                new Image(cost.GetIconSprite()!) { Place = new(42, 10, 100, 100) },
                new Label(cost.rewardType < CommonReward.FirstMaterial ? Short(needed) : $"{Short(held)} / {needed}")
                {
                    Style = Theme.Outlined(34) with { Colour = held >= needed ? SKColors.White : LabelText.NegativeColor },
                    Align = TextAlign.Middle, Lines = 1, Place = new(10, 110, 164, 46),
                },
            ],
        };
    }

    static string Short(uint number) => NumberUtil.NumberWithShortendEncoding(number, forceDisplayDecimalPlaces: false);
}
