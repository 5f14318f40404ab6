namespace Quenmara;

/// <summary>A chapter of the story: its picture, and its name below.</summary>
public sealed class ChapterButton : Button
{
    static readonly ButtonLook cardLook = new("Kit/RowDone", "Kit/RowDone", "Kit/Row", Slice.All(32, 1.4f));

    readonly Label text = new() { Style = Theme.Outlined(56), Align = TextAlign.Middle, Lines = 1, Place = new(40, 566, 772, 84) };
    readonly Image padlock = new("UI/Padlock") { Place = new(336, 202, 180, 180) };
    readonly Image image = new() { Patient = true, Place = new(24, 24, 804, 536) };

    public ChapterButton(string name)
    {
        Look = cardLook;
        Size = new(852, 660);
        text.Text = name;
        Children = [new Node { Fills = true, Children = [image, padlock, text] }];
    }

    public void Show(Picture? picture, bool isCurrent, bool isLocked)
    {
        padlock.Active = isLocked;
        image.Picture = picture;
        image.Tint = isCurrent ? null : Tint.Grey;
        GameObjectUtil.SetButtonInteractableWithInnerText(isCurrent, this, text, colorReverted: false);
    }
}
