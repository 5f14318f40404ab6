/*
 * A square button around any node, with an optional check mark. Whoever owns a group of choices
 * sets IsChosen on each, as one choice doesn't know of the others.
 */
namespace Quenmara;

/// <summary>Offers a look in a frame; that of the chosen one is golden.</summary>
public sealed class LookChoice : Button
{
    static readonly ButtonLook frame = new("Kit/TileCommon", "Kit/TileCommon", "Kit/IconPlate", Sink: 0);

    readonly Image? check;

    public LookChoice(float size, Node shown, Action pressed, bool isChecked = false)
    {
        Size = new(size);
        Look = frame;
        Pressed = pressed;
        shown.Floats = true;
        Add(shown);
        if (isChecked) Add(check = new("Kit/Check") { Floats = true, Place = new(size * 0.71f, size * 0.735f, size * 0.355f, size * 0.355f) });
    }

    public bool IsChosen
    {
        set
        {
            // Being disabled, the chosen one can't be pressed a second time.
            Enabled = !value;
            if (check != null) check.Active = value;
        }
    }
}
