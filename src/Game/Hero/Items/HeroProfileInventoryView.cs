/*
 * Builds the tab once and hands presses, taps and drops to the screen, which owns the choice of
 * slot and item. When that choice or the items change, the screen fills the equipment and the bag
 * first and then calls Compare for the values, bonuses and buttons. Compare knows its cases by two
 * arguments: item with fitting is one of the bag, item alone is a worn one, and neither means that
 * there is nothing to compare.
 */
namespace Quenmara;

/// <summary>What the tab of items shows: the hero on the left, the hero's values and the bag on the right.</summary>
public sealed class HeroProfileInventoryView : Node
{
    public readonly EquipmentPanel equipment;
    public readonly InventoryPanel inventory;
    /// <summary>
    /// The index is shared: button i shows entry i of the player's and the item's rewardBonus, and
    /// its press passes i on, so the order must stay the same in all of them.
    /// </summary>
    public readonly RewardBonusButton[] rewardBonuses;
    public readonly Button equip, unequip, sellOne, sellAll;
    public readonly SellPanel sell;
    public readonly BonusPreview preview;
    public readonly HeroStats stats;
    readonly SetBonuses setBonuses;
    readonly UltimateButton[] ultimates;
    readonly Label sellAllText, equipText, hint;
    readonly LanguageManager texts;

    public HeroProfileInventoryView(HeroProfileInventory screen, LanguageManager texts, ResourceManager resources, RandomUtil random)
    {
        this.texts = texts;
        Size = Stage.Size;
        var tooltip = new TextTooltip();
        Children =
        [
            equipment = new(texts, resources, random, screen.OnTouched, screen.OnSlotTapped, item => !screen.IsWorn(item), screen.Equip),
            stats = new(texts, tooltip) { Position = new(792, 232) },
            setBonuses = new(texts, tooltip, screen.OnSetBonusTooltip) { Place = new(792, 386, 330, 152) },
            Group(texts.heroProfileRewardBonuses, new(1130, 386, 390, 152), rewardBonuses =
            [
                new(() => screen.OnItemBonusPreviewButton(0)), new(() => screen.OnItemBonusPreviewButton(1)),
            ]),
            Group(texts.combatUltimates, new(1528, 386, 312, 152), ultimates =
            [
                new(texts, Item.Slot.Ring, () => screen.OnUltimatesPreviewButton(0)), new(texts, Item.Slot.Crystal, () => screen.OnUltimatesPreviewButton(1)),
            ]),
            new Row
            {
                Place = new(798, 550, 1042, 76), Gap = 12,
                Children =
                [
                    hint = new() { Style = Theme.Body(34) with { Font = Font.Black }, Lines = 1, Grow = 1 },
                    sellAll = Pill(Theme.BlueButton, sellAllText = Caption(texts.sellAllButtonText), screen.OnSellButton),
                    sellOne = Pill(Theme.BlueButton, Caption(texts.sellButtonText), screen.OnSellButton),
                    unequip = Pill(Theme.GoldButton, Caption(texts.unequipButtonText), screen.OnUnequipButton),
                    equip = Pill(Theme.GoldButton, equipText = Caption(texts.equipButtonText), screen.OnEquipButton),
                ],
            },
            inventory = new(screen.OnTouched, screen.OnItemTapped, screen.IsWorn, screen.Unequip),
            tooltip,
            sell = new(texts, screen.OnSellItemButton, screen.OnExitSellItemConfirmationPanelButton),
            preview = new(texts, screen.PlayClick, screen.OnExitBonusesUltimatesPreviewPanel),
        ];
    }

    static Label Caption(string text) => new(text) { Style = Theme.Outlined(38), Lines = 1 };

    static Button Pill(ButtonLook look, Label text, Action pressed) => new() { Look = look, Size = new(226, 76), Pressed = pressed, Padding = new(14, 0), Children = [text] };

    /// <summary>
    /// Two reward buttons of 184 already fill the row of 390 - 24 = 366, so they get no gap. They
    /// are known by the type of the array, so a list of another type would get the gap of 50.
    /// </summary>
    static Node Group(string title, Box place, IReadOnlyList<Node> content) => new()
    {
        Place = place,
        Children =
        [
            new Image("Kit/Inset") { Slice = Slice.All(32, 0.7f), Fills = true },
            new Label(title) { Style = Theme.Body(27) with { Font = Font.Black }, Align = TextAlign.Middle, Lines = 1, Place = new(10, 4, place.Width - 20, 38) },
            new Row { Place = new(12, 42, place.Width - 24, 98), Along = Along.Middle, Gap = content is RewardBonusButton[] ? 0 : 50, Children = content },
        ],
    };

    /// <summary>Beside what the hero has: what an item of the bag would change, or what a worn one gives.</summary>
    public void Compare(Player player, Item.Slot? slot, Item? item, Fitting? fitting)
    {
        // The screen passes a fitting only for an item chosen in the bag, so an item without one
        // is what is worn in the chosen slot.
        bool isWorn = item != null && fitting == null;
        sellOne.Active = fitting != null;
        unequip.Active = isWorn;
        equip.Active = !isWorn; // it keeps its place, so that a quick second click doesn't sell
        GameObjectUtil.SetButtonInteractableWithInnerText(fitting != null, equip, equipText, colorReverted: false);
        // Just one of the two sell buttons is active. Both call the same handler, which sells the
        // chosen item if there is one and otherwise opens for the slot or the whole bag.
        sellAll.Active = fitting == null;
        // FirstTile reads the items last given to the bag, so inventory.Show has to run before
        // this. In an empty bag it is null and the button is disabled.
        GameObjectUtil.SetButtonInteractableWithInnerText(inventory.FirstTile != null, sellAll, sellAllText, colorReverted: false);
        hint.Text = item != null ? texts.itemSlots[(int)item.slot] : slot != null ? texts.emptyEquipmentItemCompare : texts.emptyInventoryItemCompare;

        uint setLevel = player.GetSetBonusLevel();
        // Without a fitting both levels are equal, so no step is marked as changed.
        setBonuses.Show(setLevel, fitting?.setBonusLevel ?? setLevel);
        foreach (var ultimate in ultimates) ultimate.Show(player, item);
        // Puts the present values back and hides old differences. It must come before ShowShares
        // and Compare, which may skip some values: those would keep the numbers of the item chosen
        // before.
        stats.Show(player);
        for (int i = 0; i < rewardBonuses.Length; i++) rewardBonuses[i].Show(player.rewardBonus[i]);
        if (item == null) return;
        if (fitting == null) stats.ShowShares(item);
        else stats.Compare(player, item, fitting);
        // The buttons keep the hero's present bonuses, set above, unless an amulet is looked at.
        if (item.slot != Item.Slot.Amulet) return;
        for (int i = 0; i < rewardBonuses.Length; i++)
        {
            var bonus = item.rewardBonus[i];
            // A worn amulet is already part of the shown value, so only its share is added beside
            // it. One of the bag replaces icon and value with its own.
            if (isWorn) rewardBonuses[i].ShowShare(bonus);
            else rewardBonuses[i].Compare(bonus, GetChange(player, bonus));
        }
    }

    /// <summary>
    /// Looks the type up among all held bonuses, since the same type may stand at the other index.
    /// The casts come before the subtraction because unsigned numbers would wrap: 5 against a held
    /// 8 gives -3, and 5 of a type not held gives 5.
    /// </summary>
    static int GetChange(Player player, Item.RewardBonus bonus) =>
        (int)bonus.value - (int)(player.rewardBonus.FirstOrDefault(held => held.type == bonus.type)?.value ?? 0);
}
