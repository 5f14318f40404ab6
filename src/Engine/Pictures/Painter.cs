using System.Numerics;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>
/// The pen with which nodes draw. It knows where the present node lies, how large a unit is in pixels, and how
/// transparent everything is.
/// </summary>
public sealed class Painter(PictureBook pictures) : IDisposable
{
    /// <summary>What is in force outside of a node; <see cref="Leave"/> puts it back.</summary>
    public readonly record struct Outer(Matrix3x2 Matrix, float Alpha);

    static readonly SKSamplingOptions Exact = new(SKFilterMode.Nearest);
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
    readonly SKPaint collagePaint = new(); // of its own, as a collage may be put down while the other is made ready
    readonly Stack<SKRect> outerClips = [];
    readonly Collages collages = new();
    SKRect clip;
    SKCanvas target = null!;
    Collage? turned; // what was drawn last, and isn't on the canvas yet
    Matrix3x2 matrix;
    bool canvasIsBehind;
    float stageScale;

    /// <summary>The canvas keeps what is drawn until the frame has ended, so that work can be put off to then.</summary>
    public bool IsRecording { get; init; }

    /// <summary>Draws nothing: it only finds out which pictures are needed, and has them made ready.</summary>
    public bool IsScout { get; private init; }

    /// <summary>A picture was asked for that isn't ready yet.</summary>
    public bool HasMissed { get; private set; }

    /// <summary>Something showed in an image of another size, and will be sharp in a later frame.</summary>
    public bool IsBlurred { get; private set; }

    /// <summary>
    /// What has no image yet at the size at which it shows comes from the one at its own size, and gets sharp when that is
    /// ready: for what is enlarged in passing.
    /// </summary>
    public bool IsPatient { get; set; }

    /// <summary>The opacity of the present node with all its parents.</summary>
    public float Alpha { get; private set; }

    /// <summary>From the present node to the pixels.</summary>
    public Matrix3x2 Matrix => matrix;

    /// <summary>Pixels a unit of the present node.</summary>
    public float Scale => MathF.Max(new Vector2(matrix.M11, matrix.M12).Length(), new Vector2(matrix.M21, matrix.M22).Length());

    /// <summary>
    /// The scale at which something worth keeping is drawn. Small movements (a button that breathes) share one image,
    /// and what rests at its own size gets it to the pixel.
    /// </summary>
    public float KeptScale
    {
        get
        {
            float own = Scale / stageScale;
            if (own is > 0.92f and < 1.08f) return stageScale;
            return stageScale * MathF.Pow(2, MathF.Ceiling(MathF.Log2(MathF.Max(own, 0.05f)) * 4) / 4);
        }
    }

    /// <summary>The canvas as it is, with all that was drawn before.</summary>
    SKCanvas PlainCanvas
    {
        get
        {
            if (turned != null) PutDown();
            return target;
        }
    }

    /// <summary>The canvas, set to the present node's measure. Who clips it saves and restores it.</summary>
    public SKCanvas Canvas
    {
        get
        {
            var canvas = PlainCanvas; // first, as what it puts down leaves another measure
            if (canvasIsBehind) canvas.SetMatrix(new SKMatrix(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1));
            canvasIsBehind = false;
            return canvas;
        }
    }

    /// <summary>A painter for an image that is made on the way.</summary>
    public Painter Another() => new(pictures);

    /// <summary>A painter that looks at what would be drawn at that scale.</summary>
    public static Painter Scout(PictureBook pictures, float scale)
    {
        var scout = new Painter(pictures) { IsScout = true };
        scout.Begin(new SKNoDrawCanvas(1, 1), Matrix3x2.CreateScale(scale));
        return scout;
    }

    /// <summary>
    /// Whether an image of what is painted can be made at the present scale without waiting for any picture. If not, the pictures
    /// are being made ready, and there will be another frame.
    /// </summary>
    public bool CanKeep(Action<Painter> paint)
    {
        if (pictures.Waits) return true;
        using var scout = Scout(pictures, KeptScale);
        paint(scout);
        IsBlurred |= scout.HasMissed;
        return !scout.HasMissed;
    }

    /// <summary>Starts a frame: the stage lies in the picture as the matrix says.</summary>
    public void Begin(SKCanvas canvas, Matrix3x2 stagePlace)
    {
        target = canvas;
        collages.Clear();
        IsBlurred = false;
        matrix = stagePlace;
        stageScale = Scale;
        clip = new(float.NegativeInfinity, float.NegativeInfinity, float.PositiveInfinity, float.PositiveInfinity);
        Alpha = 1;
        canvasIsBehind = true;
    }

    public void End()
    {
        if (turned != null) PutDown();
        if (IsRecording)
        {
            pictures.images.DrawDue();
            collages.PutTogether();
        }
        pictures.images.MakeRoom();
    }

    public Outer Enter(in Matrix3x2 inner, float alpha)
    {
        var outer = new Outer(matrix, Alpha);
        matrix = inner * matrix;
        Alpha *= alpha;
        canvasIsBehind = true;
        return outer;
    }

    public void Leave(in Outer outer)
    {
        (matrix, Alpha) = outer;
        canvasIsBehind = true;
    }

    /// <summary>Cuts off what is drawn outside of the box, until <see cref="Unclip"/>.</summary>
    public void Clip(Box box)
    {
        PlainCanvas.Save();
        Canvas.ClipRect(box, SKClipOperation.Intersect, antialias: false);
        outerClips.Push(clip);
        clip = SKRect.Intersect(clip, box.Through(matrix));
    }

    public void Unclip()
    {
        PlainCanvas.Restore();
        canvasIsBehind = true;
        clip = outerClips.Pop();
    }

    /// <summary>Whether anything in the box can show, or all of it is cut off.</summary>
    public bool Sees(Box box) => clip.IntersectsWith(box.Through(matrix));

    /// <summary>The part of the present node that isn't cut off, in its own measure. Endless where nothing is clipped.</summary>
    public Box Seen =>
        Matrix3x2.Invert(matrix, out var inverse) ? new Box(clip.Left, clip.Top, clip.Width, clip.Height).Through(inverse) : default;

    public void Draw(Picture picture, Box place, Slice slice = default, Tint? tint = null)
    {
        var key = Key(picture, place.Size, slice, KeptScale);
        if (IsPatient && !IsReady(key))
        {
            IsBlurred = true;
            key = Key(picture, place.Size, slice, stageScale);
        }
        if (IsScout)
        {
            if (IsReady(key)) picture.seen = key;
            return;
        }
        if (IsRecording) key = SeenAs(key);
        var image = ImageOf(key);
        if (IsRecording && tint == null && (matrix.M12 != 0 || matrix.M21 != 0)) DrawTurned(image, place);
        else DrawImage(image, place, tint);
    }

    /// <summary>What grows or shrinks shows in its last image while that of its next size is made: else it would stand still for it.</summary>
    ImageStore.Key SeenAs(ImageStore.Key key)
    {
        const int MostGrowth = 2;
        var picture = key.Picture;
        if (KeptScale != stageScale && picture.seen is { } last && last.HasShapeOf(key) && last.Width * MostGrowth >= key.Width
            && pictures.images.IsReady(last) && !IsReady(key))
        {
            IsBlurred = true;
            return last;
        }
        picture.seen = key;
        return key;
    }

    /// <summary>Turned images that follow one another and lie over one another are put together into one.</summary>
    void DrawTurned(SKImage image, Box place)
    {
        if (turned?.IsNear(place.Through(matrix)) == false) PutDown();
        (turned ??= collages.Take()).Add(image, place, matrix, Alpha);
    }

    void PutDown()
    {
        var collage = turned!;
        turned = null;
        Draw(collage, null, 1);
    }

    /// <summary>Draws it from the image that it has at its own size, however large it shows here.</summary>
    public void DrawEnlarged(Picture picture, Box place, Tint? tint = null)
    {
        var key = Key(picture, place.Size, Slice.None, stageScale);
        if (IsScout) IsReady(key);
        else DrawImage(ImageOf(key), place, tint);
    }

    /// <summary>A part of a figure as an image for the whole figure's scale.</summary>
    internal SKImage ImageOf(Picture part, float keptScale) => ImageOf(PartKey(part, keptScale));

    SKImage ImageOf(ImageStore.Key key) => IsRecording ? pictures.images.GetEarly(key) : pictures.images.Get(key);

    internal Collage TakeCollage() => collages.Take();

    internal void Draw(Collage collage, Tint? tint) => Draw(collage, tint, Alpha);

    void Draw(Collage collage, Tint? tint, float alpha)
    {
        if (IsScout) return;
        collage.Cut(PlainCanvas.DeviceClipBounds, collages.sheets);
        if (!IsRecording) collages.PutTogether();
        collagePaint.Color = SKColors.White.WithAlpha((byte)(alpha * 255 + 0.5f));
        collagePaint.ColorFilter = tint?.filter;
        PlainCanvas.ResetMatrix();
        canvasIsBehind = true;
        collage.Draw(PlainCanvas, collagePaint);
    }

    /// <summary>Whether a picture can be drawn at once; if not, it is being made ready.</summary>
    public bool IsReady(Picture picture, Box place, Slice slice = default) => IsReady(Key(picture, place.Size, slice, KeptScale));

    public bool IsReadyEnlarged(Picture picture, Box place) => IsReady(Key(picture, place.Size, Slice.None, stageScale));

    /// <summary>The same for a part of a figure.</summary>
    public bool IsReady(Picture part, float keptScale) => IsReady(PartKey(part, keptScale));

    bool IsReady(ImageStore.Key key)
    {
        if (pictures.images.IsReady(key) || pictures.Waits) return true;
        pictures.images.Prepare(key);
        HasMissed = true;
        return false;
    }

    static ImageStore.Key PartKey(Picture part, float scale) => Key(part, new(part.width, part.height), Slice.None, scale);

    static ImageStore.Key Key(Picture picture, Vector2 size, Slice slice, float scale)
    {
        int width = Math.Max(1, (int)MathF.Round(size.X * scale)), height = Math.Max(1, (int)MathF.Round(size.Y * scale));
        return new(picture, width, height, slice, slice == Slice.None ? 0 : scale);
    }

    /// <summary>Draws an image into the box; one that fits to the pixel stays as sharp as it is.</summary>
    public void DrawImage(SKImage image, Box place, Tint? tint = null)
    {
        paint.Color = SKColors.White.WithAlpha((byte)(Alpha * 255 + 0.5f));
        paint.ColorFilter = tint?.filter;
        var upperLeft = Vector2.Transform(place.Position, matrix);
        var size = new Vector2(place.Width * matrix.M11, place.Height * matrix.M22);
        if (matrix.M12 == 0 && matrix.M21 == 0 && MathF.Abs(size.X - image.Width) < 0.6f && MathF.Abs(size.Y - image.Height) < 0.6f)
        {
            PlainCanvas.ResetMatrix();
            canvasIsBehind = true;
            PlainCanvas.DrawImage(image, MathF.Round(upperLeft.X), MathF.Round(upperLeft.Y), Exact, paint);
        }
        else Canvas.DrawImage(image, place, Smooth, paint);
    }

    public void Fill(Box place, SKColor colour, float corner = 0)
    {
        paint.ColorFilter = null;
        paint.Color = colour.WithAlpha((byte)(colour.Alpha * Alpha));
        if (corner == 0) Canvas.DrawRect(place, paint);
        else Canvas.DrawRoundRect(place, corner, corner, paint);
    }

    /// <summary>Draws letters that were laid out, or only their outline, half of whose width lies under them.</summary>
    public void DrawLetters(SKTextBlob letters, SKColor colour, float outlineWidth = 0)
    {
        paint.ColorFilter = null;
        paint.Color = colour.WithAlpha((byte)(colour.Alpha * Alpha));
        paint.IsStroke = outlineWidth > 0;
        paint.StrokeWidth = outlineWidth;
        Canvas.DrawText(letters, 0, 0, paint);
        paint.IsStroke = false;
    }

    public void DrawLetters(SKTextBlob letters, SKShader shading, float alpha)
    {
        paint.Shader = shading;
        DrawLetters(letters, SKColors.White.WithAlpha((byte)(255 * alpha)));
        paint.Shader = null;
    }

    /// <summary>What is drawn until <see cref="EndGroup"/> becomes transparent as a whole: nothing shows through its parts.</summary>
    public Outer BeginGroup(Box bounds)
    {
        paint.ColorFilter = null;
        paint.Color = SKColors.White.WithAlpha((byte)(Alpha * 255 + 0.5f));
        Canvas.SaveLayer(bounds, paint);
        var outer = new Outer(matrix, Alpha);
        Alpha = 1;
        return outer;
    }

    public void EndGroup(in Outer outer)
    {
        PlainCanvas.Restore();
        Leave(outer);
    }

    public void Dispose()
    {
        if (IsScout) target.Dispose();
        paint.Dispose();
        collagePaint.Dispose();
        collages.Dispose();
    }
}
