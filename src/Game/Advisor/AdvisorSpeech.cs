namespace Quenmara;

/// <summary>What the advisor says in one state of his panel.</summary>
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

    /// <summary>The text stands at once.</summary>
    public bool IsWhole { get; init; }

    public bool IsAbove => Corner is Advisor.AdvisorLocation.TopLeft or Advisor.AdvisorLocation.TopRight;
    public bool IsRight => Corner is Advisor.AdvisorLocation.BottomRight or Advisor.AdvisorLocation.TopRight;
}
