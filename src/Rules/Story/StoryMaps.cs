namespace Quenmara;

/// <summary>The maps of the story: one for the introduction and one for each rift.</summary>
public static class StoryMaps
{
    /// <summary>The map of the player's chapter or rift, covered by fog.</summary>
    public static StoryMap Create(StoryInfo storyInfo) =>
        storyInfo.IsIntroChapter() ? CreateIntroduction(storyInfo) : CreateRift(storyInfo, storyInfo.riftInfo.currentRift);

    static StoryMap CreateIntroduction(StoryInfo storyInfo) => new(
        storyInfo, null,
        """
                 # . . . . # # # # # # # # # # # . # #
                  # . . . . . . . . . . . . . . . . . #
         # # # # # # # . # # # # # # # # # #
        w . . . . . . h
         # # # # . # #
        . . . . w .
         ~ . . . . #
        # # # . #
         . . . h #
        @ . . .
        """,
        (3, 2, new StoryTileEnemy(0)),
        (4, 3, new StoryTilePowerCrystal(StoryTilePowerCrystal.Type.Purple)),
        (0, 4, new StoryTileChest(0)),
        (4, 5, new StoryTileEnemy(1)),
        (0, 6, new StoryTileItemChest(0)),
        (2, 6, new StoryTileStamina(0)),
        (4, 6, new StoryTileCombatToken(0)),
        (6, 6, new StoryTileMaxStamina()),
        (7, 7, new StoryTileEnemy(2)),
        (5, 9, new StoryTileKey(StoryTileGate.Type.Red)),
        (6, 9, new StoryTileKey(StoryTileGate.Type.Purple)),
        (7, 9, new StoryTileKey(StoryTileGate.Type.Yellow)),
        (8, 9, new StoryTileKey(StoryTileGate.Type.Green)),
        (9, 8, new StoryTileKey(StoryTileGate.Type.Blue)),
        (10, 8, new StoryTileGate(StoryTileGate.Type.Red, StoryTileGate.Orientation.Left)),
        (12, 8, new StoryTileGate(StoryTileGate.Type.Purple, StoryTileGate.Orientation.Right)),
        (14, 8, new StoryTileGate(StoryTileGate.Type.Yellow, StoryTileGate.Orientation.Left)),
        (16, 8, new StoryTileGate(StoryTileGate.Type.Green, StoryTileGate.Orientation.Right)),
        (18, 8, new StoryTileGate(StoryTileGate.Type.Blue, StoryTileGate.Orientation.Left)),
        (20, 9, new StoryTileNote(StoryTileNote.Type.AncientTablet, (21, 8))),
        (21, 8, new StoryTileBlocker()),
        (22, 8, new StoryTilePortal(StoryTilePortal.Type.CompleteIntro)));

    static StoryMap CreateRift(StoryInfo storyInfo, uint rift) => new(
        storyInfo, rift,
        """
         # . . . #
        # # . # # #
         r . . . .
        # # # . # #
         s . . . s
        # # . # #
         l . . s
        @ . . .
        """,
        (3, 0, new StoryTileStamina(0)),
        (0, 1, new StoryTilePowerCrystal(StoryTilePowerCrystal.Type.Red)),
        (2, 2, new StoryTileEnemy(0)),
        (0, 3, new StoryTileFountain(StoryTileFountain.Type.IncrementFitness)),
        (1, 3, new StoryTileChest(0)),
        (4, 3, new StoryTileFountain(StoryTileFountain.Type.RestoreMaxFitness)),
        (3, 4, new StoryTileEnemy(1)),
        (0, 5, new StoryTileKey(StoryTileGate.Type.Green)),
        (1, 5, new StoryTileCombatToken(0)),
        (4, 5, new StoryTileCombatToken(1)),
        (2, 6, new StoryTileGate(StoryTileGate.Type.Green, StoryTileGate.Orientation.Right)),
        (1, 7, new StoryTileEnemy(2)),
        (3, 7, new StoryTilePortal(StoryTilePortal.Type.CompleteRift)));
}
