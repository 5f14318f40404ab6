using System.Collections.Immutable;

namespace Quenmara;

// What the heroes of a duel wear: skins of about the level that they have.
public sealed partial class BotPvp
{
    const int CurrentSkinLevelGroupCount = 2;
    const uint MinHeroLevelForSkin = 4;

    /// <summary>Places in the table of skins: left, the opponent himself, right.</summary>
    static readonly ImmutableArray<int> tutorialSkinIndices = [1, 2, 3];

    public static Skin GetTutorialSkin(int position) => new() { id = Skin.SkinDescs[tutorialSkinIndices[position]].id, type = Skin.Type.Normal };

    /// <summary>The stronger the rank, the finer.</summary>
    public Skin GenerateSkin(uint heroLevel, OpponentMinionCard.RankType rankType) => rankType switch
    {
        OpponentMinionCard.RankType.Easy => new() { id = GetCurrentSkinId(heroLevel), type = Skin.Type.Normal },
        OpponentMinionCard.RankType.Medium => new() { id = GetCurrentSkinId(heroLevel), type = Skin.Type.Premium },
        OpponentMinionCard.RankType.Hard => new() { id = GetNextSkinId(heroLevel), type = Skin.Type.Premium },
        _ => new(),
    };

    /// <summary>One of the newest that a hero of that level can have.</summary>
    uint GetCurrentSkinId(uint heroLevel)
    {
        uint[] levels = Skin.SkinDescs.Select(desc => desc.minLevel).Where(level => level <= Math.Max(heroLevel, MinHeroLevelForSkin))
            .Distinct().TakeLast(CurrentSkinLevelGroupCount).ToArray();
        return Draw(desc => levels.Contains(desc.minLevel));
    }

    /// <summary>One that the hero will have next, or one of the last.</summary>
    uint GetNextSkinId(uint heroLevel)
    {
        uint next = Skin.SkinDescs.Select(desc => desc.minLevel)
            .FirstOrDefault(level => level > Math.Max(heroLevel, MinHeroLevelForSkin), Skin.SkinDescs[^1].minLevel);
        return Draw(desc => desc.minLevel == next);
    }

    uint Draw(Predicate<Skin.Desc> isCandidate)
    {
        var candidates = Array.FindAll(Skin.SkinDescs, isCandidate);
        return candidates[rules.random.GetRandomValueFromRange(0, candidates.Length)].id;
    }
}
