namespace Quenmara;

/// <summary>
/// All skins in a row that comes to rest with one of them in the middle. Pushed gently it goes to the nearest one, thrown one
/// further; the wheel goes from one to the next, and a click brings a skin to the middle.
/// </summary>
public sealed class Carousel : ScrollView, IStep, IWheelHandler
{
    /// <summary>In units a second: from here on it coasts, never goes slower, counts as thrown.</summary>
    public const float DefaultDecelerationVelocity = 2500, DefaultMinVelocity = 1000, DefaultSignificantVelocity = 300;

    const float DefaultDecelerationRate = 0.00001f;

    /// <summary>Of the way from one skin to the next.</summary>
    const float CloseRangeDistance = 0.15f;

    const float CloseRangeDecelerationRate = 0.000001f;

    /// <summary>Thrown so fast for each unit, it would come to rest there by itself.</summary>
    const float VelocityForDistance = 11.5f;

    /// <summary>The hero in the middle is larger, and looks out over the carousel's edge.</summary>
    const float Headroom = 50;

    readonly Action<int> chosen;
    bool isDragging, isSnapped = true, wasThrown;
    int? indexToClosestSkin;

    public readonly SkinPreview[] skins;

    public Carousel(LanguageManager texts, ResourceManager resources, RandomUtil random, Action<int> chosen)
    {
        this.chosen = chosen;
        Sideways = true;
        Place = new(0, 822 - Headroom, Engine.Stage.Size.X, SkinPreview.PreviewHeight + Headroom);
        DecelerationRate = DefaultDecelerationRate;
        skins = [.. Skin.SkinDescs.Select((_, i) => new SkinPreview(texts, resources, random) { Pressed = () => GoTo(i) })];
        float aside = (Width - SkinPreview.PreviewWidth) / 2;
        Content = new Row { Padding = new(aside, Headroom, aside, 0), Children = skins };
    }

    public override bool Covers(System.Numerics.Vector2 point) => base.Covers(point) && point.Y >= Headroom;

    int Closest => Math.Clamp((int)MathF.Round(Offset / SkinPreview.PreviewWidth), 0, skins.Length - 1);

    public void SetPositionToCurrentSkin(int index)
    {
        Offset = index * SkinPreview.PreviewWidth;
        (isSnapped, indexToClosestSkin) = (true, null);
    }

    void GoTo(int index)
    {
        float way = index * SkinPreview.PreviewWidth - Offset;
        if (way == 0) return;
        (isSnapped, wasThrown, indexToClosestSkin) = (false, true, index);
        Velocity = MathF.CopySign(MathF.Max(DefaultMinVelocity, VelocityForDistance * MathF.Abs(way)), way);
    }

    void IWheelHandler.OnWheel(PointerEvent e) =>
        GoTo(Math.Clamp((indexToClosestSkin ?? Closest) - MathF.Sign(e.Wheel), 0, skins.Length - 1));

    public override void OnBeginDrag(PointerEvent e)
    {
        base.OnBeginDrag(e);
        (isDragging, isSnapped, wasThrown, indexToClosestSkin) = (true, false, false, null);
    }

    public override void OnEndDrag(PointerEvent e)
    {
        base.OnEndDrag(e);
        isDragging = false;
    }

    void IStep.Step(FrameTime time)
    {
        if (!isDragging && !isSnapped && Offset >= 0 && Offset <= End) Home(time.Delta);
        Step(time);
        float middle = Offset / SkinPreview.PreviewWidth;
        for (int i = 0; i < skins.Length; i++) skins[i].Closeness = MathF.Max(0, 1 - MathF.Abs(i - middle));
    }

    void Home(float seconds)
    {
        if (indexToClosestSkin == null && !ChooseTarget()) return;
        float way = indexToClosestSkin!.Value * SkinPreview.PreviewWidth - Offset;
        if (way * Velocity <= 0 || MathF.Abs(way) <= MathF.Abs(Velocity) * seconds) Snap(indexToClosestSkin.Value);
        else if (MathF.Abs(way) < CloseRangeDistance * SkinPreview.PreviewWidth) DecelerationRate = CloseRangeDecelerationRate;
        else if (MathF.Abs(Velocity) < DefaultMinVelocity) Velocity = MathF.CopySign(DefaultMinVelocity, Velocity);
    }

    /// <summary>Not while it is still fast.</summary>
    bool ChooseTarget()
    {
        wasThrown |= MathF.Abs(Velocity) >= DefaultSignificantVelocity;
        if (MathF.Abs(Velocity) >= DefaultDecelerationVelocity) return false;
        int target = Closest;
        if (wasThrown) target = Math.Clamp(target + MathF.Sign(Velocity), 0, skins.Length - 1);
        indexToClosestSkin = target;
        float way = target * SkinPreview.PreviewWidth - Offset;
        if (!wasThrown) Velocity = MathF.CopySign(DefaultMinVelocity, way);
        return true;
    }

    void Snap(int index)
    {
        SetPositionToCurrentSkin(index);
        DecelerationRate = DefaultDecelerationRate;
        chosen(index);
    }
}
