namespace Quenmara;

/// <summary>Developers look at figures here.</summary>
public sealed class ShowRoom() : PlainScreen("UI/HubHero")
{
    protected override string Title => nameof(ShowRoom);
}
