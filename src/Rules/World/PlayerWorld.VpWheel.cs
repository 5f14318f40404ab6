namespace Quenmara;

public sealed partial class PlayerWorld
{
    /// <summary>The multipliers on the wheel, from the top on against the clock.</summary>
    static readonly uint[] VpWheel = [2, 3, 2, 3, 2, 3, 2, 4];

    /// <summary>Where the arrow rests on each multiplier, in degrees.</summary>
    static readonly float[] VpWheelRotations = [0, 45, -45];

    /// <summary>
    /// Set while a spin that was paid for or earned waits: names the bonus that it follows, by its start. Saved worlds
    /// know only the spins that time brings, so the device remembers this one.
    /// </summary>
    public uint VpWheelExtraSpin
    {
        get => vpGenerator.freeSpinDateTime == DateUtil.MinValue ? DateUtil.DateTimeToSeconds(vpGenerator.bonusStartDateTime) : 0;
        set
        {
            if (value > 0 && value == DateUtil.DateTimeToSeconds(vpGenerator.bonusStartDateTime))
                vpGenerator.freeSpinDateTime = DateUtil.MinValue;
        }
    }

    /// <summary>The eighth of the wheel on which the arrow stands, from the top on against the clock.</summary>
    public static int GetVpWheelSection(float angle)
    {
        const int Turn = 360, Size = 45;
        return (int)((angle + Turn + 24) % Turn) / Size;
    }

    /// <summary>The last spin may have been on another device.</summary>
    void CorrectVpWheelArrow()
    {
        int section = VpGenerator.BonusMultiplierValues.IndexOf(vpGenerator.bonusMultiplier);
        if (section >= 0 && VpWheel[GetVpWheelSection(vpWheelArrowRotate)] != vpGenerator.bonusMultiplier) vpWheelArrowRotate = VpWheelRotations[section];
    }

    public bool IsVpWheelSpinFree(DateTime now) => now >= vpGenerator.freeSpinDateTime;

    /// <summary>
    /// Draws the multiplier, which holds from now on, and leaves the turning to the screen. Tells 0 while no spin is free.
    /// The tutorial's spin gives the one in the middle.
    /// </summary>
    public uint SpinVpWheel(DateTime now)
    {
        if (!IsVpWheelSpinFree(now)) return 0;
        bool isTutorial = player.currentAdvice <= AdvisorManager.Advice.RegionsVpBonusWheelSpin;
        float value = isTutorial ? VpGenerator.BonusMultiplierCdf[0] : player.rules.random.GetNormalizedRandomValue();
        int section = VpGenerator.BonusMultiplierCdf.TakeWhile(chance => chance <= value).Count();
        uint multiplier = VpGenerator.BonusMultiplierValues[section];
        SetVpGenerationBonus(now, multiplier);
        // A spin that is cut short still rests on what it gave.
        vpWheelArrowRotate = VpWheelRotations[section];
        player.SaveLocalData();
        player.rules.questManager.OnBonusWheelUse(now);
        return multiplier;
    }

    /// <summary>Pays for another spin, and tells whether that was possible. Nobody pays while one is free.</summary>
    public bool BuyVpWheelSpin(DateTime now)
    {
        if (IsVpWheelSpinFree(now) || !player.UseDiamond(Diamond.VpWheelRespinCost)) return false;
        GrantVpWheelSpin();
        return true;
    }

    public void GrantVpWheelSpin()
    {
        vpGenerator.freeSpinDateTime = DateUtil.MinValue;
        player.SaveLocalData();
        player.rules.saves.SaveDelayed();
    }
}
