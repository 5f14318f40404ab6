namespace Quenmara;

/// <summary>The state of a screen, and whether what begins it is still to be done.</summary>
public sealed class ScreenState<T> where T : struct, Enum
{
    /// <summary>What begins the present state is still to be done.</summary>
    public bool IsEntryDue { get; private set; }

    public T Current { get; private set; }

    /// <summary>It is in that state, and what begins it is done.</summary>
    public bool IsIn(T state) => !IsEntryDue && EqualityComparer<T>.Default.Equals(Current, state);

    /// <summary>Handlers call this; the screen's next step acts on it. Entering the present state begins it anew.</summary>
    public void Enter(T state)
    {
        Current = state;
        IsEntryDue = true;
    }

    /// <summary>True once after each entry.</summary>
    public bool TakeEntry()
    {
        bool isDue = IsEntryDue;
        IsEntryDue = false;
        return isDue;
    }
}
