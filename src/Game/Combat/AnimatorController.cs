namespace Quenmara;

/// <summary>Something that flies or pops up, and starts what hangs on the moments of its clip.</summary>
public abstract class AnimatorController : Node
{
    public readonly ClipPlayer animator;

    IReadOnlyDictionary<uint, List<IPlayable>> triggers = new Dictionary<uint, List<IPlayable>>();
    Action? destroy;

    /// <summary>Moments so far, also those on which nothing hangs.</summary>
    public uint hitTriggerCount;

    protected AnimatorController(params Clip[] clips)
    {
        animator = new(clips) { Event = TriggerEvent, Ended = FinalEvent };
        Touchable = false;
    }

    /// <summary>A clip that left out one of the moments would let whoever waits for it wait for ever.</summary>
    protected static void Check<TTrigger>(IEnumerable<Clip> clips) where TTrigger : struct, Enum
    {
        int count = Enum.GetValues<TTrigger>().Length - 1; // the last is Count
        foreach (var clip in clips)
            if (!clip.Events.Select(moment => moment.Number).SequenceEqual(Enumerable.Range(0, count)))
                throw new InvalidOperationException($"the clip {clip.name} doesn't raise all moments of {typeof(TTrigger)} in their order");
    }

    /// <summary>For what the scene does besides: light, sparks, a shake.</summary>
    public Action<uint>? Triggered { get; init; }

    public void Init(Action destroy, IReadOnlyDictionary<uint, List<IPlayable>> triggers)
    {
        this.destroy = destroy;
        this.triggers = triggers;
        hitTriggerCount = 0;
    }

    public virtual void SetAnimationText(string text) { }

    public void TriggerEvent(int triggerType)
    {
        hitTriggerCount++;
        Triggered?.Invoke((uint)triggerType);
        if (!triggers.TryGetValue((uint)triggerType, out var hung)) return;
        foreach (var animation in hung) animation.Play();
    }

    public void FinalEvent() => destroy?.Invoke();

    public bool TriggersFinished() => triggers.Values.All(static hung => hung.TrueForAll(static animation => animation.IsFinished()));
}
