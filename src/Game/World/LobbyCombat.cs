namespace Quenmara;

/// <summary>Where duels begin.</summary>
public sealed class LobbyCombat() : PlainScreen("UI/HubCombat")
{
    protected override string Title => texts.combatLobbyTitle;
}
