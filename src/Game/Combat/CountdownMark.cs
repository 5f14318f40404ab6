namespace Quenmara;

/// <summary>A round that passes until an opponent's trait acts: it goes out, and comes on again when the trait has acted.</summary>
public sealed class CountdownMark : Node
{
    public const string ActivationAnimationName = "MatchThreeCombatTraitCooldownIconActivation";
    public const string OffAnimationName = "MatchThreeCombatTraitCooldownIconOff";

    static readonly Clip activation = Turn(ActivationAnimationName, 1.7f, 1), off = Turn(OffAnimationName, 1.3f, 0);

    readonly Image light = new("Combat/Countdown") { Fills = true };
    public readonly ClipPlayer animator;

    public CountdownMark()
    {
        Size = new(40);
        animator = new(activation, off) { Event = SetOn };
        Children = [new Image("Combat/CountdownOff") { Fills = true }, light, animator];
    }

    public void SetOn(int isOn) => light.Active = isOn > 0;

    /// <summary>It changes at its largest.</summary>
    static Clip Turn(string name, float swell, int isOn) => new(name, 0.4f, ClipEnd.Rest)
    {
        Tracks = [new(Channel.Scale, [new(0, 1, Ease.Out), new(0.14f, swell), new(0.4f, 1)])],
        Events = [new(0.14f, isOn)],
    };
}
