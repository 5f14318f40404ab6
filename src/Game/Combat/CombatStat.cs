namespace Quenmara;

/// <summary>A number on the sign of what it counts. It jumps when it changes.</summary>
public sealed class CombatStat : Node
{
    public const string ValueUpdateAnimationName = "MatchThreeValueUpdate";

    public static readonly Clip ValueUpdate = new(ValueUpdateAnimationName, 0.35f, ClipEnd.Rest)
    {
        Tracks = [new(Channel.Scale, [new(0, 1, Ease.Out), new(0.1f, 1.18f), new(0.35f, 1)])],
    };

    public readonly AnimatedNumbers number;
    public readonly ClipPlayer animator = new(ValueUpdate);

    /// <summary>The middle of the number is at that share of the sign's height.</summary>
    public CombatStat(string pictureName, float size, float letters, float numberAt = 0.64f, bool isFoes = false)
    {
        Size = new(size);
        number = new(new Label { Style = Theme.Outlined(letters), Align = TextAlign.Middle, Lines = 1, Place = new(0, numberAt * size - 0.7f * letters, size, 1.4f * letters) })
        {
            IsFoes = isFoes,
        };
        Room = size;
        Children = [new Image(pictureName) { Fills = true }, number, animator];
    }

    /// <summary>The width that the number may take, on both sides of the middle.</summary>
    public float Room
    {
        set
        {
            var label = number.currentValueText;
            label.Place = new((Width - value) / 2, label.Y, value, label.Height);
        }
    }

    public float Letters { set => number.currentValueText.Style = number.currentValueText.Style with { Size = value }; }

    public void Init(uint value, bool changesColour = true)
    {
        animator.Rest();
        number.Init(value, shortendEncoding: true, changeColorWhenValueChanges: changesColour);
    }
}
