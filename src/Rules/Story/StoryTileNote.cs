namespace Quenmara;

/// <summary>Something to read, as often as one likes.</summary>
public sealed class StoryTileNote(StoryTileNote.Type type, (int x, int y)? completeStoryTile = null) : StoryTileExtension
{
    public enum Type : byte { AncientTablet }

    public readonly Type type = type;

    /// <summary>Another tile, whose content is used up when the note is first read.</summary>
    public readonly (int x, int y)? completeStoryTile = completeStoryTile;

    public override StorySceneState GetNextStorySceneState() => StorySceneState.Note;

    public override bool CanBeCompleted() => type != Type.AncientTablet;
}
