/*
 * Turns keys, typed text and the pointer into moves and edits of one TextEdit, and draws its text,
 * selection and caret inside a frame. Edits by the player go through Edit, which lays the letters
 * out anew and reports only a real change; setting Text skips that report. Whatever moves the
 * caret or changes the width must end in CaretMoved, which sets the scroll and starts the blinking
 * again. TextLeft turns that scroll, or the alignment, into the place of the first letter, and
 * both drawing and pointer hits rely on it, so they agree.
 */
using System.Numerics;

namespace Quenmara.Engine;

/// <summary>A framed line in which the player writes. A text that is longer than the field moves with the caret.</summary>
public class TextField : Node, ITextInput, IPointerHandler, IDragHandler, IStep
{
    const string Frame = "Kit/TextField";
    const float FrameCorner = 32;
    const float Padding = 22;
    const float CaretWidth = 3;
    const double BlinkSeconds = 0.5;
    const byte SelectionAlpha = 60, PlaceholderAlpha = 130;
    static readonly Vector2 UsualSize = new(480, 84);

    readonly TextEdit edit = new();
    readonly TextLayout layout = new();
    readonly TextLayout hint = new();
    TextStyle style = new() { Font = Font.Bold, Size = 40 };
    string placeholder = "";
    TextAlign align;
    /// <summary>
    /// How far the text is moved to the left, set only in CaretMoved. TextLeft uses it only when
    /// the text is too long for the field.
    /// </summary>
    float scroll;
    bool isFocused, showsCaret;
    /// <summary>
    /// The stage's time at the last CaretMoved; the blinking is counted from here.
    /// </summary>
    double blinksSince;

    public TextField()
    {
        Solid = true;
        SetLetters();
    }

    /// <summary>Setting it doesn't count as a change by the player.</summary>
    public string Text
    {
        get => edit.Text;
        set
        {
            // The same text again leaves the caret, the selection and the layout alone, so a
            // handler may write back what it was given.
            if (edit.Text == value) return;
            edit.Set(value);
            SetLetters();
        }
    }

    public TextStyle Style { get => style; set { style = value; SetLetters(); } }

    public TextAlign Align { get => align; set { align = value; Changed(); } }

    /// <summary>Shown while the field is empty and nobody writes in it.</summary>
    public string Placeholder { get => placeholder; set { placeholder = value; SetLetters(); } }

    public int MaxLength { get; set; } = int.MaxValue;

    /// <summary>How what the player types or pastes is written here.</summary>
    public Func<string, string> Spelling { get; set; } = static text => text;

    /// <summary>The player has changed the text.</summary>
    public Action<string>? TextChanged { get; set; }

    /// <summary>The player has pressed Enter.</summary>
    public Action<string>? Submitted { get; set; }

    /// <summary>The player begins to write here, or turns elsewhere.</summary>
    public Action<bool>? FocusChanged { get; set; }

    /// <summary>
    /// The part between the paddings, in the field's own measure. The width stops at 0 in a field
    /// narrower than both paddings.
    /// </summary>
    Box Inside => new(Padding, 0, MathF.Max(0, Width - 2 * Padding), Height);

    /// <summary>Where the first letter lies, left of the field when the text has moved.</summary>
    float TextLeft
    {
        get
        {
            // Room for the caret is held back, so that it still fits behind the last letter. In a
            // field 480 wide, a text of 233 leaves 480 - 44 - 3 - 233 = 200 free. An align value
            // of 0 puts none of that before the text, 1 puts half and 2 all of it, so with 1 the
            // text starts at 122. If nothing is free, the alignment gives way to the scroll.
            float free = Inside.Width - CaretWidth - layout.WidthBefore(edit.Text.Length);
            return Padding + (free < 0 ? -scroll : free * (int)align / 2);
        }
    }

    Cursor IPointerHandler.Cursor => Cursor.Text;

    // ---- keys

    public virtual void OnText(string text) => Edit(() => edit.Insert(Spelling(text), MaxLength));

    public virtual void OnKey(Key key, bool shift)
    {
        var keyboard = Stage!.keyboard;
        // Both keys need a selection, so an empty one doesn't overwrite what was copied before. It
        // must be copied ahead of the switch, because Cut then deletes it from the text.
        if (key is Key.Copy or Key.Cut && edit.Selected.Length > 0) keyboard.Copy(edit.Selected);
        switch (key)
        {
            case Key.Left: edit.Step(-1, shift); break;
            case Key.Right: edit.Step(1, shift); break;
            case Key.Home: edit.Move(0, shift); break;
            case Key.End: edit.Move(edit.Text.Length, shift); break;
            case Key.SelectAll: edit.SelectAll(); break;
            case Key.Backspace: Edit(() => edit.Delete(-1)); break;
            case Key.Delete: Edit(() => edit.Delete(1)); break;
            case Key.Cut when edit.Selected.Length > 0: Edit(() => edit.Delete(0)); break;
            // Goes through OnText, so pasted text meets the same Spelling and MaxLength as typed
            // text, and whatever a derived class does there.
            case Key.Paste: OnText(keyboard.Paste()); break;
            case Key.Enter: Submitted?.Invoke(edit.Text); break;
        }
        // Edit lays the letters out only if the text changed, so plain moves and selections need
        // this call to scroll and to show the caret at once.
        CaretMoved();
    }

    public void OnFocus(bool focused)
    {
        isFocused = focused;
        edit.Move(edit.Caret);
        CaretMoved();
        FocusChanged?.Invoke(focused);
    }

    void Edit(Action change)
    {
        string before = edit.Text;
        change();
        // Nothing is reported if the text came out the same, as when Backspace finds nothing to
        // delete. The letters are set before TextChanged is called, so a handler finds the field
        // in order, and it may set Text without being called again for it.
        if (edit.Text == before) return;
        SetLetters();
        TextChanged?.Invoke(edit.Text);
    }

    // ---- pointer

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (isFocused)
        {
            MoveCaret(e.Position, select: false);
            return;
        }
        // Focus is asked for before the text is selected, because OnFocus moves the caret in the
        // same edit.
        Stage!.keyboard.SetFocus(this);
        edit.SelectAll(); // whoever comes to a filled field mostly wants something else in it
        CaretMoved();
    }

    public virtual void OnPointerUp(PointerEvent e) { }
    public virtual void OnPointerClick(PointerEvent e) { }

    public void OnBeginDrag(PointerEvent e)
    {
        // By the time a drag begins, the pointer has left the place of the press. The selection
        // has to start at that place, so the caret is put there first and then drawn on to the
        // pointer. This also replaces the selection of the whole text that a press on an unfocused
        // field makes.
        MoveCaret(e.PressedAt, select: false);
        MoveCaret(e.Position, select: true);
    }

    public void OnDrag(PointerEvent e) => MoveCaret(e.Position, select: true);
    public void OnEndDrag(PointerEvent e) { }

    void MoveCaret(Vector2 point, bool select)
    {
        // From the stage to the field, then to a distance from the first letter. CaretMoved may
        // scroll afterwards, so TextLeft is asked anew at each move of a drag.
        edit.Move(layout.LetterAt(FromStage(point).X - TextLeft), select);
        CaretMoved();
    }

    // ---- looks

    void SetLetters()
    {
        Set(layout, edit.Text);
        Set(hint, placeholder);
        CaretMoved();
    }

    void Set(TextLayout letters, string text)
    {
        letters.Set(text, style, Stage, tagged: false);
        // Endless room lets the text keep its full length. The scroll depends on that, since a
        // text is found too long by comparing its width with the field's.
        letters.Fit(new(float.PositiveInfinity), 0);
    }

    /// <summary>Keeps the caret in sight, and lets it blink anew so that it can be followed. At rest the text shows its start.</summary>
    void CaretMoved()
    {
        float caret = layout.WidthBefore(edit.Caret), room = MathF.Max(0, Inside.Width - CaretWidth);
        float furthest = MathF.Max(0, layout.WidthBefore(edit.Text.Length) - room);
        // The inner clamp brings the caret into view, the outer one leaves no gap behind the end
        // of the text. With a room of 433 and a text of 600, a caret at the end moves the scroll
        // from 0 to 167. Taken back to 100, it draws the scroll to 100 and stands at the left
        // edge. Neither range can turn round, as room and furthest are at least 0; Math.Clamp
        // would throw if one did.
        scroll = isFocused ? Math.Clamp(Math.Clamp(scroll, caret - room, caret), 0, furthest) : 0;
        blinksSince = Stage?.time.Now ?? 0;
        showsCaret = isFocused;
        Changed();
    }

    void IStep.Step(FrameTime time)
    {
        // One round takes a second, and the caret shows in its first half: 0.3 seconds after a
        // move it shows, after 0.7 it doesn't, after 1.2 it does again.
        bool shows = isFocused && (time.Now - blinksSince) % (2 * BlinkSeconds) < BlinkSeconds;
        if (shows == showsCaret) return;
        showsCaret = shows;
        Changed();
    }

    /// <summary>
    /// The room for the text depends on the width, so a scroll worked out for the old one may hide
    /// the caret.
    /// </summary>
    protected override void OnResized() => CaretMoved();

    protected override Vector2 Measure(float room) => new(MathF.Min(room, UsualSize.X), UsualSize.Y);

    protected override void OnLeave()
    {
        layout.Forget();
        hint.Forget();
    }

    protected override void Draw(Painter painter)
    {
        // Without the picture the text is still drawn, only unframed. Two corners of 32 need a
        // height of 64; in a lower field the factor shrinks, to 0.75 at a height of 48.
        if (Stage!.pictures.Find(Frame) is { } frame)
            painter.Draw(frame, new(0, 0, Width, Height), Slice.All(FrameCorner, MathF.Min(1, Height / (2 * FrameCorner))));
        painter.Clip(Inside);
        bool isEmpty = edit.Text.Length == 0;
        if (!isEmpty) DrawText(painter);
        else if (!isFocused) DrawPlaceholder(painter);
        // Drawn apart from the text, so that an empty field with focus shows its caret, though
        // neither text nor placeholder.
        if (showsCaret) painter.Fill(UprightBar(edit.Caret, CaretWidth), style.Colour);
        painter.Unclip();
    }

    void DrawPlaceholder(Painter painter)
    {
        // Unlike the text, the placeholder can't scroll, so it is fitted to the field. That
        // happens at drawing, as SetLetters has laid it out with endless room.
        hint.Fit(Inside.Size, 1);
        Draw(painter, hint, Inside, align, PlaceholderAlpha);
    }

    void DrawText(Painter painter)
    {
        // Both ends are measured from the start of the text, so the difference is the width of the
        // selection, and 0 without one. It is filled first and lies beneath the letters.
        float selected = layout.WidthBefore(edit.End) - layout.WidthBefore(edit.Start);
        if (selected > 0) painter.Fill(UprightBar(edit.Start, selected), style.Colour.WithAlpha(SelectionAlpha));
        Draw(painter, layout, new(TextLeft, 0, layout.Size.X, Height), TextAlign.Left, byte.MaxValue);
    }

    Box UprightBar(int letter, float width)
    {
        float height = style.Size * 1.1f;
        // Whole numbers keep the bar's edges from falling between two units. At size 40 it is 44
        // high and starts 20 below the top of a field of 84.
        return new(MathF.Round(TextLeft + layout.WidthBefore(letter)), MathF.Round((Height - height) / 2), width, height);
    }

    void Draw(Painter painter, TextLayout letters, Box place, TextAlign align, byte alpha)
    {
        var outer = painter.Enter(Matrix3x2.CreateTranslation(place.Position), 1);
        var placing = new TextLayout.Placing(place.Size, align, VerticalAlign.Middle, int.MaxValue);
        if (!letters.Draw(painter, placing, style.Colour.WithAlpha(alpha))) Changed();
        painter.Leave(outer);
    }
}
