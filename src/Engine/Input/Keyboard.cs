namespace Quenmara.Engine;

/// <summary>What was typed since the last frame, and who gets it.</summary>
public sealed class Keyboard
{
    readonly record struct Report(Key Key, bool Shift, string? Text);

    readonly List<Report> reports = [];
    readonly HashSet<Key> pressed = [];

    /// <summary>Who gets what is typed.</summary>
    public ITextInput? Focus { get; private set; }

    /// <summary>The clipboard; the host binds it to the system's.</summary>
    public Func<string> Paste { get; set; }
    public Action<string> Copy { get; set; }

    public Keyboard()
    {
        string kept = "";
        Paste = () => kept;
        Copy = text => kept = text;
    }

    public void Press(Key key, bool shift = false) => reports.Add(new(key, shift, null));
    public void Type(string text) => reports.Add(new(Key.None, false, text));

    /// <summary>Whether the key went down in this frame.</summary>
    public bool WasPressed(Key key) => pressed.Contains(key);

    public void SetFocus(ITextInput? input)
    {
        if (Focus == input) return;
        var before = Focus;
        Focus = input;
        before?.OnFocus(false);
        input?.OnFocus(true);
    }

    internal void Dispatch()
    {
        for (int i = 0; i < reports.Count; i++)
        {
            var (key, shift, text) = reports[i];
            if (text != null) Focus?.OnText(text);
            else
            {
                pressed.Add(key);
                Focus?.OnKey(key, shift);
            }
        }
        reports.Clear();
    }

    internal void EndFrame() => pressed.Clear();

    /// <summary>A press outside the focused field takes the focus from it.</summary>
    internal void Leave(Node? hit)
    {
        if (Focus is Node field && field != hit) SetFocus(null);
    }

    internal void Forget(Node node) { if (Focus == node) SetFocus(null); }
}
