namespace Quenmara;

/// <summary>The advisor in his boat, glad to see the player. He bobs on the water and blinks.</summary>
public sealed class AdvisorFigure : Node
{
    static readonly Clip bobbing = new("Bob", 3.2f, ClipEnd.Loop)
    {
        Tracks = [new(Channel.Y, [new(0, 0), new(1.6f, 9), new(3.2f, 0)]), new(Channel.Rotation, [new(0, -0.7f), new(1.6f, 0.9f), new(3.2f, -0.7f)])],
    };

    public AdvisorFigure()
    {
        var motion = new ClipPlayer(bobbing);
        Pivot = new(0.5f, 0.95f);
        Children = [.. new[] { "Body", "FaceHappy", "MouthOpen", "ArmsWelcoming" }.Select(part => new Image($"Advisor/{part}") { Fills = true }), motion];
        motion.Play(bobbing);
    }

    /// <summary>Goes to the corner from which he speaks.</summary>
    public void Stand(AdvisorSpeech speech)
    {
        Place = new(speech.IsRight ? 1434 : 6, speech.IsAbove ? 4 : 596, 480, 480);
        Scale2 = new(speech.IsRight ? -1 : 1, 1);
        Solid = true;
    }
}
