using Quenmara.Engine;

namespace Quenmara.Tools;

using State = Advisor.AdvisorSceneState;

/// <summary>A new player who goes through the tutorial with nothing but the advisor's hand to follow.</summary>
public sealed class Pupil(Rehearsal rehearsal)
{
    /// <summary>In frames.</summary>
    const int Reaction = 6;

    /// <summary>In seconds without a new word; the longest step is a duel.</summary>
    const double Patience = 400;

    /// <summary>So badly that no spell ever works.</summary>
    const float Tremor = 300;

    readonly HashSet<State> heard = [];
    readonly List<string> errors = [];
    GameRun? run;
    PupilHand hand = null!;
    State? asked;

    /// <summary>His spells fail, and he loses the first fight in which nobody tells him what to do.</summary>
    public bool IsLuckless { get; init; }

    /// <summary>What the advisor has said.</summary>
    public IReadOnlySet<State> Heard => heard;

    /// <summary>The advisor has begun to say something new. The pupil goes on when this is over; the game may have been started again by then.</summary>
    public Action Listening { get; set; } = () => { };

    /// <summary>The pupil has just done what he was asked for.</summary>
    public Action Answered { get; set; } = () => { };

    /// <summary>Plays until then. Fails if the game reports an error, or leaves him alone.</summary>
    public void Play(Func<GameManager, bool> isOver)
    {
        double since = Now;
        for (int frame = 0; !(IsIn && isOver(rehearsal.game)); frame++)
        {
            if (run != rehearsal.run) Start();
            rehearsal.host.Frame();
            var advisor = rehearsal.run.gameManager?.panelsSceneManager.currentScene as Advisor;
            if (asked != null && advisor?.State != asked)
            {
                asked = null;
                Answered();
            }
            else if (advisor?.IsSpeaking == true && heard.Add(advisor.State))
            {
                (asked, since) = (advisor.State, Now);
                if (IsLuckless && asked == State.SpecialStoryCombatPart4) rehearsal.game.combatManager.currentHealthPoints = 1;
                Listening();
            }
            else if (frame % Reaction == 0 && rehearsal.run.gameManager != null) hand.Act();
            if (errors.Count > 0) throw new InvalidOperationException($"{errors[0]}, after {heard.LastOrDefault()}");
            if (Now - since > Patience) throw new TimeoutException($"the pupil doesn't know what to do after {heard.LastOrDefault()}");
        }
    }

    double Now => rehearsal.host.stage.time.Now;

    bool IsIn => rehearsal.run.gameManager?.IsPlayerLoaded == true;

    void Start()
    {
        (run, asked) = (rehearsal.run, null);
        hand = new(rehearsal.host, run, IsLuckless ? Tremor : 0);
        run.log.Received += (message, _, type) =>
        {
            if (type is LogType.Error or LogType.Exception) errors.Add(message);
        };
    }
}
