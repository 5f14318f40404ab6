using System.Numerics;

namespace Quenmara.Engine;

/// <summary>Shows a picture, as large as it was drawn unless a size is given. A name that finds nothing shows nothing.</summary>
public class Image : Node
{
    string? pictureName;
    Picture? picture;
    Slice slice;
    Tint? tint;
    float fill = 1;

    public Image() { }

    public Image(string pictureName) => PictureName = pictureName;

    /// <summary>SET/Name; looked up when the image comes onto a stage.</summary>
    public string? PictureName
    {
        get => pictureName;
        set
        {
            if (pictureName == value) return;
            pictureName = value;
            Picture = value == null ? null : Stage?.pictures.Find(value);
        }
    }

    public Picture? Picture
    {
        get => picture;
        set
        {
            if (picture == value) return;
            picture = value;
            pictureName = value?.name ?? pictureName;
            ContentResized();
            Changed();
        }
    }

    public Slice Slice { get => slice; set { slice = value; Changed(); } }

    public Tint? Tint { get => tint; set { if (tint != value) { tint = value; Changed(); } } }

    /// <summary>How much of the picture shows, from the left, 0 to 1. What is sliced keeps its right end: a bar stays round.</summary>
    public float Fill { get => fill; set { if (fill != value) { fill = value; Changed(); } } }

    /// <summary>A rich picture is drawn in the background and appears when it is ready; the frame never waits for it.</summary>
    public bool Patient { get; set; }

    /// <summary>
    /// Fills the stage behind everything. Where a camera shows it larger, its image is enlarged: drawing it anew for each
    /// distance would hold up the frame, and take much memory.
    /// </summary>
    public bool Scenery { get; set; }

    /// <summary>Whether it has been drawn, or has nothing to draw.</summary>
    public bool IsReady { get; private set; }

    protected override void OnEnter()
    {
        if (picture == null && pictureName != null) Picture = Stage!.pictures.Find(pictureName);
    }

    protected internal override bool Elastic => slice != Slice.None;

    protected override Vector2 Measure(float room) => picture == null ? Vector2.Zero : new(picture.width, picture.height);

    protected override void Draw(Painter painter)
    {
        if (picture == null || Width <= 0 || Height <= 0 || fill <= 0) return;
        var place = new Box(0, 0, Width, Height);
        IsReady = !Patient || (Scenery ? painter.IsReadyEnlarged(picture, place) : painter.IsReady(picture, place, slice));
        if (!IsReady) { Changed(); return; }
        if (Scenery) painter.DrawEnlarged(picture, place, tint);
        else if (fill < 1) DrawFilled(painter, picture);
        else painter.Draw(picture, place, slice, tint);
    }

    /// <summary>The end is taken from the whole picture, which is kept; one for every width would have to be made anew.</summary>
    void DrawFilled(Painter painter, Picture picture)
    {
        float filled = Width * fill;
        float end = Math.Min(slice.Right * (slice.Scale > 0 ? slice.Scale : Height / picture.height), filled / 2);
        DrawPart(0, filled - end, 0);
        if (end > 0) DrawPart(filled - end, filled, filled - Width);

        void DrawPart(float from, float to, float x)
        {
            painter.Clip(new(from, 0, to - from, Height));
            painter.Draw(picture, new(x, 0, Width, Height), slice, tint);
            painter.Unclip();
        }
    }
}
