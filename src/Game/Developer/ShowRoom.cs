/*
 * Shows a man, a woman, an opponent and a pet, and changes their looks and motions by buttons or
 * keys. Five indexes hold what is chosen; a button moves one of them with Step, after which
 * DressHeroes, DressEnemy or ChoosePet passes it to the figures and WriteLooks renews the labels.
 * Motions go to the three fighters together. Keys arrive through the keyboard focus, taken while
 * the scene shows and given back when it is disabled.
 */
namespace Quenmara;

/// <summary>Developers look at figures here, in every outfit and every motion. The player's own hero stays as it is.</summary>
public sealed class ShowRoom : Scene, ITextInput
{
    /// <summary>
    /// Count closes the enum, so its value is the number of ranks.
    /// </summary>
    const int EnemyRanks = (int)OpponentMinionCard.RankType.Count;

    /// <summary>Outfit 0 has no premium variant.</summary>
    static readonly Skin[] outfits =
    [
        new() { type = Skin.Type.Normal },
        .. from desc in Skin.SkinDescs.OrderBy(desc => desc.id)
           from type in new[] { Skin.Type.Normal, Skin.Type.Premium }
           select new Skin { id = desc.id, type = type },
    ];

    ShowRoomView view = null!;
    /// <summary>
    /// All count from 0. outfit points into outfits: for skin ids 1 and 2 that table reads 0, 1
    /// normal, 1 premium, 2 normal, 2 premium. enemy holds type and rank in one number.
    /// </summary>
    int outfit, race, head, pet, enemy;
    /// <summary>
    /// Keeps the developer's choices on later visits, since the player's look is taken over once.
    /// </summary>
    bool firstLoadCompleted;

    /// <summary>
    /// The pet is of another type and has to be handled separately.
    /// </summary>
    IEnumerable<SpineHero> fighters => [view.man, view.woman, view.opponent];

    protected override void Build() => Add(view = new(gameManager, this));

    public override void LoadScene()
    {
        base.LoadScene();
        if (!firstLoadCompleted) TakePlayersLook();
        firstLoadCompleted = true;
        DressHeroes();
        DressEnemy();
        ChoosePet();
    }

    void TakePlayersLook()
    {
        (race, head) = ((int)player.heroRace, (int)player.heroHead);
        // FindIndex gives -1 for an unlisted skin, which Max turns into outfit 0. Ids alone are
        // compared, so the normal variant, being listed first, is the one found.
        outfit = Math.Max(0, Array.FindIndex(outfits, skin => skin.id == player.currentSkin.id));
    }

    protected override void OnShowing()
    {
        // Takes the focus when it is free and leaves another holder alone.
        if (gameManager.stage.keyboard.Focus == null) gameManager.stage.keyboard.SetFocus(this);
    }

    /// <summary>
    /// Without this the keys would still be sent to a scene that is no longer shown.
    /// </summary>
    public override void OnSceneDisable() => gameManager.stage.keyboard.SetFocus(null);

    public override void HandleEscape() => gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.Main);

    // ---- looks

    public void OnOutfitButton(int step)
    {
        outfit = Step(outfit, step, outfits.Length);
        DressHeroes();
    }

    public void OnRaceButton(int step)
    {
        race = Step(race, step, (int)Hero.Race.Count);
        DressHeroes();
    }

    public void OnHeadButton(int step)
    {
        head = Step(head, step, (int)Hero.HeadVariationCount);
        DressHeroes();
    }

    public void OnEnemyButton(int step)
    {
        // One range covers each pair of type and rank, so the arrows pass through the ranks of a
        // type before they reach the next type.
        enemy = Step(enemy, step, (int)StoryTileEnemy.Type.Count * EnemyRanks);
        DressEnemy();
    }

    public void OnPetButton(int step)
    {
        pet = Step(pet, step, (int)SpinePet.PetCount);
        ChoosePet();
    }

    /// <summary>
    /// Wraps at both ends. The added count keeps the sum from going negative, as % in C# keeps the
    /// sign: with 5 entries, 0 and -1 give 4, while 4 and 1 give 0. Needs a value within the range
    /// and a step no lower than -count.
    /// </summary>
    static int Step(int value, int step, int count) => (value + step + count) % count;

    void DressHeroes()
    {
        view.man.SetupSlots(Hero.Sex.Man, (Hero.Race)race, (uint)head, outfits[outfit]);
        view.woman.SetupSlots(Hero.Sex.Woman, (Hero.Race)race, (uint)head, outfits[outfit]);
        WriteLooks();
    }

    void DressEnemy()
    {
        view.opponent.SetupEnemy(EnemyType, EnemyRank);
        WriteLooks();
    }

    void WriteLooks()
    {
        var skin = outfits[outfit];
        view.outfitText.Text = $"Outfit {skin.id}{(skin.type == Skin.Type.Premium ? "\npremium" : "")}";
        view.raceText.Text = $"{(Hero.Race)race}";
        // Shown from 1 although stored from 0.
        view.headText.Text = $"Head {head + 1}";
        view.petText.Text = $"Pet {pet + 1}";
        view.enemyText.Text = $"{EnemyType}\n{EnemyRank}";
    }

    /// <summary>
    /// Undoes the packing: with 3 ranks, enemy 7 is type 2 (7 / 3) and rank 1 (7 % 3).
    /// </summary>
    StoryTileEnemy.Type EnemyType => (StoryTileEnemy.Type)(enemy / EnemyRanks);
    OpponentMinionCard.RankType EnemyRank => (OpponentMinionCard.RankType)(enemy % EnemyRanks);

    void ChoosePet()
    {
        view.pet.Init();
        // SelectPet is given numbers from 1, so index 0 becomes pet 1.
        view.pet.SelectPet((uint)pet + 1);
        WriteLooks();
    }

    // ---- motion

    public void OnIdleButton() => Play(SpineHero.HeroIdleAnimationName, loop: true);
    public void OnVictoryButton() => Play(SpineHero.HeroVictoryAnimationName);
    public void OnDefeatButton() => Play(SpineHero.HeroDefeatAnimationName);
    public void OnTransformationButton() => Play(SpineHero.HeroTransformationAnimationName);

    public void OnBlinkButton()
    {
        foreach (var figure in fighters) figure.OnUpdate(true);
        view.pet.OnUpdate(true);
    }

    public void OnGreyButton()
    {
        // Each figure flips by its own state, and the pet is left as it is.
        foreach (var figure in fighters)
            if (figure.IsGrey) figure.DisableGrayscale();
            else figure.EnableGrayscale();
    }

    void Play(string animation, bool loop = false)
    {
        // The common name is turned by each figure into its own before it is played.
        foreach (var figure in fighters) figure.SetAnimation(Figure.Body, figure.GetAnimationName(animation), loop, 1);
    }

    // ---- keys

    void ITextInput.OnText(string text)
    {
        switch (text)
        {
            case "h":
                // Walks through the heads of all races. On the last head the race moves on first,
                // then the head wraps to 0; the test must come before the head changes. With 4
                // heads, race 0 head 3 is followed by race 1 head 0.
                if (head == Hero.HeadVariationCount - 1) OnRaceButton(1);
                OnHeadButton(1);
                break;
            case "s": OnOutfitButton(1); break;
            case "v": OnVictoryButton(); break;
            case "d": OnDefeatButton(); break;
            case "i": OnIdleButton(); break;
        }
    }

    /// <summary>
    /// Letters come through OnText, so there is nothing to do for other keys.
    /// </summary>
    void ITextInput.OnKey(Key key, bool shift) { }

    void ITextInput.OnFocus(bool focused) { }
}
