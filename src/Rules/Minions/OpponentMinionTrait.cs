/*
 * Pairs a trait type with its raw numbers and turns both into text for the player. GetDescription
 * fills the type's localized template, and for traits that act by period GetCounter puts a
 * coloured countdown before it.
 */
using static Quenmara.OpponentMinionTrait.Type;

namespace Quenmara;

/// <summary>Something special that an opponent's minion does in combat.</summary>
public sealed partial class OpponentMinionTrait(OpponentMinionTrait.Type type, params uint[] config)
{
    public const string PerRoundCounterPrefix = "<color={0}>[{1}]</color> ";
    public const string PerRoundCounterCloseHitColor = "#FF0F0F";
    public const string PerRoundCounterFutureHitColor = "#0FDD0F";

    public readonly Type type = type;

    /// <summary>What it holds depends on the type.</summary>
    public readonly uint[] config = config;

    /// <summary>Whether it acts every few rounds.</summary>
    public bool IsPerRoundTrait() =>
        type is HealsPerRound or BlocksDamagePerRound or KillsAllMinionInLanePerRound or DecreasesRandomMinionHpPerRound;

    /// <summary>A trait that acts every few rounds counts them down.</summary>
    public string GetDescription(LanguageManager texts, uint round)
    {
        // The copy lets the first value be swapped for a name while config keeps its number.
        object[] values = [.. config];
        if (type is IncreasesStatWhenAttacked or IncreasesStatWhenEnraged or DecreasesStatPerMultiTile or IncreasesStatWhenSpawnedInFront)
            values[0] = texts.traitStatNames[(int)config[0]];
        else if (type is ElementVulnerability or ElementResistance)
            values[0] = texts.singularElementNameGenWithColor[(int)config[0]];
        string description = string.Format(texts.opponentTraits[(int)type][0], values);
        return IsPerRoundTrait() ? GetCounter(round) + description : description;
    }

    string GetCounter(uint round)
    {
        // Runs from the period down to 1, never 0: with period 3, rounds 3, 4 and 5 give 3, 2 and
        // 1. A period of 0 would throw.
        uint roundsLeft = config[0] - round % config[0];
        return string.Format(PerRoundCounterPrefix, roundsLeft == 1 ? PerRoundCounterCloseHitColor : PerRoundCounterFutureHitColor, roundsLeft);
    }
}
