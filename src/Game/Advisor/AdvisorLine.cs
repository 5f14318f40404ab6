namespace Quenmara;

using AdviceTrigger = AdvisorManager.AdviceTrigger;
using State = Advisor.AdvisorSceneState;

/// <summary>One state of the advisor's panel: what he says, what he waits for, and what follows. Without a text it acts and is over.</summary>
public sealed record AdvisorLine(State State, Func<AdvisorReach, string>? Text = null)
{
    // ---- when the panel begins here

    /// <summary>This step of the tutorial is the player's from here on.</summary>
    public AdvisorManager.Advice? Step { get; init; }

    public AdvisorManager.InGameAdvice? Advice { get; init; }

    /// <summary>Of the advice: it begins where the player is.</summary>
    public uint Variant { get; init; }

    public AdvisorManager.GadaboutState? Offer { get; init; }
    public Guide.Type? Guide { get; init; }

    // ---- what shows

    public Advisor.AdvisorLocation Corner { get; init; }
    public bool IsDark { get; init; }

    /// <summary>He leaves room for what lies close to his corner.</summary>
    public bool IsSmall { get; init; }

    /// <summary>Where the tone of the words doesn't tell it.</summary>
    public AdvisorFigure.Face? Face { get; init; }

    /// <summary>How many percent of the tutorial lie behind the player.</summary>
    public uint? Progress { get; init; }

    /// <summary>What is to be pressed: it lies above the mask, and the hand points at it.</summary>
    public Func<AdvisorReach, Node?>? Control { get; init; }

    /// <summary>What lies above the mask besides, to be seen.</summary>
    public Func<AdvisorReach, Node[]>? Shown { get; init; }

    /// <summary>A tile of the story map, which takes nothing else meanwhile.</summary>
    public (int x, int y)? Tile { get; init; }

    // ---- how it goes on

    /// <summary>What ends it: a click anywhere, or what the player is asked to do.</summary>
    public AdviceTrigger Trigger { get; init; } = AdviceTrigger.ScreenClicked;

    /// <summary>The next state in the script, unless this or <see cref="Branch"/> names another one.</summary>
    public State? Next { get; init; }

    public Func<AdvisorReach, State>? Branch { get; init; }

    /// <summary>It is about the region of the day, and begins again when the day turns.</summary>
    public bool FollowsDay { get; init; }

    /// <summary>The current advice has been given with this.</summary>
    public bool Completes { get; init; }

    public Action<AdvisorReach>? First { get; init; }
    public Action<AdvisorReach>? Leave { get; init; }

    /// <summary>The player has to touch the combat itself, where no mask may lie.</summary>
    public bool IsInCombat => Trigger is >= AdviceTrigger.MatchThreeCombat_SwapPieces and <= AdviceTrigger.MatchThreeCombat_EnemyMinionTrait;

    public State GetNext(AdvisorReach reach) => Branch?.Invoke(reach) ?? Next ?? State + 1;
}
