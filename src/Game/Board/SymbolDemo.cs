namespace Quenmara;

/// <summary>Developers try the drawn symbols here.</summary>
public sealed class SymbolDemo() : PlainScreen("UI/Wand")
{
    protected override string Title => nameof(SymbolDemo);
}
