namespace Quenmara.Engine;

/// <summary>A node that takes what is typed while it has the focus.</summary>
public interface ITextInput
{
    void OnText(string text);

    /// <summary>An editing key; with shift, arrows select.</summary>
    void OnKey(Key key, bool shift);

    void OnFocus(bool focused);
}
