namespace Quenmara.Tools;

/// <summary>Walks on over the story map: takes what lies there, opens gates, and fights whoever stands in the way, the weakest first.</summary>
sealed class FollowStory(Person person, int most) : Errand(person)
{
    /// <summary>Whoever has won that often is left alone until the next visit.</summary>
    const int MostTries = 3;

    readonly Dictionary<StoryTile, int> triedInVain = [];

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
            if (tile.IsBlocking()) triedInVain[tile] = triedInVain.GetValueOrDefault(tile) + 1;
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

    /// <summary>The advisor may lead him elsewhere on the way, but not for ever.</summary>
    bool EnterMap()
    {
        const int Tries = 3;
        for (int i = 0; i < Tries && !person.Game.gameSceneManager.IsStoryVisible(); i++)
        {
            person.GoHome();
            person.Press(Hub.view.combat);
            if (person.Screen is LobbyCombat duels) person.Press(duels.lobbyStory);
            person.Press(person.eyes.See<ChapterButton>().FirstOrDefault(person.eyes.MayPress));
        }
        person.memory.OnMapEntered(person.Game.player.storyInfo);
        return person.Game.gameSceneManager.IsStoryVisible();
    }

    /// <summary>A fight can turn out otherwise; a gate without a key can't.</summary>
    static int TriesFor(StoryTile tile) => tile.storyTileExtension is StoryTileEnemy ? MostTries : 1;

    /// <summary>What can be had for nothing comes first, and the way out of the map last.</summary>
    StoryTile? FindNext() => Story.map!.Tiles
        .Where(tile => tile is { accessible: true, visible: true, storyTileExtension: not StoryTileBlocker } && tile.IsBlocking() && triedInVain.GetValueOrDefault(tile) < TriesFor(tile))
        .MinBy(tile => tile.storyTileExtension switch
        {
            StoryTilePortal => uint.MaxValue,
            StoryTileNote => uint.MaxValue - 1,
            StoryTileEnemy enemy => 1 + enemy.configuration.GetEnemyLevel(person.Game.player),
            _ => 0u,
        });

    void DealWith(StoryTile tile)
    {
        if (person.eyes.See<StoryCombatPanel>().Any()) person.PressInviting();
        else if (person.eyes.See<StoryChestPanel>().FirstOrDefault() is { } chest) person.Press(chest.storyChestRewardButton[tile.tilePosition.x & 1]);
        else if (person.eyes.See<StoryNotePanel>().Any()) person.PressInviting();
    }
}
