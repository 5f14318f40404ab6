/*
 * Shows an enemy before the fight: his figure and description, level, waves and experience, the
 * extra reward, the stamina cost and the player's own bar below. Show remembers the enemy, fills
 * everything and opens the panel. ShowExtraReward and RefreshStamina then update their own part
 * for that same enemy, so neither may be called before the first Show. Presses only go out through
 * the callbacks given at construction.
 */
using SkiaSharp;

namespace Quenmara;

/// <summary>Who stands on a tile, what he is capable of, and what beating him pays and costs.</summary>
public sealed class StoryCombatPanel : ViewPanel
{
    public readonly StoryExtraReward storyCombatExtraRewardButton;
    public readonly Button storyCombatFightButton;

    readonly GameManager game;
    readonly SpineHero enemyPreview;
    readonly StoryHeroBar heroBar;
    /// <summary>
    /// Gets its size from Fact and its picture from Show.
    /// </summary>
    readonly Image rank = new();
    readonly Label enemyNameText = new() { Style = Theme.Outlined(58), Align = TextAlign.Middle, Lines = 1, Place = new(590, 32, 740, 88) };
    readonly Label enemyDescriptionText = new()
    {
        Style = new() { Font = Font.Bold, Size = 32, Colour = SKColors.White, LineSpacing = 1.15f }, Lines = 6, Place = new(812, 156, 916, 164),
    };
    readonly Label levelText = FactText(), waveText = FactText(), rewardText = FactText();
    readonly Label staminaCount = new() { Style = Theme.Outlined(54), Lines = 1 };
    readonly Label fightButtonText, storyCombatCost = new() { Style = Theme.Outlined(56), Lines = 1 };
    /// <summary>
    /// Null until the first Show, which sets it before anything reads it.
    /// </summary>
    StoryTileEnemy enemy = null!;

    public StoryCombatPanel(GameManager game, Action onExtraReward, Action onFight, Action onExit)
    {
        this.game = game;
        var texts = game.languageManager;
        // Later entries are drawn over earlier ones, so the figure has to follow the frame that it
        // stands in. Its feet are at x 440, the middle of the frame (160 + 560 / 2) and also of
        // the ring (160 + 55 + 450 / 2); move one and the others must follow.
        Content =
        [
            Theme.Panel(new(110, 82, 1700, 806)),
            new GoldFrame
            {
                Place = new(160, 144, 560, 690),
                Children =
                [
                    new Image("Combat/BackgroundForest") { Patient = true, Place = new(-700, -30, 1298, 730) },
                    new Image("Story/EnemyRing") { Place = new(55, 508, 450, 250) },
                ],
            },
            enemyPreview = new(game.resourceManager, game.rules.random) { Feet = new(440, 766), Scale = 1.36f },
            Theme.TitlePlate(new(505, 20, 910, 124)), enemyNameText,
            new Button { Look = Theme.CloseButton, Place = new(1734, 48, 108, 108), Pressed = onExit },

            Theme.Stretched("Kit/Tooltip", new(776, 144, 982, 188)),
            new Image("Kit/TooltipArrow") { Place = new(744, 221, 54, 33), Rotation = 90 }, enemyDescriptionText,
            new Row
            {
                Place = new(776, 350, 982, 88), Gap = 14, Across = Across.Stretch,
                Children = [Fact(rank, levelText, 1), Fact(new("Combat/Wave"), waveText, 0.9f), Fact(new("Combat/Experience"), rewardText, 1.25f)],
            },
            storyCombatExtraRewardButton = new(game.rules) { Position = new(776, 456), Pressed = onExtraReward },
            new Row { Place = new(778, 726, 380, 128), Gap = 14, Children = [new Image("UI/Stamina") { Size = new(108) }, staminaCount] },
            storyCombatFightButton = new()
            {
                Look = Theme.GoldButton, Place = new(1178, 726, 580, 128), Gap = 60, Breathes = true, Pressed = onFight,
                Children =
                [
                    fightButtonText = new(texts.storyCombatFightButton) { Style = Theme.Outlined(68), Lines = 1 },
                    new Row { Gap = 8, Children = [storyCombatCost, new Image("UI/Stamina") { Size = new(98) }] },
                ],
            },
            heroBar = new(texts) { Position = new(110, 908) },
        ];
    }

    static Label FactText() => new() { Style = Theme.Body(33) with { Font = Font.Black }, Lines = 1 };

    /// <summary>
    /// Sets the size of the icon that it is given, so callers needn't. The inset comes first among
    /// the children to lie behind icon and text; share is the fact's weight when the row divides
    /// its width.
    /// </summary>
    static Row Fact(Image icon, Label text, float share)
    {
        icon.Size = new(70);
        return new()
        {
            Grow = share, Gap = 14, Padding = new(14, 0),
            Children = [new Image("Kit/Inset") { Slice = Slice.All(32, 0.7f), Fills = true, Alpha = 0.8f }, icon, text],
        };
    }

    public void Show(StoryTileEnemy enemy, StoryInfo.ExtraRewardStatus? extraReward, DateTime now)
    {
        // Must come first: ShowExtraReward and RefreshStamina below read the field, not the
        // parameter.
        this.enemy = enemy;
        var (player, texts, configuration) = (game.player, game.languageManager, enemy.configuration);
        var (type, rankType) = configuration.GetEnemyType();
        enemyPreview.Init(false);
        enemyPreview.SetupEnemy(type, rankType);
        heroBar.Show(player);

        uint level = configuration.GetEnemyLevel(player);
        enemyNameText.Text = configuration.GetName(texts);
        enemyDescriptionText.Text = configuration.GetDescription(texts);
        // The picture is chosen by the number behind the rank, so reordering that enum would
        // change which one shows.
        rank.PictureName = $"Combat/Rank{(int)rankType}";
        // Red only if the hero is weaker: against level 8 a hero of level 7 gets the warning
        // colour, one of level 8 the usual highlight.
        levelText.Text = string.Format(texts.storyCombatLevelInfo, level, player.heroLevel < level ? LanguageManager.RedWarningColor : LanguageManager.DarkHighlightColor);
        waveText.Text = string.Format(texts.storyCombatWavesInfo, configuration.minionCards.Length);
        // Worked out as if the fight were won at this moment.
        rewardText.Text = string.Format(texts.storyCombatRewardInfo, player.GetXpAfterCombat(now, CombatManager.CombatResult.Win, configuration.mandatory));
        ShowExtraReward(extraReward);
        RefreshStamina(now);
        Open();
    }

    public void ShowExtraReward(StoryInfo.ExtraRewardStatus? status) => storyCombatExtraRewardButton.Show(enemy.configuration, status);

    /// <summary>It refills while the player reads.</summary>
    public void RefreshStamina(DateTime now)
    {
        var storyInfo = game.player.storyInfo;
        // Computed anew each time from the enemy's level and rank; the level is asked for with the
        // player, so it isn't kept from Show.
        uint cost = StoryInfo.GetStoryCombatCost(enemy.configuration.GetEnemyLevel(game.player), enemy.configuration.GetEnemyType().rankType);
        storyCombatCost.Text = cost.ToString();
        staminaCount.Text = $"{storyInfo.GetStamina(now)}/{storyInfo.staminaGenerator.maxCapacity}";
        // The same moment and cost as in the texts above decide whether the button can be pressed,
        // so numbers and button agree.
        GameObjectUtil.SetButtonInteractableWithInnerText(storyInfo.HasStamina(now, cost), storyCombatFightButton, fightButtonText, colorReverted: false);
    }
}
