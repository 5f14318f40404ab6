using System.Collections.Concurrent;

namespace Quenmara.Server;

/// <summary>Loads a player as his game will, to see whether it can.</summary>
public sealed class LoadTrial(TimeProvider time)
{
    readonly ConcurrentBag<GameRules> idle = [];

    /// <summary>What the game would stumble over, none for a sound player.</summary>
    public string? FindFault(LoadPlayerResponse player)
    {
        if (!idle.TryTake(out var rules)) rules = NewPlayer.CreateRules(time, new Random(1));
        try
        {
            rules.player.Load(player, null);
            rules.playerManager.OnUpdate(true);
        }
        catch (Exception e)
        {
            return e.Message;
        }
        idle.Add(rules);
        return null;
    }
}
