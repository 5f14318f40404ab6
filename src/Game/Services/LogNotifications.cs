namespace Quenmara;

/// <summary>Desktops share no simple way to remind of a closed game, so that reminders stand in the log only.</summary>
public sealed class LogNotifications(Logger log) : INotifications
{
    public string? TakeOpenedThrough() => null;

    public void RegisterChannel(string id, string name, string description) { }

    public void Schedule(string title, string text, DateTime localFireTime, string data, string channel) =>
        log.Log($"[Reminder] {localFireTime:yyyy-MM-dd HH:mm} {title}: {text}");

    public void CancelAll() { }
}
