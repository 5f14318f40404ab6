/*
 * Lays out the tab and connects its buttons, tiles and panels to the handlers of the screen that
 * owns it. It decides nothing about the cards: the screen changes them and then calls ShowTeam and
 * ShowButtons. Whether the team is being changed is read from team.IsChanging, which picks the
 * description and one of two button rows.
 */
namespace Quenmara;

/// <summary>What the tab of minions shows: team and reserve on the left, the chosen card on the right.</summary>
public sealed class HeroProfileMinionsView : Node
{
    readonly LanguageManager texts;
    readonly Label description, teamLimitText;
    readonly Row teamButtons, editButtons;

    public readonly Button editTeamButton, applyTeamButton;
    public readonly TeamTiles team;
    public readonly MinionPanel details;
    /// <summary>
    /// OpenPanel names these three panels one by one. Another panel has to be added there too, or
    /// the screen's escape handling will not find it.
    /// </summary>
    public readonly TeamChangesPanel teamChanges;
    public readonly MinionLevelUpPanel levelUp;
    public readonly MinionAscensionPanel ascension;

    /// <summary>
    /// The screen's methods are only handed on as delegates here. They use the screen's view field,
    /// which is set after this constructor has returned, so none of them may run during it.
    /// </summary>
    public HeroProfileMinionsView(HeroProfileMinions screen, GameManager gameManager)
    {
        texts = gameManager.languageManager;
        Size = Stage.Size;
        // The fields other than texts get their values inside this list while the elements are
        // built. The three panels stand at its end, after the cards that they lie over.
        Children =
        [
            Theme.Stretched("Kit/Glass", new(920, 134, 856, 56), 0.6f),
            description = new() { Style = Theme.Outlined(30), Align = TextAlign.Middle, Lines = 1, Place = new(940, 138, 816, 48) },
            new Label(texts.heroProfileTeam) { Style = Theme.Body(42) with { Font = Font.Black }, Lines = 1, Place = new(100, 230, 360, 66) },
            teamButtons = new()
            {
                Place = new(470, 230, 650, 66), Along = Along.End, Gap = 16,
                Children =
                [
                    new Image("Cards/BackWater") { Size = new(42, 55) },
                    teamLimitText = new() { Style = Theme.Body(32) with { Font = Font.Bold }, Lines = 1 },
                    editTeamButton = TeamButton(Theme.BlueButton, texts.heroProfileMinionsEditTeamButtonText, screen.OnEditTeamButton),
                ],
            },
            editButtons = new()
            {
                Place = new(470, 230, 650, 66), Along = Along.End, Gap = 16,
                Children =
                [
                    applyTeamButton = TeamButton(Theme.GoldButton, texts.heroProfileMinionsApplyTeamButtonText, screen.OnApplyTeamButton),
                    TeamButton(Theme.BlueButton, texts.heroProfileMinionsDiscardTeamButtonText, screen.OnDiscardTeamButtton),
                ],
            },
            team = new(gameManager, new(new(100, 326, 1020, 238), 0.9f, new(210, 0)), new(new(76, 580, 1100, 454), 0.9f, new(210, 256)))
            {
                // Both handlers make the card they receive the screen's current one. A click
                // passes the tile, a swap the card itself.
                Clicked = screen.OnMinionClick, Swapped = screen.OnMinionSwapped,
            },
            details = new(texts, screen.OnLevelUpButton, screen.OnAscendButton),
            teamChanges = new(texts, screen.OnApplyTeamButton, screen.OnDiscardTeamButtton, screen.HandleEscape),
            levelUp = new(gameManager, screen.LevelUp_OnLevelUpButton, screen.HandleEscape),
            ascension = new(gameManager, screen.Ascend_AscendButton, screen.HandleEscape),
        ];
    }

    static Button TeamButton(ButtonLook look, string text, Action pressed) => new()
    {
        Look = look, Size = new(270, 66), Pressed = pressed, Padding = new(14, 0),
        Children = [new Label(text) { Style = Theme.Outlined(34), Lines = 1 }],
    };

    /// <summary>At most one lies over the cards.</summary>
    public ViewPanel? OpenPanel => new ViewPanel[] { teamChanges, levelUp, ascension }.FirstOrDefault(panel => panel.IsOpen);

    public void ShowTeam(Player player)
    {
        team.Show(forRifts: false);
        // The count is written only here, so whatever changes the number of cards has to be
        // followed by a call of this method, as the screen does after feeding.
        teamLimitText.Text = $"{player.minionInfo.GetMinionCount()} / {MinionInfo.MinionLimitCount}";
    }

    public void ShowButtons()
    {
        // The text list needs at least two entries: 0 for looking at the team, 1 for changing it.
        description.Text = texts.heroProfileMinionsDescription[team.IsChanging ? 1 : 0];
        // The two rows share one place, so exactly one of them may be active.
        teamButtons.Active = !team.IsChanging;
        editButtons.Active = team.IsChanging;
    }
}
