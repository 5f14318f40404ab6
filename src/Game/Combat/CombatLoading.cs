namespace Quenmara;

/// <summary>Shows both teams before a combat.</summary>
public sealed class CombatLoading() : PlainScreen("UI/HubCombat")
{
    protected override string Title => texts.combatLobbyTitle;
}
