namespace Quenmara;

/// <summary>The combat itself.</summary>
public sealed class MatchThreeCombat() : PlainScreen("UI/HubCombat")
{
    protected override string Title => texts.combatLobbyTitle;
}
