using static Quenmara.AdvisorManager;

namespace Quenmara;

/// <summary>
/// Pays for a finished combat, once, and keeps what was before and after for the summary to show. The server's log of the
/// combat is written before, with the values that it was fought with.
/// </summary>
public sealed partial class CombatRewards
{
    /// <summary>A kind of reward and its amount. Energy and gems are shown by the production time that they stand for.</summary>
    public sealed record Line(CommonReward reward, uint minutes = 0);

    public readonly bool isWinner;
    public readonly bool isClassic;
    public readonly bool isStory;
    public readonly bool isRift;

    /// <summary>A won combat pays, and one that was nearly won.</summary>
    public readonly bool isGained;

    /// <summary>In the order in which they are shown.</summary>
    public readonly List<Line> lines = [];

    public bool isLevelUp;

    /// <summary>The cards that have lost a point of fitness, after a won combat of a rift.</summary>
    public PlayerMinionCard[] tiredCards = [];

    /// <summary>The tutorial shows the way out itself, now or in its next step.</summary>
    public bool isExitHandled;

    /// <summary>The way out is hidden until the advisor has spoken, and pointed at.</summary>
    public bool isExitPointed;

    readonly GameRules rules;
    readonly CombatManager combat;
    readonly Player player;
    readonly DateTime now;

    CombatRewards(GameRules rules)
    {
        (this.rules, combat, player, now) = (rules, rules.combatManager, rules.player, rules.clock.CurrentDateTime);
        isWinner = combat.combatResult == CombatManager.CombatResult.Win;
        (isClassic, isStory, isRift, isGained) = (combat.IsClassicCombat(), combat.IsStoryCombat(), combat.IsRiftCombat(), combat.RewardsGained());
    }

    public static CombatRewards Pay(GameRules rules)
    {
        var rewards = new CombatRewards(rules);
        rewards.player.storyInfo.riftInfo.triggerSkipRift = false;
        if (rewards.isStory) rewards.PayStory();
        else rewards.PayPvp();
        rewards.PayMaterials();
        rewards.PayResources();
        rewards.GoOnWithTutorial();
        rewards.player.guide.CheckLostCombatGuide(rewards.isWinner, rewards.isClassic);
        rewards.TireRiftTeam();
        rewards.ReportAndSave();
        rules.advisorManager.LoadInGameAdvicesOnCombatSummary(rewards.isRift);
        return rewards;
    }

    void Pay(CommonReward.Type type, uint value)
    {
        var reward = new CommonReward(type, value);
        lines.Add(new(reward));
        reward.Claim(now, player, null, expired: false, updateStorages: true);
    }

    void PayMaterials()
    {
        if (!isWinner) return;
        var first = player.minionInfo.GetRandomMaterial(CommonReward.FirstMaterialCombatRewardCdf.AsSpan());
        bool hasSecond = rules.advisorManager.IsTutorialCompleted()
            && rules.random.GetNormalizedRandomValue() < CommonReward.SecondMaterialCombatRewardProbability;
        var second = hasSecond ? player.minionInfo.GetRandomMaterial(CommonReward.SecondMaterialCombatRewardCdf.AsSpan()) : CommonReward.Type.Count;
        Pay(first, second == first ? 2u : 1);
        if (hasSecond && second != first) Pay(second, 1);
    }

    /// <summary>The first three combats are those of the tutorial that the advisor follows.</summary>
    void GoOnWithTutorial()
    {
        var advisor = rules.advisorManager;
        if (!advisor.IsFirstTutorialCombatCompleted()) EndTutorialCombat(0, Advice.FirstCombatCompleted);
        else if (!advisor.IsSecondTutorialCombatCompleted()) EndTutorialCombat(1, Advice.SecondCombatCompleted, isPointed: false);
        else if (!advisor.IsUnguidedPvpCombatCompleted()) EndTutorialCombat(2, Advice.UnguidedPvpCombatCompleted);
        else if (!advisor.IsSpecialStoryCombatCompleted())
        {
            if (isWinner) advisor.AdvanceToAdvice(Advice.StoryGrandFinaleIntro);
            else OpenAdvice(Advice.SpecialStoryCombatLost, isPointed: true);
        }
    }

    void EndTutorialCombat(uint combatId, Advice advice, bool isPointed = true)
    {
        player.OnCombatEnd(combatId, combat.currentRound, combat.startTime);
        OpenAdvice(advice, isPointed);
    }

    void OpenAdvice(Advice advice, bool isPointed)
    {
        (isExitHandled, isExitPointed) = (true, isPointed);
        rules.advisorManager.LoadAdvisorScene(advice);
    }

    void TireRiftTeam()
    {
        if (!isRift || !isClassic) return;
        player.storyInfo.riftInfo.OnAfterCombat(combat.combatResult, combat.mandatory);
        if (isWinner)
        {
            tiredCards = combat.CalculateLostFitness();
            foreach (var card in tiredCards) card.DecrementFitness();
            rules.OnCardsChanged();
        }
        else if (combat.mandatory && !isGained) rules.saves.SaveDelayed();
    }

    void ReportAndSave()
    {
        if (!isGained) return;
        rules.questManager.OnCombatEnd(now, new()
        {
            isWinner = isWinner,
            isLevelUp = isLevelUp,
            keyElementCount = combat.keyElementCount,
            greatSpellCount = combat.greatSpellCount,
            superbSpellCount = combat.superbSpellCount,
            energyFlaskCount = combat.energyFlaskCount,
            colorBombCount = combat.colorBombCount,
            boostedMinionCount = combat.boostedMinionCount,
            ultimateCount = combat.ultimateCount,
            vp = vpGained,
        });
        rules.saves.SaveDelayed();
        player.playerWorld.PassVpToParent("CollectActiveVp", vpGained);
    }
}
