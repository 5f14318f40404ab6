using SkiaSharp;

namespace Quenmara;

/// <summary>Marks on the hero's bar in a rift: at each that is still covered, one card of the team is spared.</summary>
public sealed class StaminaThresholds : Node
{
    const float Line = 4, Overhang = 5;
    static readonly SKColor shade = new(0x2E, 0x16, 0x08);

    protected override void Draw(Painter painter)
    {
        for (uint share = CombatManager.LostFitnessPerHp; share < 100; share += CombatManager.LostFitnessPerHp)
            painter.Fill(new(Width * share / 100 - Line / 2, -Overhang, Line, Height + 2 * Overhang), shade);
    }
}
