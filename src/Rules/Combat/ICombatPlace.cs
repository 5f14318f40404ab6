namespace Quenmara;

/// <summary>Where a minion stands in a combat: on a field of the player's, or at the head of a lane.</summary>
public interface ICombatPlace;
