using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Tries every new item, wears it if the hero gains more than he loses, and sells the rest when the bag is full.</summary>
sealed class WearBetter(Person person) : Errand(person)
{
    const int FullBag = 40;

    HeroProfileInventory Tab => Hub.tabsSceneManager.heroProfileInventory;

    public override void Do()
    {
        if (!Hub.view.heroProfile.badge.Active || !person.Press(Hub.view.heroProfile) || person.Screen != Tab) return; // the advisor may lead elsewhere
        var tried = new HashSet<Item>();
        while (Bag.FirstOrDefault(tile => tile.item.isNew != 0 && tried.Add(tile.item)) is { } tile)
            if (person.Press(tile) && IsWorthIt()) person.Press(Tab.itemEquipButton);
        if (person.Game.player.inventoryItems.Count >= FullBag) SellAll();
    }

    IEnumerable<DraggableItem> Bag => Eyes.Visible(Tab.inventoryPanel).OfType<DraggableItem>();

    /// <summary>Adds up what the screen says of each value, as shares of what the hero has.</summary>
    bool IsWorthIt() => person.eyes.See<HeroStat>().Sum(stat =>
    {
        int[] numbers = [.. Eyes.Visible(stat).OfType<Label>().Select(label => ReadNumber(label.Text))];
        return numbers is [var after, var change] ? (double)change / Math.Max(1, after - change) : 0;
    }) > 0;

    static int ReadNumber(string text)
    {
        string digits = string.Concat(text.Where(char.IsAsciiDigit));
        return digits == "" ? 0 : int.Parse(digits) * (text.StartsWith('-') ? -1 : 1);
    }

    /// <summary>What is worn stays.</summary>
    void SellAll()
    {
        person.Press(person.eyes.FindButton(button => button.Look == Theme.BlueButton));
        person.Press(person.eyes.FindButton(button => button.Look == Theme.GoldButton));
    }
}
