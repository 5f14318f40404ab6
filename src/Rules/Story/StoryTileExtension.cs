namespace Quenmara;

/// <summary>What a cell of the story map holds. Until it is used up, the hero doesn't get past it.</summary>
public abstract class StoryTileExtension(uint uniqueId = StoryTileExtension.NoUniqueId)
{
    public const uint NoUniqueId = uint.MaxValue;

    /// <summary>The row of its kind's table, if the kind has one. Each rift has tables of its own.</summary>
    public readonly uint uniqueId = uniqueId;

    /// <summary>The rift that its map belongs to; none in the introduction.</summary>
    public uint? rift;

    /// <summary>Used up.</summary>
    public bool completed;

    /// <summary>What a tap on it leads to.</summary>
    public abstract StorySceneState GetNextStorySceneState();

    public virtual bool CanBeCompleted() => true;

    protected T GetRow<T>(T[] introConfigurations, T[][] riftConfigurations) =>
        (rift is { } index ? riftConfigurations[index] : introConfigurations)[uniqueId];
}
