/*
 * Lets the player put together a hero and creates it under a valid name. LoadScene draws a random
 * look and suggests a name; each button then replaces one part of the look, redraws the view and
 * logs the change. While the scene is in its Default state, OnShowing points out what is still
 * missing after a delay. A successful creation changes the state, and the scene then closes at
 * once or, in the tutorial, when the advisor has moved on.
 */
using System.Collections.Immutable;

namespace Quenmara;

using static GameManager;

/// <summary>The player makes the hero here: race, sex, head, pet and name.</summary>
public sealed class HeroCreation : Scene
{
    public enum HeroCreationSceneState : byte { None, Default, WaitForAdviceAfterHeroCreation }

    /// <summary>In seconds.</summary>
    public const float TimeBeforeTutorialPointer = 3;

    /// <summary>What a hero tries on here, by sex and race. It isn't bought yet.</summary>
    public static readonly ImmutableArray<ImmutableArray<uint>> DefaultSetForRaces = [[1, 16, 27], [19, 25, 22]];

    HeroCreationView view = null!;
    HeroCreationSceneState heroCreationSceneState;
    HeroLook look;
    /// <summary>
    /// True while the field holds a made-up name that the player hasn't touched. The first focus
    /// empties the field and resets this.
    /// </summary>
    bool nameTextShouldBeClearedOnFirstFocus;

    /// <summary>When who hesitates is shown what is missing; none while nothing is.</summary>
    double? enterNameHint, createHeroHint;

    RandomUtil random => gameManager.rules.random;
    bool IsNameValid => Player.IsValidName(view.heroNameInputField.Text);

    protected override void Build() => Children = [view = new(this, texts, gameManager.resourceManager, random)];

    public override void LoadScene()
    {
        base.LoadScene();
        Log(HeroCreationLoadMessage, "#START");
        // The calls count on the upper bound being left out, as Count is no race. Pets start at 1,
        // hence the range from 1 to PetCount + 1.
        var race = (Hero.Race)random.GetRandomValueFromRange(0, (int)Hero.Race.Count);
        uint head = (uint)random.GetRandomValueFromRange(0, (int)Hero.HeadVariationCount);
        var sex = (Hero.Sex)random.GetRandomValueFromRange(0, (int)Hero.Sex.Count);
        look = new(sex, race, head, (uint)random.GetRandomValueFromRange(1, (int)SpinePet.PetCount + 1));
        view.playerHero.Init(false);
        view.pet.Init();
        view.pet.SelectPet(look.Pet);
        ShowLook();
        SuggestName();
        (enterNameHint, createHeroHint) = (null, null);
        view.enterNamePointer.Active = view.createHeroPointer.Active = false;
        heroCreationSceneState = HeroCreationSceneState.Default;
        // A successful creation switches touch off, so it has to be switched on again for the next
        // visit.
        view.Touchable = true;
    }

    /// <summary>The name that the player signs in with, or a made-up one, which makes room for the player's own.</summary>
    void SuggestName()
    {
        string signInName = gameManager.googlePlayManager.GetUserName();
        // Decides both what is suggested and whether the first focus clears it. A valid sign-in
        // name stays in the field to be edited.
        nameTextShouldBeClearedOnFirstFocus = !Player.IsValidName(signInName);
        // The number has six digits, from 100000 up to 999999.
        view.heroNameInputField.Text = nameTextShouldBeClearedOnFirstFocus ? $"Player{random.GetRandomValueFromRange(100000, 1000000)}" : signInName;
        view.ShowNameRules(isBroken: false);
        Log(HeroCreationInitialValuesMessage,
            (int)look.Race, look.Head, (int)look.Sex, look.Pet, signInName == "" ? "[empty]" : signInName, view.heroNameInputField.Text);
    }

    protected override void OnShowing()
    {
        // In the Default state the hints run. After a creation this waits until the advisor has
        // passed that point and then closes the scene.
        if (heroCreationSceneState == HeroCreationSceneState.Default) PointOut();
        else if (gameManager.advisorManager.IsAfterHeroCreated()) hub.tabsSceneManager.UnloadCurrent();
    }

    /// <summary>There is no way round.</summary>
    public override void HandleEscape() { }

    void Log(string message, params object[] values) => gameManager.LogMessage(player.rndHash, message, values);

    // ---- looks

    static Skin SkinOf(HeroLook look) => new() { id = DefaultSetForRaces[(int)look.Sex][(int)look.Race], type = Skin.Type.Normal };

    /// <summary>
    /// SkinOf is handed over as a method, so the view can ask for the skin of a look itself. Sex
    /// comes first in the table: sex 1 with race 0 gives 19.
    /// </summary>
    void ShowLook() => view.Show(look, SkinOf);

    public void OnRaceButton(Hero.Race race)
    {
        // Another race starts again at head 0, whereas a change of sex keeps the head.
        look = look with { Race = race, Head = 0 };
        Log(HeroCreationSetRaceMessage, race);
        OnLookChanged();
    }

    public void OnSexButton(Hero.Sex sex)
    {
        look = look with { Sex = sex };
        Log(HeroCreationSetSexMessage, (int)sex);
        OnLookChanged();
    }

    public void OnNextHead() => SetHead((look.Head + 1) % Hero.HeadVariationCount, "N");

    /// <summary>
    /// The count is added before 1 is taken away, because the unsigned head would otherwise wrap
    /// below 0. With 5 heads, going back from 0 gives (0 + 5 - 1) % 5 = 4.
    /// </summary>
    public void OnPreviousHead() => SetHead((look.Head + Hero.HeadVariationCount - 1) % Hero.HeadVariationCount, "P");

    /// <summary>
    /// The letter goes only into the log and tells the direction. Pressing the current head again
    /// counts as "P".
    /// </summary>
    public void OnHeadButton(uint head) => SetHead(head, head > look.Head ? "N" : "P");

    void SetHead(uint head, string way)
    {
        look = look with { Head = head };
        Log(HeroCreationSetHeadMessage, way, head);
        OnLookChanged();
    }

    void OnLookChanged()
    {
        ShowLook();
        view.playerHero.Jump(0.04f);
        PlayClick();
    }

    /// <summary>
    /// Steps downwards through the pets and from 1 back to PetCount, as there is no pet 0.
    /// </summary>
    public void OnSwitchPet() => OnPetButton(look.Pet > 1 ? look.Pet - 1 : SpinePet.PetCount);

    public void OnPetButton(uint pet)
    {
        look = look with { Pet = pet };
        ShowLook();
        view.pet.SelectPet(pet);
        view.pet.Jump(0.08f);
        Log(HeroCreationSetPetMessage, pet);
    }

    // ---- name

    public void OnSelectText(bool isFocused)
    {
        if (!isFocused) return;
        Log(HeroCreationSelectTextMessage);
        view.enterNamePointer.Active = false;
        // A name the player typed or signed in with survives a later focus; only the made-up one
        // is cleared.
        if (!nameTextShouldBeClearedOnFirstFocus) return;
        nameTextShouldBeClearedOnFirstFocus = false;
        view.heroNameInputField.Text = "";
        // Checks the emptied field at once, so the rules on show match what it now holds.
        ValidateInput();
    }

    public void ValidateInput()
    {
        Log(HeroCreationValidateInputMessage, view.heroNameInputField.Text);
        view.enterNamePointer.Active = false;
        view.ShowNameRules(isBroken: !IsNameValid);
    }

    /// <summary>The name is pointed out once, the button whenever it waits. The advisor's own words come first.</summary>
    void PointOut()
    {
        double now = gameManager.stage.time.Now;
        // While the advisor is active this is null, and ??= then leaves an unset hint unset, so
        // the delay starts only once the advisor is done.
        double? due = gameManager.advisorManager.IsAdvisorActive() ? null : now + TimeBeforeTutorialPointer;
        if (view.createButton.Enabled)
        {
            // Only the first pass with a time sets the hint. If that is at 10 seconds, the pointer
            // appears from 13 on; a hint that is still null makes the comparison false.
            createHeroHint ??= due;
            if (now >= createHeroHint) view.createHeroPointer.Active = true;
            return;
        }
        // The button no longer waits, so its delay starts afresh the next time it can be pressed.
        createHeroHint = null;
        view.createHeroPointer.Active = false;
        enterNameHint ??= due;
        // The null test is needed, because comparing with null gives false and would let the
        // pointer appear at once.
        if (now < enterNameHint || enterNameHint == null) return;
        // No time reaches infinity, so the name isn't pointed out again until LoadScene resets the
        // hint.
        enterNameHint = double.PositiveInfinity;
        view.enterNamePointer.Active = true;
    }

    public void OnCreateButton()
    {
        string name = view.heroNameInputField.Text;
        // The creation itself happens in this condition. If it fails, the field is emptied and the
        // scene stays in its Default state, ready for another try.
        if (!player.CreateHero(name, look))
        {
            Log(HeroCreationCreateButtonMessage, "#FAIL");
            view.heroNameInputField.Text = "";
            return;
        }
        Log(HeroCreationCreateButtonMessage, name);
        gameManager.facebookManager.OnHeroCreated();
        gameManager.stage.keyboard.SetFocus(null);
        // Switching touch off keeps the button from creating a second hero while the scene waits
        // to close.
        view.createHeroPointer.Active = view.Touchable = false;
        // Set before GoOn, so that OnShowing stops the hints and begins to wait for the advisor.
        heroCreationSceneState = HeroCreationSceneState.WaitForAdviceAfterHeroCreation;
        GoOn();
    }

    /// <summary>The tutorial goes on from here. Who has it behind them only wanted another hero.</summary>
    void GoOn()
    {
        // Outside the tutorial step no advice will follow that could end the wait, so the scene
        // closes here. Within it the scene stays loaded under the advisor, and OnShowing closes it
        // later.
        if (player.currentAdvice != AdvisorManager.Advice.CreateHero)
        {
            hub.tabsSceneManager.UnloadCurrent();
            return;
        }
        gameManager.advisorManager.LoadAdvisorScene(AdvisorManager.Advice.HeroCreated);
        gameManager.audioManager.PlayTabClose();
    }
}
