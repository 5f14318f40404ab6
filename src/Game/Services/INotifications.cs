namespace Quenmara;

/// <summary>The system's reminders: shown at their time, though the game is closed.</summary>
public interface INotifications
{
    /// <summary>The data of the reminder through which the game was opened. Null when it was opened otherwise.</summary>
    string? TakeOpenedThrough();

    void RegisterChannel(string id, string name, string description);

    /// <summary>The time is the computer's own.</summary>
    void Schedule(string title, string text, DateTime localFireTime, string data, string channel);

    /// <summary>Takes back what is scheduled, and clears what is shown.</summary>
    void CancelAll();
}
