/*
 * Builds a view for each field and each opponent's lane of the combat manager, and finds the view
 * that belongs to either. Init prepares both for a combat, SetupOpponentMinions only the opponents
 * for a later wave. The two dying checks let a caller wait until the last deaths have been shown.
 */
namespace Quenmara;

/// <summary>The three lanes: the player's fields, and the opponents at their heads.</summary>
public sealed class Lanes : Node
{
    /// <summary>As the rules count them: by row, then by lane.</summary>
    public readonly CombatFieldView[] combatFields;

    public readonly CombatOpponentMinionView[] combatOpponentMinions;

    public Lanes(GameManager gameManager, TextTooltip tooltip, Action<CombatField> onField)
    {
        var combat = gameManager.combatManager;
        combatFields = [.. combat.combatFields.Select(field => new CombatFieldView(gameManager, tooltip, field, () => onField(field)))];
        combatOpponentMinions = [.. combat.combatOpponentMinions.Select(lane => new CombatOpponentMinionView(gameManager, tooltip, lane))];
        // Later children are drawn over earlier ones, so reversing puts the first fields on top of
        // those behind them; the array itself keeps its order for ViewOf.
        Children = [.. combatFields.Reverse(), .. combatOpponentMinions];
    }

    public bool IsAnyFieldDying => Array.Exists(combatFields, static view => view.IsDying);

    public bool IsAnyOpponentDying => Array.Exists(combatOpponentMinions, static lane => lane.IsDeathAnimationActive());

    /// <summary>
    /// With three lanes, row 1 and lane 2 give index 5. This holds only while the manager lists its
    /// fields row by row.
    /// </summary>
    public CombatFieldView ViewOf(CombatField field) => combatFields[field.row * CombatManager.LaneCount + field.lane];

    /// <summary>
    /// Relies on the manager listing the lanes by their number.
    /// </summary>
    public CombatOpponentMinionView ViewOf(CombatOpponentMinion lane) => combatOpponentMinions[lane.lane];

    /// <summary>For a new combat.</summary>
    public void Init(bool canBeClicked)
    {
        // Each lane must already hold its minion, as the views read it at once.
        SetupOpponentMinions();
        foreach (var field in combatFields) field.Init(canBeClicked);
    }

    /// <summary>For a new wave.</summary>
    public void SetupOpponentMinions()
    {
        foreach (var lane in combatOpponentMinions) lane.Init();
    }

    public void OnUpdate()
    {
        // Lets each view notice that its health bar has run out; without this call no minion would
        // die on the screen.
        foreach (var lane in combatOpponentMinions) lane.OnUpdate();
    }
}
