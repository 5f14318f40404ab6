/*
 * Works the developer's player screen: creating a player, loading it by its user id and giving it
 * a parent by code. The constructor opens the hub and then the screen, so a test starts with the
 * screen showing. Input goes in by setting field texts and pressing buttons by their caption, and
 * results are read from the fields and from the player.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class PlayerMgmtTests : GameTest
{
    PlayerMgmt Screen => game.gameSceneManager.playerMgmt;

    /// <summary>
    /// Found anew at each use and told apart by position: 0 takes the new name, 2 the user id to
    /// load, 4 the parent's code.
    /// </summary>
    TextField[] Fields => [.. Screen.FindAll<TextField>()];

    public PlayerMgmtTests() : base(new GameSettings { IsEditor = true })
    {
        OpenHub();
        game.gameSceneManager.LoadScene(GameSceneManager.SceneType.PlayerMgmt);
        WaitFor(Screen);
    }

    [Fact]
    public void A_developer_makes_a_player_and_gives_it_a_parent()
    {
        var (parentId, parentCode) = (game.player.heroId, game.player.code);
        Fields[0].Text = "Ada";
        Press("Create player");
        Frames(2);
        Assert.Equal("#Ada", Fields[2].Text);

        Press("Load player");
        Frames(3);
        Assert.Equal("#Ada", game.player.userId);
        Assert.NotEqual(parentId, game.player.heroId);

        Fields[4].Text = game.player.code.ToLowerInvariant(); // nobody is their own parent
        Press(PlayerParent.SetParentButtonInitial);
        Assert.Equal("", Fields[4].Text);

        Fields[4].Text = parentCode.ToLowerInvariant();
        Press(PlayerParent.SetParentButtonInitial);
        Frames(2);
        // The first press turns the code into the parent's id and more text; the confirming press
        // sets the parent.
        Assert.StartsWith($"{parentId} / ", Fields[4].Text);
        Press(PlayerParent.SetParentButtonConfirm);
        Assert.Equal(parentId, game.player.parent);
    }

    [Fact]
    public void An_unknown_player_or_code_is_told_and_changes_nothing()
    {
        uint before = game.player.heroId;
        Fields[2].Text = "#Nobody";
        Press("Load player");
        Frames(2);
        Assert.Contains("The server knows no such player.", ShownTexts());

        Fields[4].Text = "NOSUCH";
        Press(PlayerParent.SetParentButtonInitial);
        Frames(2);
        Assert.Equal("", Fields[4].Text);
        Assert.Equal((before, 0u), (game.player.heroId, game.player.parent));
        Assert.False(game.utilityPanelManager.IsUtilityPanelVisible());
    }
}
