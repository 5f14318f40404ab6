/*
 * Fades out the fog over tiles, one wisp for each tile added, in a wave that spreads from a given
 * point. Add fixes when a wisp starts, Step moves the clock and drops wisps that have ended, and
 * Draw works out height and transparency from the clock alone.
 */
using System.Numerics;

namespace Quenmara;

/// <summary>Fog that has just thinned: it drifts away, first where the hero stands.</summary>
public sealed class StoryBreath(StoryPictures pictures) : Node, IStep
{
    readonly record struct Wisp((int x, int y) Cell, Vector2 Middle, bool IsThin, double From);

    const float Seconds = 0.5f;
    const float Rise = 30;

    /// <summary>How long the breath takes for each pixel of its way.</summary>
    const float SecondsPerPixel = 0.0004f;

    readonly List<Wisp> wisps = [];
    double now;

    /// <summary>
    /// The delay grows with the distance: 500 pixels make 0.2 seconds, counted from the clock of
    /// the last Step.
    /// </summary>
    public void Add(StoryTile tile, bool isThin, Vector2 middle, Vector2 from) =>
        wisps.Add(new(tile.tilePosition, middle, isThin, now + Vector2.Distance(middle, from) * SecondsPerPixel));

    public void Clear() => wisps.Clear();

    public void Step(FrameTime time)
    {
        // Set even when there are no wisps, since Add counts from it.
        now = time.Now;
        if (wisps.Count == 0) return;
        wisps.RemoveAll(wisp => now >= wisp.From + Seconds);
        Changed();
    }

    protected override void Draw(Painter painter)
    {
        foreach (var (cell, middle, isThin, from) in wisps)
        {
            // Clamped to 0 before its start, so a waiting wisp is drawn as full, unmoved fog.
            float gone = Ease.Soft.At(Math.Clamp((float)(now - from) / Seconds, 0, 1));
            var outer = painter.Enter(Matrix3x2.CreateTranslation(0, -Rise * gone), 1 - gone);
            pictures.DrawFog(painter, cell, middle, isThin);
            painter.Leave(outer);
        }
    }
}
