namespace Quenmara;

public static partial class LevelUnlockManager
{
    /// <summary>Something that a hero's level opens. The value stands in its description, the icon in place of its type's own.</summary>
    public sealed record LevelUnlockConfig(uint level, LevelUnlockConfig.Type type, string value = "", string icon = "")
    {
        public enum Type : byte
        {
            CityHall, Market, Laboratory, WarRoom, GemMine, Skin, Cooldown, MediumDifficulty, HardDifficulty, CriticalChance,
            CriticalDamage, AmuletSlot, RingSlot, CrystalSlot, BonusReward, Ultimate,
        }

        public string GetDescription(LanguageManager texts) => string.Format(texts.levelUnlockDescriptions[(int)type], value);
    }
}
