namespace Quenmara;

/// <summary>Something to be seen in a combat. It has happened already: the pictures follow the rules.</summary>
public abstract record CombatStep
{
    /// <summary>When a hung step begins: as an attack passes the rows of its lane, or when it hits.</summary>
    public enum Moment : byte { Row0, Row1, Row2, Hit }

    public enum Stat : byte { Attack, Armor, Health, Shield }

    public enum PopupType : byte { Normal, Critical, Healing }

    public readonly List<(Moment moment, CombatStep step)> hung = [];

    /// <summary>Numbers and bars still move while the next steps begin.</summary>
    public bool isWaitedFor => this is not (Popup or Value);

    /// <summary>Numbers that stay as they are make no step.</summary>
    public void Hang(Moment moment, CombatStep? step)
    {
        if (step != null) hung.Add((moment, step));
    }

    /// <summary>Another minion stands on the field, or none.</summary>
    public sealed record FieldChange(CombatField field) : CombatStep;

    /// <summary>The card on the field lunges. Of several at once only one is heard.</summary>
    public sealed record FieldAttack(CombatField field, float speed, bool isHeard) : CombatStep;

    /// <summary>An attack flies from a field to an opponent.</summary>
    public sealed record PlayerAttack(CombatField field, CombatOpponentMinion target, float speed) : CombatStep;

    /// <summary>The figure of the lane swings.</summary>
    public sealed record OpponentMove(CombatOpponentMinion lane) : CombatStep;

    /// <summary>An attack flies down the lane, row after row, to the hero.</summary>
    public sealed record OpponentAttack(CombatOpponentMinion lane) : CombatStep;

    /// <summary>The opponent of the lane weakens a single minion, wherever it stands. It is shown at once.</summary>
    public sealed record OpponentCurse(CombatOpponentMinion lane, CombatField field) : CombatStep;

    /// <summary>A number pops up over the lane's opponent, or over the hero at the lane's end.</summary>
    public sealed record Popup(CombatOpponentMinion lane, bool isOverHero, PopupType type, uint value) : CombatStep;

    /// <summary>A shown number or bar moves to a value. Without a place it is the hero's.</summary>
    public sealed record Value(CombatPlace? place, Stat stat, uint value) : CombatStep;

    /// <summary>A mark of the lane's countdown goes out, or all come on again as the trait acts.</summary>
    public sealed record Cooldown(CombatOpponentMinion lane, uint icon, bool isOn) : CombatStep;

    /// <summary>The minion's card breaks. Whoever shows it tells the field when it is over.</summary>
    public sealed record FieldDeath(CombatField field) : CombatStep;
}
