/*
 * Turns the rift's progress into one string and back. The reader is given no names, so both
 * methods must go through the fields in the same order. The limited power passes through a pair of
 * helpers that shorten it without loss. triggerSkipRift isn't saved.
 */
namespace Quenmara;

public sealed partial class RiftInfo
{
    /// <summary>Saved as the last digit of the power, behind the whole points.</summary>
    const uint LimitedPlayerPowerFraction = CurrentLimitedPlayerPowerResolution / ItemFlatteningLength;

    /// <summary>Empty before the first rift.</summary>
    public string EncodeAsString(uint levelInHierarchy)
    {
        // GenerateNew also takes zero power for no rift yet, and sets the start values then.
        if (currentLimitedPlayerPower == 0) return "";
        return new SaveWriter(levelInHierarchy)
            .Add(currentRift)
            .Add(currentRiftIndex)
            .Add(currentScheme)
            .Add(riftPower)
            .Add(EncodeCurrentLimitedPlayerPower())
            .Add(lastRealPlayerPower)
            .Add(realPlayerPowerDeltas.EncodeAsStringAndOptimizeZeroes(StringUtil.ListLevelSeparator[levelInHierarchy].ToString()))
            .Add(wonCombatCount)
            .Add(lastMandatoryCombatLost)
            .Add(currentDifficultyMod)
            .Add(currentRewardLevel)
            .Add(powerCrystalCount)
            .ToString();
    }

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        if (str == "") return;
        var reader = new SaveReader(str, levelInHierarchy);
        currentRift = reader.ReadNumber();
        currentRiftIndex = reader.ReadNumber();
        currentScheme = reader.ReadNumber();
        riftPower = reader.ReadNumber();
        DecodeCurrentLimitedPlayerPower(reader.ReadNumber());
        lastRealPlayerPower = reader.ReadNumber();
        // The separator must be the one the encoder used, from the same level.
        realPlayerPowerDeltas.DecodeFromStringWithOptimizedZeroes(
            reader.ReadText(), StringUtil.ListLevelSeparator[levelInHierarchy]);
        wonCombatCount = reader.ReadNumber();
        lastMandatoryCombatLost = reader.ReadFlag();
        currentDifficultyMod = reader.ReadNumber();
        currentRewardLevel = reader.ReadNumber();
        reader.ReadInto(powerCrystalCount);
    }

    /// <summary>Points and eighths of a point, of which the power always is a multiple.</summary>
    uint EncodeCurrentLimitedPlayerPower() =>
        currentLimitedPlayerPower / CurrentLimitedPlayerPowerResolution * 10
        + currentLimitedPlayerPower % CurrentLimitedPlayerPowerResolution / LimitedPlayerPowerFraction;

    /// <summary>
    /// The last digit counts eighths, 0 to 7, each worth 125: 12375 is saved as 123 and comes back
    /// as 12 * 1000 + 3 * 125. A power that isn't a multiple of 125 would come back rounded down.
    /// </summary>
    void DecodeCurrentLimitedPlayerPower(uint eighths) =>
        currentLimitedPlayerPower = eighths / 10 * CurrentLimitedPlayerPowerResolution + eighths % 10 * LimitedPlayerPowerFraction;
}
