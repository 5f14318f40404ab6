namespace Quenmara.Engine;

/// <summary>Hangs in what the mouse is over, and lets it come a little closer.</summary>
sealed class Rising : ClipPlayer
{
    const float Seconds = 0.1f;

    /// <summary>Small things grow by a share, large ones by no more than so many units: a whole row would jump.</summary>
    const float Growth = 0.05f, MostGrowth = 12;

    static readonly Clip back = new("Back", end: ClipEnd.Rest);

    bool isUp;

    public void Rise(bool up)
    {
        if (isUp == up) return;
        isUp = up;
        if (!ActiveInTree) Rest();
        else if (!up) Play(back, Seconds);
        else
        {
            float size = MathF.Max(Parent!.Width, Parent.Height);
            Play(new Clip("Up") { Tracks = [new(Channel.Scale, [new(0, 1 + MathF.Min(Growth, MostGrowth / size))])] }, Seconds);
        }
    }

    protected override void OnLeave()
    {
        base.OnLeave();
        isUp = false;
        Rest();
    }
}
