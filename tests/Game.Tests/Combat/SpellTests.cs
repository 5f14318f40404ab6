/*
 * Checks the spells that are cast by drawing a symbol: how a drawing is graded, what it adds to
 * the newest minion, when time runs out, and what remains when the player leaves. CastSpell starts
 * a spell within a duel, while an enemy with spells asks for symbols from the first round on.
 * SpellHand draws and tells when the circle waits for a stroke. Tests wait for the grade, and
 * where the minion or the board matters also for the circle to vanish.
 */
using System.Numerics;
using Quenmara.Engine;
using Quenmara.Tools;

namespace Quenmara.Tests;

public sealed class SpellTests : CombatTest
{
    /// <summary>
    /// The seconds a player who does not touch the circle gets on top of the symbol's own time.
    /// </summary>
    const double Warmup = 1.3;

    readonly SpellHand hand;

    public SpellTests() => hand = new(run);

    /// <summary>A minion is placed, and the spell begins. Gives the minion.</summary>
    PlayerMinion CastSpell()
    {
        CombatScreens.MeetRival(game);
        OpenCombat();
        Rules.SpawnMinion(Rules.combatFields[0], Rules.handMinions[0], boosted: false);
        // The minion must stand before this call, since its attack is what the spell raises.
        Combat.CastSpell();
        host.RunUntil(() => hand.IsMyTurn, "the circle waits");
        return Rules.combatFields[0].minion!;
    }

    void WaitFor(string grade) => host.RunUntil(() => ShownTexts().Contains(grade), grade);

    [Theory]
    [InlineData(1f, "Superb!", 8)]
    [InlineData(0.1f, "Weak", 0)]
    [InlineData(0f, "Time's up", 0)]
    public void The_better_the_drawing_the_stronger_the_new_minion(float share, string grade, int boost)
    {
        var minion = CastSpell();
        // Noted beforehand, because the spell changes baseAttack itself.
        decimal attack = minion.baseAttack;
        if (share > 0) hand.Trace(share);
        WaitFor(grade);
        host.RunUntil(() => !Combat.spell.drawingCircle.ActiveInTree, "the board is back");
        // The boost is in percent: an attack of 50 becomes 54 after a superb drawing and stays 50
        // after a weak one or none.
        Assert.Equal(attack * (100 + boost) / 100, minion.baseAttack);
    }

    [Fact]
    public void Energy_casts_the_spell_at_full_power_and_is_paid_once()
    {
        var minion = CastSpell();
        decimal attack = minion.baseAttack;
        uint energy = player.energy;
        var button = ButtonOf("Full\nPower!");
        for (int i = 0; i < 3; i++) host.Click(button);
        WaitFor("Full Power!");
        // A last click while the grade is already shown must not cost a second energy.
        host.Click(button);
        host.RunUntil(() => !Combat.spell.drawingCircle.ActiveInTree, "the board is back");
        // Energy adds 10 percent, more than the 8 of a superb drawing.
        Assert.Equal((energy - 1, attack * 1.1m), (player.energy, minion.baseAttack));
    }

    [Theory]
    [InlineData(false)] // who only looks gets a moment longer, the fade included
    [InlineData(true)]
    public void Time_runs_from_the_first_touch_or_after_a_moment(bool touches)
    {
        CastSpell();
        double start = host.stage.time.Now;
        if (touches) hand.Trace();
        WaitFor(touches ? "Superb!" : "Time's up");
        // The grade comes when time is up, not when the drawing is done. With a timeout of 5
        // seconds that is after 5 with a touch and after 6.3 without.
        Assert.Equal(Rules.currentSymbol!.timeout + (touches ? 0 : Warmup), host.stage.time.Now - start, tolerance: 0.3);
    }

    [Fact]
    public void A_hand_that_leaves_the_circle_lifts_the_pen()
    {
        CastSpell();
        var middle = Combat.spell.drawingCircle.StageBox.Middle;
        var pointer = host.stage.pointer;
        pointer.Press(new(100, 500)); // far away: nothing is drawn yet
        host.Frame();
        Assert.Empty(Combat.spell.drawingCircle.Strokes);
        // The offsets -100 and 0 lie in the circle and make the first stroke, 900 lies outside and
        // ends it, 100 and 0 make the second. Hence two strokes of two points, and the release
        // adds none.
        foreach (float x in new[] { -100, 0, 900, 100, 0 }) pointer.Move(middle + new Vector2(x, 0));
        pointer.Release(middle);
        host.Frame();
        Assert.Equal([2, 2], Combat.spell.drawingCircle.Strokes.Select(stroke => stroke.Count));
    }

    [Theory]
    [InlineData(1f, 4, "Victory!")] // 400 points are reached, and no more is asked
    [InlineData(0f, 7, "Defeat!")]
    public void A_combat_of_spells_ends_with_its_target_or_its_last_symbol(float share, int rounds, string result)
    {
        CombatScreens.MeetEnemy(game, CombatScreens.EnemyWithSpells);
        OpenCombat();
        for (int round = 1; round <= rounds; round++)
        {
            // The two waits must alternate. Without the one for the end of the turn, the next pass
            // would find the same symbol still waiting.
            host.RunUntil(() => hand.IsMyTurn, $"symbol {round}");
            Assert.Contains($"{round}/7", ShownTexts());
            if (share > 0) hand.Trace(share);
            host.RunUntil(() => !hand.IsMyTurn, "time is up");
        }
        WaitFor(result);
        // With full drawings the combat stops at the fourth of seven symbols. Without any, all
        // seven go by.
        Assert.Equal(rounds, (int)Rules.currentRound);
    }

    [Fact]
    public void The_lesson_is_repeated_twice_and_then_the_combat_goes_on()
    {
        player.currentAdvice = AdvisorManager.Advice.UnguidedPvpCombatDrawing;
        game.advisorManager.hasPanel = true;
        CastSpell();
        // Nothing is drawn, so each attempt fails on time and brings the next advice. Its panel
        // has to be closed before the circle waits again.
        foreach (string? advice in new[] { "FirstFail", "SecondFail", "ThirdFail" })
        {
            host.RunUntil(() => hand.IsMyTurn, "the circle waits");
            Assert.Equal(4u, Rules.currentSymbol!.index); // always the same
            host.RunUntil(() => game.advisorManager.IsAdvisorActive(), "the advisor speaks");
            Assert.Equal($"UnguidedPvpDrawing{advice}", $"{player.currentAdvice}");
            game.panelsSceneManager.UnloadCurrent();
            host.RunUntil(() => !game.advisorManager.IsAdvisorActive(), "the advisor is done");
        }
        host.RunUntil(() => !Combat.spell.drawingCircle.ActiveInTree, "the board is back");
    }

    [Fact]
    public void Leaving_in_the_middle_of_a_spell_leaves_nothing_of_it_behind()
    {
        CastSpell();
        GiveUp();
        CombatScreens.MeetRival(game);
        OpenCombat();
        host.Frame();
        Assert.False(Combat.spell.drawingCircle.ActiveInTree);
        Assert.True(Combat.boardTurn.grid.ActiveInTree);
        // Climbs from the grid to the root, since a parent left faded or untouchable would hide or
        // block the board although it is active.
        for (Node? node = Combat.boardTurn.grid; node != null; node = node.Parent) Assert.True(node is { Alpha: 1, Touchable: true });
    }
}
