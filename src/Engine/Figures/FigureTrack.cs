namespace Quenmara.Engine;

/// <summary>One of a figure's layers of motion. It plays one animation at a time.</summary>
sealed class FigureTrack
{
    public readonly record struct Turn(Animation Animation, bool Loops, float Speed);

    /// <summary>What follows when the present animation, or its round, has come to its end.</summary>
    public readonly Queue<Turn> next = [];

    Turn turn;
    float time;

    public Animation? Animation => turn.Animation;

    /// <summary>The end was reached, and the last pose stays.</summary>
    public bool HasEnded { get; private set; }

    public bool Moves => Animation != null && !HasEnded;

    public void Begin(Turn turn)
    {
        this.turn = turn;
        time = 0;
        HasEnded = false;
    }

    public void Clear()
    {
        turn = default;
        next.Clear();
    }

    /// <summary>Answers whether the animation, or a round of it, has come to its end.</summary>
    public bool Advance(float seconds)
    {
        if (!Moves) return false;
        time += seconds * turn.Speed;
        if (time < turn.Animation.length) return false;
        HasEnded = !turn.Loops;
        time = turn.Loops ? time % turn.Animation.length : turn.Animation.length;
        return true;
    }

    public void AddTo(FigurePose pose)
    {
        if (Animation != null) pose.Add(Animation, time);
    }
}
