/*
 * Creates its slots once and fills them anew at each Show, from the counts in StoryInfo. Kinds the
 * hero has none of are passed over, so the filled slots stand together at the front and the rest
 * are emptied. The panel itself changes no count; closing is left to onExit.
 */
namespace Quenmara;

/// <summary>What the hero carries on his way through the story.</summary>
public sealed class BackpackPanel : ViewPanel
{
    /// <summary>
    /// One slot for each crystal colour and each key colour, so even a full backpack can't run past
    /// the array. Both enums must keep Count as their last member.
    /// </summary>
    const int SlotCount = (int)StoryTilePowerCrystal.Type.Count + (int)StoryTileGate.Type.Count;

    readonly BackpackSlot[] backpackSlots = [.. Enumerable.Range(0, SlotCount).Select(_ => new BackpackSlot())];

    public BackpackPanel(LanguageManager texts, Action onExit) => Content =
    [
        Theme.Panel(new(400, 174, 1120, 742)),
        Theme.TitlePlate(new(660, 112, 600, 124)),
        new Label(texts.storyBackpackTitle) { Style = Theme.Outlined(62), Align = TextAlign.Middle, Lines = 1, Place = new(740, 124, 440, 88) },
        new Button { Look = Theme.CloseButton, Place = new(1444, 140, 108, 108), Pressed = onExit },
        Theme.Stretched("Kit/Inset", new(450, 262, 1020, 468)),
        new Grid { Place = new(450, 262, 1020, 468), Columns = 5, Gap = new(18, 36), Along = Along.Middle, Across = Across.Middle, Children = backpackSlots },
        new Label(string.Format(texts.storyBackpackGenerationSpeed, StaminaGenerator.PerHour + ResourceManager.GetIconNameForStamina()))
        {
            Style = Theme.Outlined(48), Align = TextAlign.Middle, Lines = 1, Place = new(480, 756, 960, 100),
        },
    ];

    /// <summary>Crystals first, then keys, each from red to blue.</summary>
    public void Show(StoryInfo storyInfo)
    {
        // The next free slot. If the hero has only red crystals and red keys, the crystals take
        // slot 0, the keys slot 1, and the last loop clears everything from slot 2 on.
        int used = 0;
        for (var type = StoryTilePowerCrystal.Type.Red; type < StoryTilePowerCrystal.Type.Count; type++)
            if (storyInfo.powerCrystalCount[(int)type] is > 0 and var count) backpackSlots[used++].SetupAsPowerCrystal(type, count);
        for (var type = StoryTileGate.Type.Red; type < StoryTileGate.Type.Count; type++)
            if (storyInfo.keyCount[(int)type] is > 0 and var count) backpackSlots[used++].SetupAsKey(type, count);
        while (used < SlotCount) backpackSlots[used++].SetupAsEmptySlot();
        Open();
    }
}
