/*
 * Lays out a dialog with a view of the chest's tile above two reward buttons. Show fills the
 * buttons from the chest and opens the dialog; a press hands the button's index, 0 or 1, to the
 * callback given at construction. The press changes nothing in here, so locking the buttons
 * through Disable is left to the caller.
 */
namespace Quenmara;

/// <summary>Offers two rewards, of which the player takes one.</summary>
public sealed class StoryChestPanel : ViewPanel
{
    public readonly Button[] storyChestRewardButton;

    readonly GameRules rules;
    readonly StoryWindow window;
    /// <summary>
    /// Icon, value and button with the same index belong together. These are filled before the
    /// constructor's body runs, so CreateButton can already put them into its buttons.
    /// </summary>
    readonly Image[] storyChestRewardIcon = [new() { Floats = true, Place = new(54, 53, 154, 154) }, new() { Floats = true, Place = new(54, 53, 154, 154) }];
    readonly Label[] storyChestRewardValue = [Value(), Value()];

    public StoryChestPanel(GameRules rules, WorldLayer land, Action<int> onReward, Action onExit)
    {
        this.rules = rules;
        var texts = rules.languageManager;
        Content =
        [
            Theme.Panel(new(400, 112, 1120, 888)),
            window = new(land, new(456, 174, 1008, 380), 300),
            Theme.TitlePlate(new(660, 50, 600, 124)),
            new Label(texts.storyChestTitle) { Style = Theme.Outlined(62), Align = TextAlign.Middle, Lines = 1, Place = new(740, 62, 440, 88) },
            new Button { Look = Theme.CloseButton, Place = new(1444, 78, 108, 108), Pressed = onExit },
            new Label(texts.storyChestChooseReward) { Style = Theme.Outlined(48), Align = TextAlign.Middle, Lines = 1, Place = new(480, 574, 960, 72) },
            new Row { Place = new(452, 658, 1016, 280), Along = Along.Apart, Children = storyChestRewardButton = [CreateButton(0, onReward), CreateButton(1, onReward)] },
            new Label(texts.storyChestOr) { Style = Theme.Body(46) with { Font = Font.Black }, Align = TextAlign.Middle, Lines = 1, Place = new(898, 760, 124, 64) },
        ];
    }

    /// <summary>
    /// Static because a field initializer calls it, where no instance method can be used.
    /// </summary>
    static Label Value() => new() { Floats = true, Style = Theme.Outlined(78), Align = TextAlign.Middle, Lines = 1, Place = new(246, 85, 180, 100) };

    Button CreateButton(int rewardIndex, Action<int> onReward) => new()
    {
        Look = Theme.LargeGoldButton, Size = new(444, 280), Pressed = () => onReward(rewardIndex),
        Children = [new Image("Kit/IconPlate") { Floats = true, Place = new(26, 27, 210, 210) }, storyChestRewardIcon[rewardIndex], storyChestRewardValue[rewardIndex]],
    };

    /// <summary>
    /// The tile must carry a StoryTileChest, or the cast or the access after it throws. There are
    /// places for two rewards; a third would run past the arrays.
    /// </summary>
    public void Show(StoryTile tile)
    {
        window.Show(tile, "Story/Chest");
        foreach (var (i, reward) in ((StoryTileChest)tile.storyTileExtension!).rewards.Index())
        {
            // The same buttons serve one chest after another, and Disable may have locked them for
            // the last one.
            storyChestRewardButton[i].Enabled = true;
            storyChestRewardIcon[i].PictureName = reward.GetIconSprite();
            storyChestRewardValue[i].Text = reward.GetRewardValueString(rules);
        }
        Open();
    }

    /// <summary>One press has decided; nobody takes both.</summary>
    public void Disable()
    {
        foreach (var button in storyChestRewardButton) button.Enabled = false;
    }
}
