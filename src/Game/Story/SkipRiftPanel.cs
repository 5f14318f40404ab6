/*
 * Shows a picture of the land around a tile above the question, and leaves both answers to its
 * owner: onSkip and onExit do the work, and the panel neither skips the rift nor closes by itself.
 */
namespace Quenmara;

/// <summary>Asks whether the player gives the rift up for the next one.</summary>
public sealed class SkipRiftPanel : ViewPanel
{
    /// <summary>
    /// Assigned inside the content list, so that Show can reach it later.
    /// </summary>
    readonly StoryWindow window;

    public SkipRiftPanel(LanguageManager texts, WorldLayer land, Action onSkip, Action onExit) => Content =
    [
        Theme.Panel(new(400, 112, 1120, 900)),
        window = new(land, new(456, 174, 1008, 270), 220),
        Theme.TitlePlate(new(600, 50, 720, 124)),
        new Label(texts.skipRiftTitle) { Style = Theme.Outlined(62), Align = TextAlign.Middle, Lines = 1, Place = new(680, 62, 560, 88) },
        new Button { Look = Theme.CloseButton, Place = new(1444, 78, 108, 108), Pressed = onExit },
        Theme.Stretched("Kit/Inset", new(450, 468, 1020, 352)),
        new Label(texts.skipRiftDescription) { Style = Theme.Body(38), Lines = 7, Place = new(484, 482, 952, 324) },
        new Button
        {
            Look = Theme.RedButton, Place = new(740, 844, 440, 124), Pressed = onSkip,
            Children = [new Label(texts.skipRiftButtonText) { Style = Theme.Outlined(58), Lines = 1 }],
        },
    ];

    /// <summary>The hero's tile is what he would leave.</summary>
    public void Show(StoryTile tile)
    {
        // Set before Open, so the panel appears with the present tile and not with the one from
        // its last use.
        window.Show(tile, "Story/SkipRift", 0.2f);
        Open();
    }
}
