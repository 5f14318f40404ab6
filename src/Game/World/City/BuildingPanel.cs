/*
 * Shows one building at a time: its description, its level, what the next level brings and what it
 * requires. Show picks the building's view, fills everything through Redraw and then opens the
 * panel. For a change of level, FadeOut hides the parts that depend on it and calls back when they
 * are gone, and Redraw fills them and fades them in again. The buttons only call the actions given
 * to the constructor; the panel itself doesn't change the building.
 */
namespace Quenmara;

/// <summary>Tells everything about a building, with a live view of it, and raises it.</summary>
public sealed class BuildingPanel : ViewPanel
{
    const float LeftList = 860, RightList = 1272;

    public readonly Button cityDetailsBuildButton, cityDetailsExitButton;

    readonly LanguageManager texts;
    readonly Label title = new() { Style = Theme.Outlined(64), Align = TextAlign.Middle, Lines = 1, Place = new(720, 36, 480, 86) };
    readonly Label description = new() { Style = Theme.Body(30) with { LineSpacing = 1.1f }, VerticalAlign = VerticalAlign.Top, Lines = 8, Place = new(254, 756, 572, 248) };
    readonly Label upgradeButtonText = new() { Style = Theme.Outlined(58), Lines = 1 };
    readonly BuildingSign levelIcon = new() { Position = new(263, 224.4f), Scale = 2.08f, Touchable = false };
    readonly DetailsList nextLevel, requirements;
    readonly CameraPanel preview;
    readonly Particles sparks = Swarms.Make(new("City/Sparkle")
    {
        Life = new(0.5f, 1.1f), Size = new(24, 72), Growth = Swarms.Shrinking, Speed = new(20, 130), Gravity = new(0, -60), Turn = new(-60, 60),
    });

    /// <summary>
    /// Set by Show, which has to come before anything that reads Building, such as Refresh and
    /// Redraw.
    /// </summary>
    BuildingView view = null!;

    public BuildingPanel(LanguageManager texts, WorldLayer city, Action onUpgrade, Action onExit)
    {
        this.texts = texts;
        sparks.Place = new(338, 258, 400, 400);
        Content =
        [
            Theme.Panel(new(200, 96, 1520, 940)),
            Theme.TitlePlate(new(640, 22, 640, 128)), title,
            cityDetailsExitButton = new() { Look = Theme.CloseButton, Place = new(1644, 62, 108, 108), Pressed = onExit },
            new GoldFrame { Place = new(258, 178, 560, 560), Children = [preview = new(city) { Size = new(560) }] },
            sparks, levelIcon, description,
            nextLevel = new(LeftList, texts.nextLevelTitle),
            requirements = new(RightList, texts.requirementsTitle),
            cityDetailsBuildButton = new() { Look = Theme.GoldButton, Place = new(1044, 866, 440, 122), Pressed = onUpgrade, Children = [upgradeButtonText] },
        ];
    }

    public Building Building => view.building!;

    public void Show(BuildingView view, DateTime now)
    {
        this.view = view;
        title.Text = Building.Name;
        // The lists return to their start only here and not in Redraw, so redrawing the same
        // building doesn't reset the reader's place.
        nextLevel.ScrollToStart();
        requirements.ScrollToStart();
        Redraw(now);
        Open();
    }

    /// <summary>Production goes on while the player reads. The texts' lines were broken for a wider place.</summary>
    public void Refresh(DateTime now) => description.Text = Building.GetDescription(now).Replace('\n', ' ');

    /// <summary>Everything that depends on the level fades out, to be drawn anew by then.</summary>
    public void FadeOut(Action then)
    {
        // Blocked first, so that the button can't be pressed again during the fade; Redraw decides
        // anew whether it may be.
        AllowUpgrade(false);
        nextLevel.rows.FadeOut();
        requirements.rows.FadeOut();
        // The three fades start together, but only this one carries the callback, so it runs once.
        description.FadeOut(then);
    }

    public void Redraw(DateTime now)
    {
        Refresh(now);
        // The preview shows the same city layer as it was built with; only the camera is moved to
        // this building.
        preview.Camera = view.PreviewCamera;
        levelIcon.Refresh(Building.Level, upgradePossible: false);
        nextLevel.Show(Building.GetNextLevel());
        requirements.Show(Building.GetRequirements());
        // Read after the lists are filled. Without a list for the next level, the requirements
        // stand midway between the two columns, at (860 + 1272) / 2 = 1066.
        requirements.X = nextLevel.Active ? RightList : (LeftList + RightList) / 2;
        // Level 0 means that the building doesn't stand yet, so the button offers to build it.
        upgradeButtonText.Text = Building.Level == 0 ? texts.buildButton : texts.upgradeButton;
        AllowUpgrade(Building.IsLevelUpPossible());
        // Undoes FadeOut, and so must name the same three parts.
        foreach (var part in new Node[] { description, nextLevel.rows, requirements.rows }) part.FadeIn();
    }

    /// <summary>The building has got larger.</summary>
    public void Celebrate()
    {
        const int Sparks = 40;
        sparks.Emit(Sparks);
        levelIcon.Arrive();
    }

    /// <summary>
    /// Button and inner text change together, since the text is a node of its own with its own
    /// style.
    /// </summary>
    void AllowUpgrade(bool isPossible) =>
        GameObjectUtil.SetButtonInteractableWithInnerText(isPossible, cityDetailsBuildButton, upgradeButtonText, colorReverted: false);
}
