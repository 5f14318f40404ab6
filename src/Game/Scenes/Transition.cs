namespace Quenmara;

/// <summary>What covers the change from one screen to the next.</summary>
public abstract class Transition : Node
{
    public enum State : byte
    {
        Active,
        /// <summary>Finished in this call; told once.</summary>
        JustFinished,
        Inactive,
    }

    public abstract void StartIn();
    public abstract void StartOut();
    public abstract State TryFinishIn();
    public abstract State TryFinishOut();
}
