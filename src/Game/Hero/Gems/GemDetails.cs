/*
 * Shows the chosen gem level or item beside the buttons that act on it. The screen calls one of
 * ShowNothing, ShowGem and ShowItem at each refresh. All three go through Show first, which
 * switches every optional part off, and then switch on just what their case needs, so nothing is
 * left over from the previous choice. While the screen waits for a second pick, OfferToCancel
 * replaces the usual buttons with a way back.
 */
namespace Quenmara;

/// <summary>The chosen gem or item, and what can be done with it.</summary>
public sealed class GemDetails : Node
{
    readonly LanguageManager texts;
    readonly Image gem;
    readonly DisplayableItem item;
    readonly Label name, description, insertText, upgradeText, removeText;
    readonly Row steps;
    readonly Node glass;

    /// <summary>
    /// Made in the constructor and from then on only switched on or off, so references handed out
    /// by the screen remain valid.
    /// </summary>
    public readonly Button insertButton, upgradeButton, removeButton, cancelButton;

    public GemDetails(HeroProfileGems screen, LanguageManager texts)
    {
        this.texts = texts;
        Place = new(712, 430, 1136, 420);
        Children =
        [
            new Image("Kit/PanelPlain") { Slice = Slice.All(32), Fills = true },
            new Clipped
            {
                Place = new(20, 19, 1096, 378), Corner = 14,
                Children = [new Image("Hero/GemPanel") { Fills = true }, new Image("Cards/Rays") { Place = new(-76, -89, 560, 560), Alpha = 0.55f }],
            },
            gem = new() { Place = new(112, 70, 224, 224) },
            item = new(200) { Position = new(124, 82) },
            name = new() { Style = Theme.Outlined(42), Align = TextAlign.Middle, Lines = 1, Place = new(44, 306, 360, 58) },
            description = new() { Style = Theme.Outlined(42), Lines = 1, Place = new(424, 46, 664, 60) },
            glass = new()
            {
                Place = new(424, 122, 664, 130),
                Children = [new Image("Kit/Glass") { Slice = Slice.All(32), Fills = true }, steps = new() { Place = new(20, 0, 624, 130), Gap = 4 }],
            },
            new Row
            {
                Place = new(424, 278, 664, 100), Gap = 16,
                Children =
                [
                    insertButton = Pill(Theme.GoldButton, insertText = Caption(texts.heroProfileGemsInsertButtonText), screen.OnInsertButton),
                    upgradeButton = Pill(Theme.BlueButton, upgradeText = Caption(texts.heroProfileGemsUpgradeButtonText), screen.OnUpgradeButton),
                    removeButton = Pill(Theme.BlueButton, removeText = Caption(texts.heroProfileGemsRemoveButtonText), screen.OnRemoveButton),
                    cancelButton = Pill(Theme.RedButton, Caption(texts.heroProfileGemsCancelButtonText), screen.OnCancelFocus),
                ],
            },
        ];
    }

    static Label Caption(string text) => new(text) { Style = Theme.Outlined(46), Lines = 1 };

    static Button Pill(ButtonLook look, Label text, Action pressed) => new() { Look = look, Size = new(324, 100), Padding = new(16, 0), Pressed = pressed, Children = [text] };

    static Image Picture(string pictureName, float size = 100) => new(pictureName) { Size = new(size) };

    /// <summary>What is picked first shows here; while gems are locked there is nothing to pick.</summary>
    public void ShowNothing(bool isLocked)
    {
        Show("", isLocked ? "" : texts.heroProfileGemsPickAGem);
        gem.PictureName = "UI/Gem";
        gem.Active = !isLocked;
        // Moves the text to half height, as no steps or buttons stand below it: a label 60 high in
        // this panel of 420 goes to (420 - 60) / 2 = 180. Show puts it back to 46 for the other
        // views.
        description.Y = (Height - description.Height) / 2;
    }

    /// <summary>
    /// Expects a level from 1 to Player.GemLevelCount. Level 0 means that no gem is chosen and has
    /// no entry in player.gems, where level 1 lies at index 0.
    /// </summary>
    public void ShowGem(Player player, uint level, bool isChoosing)
    {
        uint count = player.gems[level - 1];
        bool isHighest = level == Player.GemLevelCount;
        string boost = string.Format(texts.heroProfileGemsLevelDescription, Player.GetGemBoost(level));
        Show($"{texts.heroProfileLevelRequirement} {level}", isChoosing ? texts.heroProfileGemsPickAnItem : boost);
        gem.PictureName = Gem.GetPicture(level);
        gem.Active = true;
        // The highest level has no next one, so the steps stay hidden and no picture is asked for
        // level + 1.
        glass.Active = !isHighest;
        if (!isHighest)
        {
            // One picture for each gem that a merge uses up, then the arrow and the result. With 2
            // gems at hand, places 0 and 1 are drawn fully and the rest at 0.4.
            steps.Children =
            [
                .. Enumerable.Range(0, (int)Player.GemsNeededForUpgrade).Select(place => new Image(Gem.GetPicture(level)) { Size = new(100), Alpha = place < count ? 1 : 0.4f }),
                new Node { Width = 12 }, Picture("Kit/ArrowRight", 84),
                new Node { Size = new(114), Children = [Picture(Gem.GetPicture(level + 1), 114), new Label("1") { Style = Theme.Outlined(34), Position = new(90, 68) }] },
            ];
        }
        if (isChoosing) OfferToCancel();
        // With no loose gem of this level there is nothing to insert or merge, so the buttons that
        // Show switched off stay off. While choosing, OfferToCancel has already set them.
        if (isChoosing || count == 0) return;
        insertButton.Active = true;
        // Inserting needs a worn item with a free socket. Without one the button is still seen,
        // but can't be used.
        GameObjectUtil.SetButtonInteractableWithInnerText(player.GetEquippedItemWithFreeSocket() != null, insertButton, insertText, colorReverted: false);
        upgradeButton.Active = !isHighest;
        upgradeText.Alpha = count >= Player.GemsNeededForUpgrade ? 1 : 0.5f; // it opens all the same, and tells what is missing
    }

    /// <summary>
    /// Expects an item that is really there. The caller handles the case of no item through
    /// ShowNothing.
    /// </summary>
    public void ShowItem(Player player, Item shown, bool isChoosing)
    {
        Show($"{texts.heroProfileLevelRequirement} {shown.level}", isChoosing ? texts.heroProfileGemsPickAGem : texts.itemSlots[(int)shown.slot]);
        item.UpdateDisplayableItem(shown);
        item.Active = glass.Active = true;
        // Describe yields two nodes for each socket, a picture and a label, so an item with 2
        // sockets gives the row 4 children.
        steps.Children = [.. shown.Sockets.SelectMany(Describe)];
        if (isChoosing) OfferToCancel();
        if (isChoosing) return;
        // Both buttons appear for any item, and the checks below decide which of them can be used.
        // Upgrading stays hidden, since it concerns loose gems.
        insertButton.Active = removeButton.Active = true;
        bool hasGem = player.gems.Sum() > 0;
        // Takes both a loose gem of some level and an empty socket; either one alone leads
        // nowhere.
        GameObjectUtil.SetButtonInteractableWithInnerText(hasGem && shown.HasAnyEmptySocket(), insertButton, insertText, colorReverted: false);
        GameObjectUtil.SetButtonInteractableWithInnerText(shown.HasAnyGem(), removeButton, removeText, colorReverted: false);
    }

    /// <summary>The button that was pressed stays where it was, so that a quick second click doesn't take it back.</summary>
    void OfferToCancel()
    {
        // The insert button stays visible but is disabled, and the cancel button joins it. Show
        // has run before this, so the upgrade and remove buttons are already off.
        insertButton.Active = cancelButton.Active = true;
        GameObjectUtil.SetButtonInteractableWithInnerText(false, insertButton, insertText, colorReverted: false);
    }

    static IEnumerable<Node> Describe(Gem gem)
    {
        bool isEmpty = gem.level == 0;
        yield return Picture(gem.GetPicture(), isEmpty ? 70 : 100);
        // An empty socket gets an empty label of the same width of 120, which keeps the spacing of
        // the sockets even.
        yield return new Label(isEmpty ? "" : $"+{Player.GetGemBoost(gem.level)}%") { Style = Theme.Outlined(36), Lines = 1, Width = 120 };
    }

    void Show(string newName, string newDescription)
    {
        name.Text = newName;
        description.Text = newDescription;
        description.Y = 46;
        // Everything optional goes off here, so a caller must switch its parts on after this call
        // and not before.
        gem.Active = item.Active = glass.Active = insertButton.Active = upgradeButton.Active = removeButton.Active = cancelButton.Active = false;
    }
}
