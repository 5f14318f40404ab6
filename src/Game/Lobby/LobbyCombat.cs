using System.Collections.Immutable;

namespace Quenmara;

using static AdvisorManager.AdviceTrigger;

/// <summary>Where duels begin.</summary>
public sealed class LobbyCombat : LobbyBase
{
    /// <summary>For each tip the hero levels that it is meant for.</summary>
    static readonly ImmutableArray<(uint lowest, uint highest)> TipRequirements = [.. Enumerable.Repeat((1u, Experience.MaxLevel), 9)];

    LobbyCombatView view = null!;
    DateTime lastUpdate;
    bool isFightStarted;

    PvpInfo pvpInfo => player.pvpInfo;

    public Button fightButton => view.fight;
    public IReadOnlyList<DifficultyButton> difficultyButtons => view.difficulties;

    protected override string LoadedName => "CombatLobby subscene";
    protected override string Title => texts.combatLobbyTitle;
    protected override Box PanelPlace => new(952, 190, 912, 872);

    protected override Node BuildContent() =>
        view = new(texts, gameManager.resourceManager, gameManager.rules.random, OnDifficultyButton, OnFightButton);

    public override void LoadScene()
    {
        base.LoadScene();
        gameManager.log.Log("LobbyCombat subscene is loading.");
        hub.lastLobbySceneType = TabsSceneManager.SceneType.LobbyCombat;
        isFightStarted = false;
        view.ShowHero(player);
        foreach (var button in view.difficulties)
        {
            button.Init(forceShowingTooltipForInteractableButton: true);
            button.ShowRewards(player);
        }
        view.ShowChosen(player);
        UpdatePvpTicket(Now, force: true);
        view.played.Show(pvpInfo.combatWithoutChestCount);
        view.wins.Show(pvpInfo.winWithoutChestCount);
        view.ShowRegionRank(player.ranking.GetRegionRank(DateUtil.DateTimeToDaysExcludingMidnightTicks(Now), out uint progress), progress);
        ShowNextTip();
    }

    protected override void OnShowing()
    {
        view.rewards.Points = !Array.Exists(view.difficulties, button => button.IsExplained);
        UpdatePvpTicket(Now, force: false);
    }

    void OnDifficultyButton(DifficultyButton button)
    {
        if (!button.IsUnlocked(player)) return;
        if (button.difficulty == BotPvp.Difficulty.Medium) Trigger(LobbyCombat_MediumButton);
        pvpInfo.currentDifficulty = button.difficulty;
        view.ShowChosen(player);
        UpdateFightButton(Now);
    }

    void OnFightButton()
    {
        Trigger(LobbyCombat_FightButton);
        isFightStarted = true;
        view.fight.Enabled = exitButton.Enabled = false;
        var rival = new BotPvp(gameManager.rules);
        rival.Load(player, pvpInfo.currentDifficulty);
        gameManager.combatManager.CreateCombat(player, rival, null, mandatory: false);
        gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.CombatLoading);
        gameManager.audioManager.PlayCombatStart();
    }

    /// <summary>Each visit shows the next tip that is meant for the hero's level.</summary>
    void ShowNextTip()
    {
        uint next = pvpInfo.combatLobbyTip;
        while (next >= TipRequirements.Length || !IsTipForHero(next)) next = next >= TipRequirements.Length ? 0 : next + 1;
        view.tip.Text = $"{texts.combatLobbyTipPrefix} {texts.combatLobbyTips[(int)next]}";
        pvpInfo.combatLobbyTip = next + 1;
        player.SaveLocalData();
    }

    bool IsTipForHero(uint index) => player.heroLevel >= TipRequirements[(int)index].lowest && player.heroLevel <= TipRequirements[(int)index].highest;

    // ---- tickets

    uint Cost => PvpInfo.GetPvpCombatCost(pvpInfo.currentDifficulty);

    /// <summary>Once a second is enough, unless something has changed.</summary>
    void UpdatePvpTicket(DateTime now, bool force)
    {
        if (!force && now < lastUpdate.AddSeconds(1)) return;
        lastUpdate = now;
        view.tickets.Text = $"{pvpInfo.GetTicket(now)} / {PvpTicketGenerator.MaxPvpTicketCount}";
        uint seconds = pvpInfo.pvpTicketGenerator.NextInSeconds();
        view.nextTicket.Active = seconds > 0;
        view.countdown.Text = DateUtil.FormatAsCountdown(0, 0, seconds);
        UpdateFightButton(now);
    }

    void UpdateFightButton(DateTime now)
    {
        view.cost.Text = $"{Cost}";
        GameObjectUtil.SetButtonInteractableWithInnerText(!isFightStarted && pvpInfo.HasTicket(now, Cost), view.fight, view.fightText, colorReverted: false);
        view.cost.Alpha = view.fightText.Alpha;
    }
}
