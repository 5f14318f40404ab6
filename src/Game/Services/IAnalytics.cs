namespace Quenmara;

/// <summary>Counts what happens in the game.</summary>
public interface IAnalytics
{
    void LogEvent(string name, params (string Name, object Value)[] parameters);

    /// <summary>Answers with the link by which the player came to the game, none where there is no such link.</summary>
    void FetchDeferredLink(Action<string?> answer);
}
