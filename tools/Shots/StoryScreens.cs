/*
 * Brings the story map to a known state and opens one of the named screens on it. Open readies the
 * player and the story before it shows the map, since the map must be visible before a tile or
 * button can be used. Tile screens go through Approach, while the backpack and the rift call the
 * story's button handlers directly.
 */
using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>What opens on the story map when the hero comes to something.</summary>
public static class StoryScreens
{
    const string Combat = "StoryCombat", Chest = "StoryChest", Backpack = "StoryBackpack", Note = "StoryNote", Portal = "StoryPortal", SkipRift = "StorySkipRift";

    public static readonly IReadOnlyList<string> Names = [Combat, Chest, Backpack, Note, Portal, SkipRift];

    /// <summary>
    /// Returns the hub as soon as the screen is asked for, with no frame run after that. A name
    /// outside Names throws nothing and leaves the bare map.
    /// </summary>
    public static Node Open(Host host, GameRun run, string name)
    {
        var game = run.gameManager!;
        var (hub, story) = (game.gameSceneManager.main, game.gameSceneManager.main.mainSceneManager.story);
        CombatScreens.Raise(game.player);
        Prepare(game.player.storyInfo);
        if (game.storyManager.map is { } oldMap) oldMap.isOver = true;
        // Must follow Prepare, which sets the chapter to Introduction again.
        if (name == SkipRift) game.player.storyInfo.CompleteIntro();
        hub.ShowView(MainSceneManager.SceneType.Story);
        host.Frame();
        Screens.Until(host, story.IsStoryVisible);

        switch (name)
        {
            case Combat: Approach<StoryTileEnemy>(31); break;
            case Chest: Approach<StoryTileChest>(7); break;
            case Note: Approach<StoryTileNote>(); break;
            case Portal: Approach<StoryTilePortal>(); break;
            case Backpack: story.OnBackpackButton(); break;
            case SkipRift: story.OnForceSkipRiftButton(); break;
        }
        return hub;

        // As a player does who has come that far.
        void Approach<T>(uint row = StoryTileExtension.NoUniqueId) where T : StoryTileExtension
        {
            // Single throws unless exactly one tile has this content and id, so a changed map
            // fails here and not later.
            var tile = game.storyManager.map!.Tiles.Single(tile => tile.storyTileExtension is T content && content.uniqueId == row);
            tile.SetVisible();
            tile.SetAccessibility(true);
            story.PreviewTileImmediate(tile.tilePosition);
            host.Frame();
            host.Frame();
            story.OnTileTapped(tile);
        }
    }

    // In the Introduction, whose tiles the screens need.
    static void Prepare(StoryInfo storyInfo)
    {
        storyInfo.currentChapter = StoryInfo.Chapter.Introduction;
        storyInfo.ResetStory();
        // Blue is left out by the <, and Red, added again below, is held twice.
        for (var type = StoryTilePowerCrystal.Type.Red; type < StoryTilePowerCrystal.Type.Blue; type++) storyInfo.AddPowerCrystal(type);
        storyInfo.AddPowerCrystal(StoryTilePowerCrystal.Type.Red);
        storyInfo.AddKey(StoryTileGate.Type.Yellow);
        storyInfo.AddKey(StoryTileGate.Type.Green);
    }
}
