using SkiaSharp;

namespace Quenmara;

/// <summary>Marks on the hero's bar in a rift: at each that is still covered, one card of the team is spared. They leave the middle to the numbers.</summary>
public sealed class StaminaThresholds : Node
{
    const float Line = 4, Overhang = 5, Notch = 5;
    static readonly SKColor shade = new(0x2E, 0x16, 0x08);

    protected override void Draw(Painter painter)
    {
        for (uint share = CombatManager.LostFitnessPerHp; share < 100; share += CombatManager.LostFitnessPerHp)
        {
            float x = Width * share / 100 - Line / 2;
            painter.Fill(new(x, -Overhang, Line, Overhang + Notch), shade);
            painter.Fill(new(x, Height - Notch, Line, Overhang + Notch), shade);
        }
    }
}
