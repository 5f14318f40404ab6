using System.Collections.Immutable;

namespace Quenmara;

using static AdvisorManager.AdviceTrigger;

/// <summary>Where duels begin.</summary>
public sealed partial class LobbyCombat : LobbyBase
{
    /// <summary>For each tip the hero levels that it is meant for.</summary>
    static readonly ImmutableArray<(uint lowest, uint highest)> TipRequirements = [.. Enumerable.Repeat((1u, Experience.MaxLevel), 9)];

    DateTime lastUpdate;
    bool isFightStarted;

    PvpInfo pvpInfo => player.pvpInfo;

    public override void LoadScene()
    {
        base.LoadScene();
        gameManager.log.Log("LobbyCombat subscene is loading.");
        hub.lastLobbySceneType = TabsSceneManager.SceneType.LobbyCombat;
        isFightStarted = false;
        ShowHero();
        ShowDifficulties();
        UpdatePvpTicket(Now, force: true);
        played.Show(pvpInfo.combatWithoutChestCount);
        wins.Show(pvpInfo.winWithoutChestCount);
        ShowRegionRank();
        ShowNextTip();
    }

    public override void OnUpdate()
    {
        if (GetSceneStatus() == SceneStatus.Loading)
        {
            SetSceneStatus(SceneStatus.Loaded);
            gameManager.log.Log("CombatLobby subscene has been loaded.");
        }
        if (GetSceneStatus() != SceneStatus.Showing) return;
        playerHero.OnUpdate(false);
        pet.OnUpdate(false);
        foreach (var button in difficultyButtons) button.OnUpdate();
        winRewards.Points = !Array.Exists(difficultyButtons, button => button.IsExplained);
        UpdatePvpTicket(Now, force: false);
    }

    void OnDifficultyButton(DifficultyButton button)
    {
        if (!button.IsUnlocked(player)) return;
        if (button.difficulty == BotPvp.Difficulty.Medium) Trigger(LobbyCombat_MediumButton);
        pvpInfo.currentDifficulty = button.difficulty;
        UpdateDifficultyIcons();
        UpdateFightButton(Now);
    }

    void OnFightButton()
    {
        Trigger(LobbyCombat_FightButton);
        isFightStarted = true;
        fightButton.Enabled = exitButton.Enabled = false;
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
        tip.Text = $"{texts.combatLobbyTipPrefix} {texts.combatLobbyTips[(int)next]}";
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
        pvpTickets.Text = $"{pvpInfo.GetTicket(now)} / {PvpTicketGenerator.MaxPvpTicketCount}";
        uint seconds = pvpInfo.pvpTicketGenerator.NextInSeconds();
        nextTicket.Active = seconds > 0;
        pvpTicketsTimer.Text = DateUtil.FormatAsCountdown(0, 0, seconds);
        UpdateFightButton(now);
    }

    void UpdateFightButton(DateTime now)
    {
        pvpCost.Text = $"{Cost}";
        GameObjectUtil.SetButtonInteractableWithInnerText(!isFightStarted && pvpInfo.HasTicket(now, Cost), fightButton, fightButtonText, colorReverted: false);
    }
}
