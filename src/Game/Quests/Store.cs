namespace Quenmara;

/// <summary>Chests and summons for sale.</summary>
public sealed class Store() : PlainScreen("UI/HubStore")
{
    protected override string Title => texts.storeTitle;
}
