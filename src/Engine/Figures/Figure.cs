using System.Numerics;

namespace Quenmara.Engine;

/// <summary>
/// A skeleton dressed with drawings, moved by animations on tracks that lie over one another. Track 0 is the body: it goes
/// over softly into each new animation, and keeps the last pose of one that has ended. On the others, animations come and go at once.
/// </summary>
public partial class Figure : Node, IStep
{
    public const int Body = 0;

    const int TrackCount = 4;
    const float BlendSeconds = 0.15f;

    readonly FigureTrack[] tracks = [.. Enumerable.Range(0, TrackCount).Select(_ => new FigureTrack())];
    Skeleton skeleton = null!;
    FigurePose pose = null!;
    Picture?[] worn = [];
    float blended = BlendSeconds;
    bool poseIsOld;
    bool bodyWasShown;

    public Figure(Skeleton skeleton) => Skeleton = skeleton;

    /// <summary>Another skeleton begins without clothes and at rest.</summary>
    public Skeleton Skeleton
    {
        get => skeleton;
        set
        {
            var feet = Feet;
            skeleton = value;
            pose = new(value);
            worn = [.. value.slots.Select(slot => slot.Picture)];
            shown = new Picture?[worn.Length];
            Size = value.box.Size;
            Pivot = -value.box.Position / value.box.Size;
            Feet = feet;
            Stop();
        }
    }

    /// <summary>The point in the parent on which the figure stands. Scaling and turning leave it there.</summary>
    public Vector2 Feet { get => Position + Pivot * Size; set => Position = value - Pivot * Size; }

    /// <summary>Called with the name of each animation that has come to its end; looping ones never do.</summary>
    public Action<string>? Ended { get; set; }

    /// <summary>It holds its present pose, and costs no more than a picture.</summary>
    public bool IsStill { get; set; }

    // ---- clothes

    /// <summary>Every slot whose name begins so wears the drawing that is called like the slot with the look behind it, or nothing if there is none.</summary>
    public void Dress(string slots, string look)
    {
        for (int i = 0; i < worn.Length; i++)
            if (skeleton.slots[i] is { IsDressed: true } slot && slot.Name.StartsWith(slots, StringComparison.Ordinal)) worn[i] = skeleton.Picture(slot.Name + look);
        ShowAnew();
    }

    /// <summary>The names of the drawings that the figure wears.</summary>
    public IEnumerable<string> Worn => worn.OfType<Picture>().Select(picture => picture.name);

    // ---- motion

    public void Play(int track, string animation, bool loop = false, float speed = 1)
    {
        tracks[track].next.Clear();
        Begin(track, new(skeleton.Animation(animation), loop, speed));
    }

    /// <summary>Plays the animation after those that the track already has; a looping one ends its round first.</summary>
    public void PlayNext(int track, string animation, bool loop = false, float speed = 1)
    {
        var turn = new FigureTrack.Turn(skeleton.Animation(animation), loop, speed);
        if (tracks[track].Moves) tracks[track].next.Enqueue(turn);
        else Begin(track, turn);
    }

    public void Stop(int track)
    {
        tracks[track].Clear();
        if (track == Body) (blended, bodyWasShown) = (BlendSeconds, false);
        ShowAnew();
    }

    public void Stop()
    {
        for (int i = 0; i < TrackCount; i++) Stop(i);
    }

    /// <summary>The name of the animation that the track plays or holds.</summary>
    public string? Playing(int track) => tracks[track].Animation?.name;

    void Begin(int track, FigureTrack.Turn turn)
    {
        if (track == Body && bodyWasShown) Blend();
        tracks[track].Begin(turn);
        ShowAnew();
    }

    void Blend()
    {
        pose.Keep();
        blended = 0;
        bodyWasShown = false;
    }

    public virtual void Step(FrameTime time)
    {
        if (IsStill || blended >= BlendSeconds && !Array.Exists(tracks, track => track.Moves)) return;
        blended += time.Delta;
        for (int i = 0; i < TrackCount; i++)
            if (tracks[i].Advance(time.Delta)) EndTurn(i);
        ShowAnew();
    }

    void EndTurn(int index)
    {
        var track = tracks[index];
        string? ended = track.HasEnded ? track.Animation!.name : null;
        if (track.next.TryDequeue(out var next)) Begin(index, next);
        else if (track.HasEnded && index != Body) track.Clear();
        if (ended != null) Ended?.Invoke(ended);
    }

    void ShowAnew()
    {
        poseIsOld = true;
        Changed();
    }
}
