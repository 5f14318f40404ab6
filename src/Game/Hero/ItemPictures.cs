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
    }

    extension(Gem gem)
    {
        public string GetPicture() => gem.level == 0 ? "Hero/Socket" : Gem.GetPicture(gem.level, gem.type);
    }

    extension(Gem)
    {
        public static string GetPicture(uint level, Element.ElementType element) => $"UI/Gem{level}{Element.GetElementName(element)}";

        /// <summary>A loose gem has no element yet.</summary>
        public static string GetPicture(uint level) => $"UI/Gem{level}";
    }
}
