using System.Collections.Immutable;

namespace Quenmara;

using static Advisor.AdvisorSceneState;
using State = Advisor.AdvisorSceneState;

/// <summary>Everything that the advisor ever says, in one table: a line for each state of his panel, in their order.</summary>
public static class AdvisorScript
{
    public static readonly ImmutableArray<AdvisorLine> Lines = [.. TutorialLines.All, .. AdviceLines.All];

    public static AdvisorLine Find(State state) => Lines[(int)state - 1];

    /// <summary>Where the panel begins, if anything is to be said at all.</summary>
    public static State FindFirst(AdvisorManager advisor, Player player)
    {
        var offer = advisor.currentGadaboutState;
        if (Lines.FirstOrDefault(line => line.Offer == offer) is { } offered) return offered.State;
        var inGameAdvice = advisor.currentInGameAdvice;
        if (inGameAdvice != AdvisorManager.InGameAdvice.None)
            return Lines.FirstOrDefault(line => line.Advice == inGameAdvice && line.Variant == advisor.currentInGameAdviceProgress)?.State ?? Finish;
        var guide = player.guide.currentGuide;
        return Lines.FirstOrDefault(line => line.Guide == guide || guide == Guide.Type.Count && line.Step == player.currentAdvice)?.State ?? Finish;
    }
}
