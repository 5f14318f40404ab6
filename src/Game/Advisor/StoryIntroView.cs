namespace Quenmara;

/// <summary>The pictures of the story before the story, which fill the screen and move in their layers.</summary>
public sealed class StoryIntroView : Node, IStep
{
    const int PictureCount = 7;
    const float FadeSeconds = 0.6f;

    /// <summary>Enough to be made ready, and too little to be seen.</summary>
    const float Unseen = 0.001f;

    readonly Diorama[] pictures = [.. Enumerable.Range(1, PictureCount).Select(i => new Diorama($"Dynamic/StoryIntro{i}") { SwaySeconds = 10 })];
    Diorama? shown;
    int? second;

    public StoryIntroView()
    {
        Size = Stage.Size;
        Active = false;
        Children = [new Blocker(), .. pictures];
    }

    /// <summary>The first picture comes over what has been there before.</summary>
    public void Show()
    {
        shown = null;
        foreach (var picture in pictures) picture.Active = false;
        Active = true;
    }

    /// <summary>Goes over to a picture; the other one follows when the text comes to its second line.</summary>
    public void Reveal(int first, int? second = null)
    {
        Uncover(first);
        this.second = second;
    }

    public void OnSecondLine()
    {
        if (second is { } next) Uncover(next);
        second = null;
    }

    void Uncover(int index)
    {
        shown = pictures[index];
        shown.Alpha = Unseen;
        shown.Active = true;
        shown.MoveToLast();
        if (index + 1 < PictureCount) Prepare(pictures[index + 1]);
    }

    /// <summary>The next one is drawn in the background, or it would come late.</summary>
    void Prepare(Diorama next)
    {
        next.Alpha = Unseen;
        next.Active = true;
    }

    void IStep.Step(FrameTime time)
    {
        foreach (var picture in pictures)
            if (picture != shown && picture is { Alpha: Unseen, IsReady: true }) picture.Active = false;
        if (shown is not { IsReady: true, Alpha: < 1 }) return;
        shown.Alpha = MathF.Min(1, shown.Alpha + time.Delta / FadeSeconds);
        if (shown.Alpha == 1) HideOthers();
    }

    void HideOthers()
    {
        foreach (var picture in pictures)
            if (picture != shown && picture.Alpha > Unseen) picture.Active = false;
    }
}
