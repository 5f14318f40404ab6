namespace Quenmara;

/// <summary>The names of the pictures that show what a hero wears.</summary>
public static class ItemPictures
{
    extension(Item item)
    {
        public string GetPicture() => $"UI/{item.slot}{item.rarity}";
    }

    extension(Item)
    {
        /// <summary>What stands where no item is worn.</summary>
        public static string GetEmptyPicture(Item.Slot slot) => $"UI/{slot}Slot";

        public static string GetPicture(Item.Ultimate ultimate) => ultimate == Item.Ultimate.None ? "UI/HeroProfileSkillsUltimatesSlot" : $"UI/Ultimates{ultimate}";

        public static string GetPicture(Item.RewardBonusType type) => $"UI/ItemBonus{(int)type + 1}";

        public static string GetSmallPicture(Item.RewardBonusType type) => $"UI/ItemBonusSmall{(type == Item.RewardBonusType.None ? 0 : (int)type + 1)}";
    }

    extension(Gem gem)
    {
        public string GetPicture() => gem.level == 0 ? "Hero/Socket" : Gem.GetPicture(gem.level, gem.type);
    }

    extension(Gem)
    {
        public static string GetPicture(uint level, Element.ElementType element) => $"UI/Gem{level}{element}";

        /// <summary>A loose gem has no element yet.</summary>
        public static string GetPicture(uint level) => $"UI/Gem{level}";
    }
}
