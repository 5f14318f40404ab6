namespace Quenmara;

/// <summary>Something that lies on the story map until the hero takes it.</summary>
public abstract class StoryTileFind(uint uniqueId = StoryTileExtension.NoUniqueId) : StoryTileExtension(uniqueId)
{
    public abstract void Collect(DateTime now, Player player);
}
