/*
 * Plays the developer's guild screen through clicks and typing, in a game whose settings have
 * IsEditor on. The constructor opens the hub; Open jumps straight to the screen, while the first
 * test takes the way through the hub's developer bar. Write and Click act on the view, and State
 * gathers what founding and leaving must change together, in the player and in the view.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class GuildMgmtTests : GameTest
{
    public GuildMgmtTests() : base(new GameSettings { IsEditor = true }) => OpenHub();

    GuildMgmtView View => game.gameSceneManager.guildMgmt.view;

    void Open()
    {
        game.gameSceneManager.LoadScene(GameSceneManager.SceneType.GuildMgmt);
        WaitFor(game.gameSceneManager.guildMgmt);
    }

    void Write(TextField field, string text)
    {
        host.Click(field);
        host.Type(text);
    }

    /// <summary>
    /// Lets three frames pass so that the result has reached the player and the view before it is
    /// read.
    /// </summary>
    void Click(Button button)
    {
        host.Click(button);
        Frames(3);
    }

    (uint, string, bool, bool) State => (game.player.guild, View.leaveGuildInputField.Text, View.createGuildButton.Enabled, View.leaveGuildButton.Enabled);

    [Fact]
    public void A_developer_finds_the_way_and_founds_and_leaves_a_guild()
    {
        var guildButton = hub.Find<DeveloperBar>()!.Find<RoundButton>()!;
        for (int tap = 0; tap < 25; tap++) host.Click(guildButton); // more than it takes
        Frames(3);
        Assert.Same(hub, game.gameSceneManager.currentScene);
        // However many taps came before, the screen opens with a click that follows a second's
        // pause.
        host.Run(1);
        host.Click(guildButton);
        WaitFor(game.gameSceneManager.guildMgmt);

        Write(View.createGuildInputField, "Owls");
        Click(View.createGuildButton);
        Assert.Equal((1u, "1", false, true), State);
        Click(View.leaveGuildButton);
        Assert.Equal((0u, "", true, true), State);

        Write(View.joinGuildInputField, "owls");
        Click(View.joinGuildButton);
        Assert.Equal("owls", View.joinGuildInputField.Text); // never sent
        host.Press(Key.Escape);
        WaitFor(hub);
    }

    [Fact]
    public void Who_cant_be_saved_can_do_nothing_here()
    {
        game.player.IsForbiddenSavePlayer = true;
        Open();
        // The close button is exempt, as the way out stays open.
        Assert.DoesNotContain(View.FindAll<Button>(), button => button.Enabled && button.Look != Theme.CloseButton);
        Assert.All(View.FindAll<TextField>(), field => Assert.False(field.Touchable));
    }
}
