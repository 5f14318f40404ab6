/*
 * Shows five levels at once: a large bar on top and four smaller ones below. Build creates the
 * bars and keeps them in a field, and LoadScene fills them from the hero's level, so new levels
 * show up on each load without a new layout.
 */
namespace Quenmara;

/// <summary>Tells what the hero's level has opened, and what the next ones will.</summary>
public sealed class LevelUnlocks : Scene
{
    /// <summary>
    /// In the order in which LoadScene hands out the levels: the large bar, then the small ones row
    /// by row.
    /// </summary>
    LevelUnlocksBar[] levelUnlocksBars = [];

    protected override string LoadingName => "LevelUnlocks subscene";

    protected override void Build() => Children =
    [
        Theme.Dusk(),
        Theme.Panel(new(40, 96, 1840, 970)),
        Theme.TitlePlate(new(560, 16, 800, 112)),
        new Label(texts.levelUnlockTitle) { Style = Theme.Outlined(54), Align = TextAlign.Middle, Lines = 1, Place = new(640, 24, 640, 80) },
        new Button { Look = Theme.CloseButton, Place = new(1792, 20, 100, 100), Pressed = HandleEscape },
        .. levelUnlocksBars =
        [
            new(texts, new(78, 142, 1764, 346), isPresent: true),
            new(texts, new(78, 502, 874, 262), isPresent: false), new(texts, new(968, 502, 874, 262), isPresent: false),
            new(texts, new(78, 774, 874, 262), isPresent: false), new(texts, new(968, 774, 874, 262), isPresent: false),
        ],
    ];

    public override void LoadScene()
    {
        base.LoadScene();
        var levels = LevelUnlockManager.GetFrom(player.heroLevel).ToArray();
        // Near the highest level there are fewer groups than bars; the rest get null and show
        // empty places.
        foreach (var (i, bar) in levelUnlocksBars.Index()) bar.Show(levels.ElementAtOrDefault(i));
        player.newElement.OnLevelUnlocksLoaded();
    }
}
