using System.Collections.Immutable;
using SkiaSharp;

namespace Quenmara;

/// <summary>The glow that minions are summoned from. It has the colours of an element, or those of the night for several.</summary>
public sealed class SummonLight : Node
{
    /// <summary>By <see cref="Element.ElementType"/>, from the middle outwards.</summary>
    static readonly ImmutableArray<SKColor[]> colours =
    [
        [new(0xFF, 0xF0, 0xA0), new(0xFF, 0x9A, 0x2E), new(0xB8, 0x28, 0x3A, 0xEB)],
        [new(0xFF, 0xE4, 0xF8), new(0xE8, 0x78, 0xDC), new(0x70, 0x2C, 0xA4, 0xEB)],
        [new(0xFF, 0xFB, 0xD0), new(0xFF, 0xD0, 0x3E), new(0xA8, 0x62, 0x1C, 0xEB)],
        [new(0xF4, 0xFF, 0xB8), new(0x92, 0xDC, 0x3C), new(0x1F, 0x74, 0x46, 0xEB)],
        [new(0xE0, 0xFC, 0xFF), new(0x4A, 0xBE, 0xF2), new(0x22, 0x52, 0xAE, 0xEB)],
        [new(0xFF, 0xE5, 0x8F, 0xA0), new(0x8A, 0x5C, 0xD0, 0xC0), new(0x4A, 0x3A, 0x8C, 0xD0)],
    ];

    readonly SKPaint light = new();

    /// <summary>Count stands for several.</summary>
    public void Show(Element.ElementType element)
    {
        light.Shader?.Dispose();
        light.Shader = SKShader.CreateRadialGradient(
            new(Width / 2, Height * 0.44f), Width * 0.56f, [.. colours[(int)element], Theme.Night.WithAlpha(0xF0)], [0, 0.2f, 0.48f, 1], SKShaderTileMode.Clamp);
        Changed();
    }

    protected override void Draw(Painter painter)
    {
        light.Color = SKColors.White.WithAlpha((byte)(255 * painter.Alpha));
        painter.Canvas.DrawRect(0, 0, Width, Height, light);
    }

    protected override void OnDestroy()
    {
        light.Shader?.Dispose();
        light.Dispose();
    }
}
