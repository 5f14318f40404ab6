using System.Numerics;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>
/// Holds a part of a screen that stands still: it is drawn from one image until something in it changes. It may itself
/// move and fade, as a whole.
/// </summary>
public class Kept : Node
{
    SKImage? image;
    Box area;
    float imageScale;
    bool isOld = true;

    /// <summary>The most that the content can take: it may lie beside the node, but hardly a whole stage away.</summary>
    protected virtual Box Reach => new(-Stage.Size.X, -Stage.Size.Y, 3 * Stage.Size.X, 3 * Stage.Size.Y);

    protected override void OnContentChanged() => isOld = true;

    protected override void OnLeave() => Forget();

    protected override void PaintContent(Painter painter)
    {
        bool isKept = !isOld && imageScale == painter.KeptScale; // perhaps without an image, where nothing shows
        if (painter.IsScout)
        {
            if (!isKept) base.PaintContent(painter);
            return;
        }
        if (isOld)
        {
            // What has just changed may do so again in the next frame: an image of it would be made in vain.
            isOld = false;
            Forget();
            base.PaintContent(painter);
            return;
        }
        if (!isKept)
        {
            if (painter.CanKeep(base.PaintContent)) Keep(painter);
            else if (image == null) base.PaintContent(painter); // else its last image does until then
        }
        if (image != null) painter.DrawImage(image, area);
    }

    /// <summary>Draws the content to where it falls between the pixels now, so that the image looks no different.</summary>
    void Keep(Painter outer)
    {
        Forget();
        imageScale = outer.KeptScale;
        var shift = new Vector2(outer.Matrix.M31, outer.Matrix.M32);
        shift -= new Vector2(MathF.Floor(shift.X), MathF.Floor(shift.Y));

        using var content = Record(outer, Matrix3x2.CreateScale(imageScale) * Matrix3x2.CreateTranslation(shift));
        var bounds = SKRectI.Ceiling(content.CullRect, outwards: true);
        if (bounds.IsEmpty) return;
        image = Baking.Bake(bounds.Width, bounds.Height, canvas => canvas.DrawPicture(content, -bounds.Left, -bounds.Top));
        area = new((bounds.Left - shift.X) / imageScale, (bounds.Top - shift.Y) / imageScale, bounds.Width / imageScale, bounds.Height / imageScale);
    }

    SKPicture Record(Painter outer, Matrix3x2 place)
    {
        using var recorder = new SKPictureRecorder();
        using var painter = outer.Another();
        painter.Begin(recorder.BeginRecording(Reach.Through(place), useRTree: true), place); // the tree finds how far the content really reaches
        base.PaintContent(painter);
        return recorder.EndRecording();
    }

    /// <summary>Gives the image back; it is made anew when the content shows again.</summary>
    public void Release()
    {
        Forget();
        isOld = true;
    }

    void Forget()
    {
        image?.Dispose();
        image = null;
        imageScale = 0;
    }
}
