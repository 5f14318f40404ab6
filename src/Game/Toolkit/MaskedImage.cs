using SkiaSharp;

namespace Quenmara;

/// <summary>Shows only the part of a picture that its mask covers, with a frame around it.</summary>
public sealed class MaskedImage : Kept
{
    static readonly SKPaint group = new(), inMask = new() { BlendMode = SKBlendMode.DstIn };

    readonly Cut cut;

    public MaskedImage(string maskName, string frameName)
    {
        Children = [cut = new(maskName) { Fills = true }, new Image(frameName) { Fills = true }];
    }

    /// <summary>A mask covers whatever lies around it: its drawing alone would have no end.</summary>
    protected override Box Reach => new(0, 0, Width, Height);

    public string? PictureName { set => cut.picture.PictureName = value; }

    sealed class Cut : Node
    {
        public readonly Image picture;
        readonly Image mask;

        public Cut(string maskName) => Children = [picture = new() { Fills = true }, mask = new(maskName) { Fills = true }];

        protected override void PaintContent(Painter painter)
        {
            var canvas = painter.Canvas;
            canvas.SaveLayer(new SKRect(0, 0, Width, Height), group);
            picture.Paint(painter);
            canvas.SaveLayer(new SKRect(0, 0, Width, Height), inMask);
            mask.Paint(painter);
            canvas.Restore();
            canvas.Restore();
        }
    }
}
