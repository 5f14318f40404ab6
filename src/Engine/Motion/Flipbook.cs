using System.Numerics;

namespace Quenmara.Engine;

/// <summary>Shows pictures of one size one after another without end: a flag that waves.</summary>
public sealed class Flipbook(IReadOnlyList<string> names, float picturesASecond) : Node, IStep
{
    readonly Picture?[] pictures = new Picture?[names.Count];
    int shown = -1;

    /// <summary>Seconds by which it is ahead, so that two of them don't keep step.</summary>
    public float Ahead { get; init; }

    protected override void OnEnter()
    {
        for (int i = 0; i < names.Count; i++) pictures[i] = Stage!.pictures.Find(names[i]);
        ContentResized();
    }

    protected override Vector2 Measure(float room) => pictures[0] is { } first ? new(first.width, first.height) : default;

    public void Step(FrameTime time)
    {
        int next = (int)((time.Now + Ahead) * picturesASecond) % pictures.Length;
        if (next == shown) return;
        shown = next;
        Changed();
    }

    protected override void Draw(Painter painter)
    {
        if (pictures[Math.Max(shown, 0)] is { } picture) painter.Draw(picture, new(0, 0, Width, Height));
    }
}
