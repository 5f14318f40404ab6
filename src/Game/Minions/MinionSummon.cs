namespace Quenmara;

/// <summary>New minions appear.</summary>
public sealed class MinionSummon() : PlainScreen("UI/NormalSummonToken")
{
    protected override string Title => texts.storeTitle;
}
