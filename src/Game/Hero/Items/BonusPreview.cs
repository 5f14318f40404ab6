/*
 * Shows a row of bonus icons with the details of one of them above. Each Open overload fills the
 * row for its kind, shows the given bonus and then opens the panel. A press on an icon goes
 * through the same Show methods, which end in one that sets title, description and picture.
 */
namespace Quenmara;

/// <summary>All ultimates, or all bonuses on rewards: what each does, and the level from which it is found.</summary>
public sealed class BonusPreview : ViewPanel
{
    readonly LanguageManager texts;
    readonly Action clicked;
    readonly Label title, description;
    readonly Image icon;
    readonly Row icons;

    public BonusPreview(LanguageManager texts, Action clicked, Action exit)
    {
        (this.texts, this.clicked) = (texts, clicked);
        var panel = new TitledPanel(new(360, 250, 1200, 600), 720)
        {
            Content =
            [
                new Button { Look = Theme.CloseButton, Place = new(1130, -40, 100, 100), Pressed = exit },
                new Image("Kit/Inset") { Slice = Slice.All(32), Place = new(60, 90, 1080, 260) },
                icon = new() { Place = new(90, 120, 200, 200) },
                description = new() { Style = Theme.Body(36), Lines = 5, Place = new(330, 110, 780, 220) },
                icons = new() { Place = new(40, 380, 1120, 170), Along = Along.Middle, Gap = 8 },
            ],
        };
        title = panel.title;
        Content = [panel];
    }

    /// <summary>Opens on one of them.</summary>
    public void Open(Player player, Item.Ultimate ultimate)
    {
        // Value 0 is left out: a Count of 5 gives 1 to 4. The levels have no entry for 0 either,
        // so ultimate 3 reads UltimateReq[2], while its texts are read at index 3.
        icons.Children =
        [
            .. Enumerable.Range(1, (int)Item.Ultimate.Count - 1).Select(i => (Item.Ultimate)i).Select(each => new BonusIcon(
                texts, player, Item.GetPicture(each), ItemManager.UltimateReq[(int)each - 1], player.ultimates.Contains(each), () => Show(each))),
        ];
        Show(ultimate);
        Open();
    }

    /// <summary>Opens on one of them.</summary>
    public void Open(Player player, Item.RewardBonusType type)
    {
        // Built anew on each opening, because an icon takes the hero's level and bonuses only when
        // it is made. One entry of the type in player.rewardBonus is enough to count as held.
        icons.Children =
        [
            .. Enumerable.Range(1, (int)Item.RewardBonusType.Count - 1).Select(i => (Item.RewardBonusType)i).Select(each => new BonusIcon(
                texts, player, Item.GetPicture(each), ItemManager.RewardBonusReq[(int)each - 1], player.rewardBonus.Any(bonus => bonus.type == each), () => Show(each))),
        ];
        Show(type);
        Open();
    }

    void Show(Item.Ultimate ultimate) => Show(texts.ultimateNames[(int)ultimate], texts.ultimateDescriptions[(int)ultimate], Item.GetPicture(ultimate));

    void Show(Item.RewardBonusType type) => Show(texts.itemBonusNames[(int)type], texts.itemBonusDescriptions[(int)type], Item.GetPicture(type));

    void Show(string name, string text, string pictureName)
    {
        title.Text = name;
        description.Text = text;
        icon.PictureName = pictureName;
        // Runs on opening too, not just on a press, since Open also comes through here.
        clicked();
    }
}
