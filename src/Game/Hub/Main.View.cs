/*
 * Lays out the bar: Build puts its pictures, counters, timers and buttons into one node the size
 * of the stage and gives each button its label and action through With. Buttons whose badge, label
 * or visibility is refreshed later are fields, while help, ranking and combat are made inside
 * Build. Places are fixed numbers, so neighbours must be moved together.
 */
namespace Quenmara;

public sealed partial class Main
{
    const float Small = 108, Middle = 128, Large = 138;

    readonly Counter diamonds = new("UI/DiamondIcon") { Position = new(216, 30) };
    readonly Counter energy = new("UI/EnergyIcon") { Position = new(510, 30) };
    readonly Image heroLevelImage = new() { Place = new(20, 12, 148, 148) };
    readonly Label heroLevel = new() { Style = Theme.Outlined(54), Align = TextAlign.Middle, Lines = 1, Place = new(44, 48, 100, 70) };

    /// <summary>
    /// Has no look of its own: it lies exactly on heroLevelImage, at 20, 12 with size 148, and
    /// makes that picture pressable.
    /// </summary>
    readonly RoundButton levelButton = new(20, 12, 148, "") { Look = null };
    readonly RoundButton inboxButton = new(1654, 20, Small, "UI/HubInbox", 26);
    readonly RoundButton dailyButton = new(28, 204, Middle, "UI/HubDaily");
    readonly RoundButton periodicalChestButton = new(28, 376, Middle, "UI/ChestCommon");
    readonly RoundButton questsButton = new(28, 548, Middle, "UI/HubQuests");
    /// <summary>
    /// Shares its place with regionsButton, so just one of the two may be active at a time.
    /// </summary>
    readonly RoundButton cityButton = new(28, 898, Large, "UI/HubCity", 30);
    readonly RoundButton regionsButton = new(28, 898, Large, "UI/HubRegions", 30);
    readonly RoundButton storeButton = new(1130, 898, Large, "UI/HubStore", 30);
    readonly RoundButton skinsButton = new(1306, 898, Large, "UI/HubSkins", 30);
    readonly RoundButton heroProfileButton = new(1482, 898, Large, "UI/HubHero", 30);

    /// <summary>
    /// Stands 112 below the top of dailyButton (204 + 112 = 316), as periodicalChestTimer does
    /// below that of its own button (376 + 112 = 488); move each pair together.
    /// </summary>
    readonly TimerPlate dailyRewardTimer = new() { Position = new(18, 316) };
    readonly TimerPlate periodicalChestTimer = new() { Position = new(18, 488) };

    protected override void Build()
    {
        var bar = new Node { Size = Stage.Size };
        Insert(bar, 1); // over the view, under its panels and the tabs
        bar.Children =
        [
            new Image("Kit/ShadeUpper") { Place = new(0, 0, Stage.Size.X, 170) },
            new Image("Kit/ShadeLower") { Place = new(0, 850, Stage.Size.X, 230) },

            diamonds, energy, heroLevelImage, heroLevel,
            With(levelButton, "", OnLevelButton),

            With(inboxButton, texts.inboxTitle, OnInboxButton),
            With(new(1788, 20, Small, "UI/HubHelp", 26), texts.helpTitle, OnHelpButton),

            With(dailyButton, "", OnDailyButton), dailyRewardTimer,
            With(periodicalChestButton, texts.hubFreeChest, OnPeriodicalChestButton), periodicalChestTimer,
            With(questsButton, texts.hubQuests, OnQuestsButton),
            With(new(28, 720, Middle, "UI/HubRanking"), texts.hubRanking, OnRankingButton),
            With(cityButton, texts.hubCity, OnSwitchCityRegionsButton),
            With(regionsButton, texts.hubRegions, OnSwitchCityRegionsButton),

            With(storeButton, texts.storeTitle, OnStoreButton),
            With(skinsButton, texts.skinsTitle, OnSkinsButton),
            With(heroProfileButton, texts.hero, OnHeroProfileButton),
            new Image("Kit/Halo") { Place = new(1610, 770, 352, 352) },
            With(new(1674, 822, 224, "UI/HubCombat", 46) { Look = Theme.FightButton, Breathes = true }, texts.hubCombat, OnPvpButton),
            .. DeveloperButtons,
        ];
    }

    /// <summary>
    /// Returns the button it was given, so that Build can fill in and list a button in one
    /// expression. A Pressed set earlier is replaced.
    /// </summary>
    static RoundButton With(RoundButton button, string label, Action pressed)
    {
        button.label.Text = label;
        button.Pressed = pressed;
        return button;
    }
}
