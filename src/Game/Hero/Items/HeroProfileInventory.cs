namespace Quenmara;

using static AdvisorManager.AdviceTrigger;

/// <summary>The hero's items: what is worn and what lies in the bag, compared, put on, taken off and sold.</summary>
public sealed class HeroProfileInventory : HeroProfileBase
{
    /// <summary>In seconds.</summary>
    const double DoubleClick = 0.4;

    HeroProfileInventoryView view = null!;

    /// <summary>Whose items alone the bag shows, none for all.</summary>
    Item.Slot? focusedSlot;

    /// <summary>The item in the bag that is compared with what is worn.</summary>
    Item? focusedItem;

    /// <summary>When an item was put on last.</summary>
    double wornSince;

    /// <summary>Comes first in the bag, so that the advisor can point at it.</summary>
    Item? advisedAmulet;

    public InventoryPanel inventoryPanel => view.inventory;
    public Button itemEquipButton => view.equip;
    public IReadOnlyList<Button> rewardBonusButtons => view.rewardBonuses;

    Item? WornInFocus => focusedSlot is { } slot ? player.GetEquippedItemForSlot(slot) : null;

    protected override Node BuildContent() => view = new(this, texts, gameManager.resourceManager, gameManager.rules.random);

    /// <summary>No panel lies over the items.</summary>
    public bool IsHeroProfileInventoryVisible() => GetSceneStatus() == SceneStatus.Loading || !view.sell.IsOpen && !view.preview.IsOpen;

    public override void LoadScene()
    {
        base.LoadScene();
        gameManager.advisorManager.OnUpdate(force: true);
        MarkAdvisedAmulet();
        view.equipment.ShowHero(player);
        view.stats.ElementPressed = gameManager.appMode == ApplicationMode.Developer ? OnElementButton : null;
        Focus(null, null);
    }

    /// <summary>It is new to the player until the advisor has explained what amulets do.</summary>
    void MarkAdvisedAmulet()
    {
        var advisor = gameManager.advisorManager;
        bool isDue = advisor.hasPanel && advisor.IsInGameAdvisorNotCompleted(AdvisorManager.InGameAdvice.AcquireRewardBonus);
        advisedAmulet = isDue ? player.inventoryItems.Find(item => item.slot == Item.Slot.Amulet) : null;
        if (advisedAmulet != null) advisedAmulet.isNew = 1;
    }

    protected override void OnShowing()
    {
        base.OnShowing();
        var items = gameManager.itemManager;
        if (!items.heroProfileInventoryEquipmentRebuiltRequired && !items.heroProfileInventoryInventoryRebuiltRequired) return;
        MarkAdvisedAmulet();
        if (focusedItem != null && !player.inventoryItems.Contains(focusedItem)) focusedItem = null;
        ShowItems();
    }

    public override void UnloadScene()
    {
        if (gameManager.advisorManager.currentInGameAdvice == AdvisorManager.InGameAdvice.None && gameManager.IsPlayerLoaded)
            player.newElement.OnHeroProfileInventoryExit();
        base.UnloadScene();
    }

    public override void OnSceneDisable()
    {
        view.sell.Hide();
        view.preview.Hide();
    }

    public override void HandleEscape()
    {
        if (view.sell.IsOpen) OnExitSellItemConfirmationPanelButton();
        else if (view.preview.IsOpen) OnExitBonusesUltimatesPreviewPanel();
        else base.HandleEscape();
    }

    // ---- what is chosen

    void Focus(Item.Slot? slot, Item? item)
    {
        bool isOtherBag = slot != focusedSlot;
        (focusedSlot, focusedItem) = (slot, item);
        ShowItems();
        if (isOtherBag) view.inventory.ScrollToTop();
    }

    /// <summary>The items as they are now, and what the chosen one would change.</summary>
    void ShowItems()
    {
        gameManager.itemManager.heroProfileInventoryEquipmentRebuiltRequired = gameManager.itemManager.heroProfileInventoryInventoryRebuiltRequired = false;
        var compared = focusedItem ?? WornInFocus;
        var fitting = focusedItem == null ? null : player.EquipItemTemporarily(focusedItem);
        uint[] activeSets = fitting?.setBonusIds ?? player.currentSetBonusIds;
        var bag = Inventory.GetItems(player, focusedSlot ?? Item.Slot.Count).OrderByDescending(item => item == advisedAmulet).ThenByDescending(item => item);
        view.equipment.ShowItems(player, focusedSlot, activeSets);
        view.inventory.Show([.. bag], focusedItem, activeSets);
        view.Compare(player, focusedSlot, compared, fitting);
    }

    public void OnItemTapped(Item item)
    {
        if (item != focusedItem) Trigger(Inventory_SelectItem);
        Focus(focusedSlot, item == focusedItem ? null : item);
    }

    public void OnSlotTapped(Item.Slot slot)
    {
        bool isSame = slot == focusedSlot, isEmpty = player.GetEquippedItemForSlot(slot) == null;
        if (isEmpty) PlayClick();
        else if (!isSame) Trigger(Inventory_SelectItem);
        Focus(isSame ? null : slot, null);
    }

    /// <summary>Nothing is chosen any more, so that the advisor can point at the first item. An amulet that he tells of is that one.</summary>
    public void ShowWholeBag()
    {
        view.inventory.ScrollToTop();
        MarkAdvisedAmulet();
        Focus(null, null);
    }

    public bool IsWorn(Item item) => player.IsEquipped(item);

    public void OnTouched() => gameManager.audioManager.PlaySelectItem();

    // ---- putting on and taking off

    public void OnEquipButton()
    {
        Trigger(Inventory_EquipItem);
        if (focusedItem != null) Equip(focusedItem);
    }

    /// <summary>It stands where the other button was: the second of two quick clicks isn't meant for it.</summary>
    public void OnUnequipButton()
    {
        if (WornInFocus is { } worn && gameManager.stage.time.Now - wornSince > DoubleClick) Unequip(worn);
    }

    /// <summary>The bag goes on showing the items of a chosen slot.</summary>
    public void Equip(Item item)
    {
        if (!Inventory.Equip(player, item)) return;
        gameManager.audioManager.PlayEquipItem();
        Focus(focusedSlot, focusedItem == item || focusedSlot == null ? null : focusedItem);
        view.equipment.slots[(int)item.slot].worn.Arrive();
        wornSince = gameManager.stage.time.Now;
    }

    public void Unequip(Item item)
    {
        if (!Inventory.Unequip(player, item)) return;
        gameManager.audioManager.PlayEquipItem();
        bool isOtherSlot = focusedSlot != null && focusedSlot != item.slot;
        Focus(isOtherSlot ? null : focusedSlot, isOtherSlot ? null : focusedItem);
    }

    // ---- selling

    public void OnSellButton()
    {
        if (focusedItem != null) view.sell.Open(player, focusedItem);
        else view.sell.Open(player, focusedSlot ?? Item.Slot.Count);
        gameManager.audioManager.PlayTabOpen();
    }

    public void OnSellItemButton(List<Item> items)
    {
        if (!view.sell.IsOpen || !Inventory.Sell(player, items)) return;
        view.sell.Close();
        gameManager.audioManager.PlayPayGetGold();
        Focus(focusedSlot, null);
    }

    public void OnExitSellItemConfirmationPanelButton()
    {
        view.sell.Close();
        gameManager.audioManager.PlayTabClose();
    }

    // ---- what ultimates and bonuses there are

    /// <summary>Opens on that of the chosen item, of the place, of the other place, or on the first that there is.</summary>
    public void OnUltimatesPreviewButton(int index)
    {
        Trigger(Inventory_Ultimate);
        Item.Ultimate[] candidates =
        [
            (int?)focusedItem?.slot == (int)Item.Slot.Ring + index ? focusedItem.ultimate : Item.Ultimate.None,
            player.ultimates[index], player.ultimates[1 - index], Item.Ultimate.Reflection,
        ];
        view.preview.Open(player, candidates.First(ultimate => ultimate != Item.Ultimate.None));
        gameManager.audioManager.PlayTabOpen();
    }

    public void OnItemBonusPreviewButton(int index)
    {
        Trigger(Inventory_RewardBonus);
        var type = (focusedItem?.slot == Item.Slot.Amulet ? focusedItem.rewardBonus : player.rewardBonus)[index].type;
        view.preview.Open(player, type == Item.RewardBonusType.None ? Item.RewardBonusType.XpVp : type);
        gameManager.audioManager.PlayTabOpen();
    }

    public void OnExitBonusesUltimatesPreviewPanel()
    {
        view.preview.Close();
        gameManager.audioManager.PlayTabClose();
    }

    public void OnSetBonusTooltip() => Trigger(Inventory_SetBonus);

    /// <summary>Developers try on the next head with the first element, and the next skin with the others. It shows at the next visit.</summary>
    void OnElementButton(int element)
    {
        if (element > 0)
        {
            player.currentSkin.id = (player.currentSkin.id + 1) % ((uint)Skin.SkinDescs.Length + 1);
            return;
        }
        player.heroHead = (player.heroHead + 1) % Hero.HeadVariationCount;
        if (player.heroHead == 0) player.heroRace = (Hero.Race)(((int)player.heroRace + 1) % (int)Hero.Race.Count);
    }
}
