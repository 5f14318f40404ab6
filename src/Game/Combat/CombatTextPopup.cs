using System.Collections.Immutable;
using SkiaSharp;

namespace Quenmara;

/// <summary>A number that pops up where somebody was hit or healed.</summary>
public sealed class CombatTextPopup : AnimatorController
{
    public enum AnimationType : byte { Normal, Critical, Healing, Blocked }

    /// <summary>By type.</summary>
    public static readonly ImmutableArray<string> AnimationNames = ["DamagePopup", "DamagePopupCrit", "DamagePopupHealing", "DamagePopupBlocked"];

    static readonly SKColor[] colours = [SKColors.White, new(0xFF, 0xD2, 0x3C), new(0x9C, 0xF5, 0x5C), new(0xF3, 0xE9, 0xFF)];
    static readonly SKColor[] outlines = [new(0x9A, 0x12, 0x22), new(0xA2, 0x24, 0x08), new(0x0B, 0x4A, 0x1E), new(0x6A, 0x38, 0xD8)]; // the last is the barrier's violet
    static readonly float[] sizes = [64, 84, 64, 64];

    readonly Label animationText = new() { Align = TextAlign.Middle, Lines = 1 };

    /// <summary>It may wait some seconds before it shows, for the attack that is still on its way, and rise by a part of the usual way only.</summary>
    public CombatTextPopup(AnimationType type, float delay = 0, float rise = 1) : base([.. AnimationNames.Select((name, place) => Popup(name, place == (int)AnimationType.Critical, delay, rise))])
    {
        Size = new(360, 110);
        animationText.Fills = true;
        animationText.Style = Theme.Outlined(sizes[(int)type]) with { Colour = colours[(int)type], Outline = outlines[(int)type] };
        Children = [animationText, animator];
    }

    public override void SetAnimationText(string text) => animationText.Text = text;

    /// <summary>It jumps out, stands to be read, and goes upwards.</summary>
    static Clip Popup(string name, bool isCritical, float delay, float rise) => new(name, delay + 1)
    {
        Tracks =
        [
            new(Channel.Alpha, [new(delay, 0), new(delay + 0.04f, 1), new(delay + 0.75f, 1), new(delay + 1, 0)]),
            new(Channel.Scale, [new(delay, 0.3f, Ease.Out), new(delay + 0.12f, isCritical ? 1.7f : 1.35f), new(delay + 0.26f, 1)]),
            new(Channel.Y, [new(delay, 20 * rise, Ease.Out), new(delay + 0.3f, -34 * rise), new(delay + 0.7f, -42 * rise, Ease.In), new(delay + 1, -86 * rise)]),
        ],
    };
}
