namespace Quenmara;

// What the hero does with the content of the tile that was tapped. Each operation ends with a save that is due.
public sealed partial class StoryManager
{
    /// <summary>Takes what lies there, and tells whether there was something.</summary>
    public bool Collect(DateTime now)
    {
        if (clickedStoryTile?.storyTileExtension is not StoryTileFind { completed: false } find) return false;
        var player = map!.storyInfo.player;
        find.Collect(now, player);
        UseUp(clickedStoryTile);
        // What a chest holds is settled now, and no restart may settle it anew.
        if (find is StoryTileItemChest) player.SaveAtOnce("Story");
        return true;
    }

    /// <summary>Takes one reward of a chest, which costs the other, and tells whether the chest was still closed.</summary>
    public bool CollectChest(DateTime now, int rewardIndex)
    {
        if (clickedStoryTile?.storyTileExtension is not StoryTileChest { completed: false } chest) return false;
        chest.rewards[rewardIndex].Claim(now, map!.storyInfo.player, null, false, true);
        UseUp(clickedStoryTile);
        return true;
    }

    /// <summary>Tells whether the player had the key. A gate that the story asks for also pays.</summary>
    public bool OpenGate(DateTime now, out bool isQuestProgressed)
    {
        isQuestProgressed = false;
        if (clickedStoryTile?.storyTileExtension is not StoryTileGate { completed: false } gate) return false;
        if (!map!.storyInfo.UseKey(gate.type)) return false;
        isQuestProgressed = map.storyInfo.OnGateOpened();
        if (isQuestProgressed)
            foreach (var reward in StoryInfo.StoryProgressRewards) reward.Claim(now, map.storyInfo.player, null, false, false);
        UseUp(clickedStoryTile);
        return true;
    }

    /// <summary>Only the first reading changes anything, which it tells.</summary>
    public bool ReadNote(DateTime now)
    {
        if (clickedStoryTile?.storyTileExtension is not StoryTileNote note) return false;
        if (!map!.storyInfo.completedStoryTiles.Add(clickedStoryTile.tilePosition)) return false;
        if (note.completeStoryTile is { } tilePosition && map.GetTile(tilePosition) is { } tile)
        {
            tile.CompleteAction();
            tile.UnlockNeighbors(SemiUnlockDepthInGame);
        }
        var player = map.storyInfo.player;
        map.storyInfo.OnAncientTabletDiscovered(now, player.rules.questManager);
        player.rules.saves.SaveDelayed();
        return true;
    }

    /// <summary>Ends the chapter or rift. The map stays as it is until the next visit.</summary>
    public bool EnterPortal()
    {
        if (map!.isOver || clickedStoryTile?.storyTileExtension is not StoryTilePortal portal) return false;
        if (portal.type == StoryTilePortal.Type.CompleteIntro) map.storyInfo.CompleteIntro();
        else
        {
            map.storyInfo.CompleteRift();
            map.storyInfo.player.minionInfo.ResetRiftCards();
        }
        LeaveForGood();
        return true;
    }

    /// <summary>Gives the rift up for the next one.</summary>
    public void SkipRift()
    {
        var storyInfo = map!.storyInfo;
        storyInfo.riftInfo.triggerSkipRift = false;
        if (map.isOver || !storyInfo.IsRiftChapter()) return;
        storyInfo.ResetRift();
        storyInfo.player.minionInfo.ResetRiftCards();
        LeaveForGood();
    }

    void UseUp(StoryTile tile)
    {
        tile.CompleteAction();
        map!.storyInfo.player.rules.saves.SaveDelayed();
    }

    void LeaveForGood()
    {
        map!.isOver = true;
        clickedStoryTile = null;
        // The switches of extra rewards lie on the device, by cell: the next map's enemies must not find those of this one.
        map.storyInfo.player.SaveLocalData();
        map.storyInfo.player.rules.saves.SaveDelayed();
    }
}
