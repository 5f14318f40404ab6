using static Quenmara.OpponentMinionCard.RankType;

namespace Quenmara;

/// <summary>The base cards of the computer's minions.</summary>
public static class OpponentMinionPool
{
    /// <summary>By <see cref="OpponentMinionCard.Type"/>.</summary>
    public static readonly OpponentMinionCard.Desc[] CardDescs =
    [   //                        attack, armour, health, attack boost
        /* Easy_Base     */ new(Easy,   0.00m, 0.00m, 0.00m, 0, []),
        /* Medium_Base   */ new(Medium, 0.00m, 0.00m, 0.00m, 0, []),
        /* Hard_Base     */ new(Hard,   0.00m, 0.00m, 0.00m, 0, []),
        /* Easy_0E_Base  */ new(Easy,   0.16m, 0.08m, 0.80m, 8, []),
        /* Easy_0N_Base  */ new(Easy,   0.16m, 0.08m, 0.80m, 6, []),
        /* Easy_T_Base   */ new(Easy,   0.32m, 0.16m, 1.60m, 2, []),
        /* Easy_B_Base   */ new(Easy,   0.48m, 0.24m, 2.40m, 3, []),
        /* Easy_N_Base   */ new(Easy,   0.32m, 0.16m, 1.60m, 1, []),
        /* Medium_N_Base */ new(Medium, 0.32m, 0.16m, 1.60m, 1, []),
        /* Medium_T_Base */ new(Medium, 0.32m, 0.16m, 1.60m, 2, []),
        /* Medium_B_Base */ new(Medium, 0.48m, 0.24m, 2.40m, 3, []),
        /* Medium_H_Base */ new(Medium, 0.32m, 0.16m, 1.60m, 2, []),
        /* Hard_B_Base   */ new(Hard,   0.48m, 0.24m, 2.40m, 3, []),
    ];

    /// <summary>A card's minion, as strong as its hero makes it.</summary>
    public static OpponentMinion GetMinion(OpponentMinionCard minionCard, Bot bot)
    {
        uint mean = (uint)(bot.stats.Sum(stat => stat) / bot.stats.Length);
        return new(minionCard, Of(minionCard.relativeAttack, mean), Of(minionCard.relativeArmor, mean),
            Of(minionCard.relativeHp, bot.maxHealthPoints), Of(minionCard.relativeShield, bot.maxHealthPoints));

        uint Of(decimal relative, uint value) => (uint)(relative * value * bot.playerMinionCardEstimatedPowerBoost);
    }
}
