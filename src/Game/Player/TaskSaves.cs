namespace Quenmara;

/// <summary>Saves that have the server do something, and may not have reached it. They are sent again before any later one.</summary>
public sealed class TaskSaves
{
    public PlayerSaveData[] saves = [];
}
