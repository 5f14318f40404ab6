using System.Numerics;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>Shows a text with tags. Without a size of its own it is as large as its text.</summary>
public class Label : Node, IPointerHandler
{
    readonly TextLayout layout = new();
    string text = "";
    TextStyle style = new();
    SKColor? colour;
    TextAlign align;
    VerticalAlign verticalAlign = VerticalAlign.Middle;
    int lines;
    int visibleCharacters = int.MaxValue;
    bool textIsOld = true;
    float room = float.PositiveInfinity;
    Action<string>? linkPressed;

    public Label() { }

    public Label(string text) => this.text = text;

    public string Text
    {
        get => text;
        set
        {
            if (text == value) return;
            text = value;
            TextChanged();
        }
    }

    public TextStyle Style
    {
        get => style;
        set
        {
            if (style == value) return;
            style = value;
            TextChanged();
        }
    }

    /// <summary>The colour of what no tag colours: the style's, unless another is set.</summary>
    public SKColor Colour
    {
        get => colour ?? style.Colour;
        set
        {
            if (colour == value) return;
            colour = value;
            Changed();
        }
    }

    public TextAlign Align { get => align; set { align = value; Changed(); } }

    public VerticalAlign VerticalAlign { get => verticalAlign; set { verticalAlign = value; Changed(); } }

    /// <summary>The letters shrink until the text fits its box in so many lines at most; 0 leaves them as they are.</summary>
    public int Lines
    {
        get => lines;
        set
        {
            if (lines == value) return;
            lines = value;
            ContentResized();
            Changed();
        }
    }

    /// <summary>Shows only the first letters; the text is broken as if all of them showed.</summary>
    public int VisibleCharacters
    {
        get => visibleCharacters;
        set
        {
            if (visibleCharacters == value) return;
            visibleCharacters = value;
            Changed();
        }
    }

    /// <summary>Letters without the tags; a picture counts as one.</summary>
    public int CharacterCount => Laid(Room).LetterCount;

    public int LineCount => Laid(Room).LineCount;

    /// <summary>How many letters stand in the lines above this one.</summary>
    public int LettersAbove(int line) => Laid(Room).LettersAbove(line);

    /// <summary>The size of the letters, after shrinking.</summary>
    public float LetterSize => Laid(Room).LetterSize;

    /// <summary>Whether the whole text lies in its box, in no more lines than it may have.</summary>
    public bool Fits => Laid(Size).Fits(Size, lines);

    /// <summary>Called with the id of a link that was clicked. With it the label takes clicks, on its links only.</summary>
    public Action<string>? LinkPressed
    {
        get => linkPressed;
        set
        {
            linkPressed = value;
            Solid = value != null;
        }
    }

    Vector2 Room => new(HasWidth ? Width : room, HasHeight ? Height : float.PositiveInfinity);

    TextLayout.Placing Placing => new(Size, align, verticalAlign, visibleCharacters);

    /// <summary>The id of the link under a point of this node.</summary>
    public string? LinkAt(Vector2 point) => Laid(Size).LinkAt(point, Placing);

    public override bool Covers(Vector2 point) => base.Covers(point) && (linkPressed == null || LinkAt(point) != null);

    /// <summary>The label is hit on its links only.</summary>
    Cursor IPointerHandler.Cursor => Cursor.Hand;

    void IPointerHandler.OnPointerDown(PointerEvent e) { }

    void IPointerHandler.OnPointerUp(PointerEvent e) { }

    void IPointerHandler.OnPointerClick(PointerEvent e)
    {
        if (LinkAt(FromStage(e.Position)) is { } link) linkPressed?.Invoke(link);
    }

    protected override Vector2 Measure(float room)
    {
        this.room = room;
        var size = Laid(new(room, HasHeight ? Height : float.PositiveInfinity)).Size;
        return new(MathF.Ceiling(size.X), MathF.Ceiling(size.Y));
    }

    protected override void OnEnter()
    {
        if (!textIsOld && layout.NeedsStage) TextChanged();
    }

    protected override void OnLeave() => layout.Forget();

    protected override void Draw(Painter painter)
    {
        if (!Laid(Size).Draw(painter, Placing, Colour)) Changed();
    }

    /// <summary>The text, set for a box.</summary>
    TextLayout Laid(Vector2 box)
    {
        if (textIsOld) layout.Set(text, style, Stage);
        textIsOld = false;
        layout.Fit(box, lines);
        return layout;
    }

    void TextChanged()
    {
        textIsOld = true;
        if (!HasWidth || !HasHeight) ContentResized();
        Changed();
    }
}
