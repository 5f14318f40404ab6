/*
 * Runs the gem page of the hero: it holds what is chosen, passes it to the circle, the worn slots,
 * the bag and the details, and opens the panel for the final decision. A choice leads through
 * Focus to ShowAll, which redraws everything from the player's data. Inserting, removing and
 * merging go through Begin, which remembers the subject and clears the choice, and then through a
 * button of the panel to GemWorkshop. Removals and merges also wait for the payment to be played,
 * which OnShowing watches for.
 */
namespace Quenmara;

using static AdvisorManager.AdviceTrigger;

/// <summary>The hero's gems: put into items, taken out again, and merged to better ones.</summary>
public sealed class HeroProfileGems : HeroProfileBase
{
    /// <summary>
    /// Slot.Count itself is left out, as the range starts at 0. The order makes the index in
    /// equipmentPanel equal to the slot's number.
    /// </summary>
    static readonly Item.Slot[] slots = [.. Enumerable.Range(0, (int)Item.Slot.Count).Select(slot => (Item.Slot)slot)];

    GemCircle circle = null!;
    GemDetails details = null!;
    GemItems bag = null!;
    GemPanel panel = null!;
    Node blockingPanel = null!;
    Button cancelFocusTrigger = null!;

    /// <summary>What is chosen: a level of loose gems, 0 for none, or an item.</summary>
    uint focusedGem;
    /// <summary>
    /// At most one of the two is set: callers of Focus pass a gem level, an item or neither.
    /// </summary>
    Item? focusedItem;

    /// <summary>What the open panel is about.</summary>
    uint currentGem;
    /// <summary>
    /// Null for a merge, which is how OnGoldGone tells it from a removal.
    /// </summary>
    Item? currentItem;
    /// <summary>
    /// True from a successful payment until its animation has ended. Meanwhile the panel can't be
    /// closed by the player or used to pay again.
    /// </summary>
    bool isPaying;

    /// <summary>Something is to be picked that goes with what is chosen.</summary>
    public bool IsChoosing { get; private set; }

    public IReadOnlyList<GemDraggable> gems => circle.gems;
    public Button insertGem => details.insertButton;
    public IReadOnlyList<Button> gemElements => panel.gemElements;

    /// <summary>The worn items, by <see cref="Item.Slot"/>.</summary>
    public GemEquipmentSlot[] equipmentPanel { get; private set; } = [];

    protected override Node BuildContent() => new()
    {
        Size = Stage.Size,
        Children =
        [
            cancelFocusTrigger = new() { Place = TabbedPanel.UsualPlace, Pressed = OnCancelFocus },
            circle = new(this),
            new Image("Kit/Inset") { Slice = Slice.All(32), Place = new(716, 232, 1128, 186) },
            new Row { Place = new(730, 250, 1100, GemEquipmentSlot.Side), Gap = 10, Children = equipmentPanel = [.. slots.Select(slot => new GemEquipmentSlot(this, slot))] },
            details = new(this, texts),
            bag = new(this),
            blockingPanel = new Clipped
            {
                Place = new(62, 216, 1796, 832), Corner = 14,
                Children =
                [
                    new Blocker { Colour = Theme.Veil }, new Image("UI/Padlock") { Place = new(808, 196, 180, 180) },
                    new Label(string.Format(texts.gemsPanelBlocked, Generator.GemReq[0]))
                    {
                        Style = Theme.Outlined(56), Align = TextAlign.Middle, Lines = 3, Place = new(298, 386, 1200, 240),
                    },
                ],
            },
            panel = new(this, texts),
        ],
    };

    /// <summary>
    /// Used by the worn slots and the bag alike, so both follow the same rules: an item without
    /// sockets can't be carried, and nothing can while a second pick is awaited.
    /// </summary>
    public DraggableItem CreateItem(float size) => new(size)
    {
        Tapped = OnItemTapped, IsPortable = item => !IsChoosing && item.socketCount > 0,
    };

    public override void LoadScene()
    {
        base.LoadScene();
        blockingPanel.Active = !GemWorkshop.IsOpen(player);
        isPaying = false;
        // Drops a choice left from the last visit and draws everything through ShowAll, so the
        // player must be available by now.
        Focus(0, null);
        bag.ScrollToStart();
    }

    public override void UnloadScene()
    {
        if (gameManager.IsPlayerLoaded) player.newElement.OnHeroProfileGemsExit();
        base.UnloadScene();
    }

    public override void OnSceneDisable() => panel.Hide();

    /// <summary>
    /// Goes back one step at a time: first the pending pick, then the open panel, then the page.
    /// During a payment nothing happens, so the animation runs to its end.
    /// </summary>
    public override void HandleEscape()
    {
        if (IsChoosing) OnCancelFocus();
        else if (!panel.IsOpen) base.HandleEscape();
        else if (!isPaying) OnExitConfirmationPanelButton();
    }

    protected override void OnShowing()
    {
        base.OnShowing();
        // Either flag leads to a full redraw, and ShowAll clears both, so one change isn't drawn
        // twice.
        if (gameManager.itemManager.heroProfileGemsEquipmentRebuiltRequired || gameManager.itemManager.heroProfileGemsInventoryRebuiltRequired) ShowAll();
        if (isPaying && !panel.IsPaying) OnGoldGone();
    }

    /// <summary>What was paid for closes by itself.</summary>
    void OnGoldGone()
    {
        isPaying = false;
        panel.Close();
        // The list starts with level 1 at index 0, so the old level used as an index gives the
        // next level. After merging level 3, gems[3] is level 4, the gem that was made.
        if (currentItem == null) gems[(int)currentGem].Jump();
        else ShowChanged(currentItem);
    }

    /// <summary>The player sees where the gem has gone, or where it was.</summary>
    void ShowChanged(Item item) => equipmentPanel.FirstOrDefault(slot => slot.worn.Active && slot.worn.item == item)?.worn.Jump();

    // ---- what is chosen

    void Focus(uint gem, Item? item, bool isChoosing = false)
    {
        (focusedGem, focusedItem, IsChoosing) = (gem, item, isChoosing);
        cancelFocusTrigger.Active = isChoosing;
        ShowAll();
    }

    void ShowAll()
    {
        // Cleared before drawing, as this redraw covers both the equipment and the bag.
        gameManager.itemManager.heroProfileGemsEquipmentRebuiltRequired = gameManager.itemManager.heroProfileGemsInventoryRebuiltRequired = false;
        // The side that can complete the choice blinks: loose gems when an item waits, worn items
        // when a gem does.
        circle.Show(player, focusedGem, blinks: IsChoosing && focusedItem != null);
        foreach (var slot in equipmentPanel) slot.Show(player, focusedItem, blinks: IsChoosing && focusedGem > 0);
        bag.Show([.. GemWorkshop.GetItemsWithGems(player)], focusedItem);
        if (focusedGem > 0) details.ShowGem(player, focusedGem, IsChoosing);
        else if (focusedItem != null) details.ShowItem(player, focusedItem, IsChoosing);
        else details.ShowNothing(isLocked: !GemWorkshop.IsOpen(player));
    }

    public void OnGemTouched() => gameManager.audioManager.PlaySelectInsertGem();

    public void OnGemTapped(uint level)
    {
        if (IsChoosing)
        {
            // An item is waiting and this level has a gem, so the tap completes the pair. Any
            // other tap on a gem, such as one on a level with none left, cancels.
            if (focusedItem != null && player.gems[level - 1] > 0) OnInsertGem(level, focusedItem);
            else OnCancelFocus();
            return;
        }
        // A second tap on the same level takes the choice back.
        if (level == focusedGem)
        {
            Focus(0, null);
            return;
        }
        Trigger(Gems_SelectGem);
        OnGemSeen(level);
        Focus(level, null);
    }

    public void OnGemSeen(uint level)
    {
        // The level is removed only if it was marked as new, as taps and pick-ups both come here,
        // even repeatedly.
        if (player.newElement.gemLevels.Contains((byte)level)) player.newElement.RemoveGem(level);
    }

    void OnItemTapped(Item item)
    {
        if (IsChoosing)
        {
            // Items in the bag can be chosen for their gems, but a gem goes only into an item that
            // is worn and has an empty socket. Anything else cancels the choice.
            if (focusedGem > 0 && player.IsEquipped(item) && item.HasAnyEmptySocket())
            {
                Trigger(Gems_SelectItem);
                OnInsertGem(focusedGem, item);
            }
            else OnCancelFocus();
            return;
        }
        if (item.socketCount == 0) return;
        // Tapping the chosen item again clears the choice, and then no sound follows.
        Focus(0, item == focusedItem ? null : item);
        if (focusedItem != null) gameManager.audioManager.PlaySelectItem();
    }

    public void OnInsertButton()
    {
        Trigger(Gems_InsertGem);
        Focus(focusedGem, focusedItem, isChoosing: true);
        PlayClick();
    }

    public void OnCancelFocus()
    {
        // Does nothing outside a pending pick, so an ordinary choice isn't lost through this path.
        if (!IsChoosing) return;
        Focus(0, null);
        PlayClick();
    }

    public void OnUpgradeButton() => OnUpgradeGem(focusedGem);

    /// <summary>
    /// The button is switched on only by ShowItem, so an item is chosen whenever it can be pressed.
    /// </summary>
    public void OnRemoveButton() => OnRemoveGem(focusedItem!);

    // ---- the panel

    public void OnInsertGem(uint level, Item item)
    {
        Begin(level, item);
        panel.OpenToInsert(level);
    }

    public void OnRemoveGem(Item item)
    {
        Begin(0, item);
        panel.OpenToRemove(player, item);
    }

    public void OnUpgradeGem(uint level)
    {
        Begin(level, null);
        panel.OpenToUpgrade(player, level);
    }

    void Begin(uint level, Item? item)
    {
        (currentGem, currentItem) = (level, item);
        // Clears the choice only after the subject has been stored, since the panel's buttons act
        // on currentGem and currentItem.
        Focus(0, null);
        gameManager.audioManager.PlayTabOpen();
    }

    public void OnExitConfirmationPanelButton()
    {
        if (isPaying) return;
        panel.Close();
        gameManager.audioManager.PlayTabClose();
    }

    public void OnElementChooserButton(Element.ElementType element)
    {
        // The insertion happens inside this condition. If the panel is closed or the workshop
        // refuses, the method ends with nothing drawn or closed.
        if (!panel.IsOpen || !GemWorkshop.InsertGem(player, currentItem!, currentGem, element)) return;
        Trigger(Gems_SelectElement);
        panel.Close();
        gameManager.audioManager.PlaySelectInsertGem();
        ShowAll();
        // Comes after ShowAll, so the slot already shows the new gem when the item jumps.
        ShowChanged(currentItem!);
    }

    public void OnGemToRemoveChooserButton(int socketId)
    {
        // The order matters: RemoveGem changes the player's data, so it is reached only when no
        // payment runs and the panel is open. This stops a second press from removing another gem.
        if (isPaying || !panel.IsOpen || !GemWorkshop.RemoveGem(player, currentItem!, (uint)socketId)) return;
        gameManager.audioManager.PlaySelectInsertGem();
        OnPaid();
    }

    public void OnUpgradeGemButton()
    {
        if (isPaying || !panel.IsOpen || !GemWorkshop.UpgradeGem(player, currentGem)) return;
        gameManager.audioManager.PlaySelectUpgradeGem();
        OnPaid();
    }

    void OnPaid()
    {
        isPaying = true;
        // The workshop has already taken the gold, so the bar can run down to the new amount. The
        // page behind is redrawn at once, while the panel stays open until OnShowing sees the end.
        panel.Pay(player);
        gameManager.audioManager.PlayPayGetGold();
        ShowAll();
    }
}
