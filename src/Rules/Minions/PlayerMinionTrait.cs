using System.Collections.Immutable;
using static Quenmara.PlayerMinionTrait.Type;

namespace Quenmara;

/// <summary>Something special that a player's minion does in combat.</summary>
public sealed partial class PlayerMinionTrait(PlayerMinionTrait.Type type, params uint[] config)
{
    public readonly Type type = type;

    /// <summary>What it holds depends on the type.</summary>
    public readonly uint[] config = config;

    public string GetDescription(LanguageManager texts)
    {
        object[] values = [.. config];
        if (NamesStat()) values[0] = GetStatNames(texts)[(int)config[0]];
        if (type == IncreasesStatForElementMinions) values[1] = texts.singularElementNameGenWithColor[(int)config[1]];
        return string.Format(texts.minionTraits[(int)type][0], values);
    }

    /// <summary>A text for each trait, or one that says that there is none.</summary>
    public static IEnumerable<string> GetDescriptions(IReadOnlyCollection<PlayerMinionTrait> traits, LanguageManager texts) =>
        traits.Count == 0 ? [texts.noTraitsText] : traits.Select(trait => trait.GetDescription(texts));

    bool NamesStat() => type is not (Pierce or AttacksTwice or MultiAttack or FinalStrike or Spikes or LastBreathHp or VampireHp);

    /// <summary>In the form that the sentence needs.</summary>
    ImmutableArray<string> GetStatNames(LanguageManager texts) => type switch
    {
        DecreasesOpponentStatWhenSpawned => texts.traitStatNamesPlu,
        AbsorbsStat => texts.traitStatNamesGen,
        _ => texts.traitStatNames,
    };
}
