namespace Quenmara;

/// <summary>Fills chests, and keeps them until they are opened.</summary>
public sealed partial class ChestManager
{
    /// <summary>Oldest first. Their items are in the player's inventory already.</summary>
    public readonly List<Chest> chestsToOpen = [];

    GameRules rules = null!;

    public void OnStart(GameRules rules) => this.rules = rules;
}
