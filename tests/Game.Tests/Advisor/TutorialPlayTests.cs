using Quenmara.Engine;
using Quenmara.Tools;

namespace Quenmara.Tests;

using Advice = AdvisorManager.Advice;
using State = Advisor.AdvisorSceneState;

/// <summary>New players who do just what the advisor asks for.</summary>
public sealed class TutorialPlayTests
{
    /// <summary>In seconds of play; the longest step is a duel.</summary>
    const double Patience = 300;

    [Theory]
    [InlineData("en")]
    [InlineData("pl")]
    public void It_can_be_played_to_its_end_by_following_the_hand(string language)
    {
        using var rehearsal = new Rehearsal(language, 192, 108, withTutorial: true);
        var heard = Play(rehearsal, () => rehearsal.game.player.currentAdvice == Advice.TutorialCompleted);
        State[] others = // those of a fall, and of who buys nothing
        [
            State.UnguidedPvpDrawingFirstFail, State.UnguidedPvpDrawingSecondFail, State.UnguidedPvpDrawingThirdFail, State.SpecialStoryCombatLost,
        ];
        Assert.Empty(Enumerable.Range(1, (int)State.StoryGrandFinale).Select(number => (State)number).Except(heard).Except(others));
    }

    /// <summary>Plays until then, and tells what the advisor has said.</summary>
    static HashSet<State> Play(Rehearsal rehearsal, Func<bool> isOver)
    {
        const int Reaction = 6; // frames
        var hand = new PupilHand(rehearsal.host, rehearsal.run);
        HashSet<State> heard = [];
        List<string> errors = [];
        rehearsal.run.log.Received += (message, _, type) =>
        {
            if (type is LogType.Error or LogType.Exception) errors.Add(message);
        };
        double since = rehearsal.host.stage.time.Now;
        for (int frame = 0; frame % Reaction != 0 || rehearsal.run.gameManager?.IsPlayerLoaded != true || !isOver(); frame++)
        {
            rehearsal.host.Frame();
            if (frame % Reaction == 0 && rehearsal.run.gameManager != null) hand.Act();
            if (rehearsal.run.gameManager?.panelsSceneManager.currentScene is Advisor advisor && heard.Add(advisor.State)) since = rehearsal.host.stage.time.Now;
            Assert.Empty(errors);
            Assert.True(rehearsal.host.stage.time.Now - since < Patience, $"nothing happens after {heard.LastOrDefault()}");
        }
        return heard;
    }
}
