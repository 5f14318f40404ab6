using System.Globalization;

namespace Quenmara.Tools;

/// <summary>Follows how the player grows, and notices when he doesn't.</summary>
sealed class Ledger(Diary diary)
{
    /// <summary>Nobody comes back for more of them.</summary>
    const double BoringDays = 4;

    /// <summary>What a player is proud of.</summary>
    sealed record Standing(uint Level, uint Power, uint City, int StoryTiles, uint Gates, uint Rifts);

    /// <summary>Whatever is bought, won or found, and can't get less while nobody plays.</summary>
    sealed record Belongings(uint Diamonds, uint Energy, uint Wood, uint Stone, uint Gold, int Items, uint Minions, int StoryTiles, uint Xp);

    Standing? last;
    Belongings? left;
    double grownOn;

    public void OnVisitEnd(Player player)
    {
        var standing = StandingOf(player);
        if (last == null || standing.Level > last.Level || standing.Power > last.Power || standing.City > last.City || standing.StoryTiles > last.StoryTiles || standing.Rifts > last.Rifts)
            grownOn = diary.Day;
        else if (diary.Day - grownOn > BoringDays)
        {
            diary.Complain(string.Create(CultureInfo.InvariantCulture, $"nothing has grown since day {grownOn:0.0}: {standing}"));
            grownOn = diary.Day;
        }
        (last, left) = (standing, BelongingsOf(player));
        diary.Write($"{standing}, {player.minionInfo.GetMinionCount()} minions, {player.inventoryItems.Count} items in the bag, {string.Join(", ", player.playerWorld.storages.Select(storage => $"{storage.currentCapacity} {storage.resourceType}"))}, {player.diamond} diamonds");
    }

    /// <summary>A visit ended without a last look.</summary>
    public void Forget() => left = null;

    /// <summary>The player comes back, and looks whether everything is still there.</summary>
    public void OnVisitBegin(Player player)
    {
        if (left == null || BelongingsOf(player) is var found && found == left) return;
        var lost = typeof(Belongings).GetProperties().Where(thing => Convert.ToInt64(thing.GetValue(found)) < Convert.ToInt64(thing.GetValue(left)));
        foreach (var thing in lost) diary.Complain($"there was more {thing.Name} when the player left: {left}, and now {found}");
    }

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
        return new(player.heroLevel, BotRift.GetBotConfiguration(player), city, story.completedStoryTiles.Count, gates, story.riftInfo.currentRewardLevel);
    }
}
