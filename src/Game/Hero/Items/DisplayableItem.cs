using SkiaSharp;

namespace Quenmara;

/// <summary>Shows an item on a tile of its rarity: its kind, set, level and sockets.</summary>
public sealed class DisplayableItem : Node
{
    /// <summary>The mark of a set whose bonus the hero has.</summary>
    static readonly Tint activeSet = new(new SKColor(86, 255, 254));

    readonly Image rarityImage, slotImage, setImage;
    readonly Label level;
    readonly Image[] sockets;

    public DisplayableItem(float size)
    {
        Size = new(size);
        Children =
        [
            rarityImage = new() { Fills = true },
            slotImage = new() { Place = Part(0.17f, 0.14f, 0.66f) },
            setImage = new() { Place = Part(0.015f, 0.015f, 0.27f) },
            .. sockets = [new() { Place = Part(0.465f, 0.69f, 0.27f) }, new() { Place = Part(0.7f, 0.69f, 0.27f) }],
            level = new() { Style = Theme.Outlined(size * 0.25f), Lines = 1, Place = new(size * 0.1f, size * 0.66f, size * 0.4f, size * 0.3f) },
        ];

        Box Part(float x, float y, float side) => new(size * x, size * y, size * side, size * side);
    }

    /// <summary>Whether its set gives the hero a bonus.</summary>
    public bool IsSetActive { set => setImage.Tint = value ? activeSet : null; }

    public void UpdateDisplayableItem(Item item)
    {
        level.Text = NumberUtil.NumberWithSeparator(item.level);
        rarityImage.PictureName = $"Kit/Tile{item.rarity}";
        slotImage.PictureName = item.GetPicture();
        setImage.PictureName = $"UI2/Set{item.setId}";
        int missing = Item.MaxSocketCount - (int)item.socketCount; // they stand to the right
        for (int i = 0; i < sockets.Length; i++) sockets[i].PictureName = i < missing ? null : item.gems[i - missing].GetPicture();
    }
}
