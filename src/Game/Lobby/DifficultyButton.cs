namespace Quenmara;

/// <summary>Chooses a difficulty of duels, and tells what a win brings there, even while it is locked.</summary>
public sealed class DifficultyButton : TooltipButton
{
    const float ButtonWidth = 272, Step = 282;
    const float SwordsSize = 116, SwordsStep = 66;
    const float LockedAlpha = 0.45f;

    /// <summary>The chosen one is disabled, and golden. Nothing sinks: the tooltip would too.</summary>
    static readonly ButtonLook cardLook = new("Kit/Row", "Kit/Row", "Kit/RowDone", Slice.All(32), Sink: 0);

    public readonly BotPvp.Difficulty difficulty;

    readonly Label difficultyName = new() { Style = Theme.Outlined(38), Align = TextAlign.Middle, Lines = 1, Place = new(12, 148, 248, 50) };
    readonly Label difficultyReq = new() { Style = Theme.Outlined(32) with { Colour = Theme.Gold }, Align = TextAlign.Middle, Lines = 1, Place = new(12, 110, 248, 42) };
    readonly Image padlock = new("UI/Padlock") { Place = new(96, 20, 80, 80) };
    readonly Node swords;
    readonly WinRewards rewards;
    readonly Tooltip tooltip;

    public DifficultyButton(BotPvp.Difficulty difficulty, LanguageManager texts)
    {
        this.difficulty = difficulty;
        Look = cardLook;
        Place = new((int)difficulty * Step, 0, ButtonWidth, 206);
        swords = new() { Children = [.. Enumerable.Range(0, (int)difficulty + 1).Select(CrossedSwords)] };
        difficultyName.Text = texts.combatLobbyDifficultyNames[(int)difficulty];
        difficultyReq.Text = string.Format(texts.combatLobbyLevelReq, RequiredLevel);
        rewards = new(texts.combatLobbyDifficultyTooltipHeader) { PointsAt = Middle };
        tooltip = new() { Place = new(-X, WinRewards.Below, rewards.Width, rewards.Height), Children = [rewards] };
        Children = [new Node { Fills = true, Children = [swords, padlock, difficultyReq, difficultyName] }, tooltip];
    }

    public static IEnumerable<DifficultyButton> All(LanguageManager texts, Action<DifficultyButton> pressed) =>
        Enumerable.Range(0, (int)BotPvp.Difficulty.Count).Select(difficulty =>
        {
            var button = new DifficultyButton((BotPvp.Difficulty)difficulty, texts);
            button.Pressed = () => pressed(button);
            return button;
        });

    uint RequiredLevel => BotPvp.DifficultyReq[(int)difficulty];

    /// <summary>In the row of all difficulties.</summary>
    public float Middle => X + ButtonWidth / 2;

    public bool IsExplained => tooltip.shownBy != null;

    Image CrossedSwords(int place)
    {
        bool isRaised = difficulty != BotPvp.Difficulty.Hard || place == 1;
        float x = (ButtonWidth - SwordsSize) / 2 + (place - (int)difficulty / 2f) * SwordsStep;
        return new("UI/LobbyCombatIcon") { Place = new(x, isRaised ? 8 : 20, SwordsSize, SwordsSize) };
    }

    public bool IsUnlocked(Player player) => player.heroLevel >= RequiredLevel;

    public void ShowRewards(Player player) => rewards.Show(player, difficulty);

    public void ShowState(Player player)
    {
        bool isUnlocked = IsUnlocked(player), isChosen = player.pvpInfo.currentDifficulty == difficulty;
        Enabled = !isUnlocked || !isChosen;
        difficultyReq.Active = padlock.Active = !isUnlocked;
        swords.Alpha = isUnlocked ? 1 : LockedAlpha;
    }
}
