namespace Quenmara;

/// <summary>Twelve kinds of recruits, one for each overall rank, who cost tokens, wood and time.</summary>
public sealed class RecruitPanel : ViewPanel
{
    /// <summary>In seconds after a start. The button that hurries it comes in the place of the one that began it, under the second half of a double click.</summary>
    const double TimeToUnblockSkip = 0.5;

    public RecruitBar[] recruitOptions { get; private set; } = [];

    readonly GameManager gameManager;
    readonly MessageBox messageBox;
    readonly Counter tokens = Holding("UI/RecruitToken", 0), wood = Holding("UI/WoodIcon", 1), diamonds = Holding("UI/DiamondIcon", 2);
    readonly Column rows = new() { Gap = 10, Padding = new(0, 8) };
    readonly ScrollView view;
    DateTime recruitLastUpdate;
    double recruitStartTime;

    public RecruitPanel(GameManager gameManager, MessageBox messageBox, Action onExit)
    {
        (this.gameManager, this.messageBox) = (gameManager, messageBox);
        var texts = gameManager.languageManager;
        view = new() { Place = new(94, 178, 1700, 846), Content = rows };
        Content =
        [
            Theme.Panel(new(40, 132, 1840, 938)),
            Theme.TitlePlate(new(620, 12, 680, 112)),
            new Label(texts.recruitTitle) { Style = Theme.Outlined(56), Align = TextAlign.Middle, Lines = 1, Place = new(700, 20, 520, 80) },
            new Button { Look = Theme.CloseButton, Place = new(1792, 20, 100, 100), Pressed = onExit },
            tokens, wood, diamonds,
            Theme.Stretched("Kit/Inset", new(76, 170, 1768, 862)),
            view, new ScrollBar(view) { Place = new(1802, 186, 28, 830) },
        ];
    }

    static Counter Holding(string iconName, int place)
    {
        var counter = new Counter(iconName, amount => NumberUtil.NumberWithShortendEncoding(amount, false)) { Position = new(7 + 202 * place, 29), Scale = 0.72f };
        counter.value.Style = Theme.Outlined(48); // as large as the plate allows
        return counter;
    }

    Player Player => gameManager.player;
    MinionInfo Minions => Player.minionInfo;
    DateTime Now => gameManager.rules.clock.CurrentDateTime;
    double FrameNow => gameManager.stage.time.Now;

    /// <summary>The elements that the ranks offer depend on the hero's race.</summary>
    public void Show(DateTime now)
    {
        recruitOptions = [.. Enumerable.Range(1, (int)Ranking.MaxOverallRank).Select(rank => new RecruitBar(gameManager, (uint)rank, this))];
        rows.Children = [.. recruitOptions.Chunk(2).Select(pair => new Row { Height = RecruitBar.BarSize.Y, Gap = 12, Children = pair })];
        view.Offset = 0;
        Refresh(now, force: true);
        Open();
    }

    /// <summary>Once a second is enough.</summary>
    public void Refresh(DateTime now, bool force)
    {
        if (!force && now < recruitLastUpdate.AddSeconds(1)) return;
        recruitLastUpdate = now;
        tokens.Show(Minions.recruitToken);
        wood.Show(Player.playerWorld.storages[(int)MinionInfo.RecruitResourceType].currentCapacity);
        diamonds.Show(Player.diamond);
        uint overallRank = Player.ranking.GetOverallRank(DateUtil.DateTimeToDaysExcludingMidnightTicks(now), out _);
        foreach (var option in recruitOptions) option.Refresh(now, overallRank);
    }

    /// <summary>Shows the cards of those who have come, or tells that there is no room for any.</summary>
    public void Welcome(uint count)
    {
        if (count > 0) gameManager.panelsSceneManager.LoadScene(PanelsSceneManager.SceneType.MinionSummon);
        else messageBox.Show(gameManager.languageManager.messageBoxFullRecruits);
    }

    public void OnStart(uint overallRank)
    {
        recruitStartTime = FrameNow;
        Act(Minions.StartRecruit(Now, overallRank));
    }

    public void OnCancel(uint overallRank) => Act(Minions.CancelRecruit(Now, overallRank));

    public void OnSkip(uint overallRank)
    {
        if (FrameNow - recruitStartTime < TimeToUnblockSkip) return;
        if (Minions.SkipRecruit(Now, overallRank)) gameManager.audioManager.PlayPayDiamond();
        Refresh(Now, force: true);
    }

    public void OnClaim(uint overallRank)
    {
        Welcome(Minions.ClaimRecruit(Now, overallRank));
        Act(isDone: true);
    }

    void Act(bool isDone)
    {
        if (isDone) gameManager.audioManager.PlayClick();
        Refresh(Now, force: true);
    }
}
