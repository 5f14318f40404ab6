namespace Quenmara;

/// <summary>A parchment with its title on a plate that lies over the upper edge.</summary>
public sealed class TitledPanel : Node
{
    const float PlateHeight = 100;
    const float PlateOverhang = 62;

    public readonly Label title;

    /// <summary>What lies on the parchment.</summary>
    public IReadOnlyList<Node> Content { init { foreach (var node in value) Add(node); } }

    public TitledPanel(Box place, float plateWidth = 440)
    {
        Place = place;
        var plate = new Box((place.Width - plateWidth) / 2, -PlateOverhang, plateWidth, PlateHeight);
        title = new() { Style = Theme.Outlined(48), Align = TextAlign.Middle, Lines = 1, Place = plate with { X = plate.X + 60, Width = plate.Width - 120, Height = 88 } };
        Children = [Theme.Panel(new(0, 0, place.Width, place.Height)), Theme.TitlePlate(plate), title];
    }
}
