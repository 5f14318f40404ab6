namespace Quenmara;

/// <summary>How far duels have led to a chest: a star for each that counts.</summary>
public sealed class ChestStars : Node
{
    const int StarCount = (int)ChestManager.NumberOfCombatsForChest;
    const float StarSize = 54;

    readonly Node[] stars = [.. Enumerable.Range(0, StarCount).Select(place => Star("UI/StarFull", place))];

    public ChestStars(string chestName, string title)
    {
        Size = new(413, 132);
        Children =
        [
            new Image("Kit/Inset") { Slice = Slice.All(32, 0.7f), Fills = true, Alpha = 0.8f },
            new Image(chestName) { Place = new(6, 6, 120, 120) },
            new Label { Text = title, Style = Theme.Outlined(34), Lines = 1, Place = new(136, 12, 266, 46) },
            .. Enumerable.Range(0, StarCount).Select(place => Star("UI/StarEmpty", place)),
            .. stars,
        ];
    }

    public void Show(uint count)
    {
        for (int i = 0; i < StarCount; i++) stars[i].Active = i < count;
    }

    static Image Star(string name, int place) => new(name) { Place = new(132 + place * StarSize, 62, StarSize, StarSize) };
}
