namespace Quenmara;

/// <summary>Developers look at players here.</summary>
public sealed class PlayerMgmt() : PlainScreen("UI/HubSettings")
{
    protected override string Title => nameof(PlayerMgmt);
}
