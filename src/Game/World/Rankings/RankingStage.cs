/*
 * Draws the backdrop behind the player's seal: a radial gradient, rays over it and a
 * half-transparent strip at the bottom, all clipped to rounded corners. The gradient is kept in a
 * paint that is rebuilt only when the size changes.
 */
using SkiaSharp;

namespace Quenmara;

/// <summary>The light in which the player's seal stands, with a darker strip below.</summary>
public sealed class RankingStage : Kept
{
    /// <summary>
    /// Matches the height of RankingProgress. The view puts the stage at 248, so the strip starts
    /// at 248 + 530 - 166 = 612, just where that panel lies.
    /// </summary>
    const float StripHeight = 166;

    public RankingStage()
    {
        // Must come before the children, since the strip's place is worked out from Width and
        // Height.
        Size = new(600, 530);
        Children =
        [
            new Clipped
            {
                Corner = 14, Fills = true,
                Children =
                [
                    new Light { Fills = true },
                    new Image("Cards/Rays") { Place = new(-30, -142, 660, 660), Alpha = 0.8f },
                    new Node { Place = new(0, Height - StripHeight, Width, StripHeight), Children = [new Blocker { Colour = new(0x0B, 0x0F, 0x33, 0x80) }] },
                ],
            },
        ];
    }

    sealed class Light : Node
    {
        readonly SKPaint paint = new();

        protected override void OnResized()
        {
            // The gradient is in pixels and has to follow the size, so the old shader is released
            // before a new one replaces it.
            paint.Shader?.Dispose();
            paint.Shader = SKShader.CreateRadialGradient(
                new(Width / 2, Height * 0.34f), Height * 0.8f, [new(0x8A, 0x6B, 0xF0), new(0x4A, 0x37, 0xA6), new(0x1C, 0x16, 0x54)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        }

        protected override void Draw(Painter painter)
        {
            // With a shader set, only the alpha of this colour matters. It lets the light fade
            // along with the node.
            paint.Color = SKColors.White.WithAlpha((byte)(255 * painter.Alpha));
            painter.Canvas.DrawRect(new Box(0, 0, Width, Height), paint);
        }

        protected override void OnDestroy()
        {
            paint.Shader?.Dispose();
            paint.Dispose();
        }
    }
}
