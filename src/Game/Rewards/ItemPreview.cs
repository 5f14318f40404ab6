/*
 * Compares the player's present values with those of a Fitting in which the item is worn. The
 * first rows show one value for each element and then the health; the two extra rows depend on the
 * item's slot. Show rewrites the rows each time, so one panel serves item after item.
 */
namespace Quenmara;

/// <summary>What the hero's values would be with an item on, and what that changes.</summary>
public sealed class ItemPreview : Node
{
    readonly ItemPreviewRow[] stats;
    readonly ItemPreviewRow[] extras = [new(), new()];
    readonly Image[] keyElements;

    public ItemPreview()
    {
        Size = new(620, 776);
        // One row for each element, and one more at the end for the health.
        stats = [.. ResourceManager.SkinBonusIconName.Take((int)Element.ElementType.Count + 1).Select(icon => new ItemPreviewRow { Picture = $"UI/{icon}" })];
        keyElements = [.. stats.Take((int)Element.ElementType.Count).Select(row => row.Star)];
        Children =
        [
            Theme.Panel(new(0, 0, 620, 776)),
            new Column { Place = new(44, 44, 532, 688), Gap = 7, Along = Along.Middle, Children = [.. stats, .. extras] },
        ];
    }

    public void Show(Player player, Item item)
    {
        var with = player.EquipItemTemporarily(item);
        for (int i = 0; i < keyElements.Length; i++)
        {
            keyElements[i].Active = player.keyElements[i];
            // Cast before subtracting, because unsigned values would wrap: 80 in place of 100 has
            // to give -20.
            stats[i].Show(with.stats[i], (int)with.stats[i] - (int)player.stats[i]);
        }
        stats[^1].Show(with.maxHealthPoints, (int)with.maxHealthPoints - (int)player.maxHealthPoints);
        extras[1].Active = item.slot is < Item.Slot.Ring;
        // The order of the slots in the enum decides: those before the amulet show critical
        // values, the amulet its reward bonuses, and the others the picture of their ultimate.
        if (item.slot < Item.Slot.Amulet) ShowCritical(player, with);
        else if (item.slot == Item.Slot.Amulet) ShowBonuses(player, item);
        else extras[0].ShowPicture(Item.GetPicture(item.ultimate));
    }

    void ShowCritical(Player player, Fitting with)
    {
        extras[0].Picture = "UI/CriticalChance";
        extras[0].Show(with.criticalChance, (int)with.criticalChance - (int)player.criticalChance, "%");
        extras[1].Picture = "UI/CriticalDamage";
        // The number leaves out the hero's initial critical damage; the change needs no such step,
        // since the initial part cancels out.
        extras[1].Show(with.criticalDamage - Hero.InitCriticalDamage, (int)with.criticalDamage - (int)player.criticalDamage, "%");
    }

    void ShowBonuses(Player player, Item item)
    {
        foreach (var (row, bonus) in extras.Zip(item.rewardBonus))
        {
            // A bonus that the player lacks counts as 0: a 15 on the item shows +15, or +5 if the
            // player has 10.
            uint present = player.rewardBonus.FirstOrDefault(own => own.type == bonus.type)?.value ?? 0;
            row.Picture = Item.GetSmallPicture(bonus.type);
            row.Show(bonus.value, (int)bonus.value - (int)present, "%");
        }
    }
}
