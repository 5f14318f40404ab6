/*
 * Builds the hero creation screen and redraws it from a HeroLook. The constructor makes the nodes
 * once and sends presses on choices, arrows and the create button, as well as changes to the name,
 * to methods of the HeroCreation screen. Show takes the current look and updates the large hero,
 * the race texts, the key elements, the previews and the chosen marks. ShowNameRules works apart
 * from it and switches the hint and the create button. Both halves rely on array positions: a
 * button's index gives the number that its press reports and that Show compares.
 */
namespace Quenmara;

/// <summary>What the making of a hero shows: the race on the left, everything else that can be chosen on the right.</summary>
public sealed class HeroCreationView : Node
{
    readonly LanguageManager texts;
    readonly Label race, raceDescription, nameRules, createText;
    readonly Image[] keyElements;
    /// <summary>
    /// Each array is indexed by the number of the race, sex or head it previews, and runs parallel
    /// to the button array of the same kind.
    /// </summary>
    readonly HeroFace[] raceFaces, sexFaces, headFaces;

    public readonly SpineHero playerHero;
    public readonly SpinePet pet;
    /// <summary>
    /// Race, sex and head buttons stand at the index of their own number, from 0. Pets count from
    /// 1, so petButtons[0] is pet 1.
    /// </summary>
    public readonly LookChoice[] raceButtons, sexButtons, headButtons, petButtons;
    public readonly TooltipButton keyElementsTooltip;
    public readonly TextField heroNameInputField;
    public readonly Button createButton;
    public readonly PointingHand enterNamePointer, createHeroPointer;

    public HeroCreationView(HeroCreation screen, LanguageManager texts, ResourceManager resources, RandomUtil random)
    {
        this.texts = texts;
        Size = Stage.Size;
        // The faces come before the buttons because Choices takes its count, widths and order from
        // them. They get their looks only in Show.
        raceFaces = Faces(resources, (int)Hero.Race.Count, 158);
        sexFaces = Faces(resources, (int)Hero.Sex.Count, 150);
        headFaces = Faces(resources, (int)Hero.HeadVariationCount, 72);
        raceButtons = Choices(raceFaces, race => screen.OnRaceButton((Hero.Race)race), isChecked: true);
        sexButtons = Choices(sexFaces, sex => screen.OnSexButton((Hero.Sex)sex), isChecked: true);
        headButtons = Choices(headFaces, head => screen.OnHeadButton((uint)head));
        // The range starts at 1, so with a PetCount of 4 the buttons report pets 1, 2, 3 and 4,
        // and no button stands for 0.
        petButtons = [.. Enumerable.Range(1, (int)SpinePet.PetCount).Select(pet => new LookChoice(102, Pet(resources, pet), () => screen.OnPetButton((uint)pet)))];
        // Made ahead of the list because the same tooltip is both a child of the view and the one
        // given to keyElementsTooltip.Init.
        var tooltip = new TextTooltip();
        // Several readonly fields are assigned inside this list, down to createText within the
        // button, so code that uses them must come after it. The pets are laid out in reverse,
        // with pet 1 next to the arrow, but petButtons itself keeps its order, on which Show
        // depends.
        Children =
        [
            new Image("Figures/Backdrop") { Size = Stage.Size, Solid = true },
            playerHero = new(resources, random) { Feet = new(948, 952), Scale = 1.6f },
            pet = new(resources, random) { Feet = new(1128, 984), Scale = 1.3f },
            Theme.TitlePlate(new(664, 22, 592, 106)),
            new Label(texts.heroCreationTitle) { Style = Theme.Outlined(54), Align = TextAlign.Middle, Lines = 1, Place = new(734, 32, 452, 76) },

            Panel(34),
            new Label(texts.heroCreationChooseRace) { Style = Theme.Outlined(40), Align = TextAlign.Middle, Lines = 1, Place = new(84, 156, 480, 52) },
            new Row { Place = new(66, 236, 516, 158), Along = Along.Middle, Gap = 10, Children = raceButtons },
            race = new() { Style = Theme.Outlined(48) with { Colour = Theme.Gold }, Align = TextAlign.Middle, Lines = 1, Place = new(84, 418, 480, 62) },
            new Image("Kit/Inset") { Slice = Slice.All(32, 0.7f), Place = new(66, 488, 516, 360) },
            raceDescription = new() { Style = Theme.Body(26) with { LineSpacing = 1.1f }, VerticalAlign = VerticalAlign.Top, Lines = 10, Place = new(88, 506, 474, 326) },
            keyElementsTooltip = new()
            {
                Place = new(66, 868, 516, 120), Gap = 8,
                Children = [new Label(texts.heroCreationKeyElements) { Style = Theme.Outlined(36), Lines = 1 }, .. keyElements = [new() { Size = new(94) }, new() { Size = new(94) }]],
            },

            Panel(1306),
            new Row { Place = new(1336, 190, 520, 150), Along = Along.Middle, Gap = 28, Children = sexButtons },
            new Row
            {
                Place = new(1336, 384, 520, 84), Along = Along.Apart,
                Children = [Arrow(screen.OnPreviousHead, isBack: true), .. headButtons, Arrow(screen.OnNextHead)],
            },
            new Row
            {
                Place = new(1336, 506, 520, 118), Along = Along.Apart,
                Children = [.. petButtons.Reverse(), Arrow(screen.OnSwitchPet)], // the arrow points to the one with the next lower number
            },
            heroNameInputField = new()
            {
                Style = new() { Font = Font.Bold, Size = 40, Colour = Theme.Ink }, Align = TextAlign.Middle, MaxLength = 20, Placeholder = texts.heroCreationNameInputField,
                Spelling = Player.WithPlainLetters, Place = new(1340, 650, 512, 84), FocusChanged = screen.OnSelectText, TextChanged = _ => screen.ValidateInput(),
            },
            nameRules = new(texts.heroCreationNameRules) { Style = Theme.Body(26), Align = TextAlign.Middle, Lines = 2, Place = new(1406, 746, 380, 80) },
            createButton = new()
            {
                Look = Theme.LargeGoldButton, Place = new(1376, 858, 440, 132), Breathes = true, Pressed = screen.OnCreateButton,
                Children = [createText = new(texts.heroCreationCreateButton) { Style = Theme.Outlined(58), Lines = 1 }],
            },
            enterNamePointer = new() { Tip = new(1806, 700) },
            createHeroPointer = new() { Tip = new(1700, 940) },
            tooltip,
        ];
        // Must follow the list, which creates keyElementsTooltip. The texts are read when the
        // tooltip is activated, not here.
        keyElementsTooltip.Init(
            sharedExternalTooltip: tooltip,
            onTooltipActivationFunction: button => tooltip.Explain(button, texts.heroCreatioKeyElementsTooltipTitle, [texts.heroCreatioKeyElementsTooltipDescription]));
    }

    /// <summary>
    /// Call it after any change of look, since nothing here remembers the last one. skinOf is asked
    /// once for the large hero and once for each preview, with that preview's own look. The large
    /// pet isn't touched: look.Pet only decides which pet button is marked.
    /// </summary>
    public void Show(HeroLook look, Func<HeroLook, Skin> skinOf)
    {
        playerHero.SetupSlots(look.Sex, look.Race, look.Head, skinOf(look));
        race.Text = texts.raceNames[(int)look.Race];
        raceDescription.Text = texts.raceDescriptions[(int)look.Race];
        // There are two pictures, so each race's row in Element.KeyElements needs at least two
        // entries.
        for (int i = 0; i < keyElements.Length; i++) keyElements[i].PictureName = $"UI/HeroCreationKeyElement{(int)Element.KeyElements[(int)look.Race][i]}";

        // Each preview changes one trait and keeps the rest. Races are the exception, as they also
        // go back to head 0: with race 1 and head 3 chosen, the button of race 1 still shows head
        // 0, while the sex buttons show head 3.
        ShowChoices(raceFaces, raceButtons, (int)look.Race, race => look with { Race = (Hero.Race)race, Head = 0 });
        ShowChoices(sexFaces, sexButtons, (int)look.Sex, sex => look with { Sex = (Hero.Sex)sex });
        ShowChoices(headFaces, headButtons, (int)look.Head, head => look with { Head = (uint)head });
        // Index 0 is pet 1, so a look with pet 3 marks petButtons[2]. A pet of 0 marks none.
        for (int i = 0; i < petButtons.Length; i++) petButtons[i].IsChosen = i + 1 == look.Pet;

        // Walks faces and buttons by the same index, so both arrays must have the same length and
        // order. Exactly the button at the chosen index is marked, and the others are cleared.
        void ShowChoices(HeroFace[] faces, LookChoice[] buttons, int chosen, Func<int, HeroLook> lookOf)
        {
            for (int i = 0; i < faces.Length; i++)
            {
                faces[i].Show(lookOf(i), skinOf(lookOf(i)));
                buttons[i].IsChosen = i == chosen;
            }
        }
    }

    public void ShowNameRules(bool isBroken)
    {
        // One flag drives both the hint and the button, so a hero can't be created by that button
        // while the hint shows its warning colour.
        nameRules.Colour = isBroken ? Theme.Warning : Theme.Ink;
        GameObjectUtil.SetButtonInteractableWithInnerText(!isBroken, createButton, createText, colorReverted: false);
    }

    /// <summary>
    /// Only the left edge varies: 34 gives a panel from 34 to 614, and 1306 one from 1306 to 1886.
    /// </summary>
    static Image Panel(float x) => new("Kit/Panel") { Slice = Theme.PanelCorners, Place = new(x, 116, 580, 936), Solid = true };

    static HeroFace[] Faces(ResourceManager resources, int count, float size) => [.. Enumerable.Range(0, count).Select(_ => new HeroFace(resources, size))];

    /// <summary>
    /// Each lambda keeps its own i, so the third button reports 2 whatever is built after it.
    /// </summary>
    static LookChoice[] Choices(HeroFace[] faces, Action<int> pressed, bool isChecked = false) =>
        [.. faces.Select((face, i) => new LookChoice(face.Width, face, () => pressed(i), isChecked))];

    static RoundButton Arrow(Action pressed, bool isBack = false)
    {
        var arrow = new RoundButton(0, 0, 68, "Kit/ArrowRight") { Pressed = pressed };
        // The picture points right; a horizontal scale of -1 mirrors it to point left without a
        // second picture.
        if (isBack) arrow.icon.Scale2 = new(-1, 1);
        return arrow;
    }

    static Figure Pet(ResourceManager resources, int pet)
    {
        var figure = new Figure(resources.petSkeleton) { Feet = new(54, 85.68f), Scale = 0.47f };
        // The skin's number has at least two digits: pet 3 becomes 03, and 12 stays 12.
        figure.Dress("", $"_{SpinePet.PetSkinPrefix}{pet:00}");
        return figure;
    }
}
