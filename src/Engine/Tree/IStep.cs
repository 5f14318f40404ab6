namespace Quenmara.Engine;

/// <summary>A node that moves by itself: it takes a step in each frame in which it is active.</summary>
public interface IStep
{
    void Step(FrameTime time);
}
