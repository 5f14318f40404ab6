/*
 * Plays the hero creation screen with mouse and keyboard, from the choice of looks to the saved
 * hero. The constructor opens the hub, loads the screen and gives it half a second to settle.
 * Rename types through the real text field, so the rules for names and for the create button are
 * tried as a player meets them.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class HeroCreationTests : GameTest
{
    readonly HeroCreation creation;

    public HeroCreationTests()
    {
        OpenHub();
        creation = hub.tabsSceneManager.heroCreation;
        game.gameSceneManager.LoadHeroCreation();
        host.Run(0.5);
    }

    HeroCreationView View => creation.Find<HeroCreationView>()!;

    /// <summary>
    /// Selects and deletes the old text first, so the typed name is all there is.
    /// </summary>
    void Rename(string name)
    {
        host.Click(View.heroNameInputField);
        host.Press(Key.SelectAll);
        host.Press(Key.Backspace);
        host.Type(name);
    }

    [Fact]
    public void What_the_mouse_chooses_is_the_hero_also_after_a_restart()
    {
        // Race and sex are clicked twice with different values; the last click must win.
        host.Click(View.raceButtons[(int)Hero.Race.Untamed]);
        host.Click(View.raceButtons[(int)Hero.Race.Seaborn]);
        host.Click(View.sexButtons[(int)Hero.Sex.Man]);
        host.Click(View.sexButtons[(int)Hero.Sex.Woman]);
        host.Click(View.headButtons[3]);
        // The first button gives pet 1, as pets count from 1.
        host.Click(View.petButtons[0]);
        Rename("Żaneta"); // written with the letters that names have
        host.Click(View.createButton);
        Frames(3);
        Assert.False(hub.tabsSceneManager.IsAnyTabVisible());
        AssertCreated();

        // The same check is made before and after saving and restarting, the second time on a new
        // game manager.
        ComeBack();
        AssertCreated();

        void AssertCreated()
        {
            var player = game.player;
            Assert.Equal(("Zaneta", Hero.Race.Seaborn, Hero.Sex.Woman, 3u, 1u), (player.heroName, player.heroRace, player.heroSex, player.heroHead, player.pet));
            Assert.Equal([false, true, false, false, true], player.keyElements);
        }
    }

    [Fact]
    public void A_name_must_be_given_and_who_hesitates_is_shown_where()
    {
        // Two letters are too few.
        Rename("Al");
        Assert.False(View.createButton.Enabled);
        host.Run(HeroCreation.TimeBeforeTutorialPointer + 0.1);
        Assert.True(View.enterNamePointer.Active);

        host.Type("ma 1");
        // Typing hides the pointer although the name isn't valid yet; two deletions later it is.
        Assert.False(View.createButton.Enabled || View.enterNamePointer.Active);
        host.Press(Key.Backspace);
        host.Press(Key.Backspace);
        Assert.True(View.createButton.Enabled);
        host.Run(HeroCreation.TimeBeforeTutorialPointer + 0.1);
        Assert.True(View.createHeroPointer.Active);

        host.Press(Key.Escape);
        Frames(3);
        Assert.Same(creation, hub.tabsSceneManager.currentScene);
    }

    [Fact]
    public void The_tutorial_goes_on_with_the_new_hero_and_the_screen_waits_for_it()
    {
        hub.ShowStory();
        host.RunUntil(() => hub.mainSceneManager.IsAtRest, "the story map");
        // Set by hand, so that creating the hero has a tutorial step to complete.
        game.player.currentAdvice = AdvisorManager.Advice.CreateHero;
        host.Click(View.createButton);
        Frames(3);
        Assert.Equal(AdvisorManager.Advice.HeroCreated, game.player.currentAdvice);
        Assert.True(game.gameSceneManager.IsAdvisorActive());
        var race = game.player.heroRace;
        // With the hero made, clicks on the races must change nothing while the advisor is active.
        foreach (var button in View.raceButtons) host.Click(button);
        Assert.Equal(race, game.player.heroRace);

        for (int i = 0; i < 2; i++) host.Press(Key.Escape); // the whole text, then on
        host.RunUntil(() => hub.tabsSceneManager.currentScene is not HeroCreation, "the tutorial goes on");
    }
}
