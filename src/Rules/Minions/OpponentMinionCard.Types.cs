namespace Quenmara;

public sealed partial record OpponentMinionCard
{
    /// <summary>The base cards that tables refer to.</summary>
    public enum Type : byte
    {
        Easy_Base, Medium_Base, Hard_Base, Easy_0E_Base, Easy_0N_Base, Easy_T_Base, Easy_B_Base, Easy_N_Base,
        Medium_N_Base, Medium_T_Base, Medium_B_Base, Medium_H_Base, Hard_B_Base, Count,
    }

    public enum RankType : byte { Easy, Medium, Hard, Count }

    /// <summary>What cards are made from.</summary>
    public sealed record Desc(
        RankType rankType, decimal relativeAttack, decimal relativeArmor, decimal relativeHp,
        decimal attackBoostPerSwapInPercent, OpponentMinionTrait[] traits);

    /// <summary>How a minion looks that fights for another hero.</summary>
    public sealed record PvpLook(Hero.Sex sex, Hero.Race race, uint head, Skin skin);
}
