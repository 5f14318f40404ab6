namespace Quenmara.Tools;

/// <summary>What a person keeps in mind from one visit to the next.</summary>
public sealed class Memory
{
    const int WinsForMore = 3, LossesForLess = 2;

    int wins, losses;

    /// <summary>From 0, the easiest.</summary>
    public int DuelDifficulty { get; private set; }

    /// <summary>The advisor has said goodbye, and lets nobody play on.</summary>
    public bool hasSeenAll;

    /// <summary>In a row, in which the story went no further.</summary>
    public int idleVisits;

    (StoryInfo.Chapter, uint) map;

    public void OnMapEntered(StoryInfo story)
    {
        if (map == (story.currentChapter, story.riftInfo.currentRiftIndex)) return;
        map = (story.currentChapter, story.riftInfo.currentRiftIndex);
        idleVisits = 0;
    }

    /// <summary>Who wins again and again wants more, who loses less.</summary>
    public void OnDuel(bool isWon)
    {
        (wins, losses) = isWon ? (wins + 1, 0) : (0, losses + 1);
        if (wins < WinsForMore && losses < LossesForLess) return;
        DuelDifficulty = Math.Clamp(DuelDifficulty + (isWon ? 1 : -1), 0, (int)BotPvp.Difficulty.Count - 1);
        wins = losses = 0;
    }
}
