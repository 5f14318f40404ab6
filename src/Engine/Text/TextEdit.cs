namespace Quenmara.Engine;

/// <summary>A line of text with a caret in it. What is selected lies between the caret and the anchor.</summary>
sealed class TextEdit
{
    int anchor;

    public string Text { get; private set; } = "";
    public int Caret { get; private set; }

    public int Start => Math.Min(Caret, anchor);
    public int End => Math.Max(Caret, anchor);
    public string Selected => Text[Start..End];

    public void Set(string text)
    {
        Text = text;
        Move(text.Length);
    }

    public void Move(int caret, bool select = false)
    {
        Caret = Math.Clamp(caret, 0, Text.Length);
        if (!select) anchor = Caret;
    }

    /// <summary>One letter to the left or right; a selection that ends here leaves the caret on that side of it.</summary>
    public void Step(int direction, bool select)
    {
        if (select || Start == End) Move(Caret + direction, select);
        else Move(direction < 0 ? Start : End);
    }

    public void SelectAll() => (anchor, Caret) = (0, Text.Length);

    /// <summary>Replaces what is selected. Line breaks become spaces, and what no font can show is left out.</summary>
    public void Insert(string typed, int maxLength)
    {
        string line = typed.Trim('\r', '\n').ReplaceLineEndings(" ");
        string letters = string.Concat(line.Where(letter => !char.IsControl(letter) && Fonts.Has(letter)));
        int room = maxLength - (Text.Length - Selected.Length);
        Replace(letters[..Math.Clamp(room, 0, letters.Length)]);
    }

    /// <summary>Deletes what is selected, else the letter before or behind the caret.</summary>
    public void Delete(int direction)
    {
        if (Start == End) Move(Caret + direction, select: true);
        Replace("");
    }

    void Replace(string letters)
    {
        int start = Start;
        Text = Text[..start] + letters + Text[End..];
        Move(start + letters.Length);
    }
}
