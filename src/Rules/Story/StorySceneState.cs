namespace Quenmara;

/// <summary>What the story screen is doing. The content of a tile names the state that a tap on it leads to.</summary>
public enum StorySceneState : byte
{
    None, Map, ReturnToPlayerDelayed, PreviewTile, MoveToTile, TileBlocked, ChestPanel, Combat, PowerCrystal, Key, Gate,
    Stamina, CombatToken, ItemChest, Backpack, Note, MaxStamina, Portal, Fountain, ExitToCity, SkipRift,
}
