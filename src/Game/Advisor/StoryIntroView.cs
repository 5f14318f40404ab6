using SkiaSharp;

namespace Quenmara;

/// <summary>The pictures of the story before the story, which fill the screen and move in their layers.</summary>
public sealed class StoryIntroView : Node, IStep
{
    const int PictureCount = 7;
    const float FadeSeconds = 0.6f;

    readonly Diorama[] pictures = [.. Enumerable.Range(1, PictureCount).Select(i => new Diorama($"Dynamic/StoryIntro{i}") { Active = false })];
    int? second;

    public StoryIntroView()
    {
        Size = Stage.Size;
        Active = false;
        Children = [new Blocker { Colour = SKColors.Black }, .. pictures];
    }

    /// <summary>From black.</summary>
    public void Show()
    {
        foreach (var picture in pictures) picture.Active = false;
        Active = true;
    }

    /// <summary>Goes over to a picture; the other one follows when the text comes to its second line.</summary>
    public void Reveal(int first, int? second = null)
    {
        Uncover(pictures[first]);
        this.second = second;
    }

    public void OnSecondLine()
    {
        if (second is { } next) Uncover(pictures[next]);
        second = null;
    }

    static void Uncover(Diorama picture)
    {
        picture.MoveToLast();
        picture.Alpha = 0;
        picture.Active = true;
    }

    void IStep.Step(FrameTime time)
    {
        foreach (var picture in pictures)
            if (picture.Active && picture.Alpha < 1) picture.Alpha = MathF.Min(1, picture.Alpha + time.Delta / FadeSeconds);
    }
}
