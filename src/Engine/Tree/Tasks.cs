namespace Quenmara.Engine;

/// <summary>
/// Work that goes on over several frames, written as an iterator that says what it waits for.
/// It belongs to a node and ends with it: when the node leaves the stage or is switched off.
/// </summary>
public sealed class Tasks
{
    sealed class Running(Node owner, IEnumerator<Wait> work)
    {
        public readonly Node owner = owner;
        public readonly IEnumerator<Wait> work = work;
        public Wait wait;
        public double passed;
        public bool ended;
    }

    readonly List<Running> running = [];

    /// <summary>Runs the work to its first wait at once, then on in later frames.</summary>
    public void Start(Node owner, IEnumerator<Wait> work)
    {
        var task = new Running(owner, work);
        running.Add(task);
        GoOn(task);
    }

    public void End(Node owner)
    {
        foreach (var task in running) if (task.owner == owner) task.ended = true;
    }

    internal void Step(FrameTime time)
    {
        int count = running.Count; // what is started in this step takes its next one in the next frame
        for (int i = 0; i < count; i++)
        {
            var task = running[i];
            if (!task.ended && !task.owner.ActiveInTree) task.ended = true;
            if (task.ended) continue;
            task.passed += task.wait.real ? time.RealDelta : time.Delta;
            if (task.passed < task.wait.seconds) continue;
            GoOn(task);
        }
        for (int i = running.Count - 1; i >= 0; i--)
        {
            if (!running[i].ended) continue;
            running[i].work.Dispose();
            running.RemoveAt(i);
        }
    }

    static void GoOn(Running task)
    {
        task.passed = 0;
        if (task.work.MoveNext()) task.wait = task.work.Current;
        else task.ended = true;
    }
}
