namespace Quenmara;

/// <summary>Minions that are placed, and the ultimates that the player may use instead or before.</summary>
public sealed partial class CombatManager
{
    /// <summary>In their order the minions are offered.</summary>
    public readonly List<PlayerMinion> handMinions = [];

    /// <summary>Of this round; a spell boosts the minion there.</summary>
    public CombatField? spawnCombatField;

    /// <summary>The one played this round.</summary>
    public Item.Ultimate playedUltimate;

    /// <summary>The field that the played ultimate was aimed at.</summary>
    public CombatField? ultimateCombatField;

    /// <summary>Places a copy, also onto a field that is taken. An ultimate that was played there is lost with the old minion.</summary>
    public void SpawnMinion(CombatField selectedCombatField, PlayerMinion selectedMinion, bool boosted)
    {
        if (selectedCombatField == ultimateCombatField) DropPlayedUltimate();
        spawnCombatField = selectedCombatField;
        var currentMinion = selectedCombatField.minion;
        var minion = selectedMinion.Clone();
        minion.combatField = null;
        minion.Spawn(boosted);
        selectedCombatField.SetMinion(minion);
        OnSpawnMinion(minion, selectedMinion, currentMinion);
        if (currentMinion == null) selectedCombatField.ApplyTraits();
        minion.ApplySpawnTimeTraits(currentMinion, this);
        if (combatOpponentMinions[selectedCombatField.lane].minion is { } opponentMinion && opponentMinion.IsAlive()) opponentMinion.ApplySpawnTimeTraits(this);
    }

    void OnSpawnMinion(PlayerMinion newMinion, PlayerMinion parentMinion, PlayerMinion? currentMinion)
    {
        newMinion.parent = parentMinion;
        if (player!.keyElements[(int)newMinion.card.GetDesc().elementType]) keyElementCount++;
        if (newMinion.boosted) boostedMinionCount++;
        spawnMinionPowerCount += newMinion.card.perXpData.power;
        if (currentMinion != null) spawnOnExistingMinionCount++;
    }

    /// <summary>
    /// Plays an ultimate. Teleport and Clone take the minion of the first field to the second; others are aimed at one field, or at none.
    /// </summary>
    public void PlayUltimate(Item.Ultimate currentUltimate, CombatField? field = null, CombatField? secondField = null)
    {
        playedUltimate = currentUltimate;
        ultimateCount++;
        switch (currentUltimate)
        {
            case Item.Ultimate.Reshuffle:
                PlayerMinionPool.UpdateHandMinions(rules, handMinions, null);
                break;
            case Item.Ultimate.Clone:
                SpawnMinion(secondField!, field!.minion!, field.minion!.boosted);
                break;
            case Item.Ultimate.Teleport:
                Teleport(field!, secondField!);
                break;
            default:
                ultimateCombatField = field;
                break;
        }
    }

    /// <summary>Onto its own field a minion comes anew.</summary>
    void Teleport(CombatField from, CombatField to)
    {
        var minion = from.minion!;
        if (from != to)
        {
            minion.ApplyAfterDeathTraits(this, kill: false, soloRelevant: true);
            from.SetMinion(null);
        }
        SpawnMinion(to, minion, minion.boosted);
    }

    public void DropPlayedUltimate() => (playedUltimate, ultimateCombatField) = (Item.Ultimate.None, null);

    /// <summary>None for all minions but the one on the ultimate's field.</summary>
    public Item.Ultimate GetPlayedUltimateForMinion(PlayerMinion playerMinion) =>
        ultimateCombatField?.minion == playerMinion ? playedUltimate : Item.Ultimate.None;

    public void ResetPlayedUltimate()
    {
        if (!IsClassicCombat()) return;
        spawnCombatField = null;
        DropPlayedUltimate();
    }
}
