/*
 * Draws one place of the backpack from three layers: frame, item and number. The same slot is set
 * up again whenever the backpack opens, so each setup writes all three and nothing of the former
 * content stays.
 */
namespace Quenmara;

/// <summary>A place in the backpack: crystals or keys of one colour, or nothing.</summary>
public sealed class BackpackSlot : Node
{
    const uint MaxCount = 99;
    const float EmptyAlpha = 0.5f;

    readonly Image slot = new("Kit/TileEmpty") { Place = new(0, 0, 176, 176) };
    readonly Image item = new() { Place = new(22, 14, 132, 132) };
    readonly Label value = new() { Style = Theme.Outlined(44), Align = TextAlign.Right, Lines = 1, Place = new(60, 118, 104, 56) };

    public BackpackSlot()
    {
        Size = new(176, 176);
        Children = [slot, item, value];
    }

    public void SetupAsPowerCrystal(StoryTilePowerCrystal.Type type, uint count) => Setup("PowerCrystalBig", (int)type, count);

    public void SetupAsKey(StoryTileGate.Type type, uint count) => Setup("KeyBig", (int)type, count);

    public void SetupAsEmptySlot()
    {
        slot.Alpha = EmptyAlpha;
        item.PictureName = null;
        value.Text = "";
    }

    /// <summary>
    /// The colour's enum value is part of the picture's name: a key of value 2 shows UI3/KeyBig2.
    /// Reordering the enum would therefore change the pictures.
    /// </summary>
    void Setup(string name, int colour, uint count)
    {
        slot.Alpha = 1;
        item.PictureName = $"UI3/{name}{colour}";
        value.Text = NumberUtil.NumberToStringWithMaximum(count, MaxCount);
    }
}
