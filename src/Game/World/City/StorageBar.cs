namespace Quenmara;

/// <summary>Tells what a storage holds, and how much it can.</summary>
public sealed class StorageBar : Node
{
    /// <summary>Seconds for a whole bar, and for the smallest change.</summary>
    const float StorageTimeToMaxFill = 3, StorageMinTimeToFill = 1;

    static readonly string[] fills = ["Kit/BarGreen", "Kit/BarBlue", "Kit/BarGold"];
    static readonly string[] icons = ["UI/WoodIcon", "UI/StoneIcon", "UI/GoldIcon"];

    /// <summary>What is collected flies to it.</summary>
    public readonly Image icon;

    public readonly FillBar fillBar;

    public StorageBar(PlayerWorld.ResourceType resourceType)
    {
        Size = new(176, 68);
        Pivot = new(0, 0);
        Floats = true;
        Touchable = false;
        icon = new(icons[(int)resourceType]) { Place = new(-18, -8, 52, 52) };
        Children =
        [
            new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(0, 0, 176, 40) },
            fillBar = new(
                new Image(fills[(int)resourceType]) { Slice = Slice.Sideways(16), Place = new(7.3f, 7.3f, 161.4f, 25.4f) },
                new Label { Style = Theme.Outlined(25), Align = TextAlign.Middle, Lines = 1, Place = new(38, 3, 124, 34) },
                new Label { Style = Theme.Outlined(20), Align = TextAlign.Middle, Lines = 1, Place = new(0, 39, 200, 28) }),
            icon,
        ];
    }

    public void Init(Storage storage, string maxCapacityPrefix) => fillBar.Init(storage.currentCapacity, storage.maxCapacity, new()
    {
        MaxValuePrefix = maxCapacityPrefix, TimeToFill = StorageTimeToMaxFill, MinTimeToFill = StorageMinTimeToFill, ConstantTimeToFillMaxValue = true,
    });

    /// <summary>It fills or empties to the new amount.</summary>
    public void Refresh(Storage storage)
    {
        if (fillBar.targetValue == storage.currentCapacity && fillBar.targetMaxValue == storage.maxCapacity) return;
        fillBar.SetValue(storage.currentCapacity);
        fillBar.SetMaxValue(storage.maxCapacity);
        fillBar.Join();
    }
}
