using Quenmara.Tools;

namespace Quenmara.Tests;

using InGameAdvice = AdvisorManager.InGameAdvice;

/// <summary>What the advisor explains in a combat, each where the player meets it first.</summary>
public sealed class CombatAdviceTests : GameTest
{
    /// <summary>Weak ones: the first has a field for armour and a second wave that heals itself, the other also one for health.</summary>
    const uint Healer = 4, Guard = 6;

    public CombatAdviceTests()
    {
        rehearsal.Grow();
        OpenHub();
    }

    [Fact]
    public void Everything_new_in_a_combat_is_explained_where_it_shows() => Assert.Equal(
        [InGameAdvice.BonusFieldsArmor, InGameAdvice.FirstEnergyFlask, InGameAdvice.FirstUltimate, InGameAdvice.EnemyTrait, InGameAdvice.Fitness],
        Fight(Healer, known: InGameAdvice.None));

    [Fact]
    public void A_field_for_health_is_explained_once_that_for_armour_is_known() => Assert.Equal(
        [InGameAdvice.BonusFieldsHp],
        Fight(Guard, known: ~InGameAdvice.BonusFieldsHp));

    /// <summary>Plays a combat in a rift to its end, and gives the advice in its order.</summary>
    List<InGameAdvice> Fight(uint enemy, InGameAdvice known)
    {
        game.player.storyInfo.currentChapter = StoryInfo.Chapter.Rifts;
        game.player.inGameAdvices = (uint)known;
        CombatScreens.MeetEnemy(game, enemy);
        game.gameSceneManager.LoadScene(GameSceneManager.SceneType.MatchThreeCombat);
        List<InGameAdvice> given = [];
        var hand = new PupilHand(host, run);
        host.RunUntil(() =>
        {
            var advice = game.advisorManager.currentInGameAdvice;
            if (advice != InGameAdvice.None && !given.Contains(advice)) given.Add(advice);
            if (game.panelsSceneManager.currentScene is Advisor { IsSpeaking: true }) Assert.True(game.gameSceneManager.IsAtRest, $"{advice} comes before the combat");
            hand.Act();
            return game.combatManager.player == null;
        }, $"the end after {given.LastOrDefault()}");
        Assert.Equal((uint)(known | given.Aggregate((all, advice) => all | advice)), game.player.inGameAdvices);
        return given;
    }
}
