namespace Quenmara;

/// <summary>The hub's bar and buttons, which lie over its views.</summary>
public sealed class MainView : Node
{
    const float Small = 108, Middle = 128, Large = 138;

    public readonly TopBar topBar;
    public readonly RoundButton level, inbox, quests, ranking, city, regions, store, skins, heroProfile, combat;
    public readonly WaitingButton daily, periodicalChest;

    public MainView(Main main, LanguageManager texts)
    {
        Size = Stage.Size;
        Children =
        [
            new Image("Kit/ShadeUpper") { Place = new(0, 0, Stage.Size.X, 170) },
            new Image("Kit/ShadeLower") { Place = new(0, 850, Stage.Size.X, 230) },

            topBar = new(),
            level = new(20, 12, 148, "") { Look = null, Pressed = main.OnLevelButton },

            inbox = new(1654, 20, Small, "UI/HubInbox", texts.inboxTitle, 26) { Pressed = main.OnInboxButton },
            new RoundButton(1788, 20, Small, "UI/HubHelp", texts.helpTitle, 26) { Pressed = main.OnHelpButton },

            daily = new(new(28, 204, Middle, "UI/HubDaily") { Pressed = main.OnDailyButton }, worksMeanwhile: true),
            periodicalChest = new(new(28, 376, Middle, "UI/ChestCommon", texts.hubFreeChest) { Pressed = main.OnPeriodicalChestButton }),
            quests = new(28, 548, Middle, "UI/HubQuests", texts.hubQuests) { Pressed = main.OnQuestsButton },
            ranking = new(28, 720, Middle, "UI/HubRanking", texts.hubRanking) { Pressed = main.OnRankingButton },
            city = new(28, 898, Large, "UI/HubCity", texts.hubCity, 30) { Pressed = main.OnSwitchCityRegionsButton },
            regions = new(28, 898, Large, "UI/HubRegions", texts.hubRegions, 30) { Pressed = main.OnSwitchCityRegionsButton },

            store = new(1130, 898, Large, "UI/HubStore", texts.storeTitle, 30) { Pressed = main.OnStoreButton },
            skins = new(1306, 898, Large, "UI/HubSkins", texts.skinsTitle, 30) { Pressed = main.OnSkinsButton },
            heroProfile = new(1482, 898, Large, "UI/HubHero", texts.hero, 30) { Pressed = main.OnHeroProfileButton },
            new Image("Kit/Halo") { Place = new(1610, 770, 352, 352) },
            combat = new(1674, 822, 224, "UI/HubCombat", texts.hubCombat, 46) { Look = Theme.FightButton, Breathes = true, Pressed = main.OnPvpButton },
        ];
    }
}
