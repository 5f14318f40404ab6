/*
 * Builds the story screen's panels once, lays them over the map and ties their buttons to the
 * Story's methods, so that the panels decide nothing about the game themselves. The closing
 * actions of the panels lead to the same HandleEscape.
 */
namespace Quenmara;

/// <summary>All that the story screen shows over its map.</summary>
public sealed class StoryPanels : Node
{
    public readonly StoryBar bar;
    public readonly StoryCombatPanel combatPanel;
    public readonly StoryChestPanel storyChestPanel;
    public readonly BackpackPanel backpackPanel;
    public readonly StoryNotePanel notePanel;
    public readonly SkipRiftPanel skipRiftPanel;
    public readonly MessageBox messageBox;

    public StoryPanels(Story story, GameManager game, WorldLayer land)
    {
        Size = Stage.Size;
        // Later children lie above earlier ones, so the message box comes last.
        Children =
        [
            bar = new(game.languageManager, story.OnBackpackButton, story.OnForceSkipRiftButton),
            combatPanel = new(game, story.OnExtraRewardButton, story.OnCombatButton, story.HandleEscape),
            storyChestPanel = new(game.rules, land, story.OnChestPanelCollectRewardButton, story.HandleEscape),
            backpackPanel = new(game.languageManager, story.HandleEscape),
            notePanel = new(game, land, story.HandleEscape),
            skipRiftPanel = new(game.languageManager, land, story.OnSkipRiftButton, story.HandleEscape),
            messageBox = new() { Piles = true },
        ];
    }

    /// <summary>Closes whatever lies over the map.</summary>
    public void Close()
    {
        // Goes by type: a child that is no ViewPanel is passed over, and a closed panel gets no
        // second Close.
        foreach (var panel in Children.OfType<ViewPanel>()) if (panel.IsOpen) panel.Close();
    }

    /// <summary>What the hero takes flies to where it will be from now on.</summary>
    public void Take(Image loot, Node counter)
    {
        // The loot hangs in its tile's node, which is destroyed once it has vanished. Moved here
        // first, the image outlives that node and can finish its flight.
        loot.MoveTo(this);
        loot.FlyTo(counter, loot.Destroy);
    }
}
