namespace Quenmara;

/// <summary>A chest that duels earn: a star for each, until the last one brings it.</summary>
public sealed class CombatSummaryChest : Node
{
    const float DisabledChestAlpha = 0.5f;
    const int StarCount = (int)ChestManager.NumberOfCombatsForChest;
    const float StarStep = 47;

    readonly Fade chestAlpha = new();
    readonly Label text = new() { Style = Theme.Outlined(31), Align = TextAlign.Middle, Lines = 1, Place = new(106, 40, 144, 52) };
    readonly Fade[] stars = [.. Enumerable.Range(0, StarCount).Select(_ => new Fade())];

    public CombatSummaryChest(string pictureName)
    {
        Size = new(258, 176);
        chestAlpha.Add(new Image(pictureName) { Place = new(10, 16, 96, 96) });
        Children = [new Image("Kit/Row") { Slice = Slice.All(32), Fills = true }, chestAlpha, text];
        for (int i = 0; i < StarCount; i++)
        {
            stars[i].Add(Star("UI/StarFull", i));
            Add(Star("UI/StarEmpty", i));
            Add(stars[i]);
        }

        static Image Star(string name, int place) => new(name) { Place = new(12 + place * StarStep, 122, 46, 46) };
    }

    /// <summary>The count is that of before this combat; one that counts lights a star more.</summary>
    public void Show(string caption, uint count, bool counts, bool isGained)
    {
        text.Text = caption;
        for (int i = 0; i < StarCount; i++) stars[i].Init(i < count ? 1 : 0, 1);
        chestAlpha.Init(DisabledChestAlpha, 1);
        if (counts) stars[count].SetAlpha(1);
        if (isGained) chestAlpha.SetAlpha(1);
    }
}
