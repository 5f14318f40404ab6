using Step = Quenmara.CombatStep;

namespace Quenmara.Tests;

/// <summary>
/// A combat set up by hand. The hero's elements are 100, so that a card's relative values read as percentages, and nobody is
/// lucky unless told so.
/// </summary>
sealed class Arena
{
    public readonly GameRules rules = TestRules.Create();
    public readonly List<Step> shown = [];

    public CombatManager combat => rules.combatManager;

    public Arena(CombatTrait[]? combatTraits = null, uint rounds = 1)
    {
        var player = rules.player;
        player.currentAdvice = AdvisorManager.Advice.TutorialCompleted;
        Array.Fill(player.stats, 100u);
        player.maxHealthPoints = 1000;
        combat.CreateCombat(player, new BotPvp(rules), combatTraits, mandatory: false);
        (combat.currentHealthPoints, combat.currentRound, combat.currentRoundForOpponentMinion) = (1000, rounds, rounds);
        for (uint lane = 0; lane < CombatManager.LaneCount; lane++) Oppose(lane);
        combat.Show = shown.Add;
    }

    public OpponentMinion Oppose(uint lane, params OpponentMinionTrait[] traits) => Oppose(lane, attack: 100, armor: 0, health: 1000, shield: 0, traits);

    public OpponentMinion Oppose(uint lane, uint attack, uint armor, uint health, uint shield, params OpponentMinionTrait[] traits)
    {
        var card = new OpponentMinionCard(OpponentMinionCard.RankType.Easy, 0, 0, 0, 10, 0, 4, traits);
        var minion = new OpponentMinion(card, attack, armor, health, shield);
        minion.Spawn(boosted: false);
        combat.combatOpponentMinions[lane].Init(minion);
        return minion;
    }

    /// <summary>The front row comes first.</summary>
    public PlayerMinion Place(PlayerMinionCard.Type type, uint lane, uint row = 0)
    {
        var card = new PlayerMinionCard(rules.player, type, ascension: 1, isNew: false, fitness: 0, isOnRiftHand: false);
        var field = Field(lane, row);
        combat.SpawnMinion(field, PlayerMinionPool.GetMinion(card, combat.combatTraits, useFitness: false), boosted: false);
        return field.minion!;
    }

    public CombatField Field(uint lane, uint row = 0) => combat.combatFields[row * CombatManager.LaneCount + lane];

    public OpponentMinion Opponent(uint lane) => combat.combatOpponentMinions[lane].minion!;

    /// <summary>What is left of the opponents after the player's attacks, which were shown in so many levels.</summary>
    public (uint left, uint middle, uint right, int levels) Attack()
    {
        combat.PreparePlayerAttacks();
        return (Opponent(0).currentHp, Opponent(1).currentHp, Opponent(2).currentHp, combat.playerAttackAnimations.Count);
    }

    /// <summary>The minion's card breaks at the end of the round.</summary>
    public void Kill(PlayerMinion minion)
    {
        minion.healthPoints = 1;
        combat.DecreasePlayerMinionHealthPoints();
        foreach (var field in combat.combatFields) field.TriggerFadeOutEndEvent();
    }
}

static class MinionValues
{
    public static (uint attack, uint armor) Values(this Minion minion) => (minion.GetAttack(Item.Ultimate.None), minion.GetArmor(Item.Ultimate.None));
}
