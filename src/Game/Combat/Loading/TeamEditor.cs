namespace Quenmara;

/// <summary>The player's team, and over it the reserve while the team is changed.</summary>
public sealed class TeamEditor : Node
{
    readonly GameManager gameManager;
    readonly TeamTiles tiles;
    readonly Node minionsMask, selectMinion, parentPoolPanel;

    /// <summary>Whether the tiles show the team for rifts.</summary>
    bool initializedForRifts;

    public TeamEditor(GameManager gameManager, HeroProfileMinionTooltip tooltip)
    {
        this.gameManager = gameManager;
        Size = Stage.Size;
        Children =
        [
            minionsMask = new Blocker { Colour = Theme.Veil },
            selectMinion = new()
            {
                Place = new(40, 684, 1210, 66),
                Children =
                [
                    CombatLoadingView.Glass(),
                    new Label(gameManager.languageManager.combatLoadingEditMinions) { Style = Theme.Outlined(33), Align = TextAlign.Middle, Lines = 1, Place = new(24, 6, 1162, 54) },
                ],
            },
            parentPoolPanel = Theme.Panel(new(34, 14, 1222, 732)),
            tiles = new(gameManager, new(new(52, 776, 1182, 282), 1.07f, new(242, 0)), new(new(74, 50, 1142, 660), 0.88f, new(214, 258)), tooltip)
            {
                Clicked = OnMinionClick, Swapped = _ => Swapped!(),
            },
        ];
        minionsMask.Active = parentPoolPanel.Active = tiles.minionsPool.Active = false; // else the first combat would see them leave
    }

    /// <summary>A card of the team was pressed while the reserve is hidden.</summary>
    public required Action Wanted { get; init; }

    /// <summary>A card was exchanged.</summary>
    public required Action Swapped { get; init; }

    /// <summary>For a new combat.</summary>
    public void Init(bool forRifts)
    {
        if (forRifts != initializedForRifts) gameManager.rules.combatLoadingRebuiltRequired = true;
        initializedForRifts = forRifts;
        Apply();
    }

    public void Open()
    {
        tiles.Begin();
        tiles.minionsPool.ScrollToTop();
        ShowReserve(true);
    }

    public void Apply()
    {
        tiles.Apply();
        Close();
    }

    public void Discard()
    {
        tiles.Discard();
        gameManager.player.newElement.OnHeroProfileMinionsExit();
        Close();
    }

    void Close()
    {
        if (gameManager.rules.combatLoadingRebuiltRequired)
        {
            gameManager.rules.combatLoadingRebuiltRequired = false;
            tiles.Show(initializedForRifts);
        }
        ShowReserve(false);
    }

    void ShowReserve(bool isShown)
    {
        if (isShown)
        {
            minionsMask.FadeIn();
            parentPoolPanel.Arrive();
            tiles.minionsPool.Arrive();
        }
        else
        {
            minionsMask.FadeOut();
            parentPoolPanel.Depart();
            tiles.minionsPool.DepartAtOnce(); // its cards can't be chosen any more
        }
        selectMinion.Active = !isShown && gameManager.player.minionInfo.GetPoolCards(initializedForRifts).Count > 0; // else there is nobody to exchange
    }

    void OnMinionClick(HeroProfileMinion tile)
    {
        if (!tiles.IsChanging) Wanted();
    }
}
