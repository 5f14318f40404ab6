namespace Quenmara;

/// <summary>A number on the sign of what it counts. It jumps when it changes.</summary>
public sealed class CombatStat : Node
{
    public const string ValueUpdateAnimationName = "MatchThreeValueUpdate";

    public static readonly Clip ValueUpdate = new(ValueUpdateAnimationName, 0.35f, ClipEnd.Rest)
    {
        Tracks = [new(Channel.Scale, [new(0, 1, Ease.Out), new(0.1f, 1.45f), new(0.35f, 1)])],
    };

    public readonly AnimatedNumbers number;
    public readonly ClipPlayer animator = new(ValueUpdate);

    public CombatStat(string pictureName, float size, float letters)
    {
        Size = new(size);
        number = new(new Label { Style = Theme.Outlined(letters), Align = TextAlign.Middle, Lines = 1, Place = new(-0.04f * size, 0.22f * size, 1.08f * size, 0.84f * size) });
        Children = [new Image(pictureName) { Fills = true }, number, animator];
    }

    public void Init(uint value, bool changesColour = true)
    {
        animator.Rest();
        number.Init(value, shortendEncoding: true, changeColorWhenValueChanges: changesColour);
    }
}
