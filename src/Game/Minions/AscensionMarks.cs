namespace Quenmara;

/// <summary>How often a card has ascended, and how often it still can.</summary>
public sealed class AscensionMarks : Grid
{
    const int MostAscensions = 4;

    public AscensionMarks(float markSize) =>
        Children = [.. Enumerable.Range(0, MostAscensions).Select(_ => new Image { Size = new(markSize) })];

    public void Show(uint ascensionCount, uint currentAscension)
    {
        foreach (var (i, mark) in Children.OfType<Image>().Index())
        {
            mark.PictureName = i < currentAscension ? "Cards/AscensionOn" : "Cards/AscensionOff";
            mark.Active = i < ascensionCount;
        }
    }
}
