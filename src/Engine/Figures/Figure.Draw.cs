/*
 * Draws the figure as one collage: Draw brings the pose up to date, takes over its pictures and
 * hands the result to the painter with the tint. The pose is worked out only while poseIsOld is
 * set, so several steps between two drawings cost one calculation. The pictures in shown may lag
 * behind those of the pose, but bones and opacities are those of the pose at once.
 */
using System.Numerics;
using SkiaSharp;

namespace Quenmara.Engine;

public partial class Figure
{
    const float Visible = 0.004f;

    Picture?[] shown = [];
    float shownScale;
    SKColor colour = SKColors.White;
    bool isGrey;
    Tint? tint;

    /// <summary>Multiplied with the whole figure.</summary>
    public SKColor Colour
    {
        get => colour;
        set
        {
            if (colour == value) return;
            colour = value;
            Tinge();
        }
    }

    /// <summary>Without colours, whatever <see cref="Colour"/> says; its opacity still counts.</summary>
    public bool IsGrey
    {
        get => isGrey;
        set
        {
            if (isGrey == value) return;
            isGrey = value;
            Tinge();
        }
    }

    /// <summary>
    /// The tint leaves the opacity out, because Draw gives it to the painter separately and it
    /// would count twice. White with alpha 128 therefore needs no tint and is drawn at 128 / 255,
    /// about 0.5.
    /// </summary>
    void Tinge()
    {
        var opaque = colour.WithAlpha(byte.MaxValue);
        tint = isGrey ? Tint.Grey : opaque == SKColors.White ? null : new(opaque);
        Changed();
    }

    protected override void Draw(Painter painter)
    {
        UpdatePose();
        TakeLooks(painter);
        var outer = painter.Enter(Matrix3x2.CreateTranslation(-skeleton.box.Position), colour.Alpha / 255f);
        painter.Draw(PutTogether(painter), tint);
        painter.Leave(outer);
    }

    /// <summary>
    /// The order counts. Blend mixes all values and keeps them as the body's pose, so only the
    /// body's track may be in them by then; the other tracks overwrite their values afterwards,
    /// unblended. The bones need the final values.
    /// </summary>
    void UpdatePose()
    {
        if (!poseIsOld) return;
        poseIsOld = false;
        // From now on a new body animation has a pose to blend from.
        bodyWasShown = true;
        pose.Rest(worn);
        tracks[Body].AddTo(pose);
        pose.Blend(blended / BlendSeconds);
        for (int i = Body + 1; i < TrackCount; i++) tracks[i].AddTo(pose);
        pose.PlaceBones();
    }

    /// <summary>New clothes, and images for a new size, are made in the background; the figure changes into them as a whole.</summary>
    void TakeLooks(Painter painter)
    {
        float scale = painter.KeptScale;
        bool ready = true;
        foreach (var picture in pose.pictures)
            if (picture != null) ready &= painter.IsReady(picture, scale);
        if (!ready)
        {
            // Asks to be drawn again, so that the check is repeated even if the figure doesn't
            // move; until then the old pictures stay.
            Changed();
            return;
        }
        pose.pictures.CopyTo(shown, 0);
        // Kept with the pictures, so that PutTogether asks for the size that was found ready, not
        // for a newer one.
        shownScale = scale;
    }

    Collage PutTogether(Painter painter)
    {
        var collage = painter.TakeCollage();
        for (int i = 0; i < shown.Length; i++)
        {
            if (shown[i] is not { } picture || pose.AlphaOf(i) < Visible) continue;
            var place = pose.bones[skeleton.slots[i].Bone] * painter.Matrix;
            collage.Add(painter.ImageOf(picture, shownScale), picture.Box, place, pose.AlphaOf(i));
        }
        return collage;
    }
}
