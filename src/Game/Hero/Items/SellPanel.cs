/*
 * Shows what is to be sold and for how much, and leaves the sale to the callback. Both public Open
 * methods set their own texts and end in the private one, which keeps the list, adds up the value
 * and opens the panel. The gold button passes that list on; the screen then sells and closes the
 * panel.
 */
namespace Quenmara;

/// <summary>Asks before items are sold. It sells those that it was opened with, whatever happens meanwhile.</summary>
public sealed class SellPanel : ViewPanel
{
    readonly LanguageManager texts;
    readonly Label sellPanelTitle, sellAllConfirmation, sellItemValue;
    readonly DisplayableItem itemToBeSoldPreview;
    /// <summary>
    /// The gold button reads this field when it is pressed, not when it is built, so it gets the
    /// list of the latest Open.
    /// </summary>
    List<Item> items = [];

    public SellPanel(LanguageManager texts, Action<List<Item>> sell, Action exit)
    {
        this.texts = texts;
        var panel = new TitledPanel(new(560, 290, 800, 500), 560)
        {
            Content =
            [
                new Button { Look = Theme.CloseButton, Place = new(730, -40, 100, 100), Pressed = exit },
                itemToBeSoldPreview = new(180) { Position = new(310, 80) },
                sellAllConfirmation = new() { Style = Theme.Body(36), Align = TextAlign.Middle, Lines = 4, Place = new(70, 80, 660, 180) },
                sellItemValue = new() { Style = Theme.Body(38) with { Font = Font.Black }, Align = TextAlign.Middle, Lines = 1, Place = new(70, 276, 660, 56) },
                new Button
                {
                    Look = Theme.GoldButton, Place = new(260, 350, 280, 100), Pressed = () => sell(items),
                    Children = [new Label(texts.sellItemButtonText) { Style = Theme.Outlined(46), Lines = 1 }],
                },
            ],
        };
        sellPanelTitle = panel.title;
        Content = [panel];
    }

    public void Open(Player player, Item item)
    {
        sellPanelTitle.Text = texts.sellItemTitle;
        itemToBeSoldPreview.UpdateDisplayableItem(item);
        Open(player, [item], isOne: true);
    }

    /// <summary>All items of a slot, or all that there are with slot Count.</summary>
    public void Open(Player player, Item.Slot slot)
    {
        sellPanelTitle.Text = texts.sellAllTitle;
        // Count is a valid index here, so the texts need one entry after those of the slots, for
        // the whole bag.
        sellAllConfirmation.Text = texts.sellAllConfirmation[(int)slot];
        Open(player, Inventory.GetItems(player, slot), isOne: false);
    }

    void Open(Player player, List<Item> items, bool isOne)
    {
        this.items = items;
        // Preview and question take up the same area, so only one of them may be active.
        itemToBeSoldPreview.Active = isOne;
        sellAllConfirmation.Active = !isOne;
        uint value = (uint)items.Sum(item => Gold.GetItemSellValue(player, item));
        string gold = ResourceManager.GetIconNameForResource(PlayerWorld.ResourceType.Gold);
        sellItemValue.Text = $"{texts.sellItemValue}:  {NumberUtil.NumberWithShortendEncoding(value, false)}{gold}";
        // The inherited Open comes last, when texts and list are set.
        Open();
    }
}
