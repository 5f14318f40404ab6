namespace Quenmara;

public sealed partial class Quest
{
    /// <summary>The list that a quest belongs to, and with it its period. General quests have none.</summary>
    public enum Type : byte { Daily, Weekly, Monthly, General, Count }

    /// <summary>What a quest counts. Saved games hold the numbers.</summary>
    public enum Id : byte
    {
        Prodigy, Trendy, JewelFreak, Careerist, Courageous, Victorious, Buffed, Specialist, Perfectionist, Godlike,
        Bomber, Trickster, Booster, Sprinter, Veteran, GoldMineBuilder, LaboratoryBuilder, WarRoomBuilder,
        GemMineBuilder, Decorator, Mayor, Barterer, Adventurer, General, Gambler, Lumberjack, Stonemason, GoldMiner,
        Alchemist, Jeweler, Opportunist, Shopaholic, Completionist, Explorer, Fashionable, Count,
    }
}
