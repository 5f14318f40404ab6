namespace Quenmara.Tools;

/// <summary>Follows how the player grows, tells what each day has brought, and notices when nothing does.</summary>
public sealed class Ledger(Diary diary)
{
    /// <summary>On which the player came. Nobody comes back for more of them.</summary>
    const int BoringDays = 4;

    /// <summary>What a player is proud of. The team is compared, in percent, with what rivals expect of a hero of that level.</summary>
    sealed record Standing(uint Level, uint Power, uint Team, uint Minions, uint Hall, uint City, uint Gates, uint Rifts, int StoryTiles);

    /// <summary>Whatever is bought, won or found, and can't get less while nobody plays.</summary>
    sealed record Belongings(uint Diamonds, uint Energy, uint Wood, uint Stone, uint Gold, int Items, uint Minions, int StoryTiles, uint Xp);

    /// <summary>What comes in and goes out all the time.</summary>
    static readonly (string Name, Func<Player, uint> Count)[] purses =
    [
        ("wood", player => player.playerWorld.storages[0].currentCapacity), ("stone", player => player.playerWorld.storages[1].currentCapacity),
        ("gold", player => player.playerWorld.storages[2].currentCapacity), ("diamonds", player => player.diamond),
    ];

    readonly uint[] purseContents = new uint[purses.Length], gained = new uint[purses.Length], spent = new uint[purses.Length];
    readonly SortedDictionary<string, int> deeds = [];
    Standing? last;
    Belongings? left;
    Player? player;
    int today, daysWithoutGrowth;

    /// <summary>Something that a day has more or less of: a duel won, a chest bought.</summary>
    public void Count(string deed) => deeds[deed] = deeds.GetValueOrDefault(deed) + 1;

    /// <summary>After every press: what has come in, and what has gone out.</summary>
    public void LookIntoPurses(Player player)
    {
        this.player = player;
        for (int i = 0; i < purses.Length; i++)
        {
            uint content = purses[i].Count(player);
            if (content > purseContents[i]) gained[i] += content - purseContents[i];
            else spent[i] += purseContents[i] - content;
            purseContents[i] = content;
        }
    }

    public void OnVisitEnd(Player player) => left = BelongingsOf(player);

    /// <summary>A visit ended without a last look.</summary>
    public void Forget() => left = null;

    /// <summary>The player comes back, and looks whether everything is still there.</summary>
    public void OnVisitBegin(Player player)
    {
        if ((int)diary.Day > today) EndDay();
        if (left == null || BelongingsOf(player) is var found && found == left) return;
        var lost = typeof(Belongings).GetProperties().Where(thing => Convert.ToInt64(thing.GetValue(found)) < Convert.ToInt64(thing.GetValue(left)));
        foreach (var thing in lost) diary.Complain($"there was more {thing.Name} when the player left: {left}, and now {found}");
    }

    /// <summary>One line for each day; the program's user reads the curve in them.</summary>
    public void EndDay()
    {
        if (player == null) return; // nobody has been there yet
        var standing = StandingOf(player);
        daysWithoutGrowth = last != null && !HasGrown(last, standing) ? daysWithoutGrowth + 1 : 0;
        string flow = string.Join(", ", purses.Select((purse, i) => $"{purse.Name} {purseContents[i]} (+{gained[i]} -{spent[i]})"));
        diary.Write($"DAY {today}: {standing}; {flow}; {string.Join(", ", deeds.Select(deed => $"{deed.Value} {deed.Key}"))}; {daysWithoutGrowth} days without growth");
        if (daysWithoutGrowth >= BoringDays) diary.Complain($"nothing has grown for {daysWithoutGrowth} days: {standing}");
        (last, today) = (standing, (int)diary.Day);
        deeds.Clear();
        Array.Clear(gained);
        Array.Clear(spent);
    }

    static bool HasGrown(Standing before, Standing now) =>
        now.Level > before.Level || now.Power > before.Power || now.Team > before.Team || now.City > before.City || now.StoryTiles > before.StoryTiles || now.Rifts > before.Rifts;

    static Belongings BelongingsOf(Player player)
    {
        uint[] stored = [.. player.playerWorld.storages.Select(storage => (uint)storage.currentCapacity)];
        return new(player.diamond, player.energy, stored[0], stored[1], stored[2], player.inventoryItems.Count, player.minionInfo.GetMinionCount(), player.storyInfo.completedStoryTiles.Count, player.xp);
    }

    static Standing StandingOf(Player player)
    {
        var (world, story) = (player.playerWorld, player.storyInfo);
        uint city = world.cityHall.level + world.warRoom.level + (uint)world.generators.Sum(generator => generator.level) + (uint)world.storages.Sum(storage => storage.level);
        uint gates = story.currentStoryQuest.id == StoryQuest.Id.Chapter1_FiveGates ? story.currentStoryQuest.currentValue : 5;
        return new(player.heroLevel, BotRift.GetBotConfiguration(player), (uint)(100 * PlayerMinionCard.CalculatePowerBoost(player.minionInfo.handCards) / PlayerMinionCard.CalculateEstimatedPowerBoost(player.heroLevel)), player.minionInfo.GetMinionCount(), world.cityHall.level, city, gates, story.riftInfo.currentRewardLevel, story.completedStoryTiles.Count);
    }
}
