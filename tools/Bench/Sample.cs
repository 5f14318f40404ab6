/*
 * Draws a title picture with 200 crystals circling over it, all placed anew from the time at each
 * step.
 */
using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>A lively picture of two hundred things that move.</summary>
sealed class Sample : Node, IStep
{
    const int Count = 200;

    public Sample()
    {
        Size = Engine.Stage.Size;
        Add(new Image("Dynamic/Title") { Size = Size });
        for (int i = 0; i < Count; i++) Add(new Image("UI/Crystal") { Size = new(100, 100) });
    }

    public void Step(FrameTime time)
    {
        for (int i = 0; i < Count; i++)
        {
            // Child 0 is the title, so crystal i is child i + 1.
            var image = Children[i + 1];
            var (sin, cos) = Math.SinCos(time.Now + i);
            // The ellipses widen with i, from 100 by 50 to 896 by 448.
            image.Position = new(900 + (float)cos * (100 + 4 * i), 500 + (float)sin * (50 + 2 * i));
            if (i % 2 == 0) image.Rotation = (float)time.Now * 50;
        }
    }
}
