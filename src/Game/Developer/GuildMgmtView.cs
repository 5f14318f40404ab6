/*
 * Lays out the guild screen as three rows of title, field and button, for creating, joining and
 * leaving. It holds no state of its own: the buttons call GuildMgmt, which reads the typed text
 * from the public fields and uses AllowEntering to lock or open the first two rows.
 */
namespace Quenmara;

/// <summary>What can be done with a guild, a row each.</summary>
public sealed class GuildMgmtView : Node
{
    const float Gap = 40;

    public readonly TextField createGuildInputField = Field(), joinGuildInputField = Field(), leaveGuildInputField = Field();
    public readonly Button createGuildButton, joinGuildButton, leaveGuildButton;

    /// <summary>
    /// GuildMgmt.view is assigned after this constructor returns, so the methods of screen may be
    /// handed to buttons here but not called.
    /// </summary>
    public GuildMgmtView(GuildMgmt screen)
    {
        Size = Stage.Size;
        Children =
        [
            new Image("Kit/Dusk") { Size = Stage.Size, Solid = true },
            new TitledPanel(new(290, 220, 1340, 640), 560)
            {
                title = { Text = "Guilds" },
                Content =
                [
                    new Image("UI/HubGuild") { Place = new(580, 56, 180, 180) },
                    new Column
                    {
                        Place = new(80, 262, 1180, 312), Along = Along.Apart, Across = Across.Stretch,
                        Children =
                        [
                            Line("Name", createGuildInputField, createGuildButton = PlayerMgmtView.Pill(new("Create guild"), Theme.GreenButton, screen.OnCreateGuild)),
                            Line("Number", joinGuildInputField, joinGuildButton = PlayerMgmtView.Pill(new("Join guild"), Theme.BlueButton, screen.OnJoinGuild)),
                            Line("Your guild", leaveGuildInputField, leaveGuildButton = PlayerMgmtView.Pill(new("Leave guild"), Theme.RedButton, screen.OnLeaveGuild)),
                        ],
                    },
                    new Button { Look = Theme.CloseButton, Place = new(1270, -40, 100, 100), Pressed = screen.HandleEscape },
                ],
            },
        ];
        // Stays locked, as AllowEntering leaves it out; GuildMgmt writes the number of the
        // player's guild into it.
        Allow(leaveGuildInputField, false); // it only tells
    }

    static TextField Field() => new() { Height = 84, Grow = 1 };

    /// <summary>
    /// In a row of 1180, the title's 190 and two gaps of 40 leave 910 for field and button. The
    /// field grows into what the button doesn't take.
    /// </summary>
    static Row Line(string title, TextField field, Button button) =>
        new() { Gap = Gap, Children = [new Label(title) { Style = Theme.Body(34) with { Font = Font.Bold }, Lines = 1, Width = 190 }, field, button] };

    /// <summary>Who is in a guild can neither found nor join another.</summary>
    public void AllowEntering(bool isAllowed)
    {
        // The button for leaving isn't touched, as it follows a different condition that GuildMgmt
        // checks.
        createGuildButton.Enabled = joinGuildButton.Enabled = isAllowed;
        Allow(createGuildInputField, isAllowed);
        Allow(joinGuildInputField, isAllowed);
    }

    static void Allow(TextField field, bool isAllowed)
    {
        // Locks a field against input and dims it, so that it also looks locked.
        field.Touchable = isAllowed;
        field.Alpha = isAllowed ? 1 : 0.6f;
    }
}
