namespace Quenmara;

/// <summary>What the advisor says in one state of his panel.</summary>
/// <param name="Corner">Where he stands, unless he would cover there what he lifts.</param>
public sealed record AdvisorSpeech(string Text, Advisor.AdvisorLocation Corner)
{
    /// <summary>Dims the screen beneath.</summary>
    public bool IsDark { get; init; }

    /// <summary>How many percent of the tutorial are done, where that is told.</summary>
    public uint? Progress { get; init; }

    /// <summary>A click anywhere ends it.</summary>
    public bool WaitsForClick { get; init; }

    /// <summary>Two buttons stand beside the text: watch a video, or skip it.</summary>
    public bool IsOffer { get; init; }

    /// <summary>Leaves room for a screen that is full, like a combat.</summary>
    public bool IsSmall { get; init; }

    /// <summary>The text stands at once.</summary>
    public bool IsWhole { get; init; }

    /// <summary>Where the tone of the words doesn't tell it.</summary>
    public AdvisorFigure.Face? Face { get; init; }
}
