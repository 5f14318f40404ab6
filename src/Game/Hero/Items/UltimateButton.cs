namespace Quenmara;

/// <summary>The ultimate of the ring or the crystal, or the level at which there can be one.</summary>
public sealed class UltimateButton : Button
{
    static readonly Tint gain = new(LabelText.PositiveColor), equal = new(LabelText.EqualColor);

    readonly Image ultimateIcon = new() { Fills = true };
    readonly Glow ultimateFocus = new("Hero/GemFocus");
    readonly Label levelRequirement;
    readonly Item.Slot slot;

    public UltimateButton(LanguageManager texts, Item.Slot slot, Action pressed)
    {
        this.slot = slot;
        Size = new(98);
        Pressed = pressed;
        Children =
        [
            ultimateFocus, ultimateIcon,
            levelRequirement = new($"{texts.heroProfileLevelRequirement}\n{ItemManager.ItemSlotReq[(int)slot]}")
            {
                Floats = true, Style = Theme.Outlined(25) with { Colour = Theme.Gold }, Align = TextAlign.Middle, Lines = 2, Place = new(10, 16, 78, 66),
            },
        ];
    }

    /// <summary>An item that is chosen shows its own, if this is its place.</summary>
    public void Show(Player player, Item? chosen)
    {
        var worn = player.GetEquippedItemForSlot(slot);
        var shown = chosen?.slot == slot ? chosen : worn;
        ultimateIcon.PictureName = Item.GetPicture(shown?.ultimate ?? Item.Ultimate.None);
        levelRequirement.Active = shown == null && player.heroLevel < ItemManager.ItemSlotReq[(int)slot];
        ultimateFocus.Active = chosen?.slot == slot;
        ultimateFocus.Tint = chosen == worn ? equal : gain;
    }
}
