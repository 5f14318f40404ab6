/*
 * Shows one card's portrait in a border of its element's colour, next to its fitness and an arrow
 * that appears only when the caller says a point was lost. Init fills everything and can be called
 * again for another card.
 */
using SkiaSharp;

namespace Quenmara;

/// <summary>A card of the rift team after a combat: how fit it is, and whether it has just lost a point.</summary>
public sealed class CombatSummaryMinion : Node
{
    readonly Image image = new() { Place = new(6, 6, 92, 92) };
    readonly Border border = new() { Fills = true };
    readonly Label fitnessText = new() { Style = Theme.Outlined(34), Align = TextAlign.Middle, Lines = 1, Place = new(118, 31, 52, 46) };
    readonly Image arrow = new("Combat/FitnessLost") { Place = new(180, 30, 44, 44) };

    public CombatSummaryMinion()
    {
        Size = new(220, 104);
        // The portrait's 92 units and the border's 6 on either side make up the 104 of this
        // square.
        Children = [new Node { Size = new(104), Children = [image, border] }, new Image("Cards/Fitness") { Place = new(110, 18, 68, 68) }, fitnessText, arrow];
    }

    public void Init(GameManager gameManager, PlayerMinionCard minion, bool lostFitness)
    {
        image.PictureName = $"Dynamic/CardAvatar{minion.type}";
        border.Colour = HeroProfileMinion.ElementColors[(int)minion.GetDesc().elementType];
        fitnessText.Text = $"{minion.GetFitness()}";
        arrow.Active = lostFitness;
    }

    sealed class Border : Node
    {
        const float Line = 6, Corner = 16;

        readonly SKPaint pen = new() { IsStroke = true, StrokeWidth = Line, IsAntialias = true };
        SKColor colour;

        public SKColor Colour { get => colour; set { colour = value; Changed(); } }

        protected override void Draw(Painter painter)
        {
            // The pen draws straight on the canvas, so the node's fading has to be worked into its
            // colour here.
            pen.Color = colour.WithAlpha((byte)(255 * painter.Alpha));
            // A stroke lies half on each side of its path; drawing in by 3 keeps the 6 wide line
            // within the node.
            painter.Canvas.DrawRoundRect(new(Line / 2, Line / 2, Width - Line / 2, Height - Line / 2), Corner, Corner, pen);
        }

        protected override void OnDestroy() => pen.Dispose();
    }
}
