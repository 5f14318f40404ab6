/*
 * Shows two figures, the enemy mirrored to face the hero, and plays their reactions. Init dresses
 * both for a combat, Hit shakes the enemy alone, and End gives one figure the victory animation
 * and the other the defeat.
 */
using System.Numerics;

namespace Quenmara;

/// <summary>The hero and the enemy, who face each other in a combat of spells.</summary>
public sealed class SpellDuelists : Node
{
    const float FigureScale = 0.95f;
    static readonly Vector2 heroFeet = new(250, 770), enemyFeet = new(1660, 770);

    /// <summary>
    /// Pushes 46 units to the right within 0.08 s, swings back to 26, out again to 40, and is home
    /// at 0.5 s, so that repeated hits leave no offset.
    /// </summary>
    static readonly Clip recoil = new("Recoil", 0.5f, ClipEnd.Rest)
    {
        Tracks =
        [
            new(Channel.X, [new(0, 0, Ease.Out), new(0.08f, 46), new(0.16f, 26), new(0.24f, 40), new(0.5f, 0)]),
            new(Channel.Alpha, [new(0, 1), new(0.08f, 0.55f), new(0.2f, 1)]),
        ],
    };

    readonly SpineHero hero;
    readonly SpineHero enemy;
    readonly ClipPlayer enemyMotion = new(recoil);

    public SpellDuelists(GameManager gameManager)
    {
        hero = new(gameManager.resourceManager, gameManager.rules.random) { Feet = heroFeet, Scale = FigureScale };
        enemy = new(gameManager.resourceManager, gameManager.rules.random) { Feet = enemyFeet, Scale2 = new(-FigureScale, FigureScale) };
        // The clip player sits beside the enemy in a node of its own, so the recoil moves that
        // node and leaves the figure's feet and mirrored scale alone.
        Children = [hero, new Node { Children = [enemy, enemyMotion] }];
        Touchable = false;
    }

    public void Init(Player player, Bot opponent)
    {
        hero.Init(false);
        hero.SetupSlotsForHero(player);
        enemy.Init(false);
        enemy.SetupOpponent(opponent);
    }

    /// <summary>The spell has hit the enemy.</summary>
    public void Hit() => enemyMotion.Play(recoil);

    public void End(bool isHeroWinner)
    {
        Play(hero, isHeroWinner);
        Play(enemy, !isHeroWinner);

        static void Play(SpineHero figure, bool wins) =>
            figure.SetAnimation(Figure.Body, figure.GetAnimationName(wins ? SpineHero.HeroVictoryAnimationName : SpineHero.HeroDefeatAnimationName), false, 1);
    }
}
