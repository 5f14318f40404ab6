namespace Quenmara;

/// <summary>A golden light round what takes a thing, or wants to be chosen. It swells and fades.</summary>
public sealed class Glow : Image
{
    static readonly Clip pulse = new("Pulse", 0.9f, ClipEnd.Loop) { Tracks = [new(Channel.Alpha, [new(0, 0.45f), new(0.45f, 1), new(0.9f, 0.45f)])] };

    public Glow(string pictureName = "Hero/TileFocus") : base(pictureName)
    {
        Slice = Slice.All(36);
        Fills = true;
        Touchable = false;
        var player = new ClipPlayer(pulse);
        Add(player);
        player.Play(pulse);
    }
}
