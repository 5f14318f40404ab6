using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Walks on over the story map: takes what lies there, opens gates, and fights whoever stands in the way, the weakest first.</summary>
sealed class FollowStory(Person person, int most) : Errand(person)
{
    /// <summary>What can't be dealt with in this visit.</summary>
    readonly HashSet<StoryTile> avoided = [];

    /// <summary>In visits without a step forward.</summary>
    const int Patience = 3;

    StoryManager Story => person.Game.storyManager;

    public override void Do()
    {
        bool isIdle = true;
        for (int steps = 0; steps < most && EnterMap() && FindNext() is { } tile; steps++)
        {
            person.diary.Write($"{tile.storyTileExtension!.GetType().Name} {tile.tilePosition}");
            person.Tap(tile);
            DealWith(tile);
            person.GoHome();
            if (tile.IsBlocking()) avoided.Add(tile);
            else isIdle = false;
        }
        person.memory.idleVisits = isIdle ? person.memory.idleVisits + 1 : 0;
        if (person.memory.idleVisits >= Patience && EnterMap()) SkipRift();
    }

    /// <summary>The next one is easier, and meets a rested team.</summary>
    void SkipRift()
    {
        if (!person.Press(person.eyes.See<StoryBar>().FirstOrDefault()?.skipRiftButton)) return;
        person.diary.Write("gives the rift up");
        person.Press(person.eyes.FindButton(button => button.Look == Theme.RedButton));
        person.memory.idleVisits = 0;
    }

    bool EnterMap()
    {
        if (!person.Game.gameSceneManager.IsStoryVisible())
        {
            person.Press(Hub.view.combat);
            if (person.Screen is LobbyCombat duels) person.Press(duels.lobbyStory);
            person.Press(person.eyes.See<ChapterButton>().FirstOrDefault(person.eyes.MayPress));
        }
        person.memory.OnMapEntered(person.Game.player.storyInfo);
        return person.Game.gameSceneManager.IsStoryVisible();
    }

    /// <summary>What can be had for nothing comes first, and the way out of the map last.</summary>
    StoryTile? FindNext() => Story.map!.Tiles
        .Where(tile => tile is { accessible: true, visible: true, storyTileExtension: not StoryTileBlocker } && tile.IsBlocking() && !avoided.Contains(tile))
        .MinBy(tile => tile.storyTileExtension switch
        {
            StoryTilePortal => uint.MaxValue,
            StoryTileNote => uint.MaxValue - 1,
            StoryTileEnemy enemy => 1 + enemy.configuration.GetEnemyLevel(person.Game.player),
            _ => 0u,
        });

    void DealWith(StoryTile tile)
    {
        if (person.eyes.See<StoryCombatPanel>().Any()) Fight(tile);
        else if (person.eyes.See<StoryChestPanel>().FirstOrDefault() is { } chest) person.Press(chest.storyChestRewardButton[tile.tilePosition.x & 1]);
        else if (person.eyes.See<StoryNotePanel>().Any()) person.PressInviting();
    }

    void Fight(StoryTile tile)
    {
        uint power = BotRift.GetBotConfiguration(person.Game.player);
        if (person.memory.lostTo.TryGetValue(tile.tilePosition, out uint before) && power <= before) return;
        if (!person.PressInviting()) return;
        if (person.Game.combatManager.combatResult != CombatManager.CombatResult.Win) person.memory.lostTo[tile.tilePosition] = power;
    }
}
