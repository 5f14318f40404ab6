using Quenmara.Tools;

namespace Quenmara.Tests;

using InGameAdvice = AdvisorManager.InGameAdvice;

/// <summary>What the advisor tells after the tutorial, followed to its end.</summary>
public sealed class AdvicePlayTests : GameTest
{
    /// <summary>Where each can come up, by the names of the screens. Those in a combat have a screen of their own.</summary>
    static readonly (InGameAdvice Advice, uint Variant, string Screen)[] advices =
    [
        (InGameAdvice.BuildGoldMine, 0, "City"), (InGameAdvice.BuildGoldMine, 1, "Story"),
        (InGameAdvice.BuildLaboratory, 0, "City"), (InGameAdvice.BuildWarRoom, 0, "City"), (InGameAdvice.BuildGemMine, 0, "City"),
        (InGameAdvice.UpgradeCityHall, 0, "City"), (InGameAdvice.UpgradeCityHall, 1, "Story"), (InGameAdvice.UnlockMarket, 0, "City"),
        (InGameAdvice.AcquireGem, 0, "City"),
        (InGameAdvice.AcquireRewardBonus, 0, "City"), (InGameAdvice.AcquireRewardBonus, 1, "HeroProfileInventory"),
        (InGameAdvice.AcquireRewardBonus, 2, "City"), (InGameAdvice.AcquireRewardBonus, 3, "HeroProfileInventory"),
        (InGameAdvice.UnlockPvpDifficulty, 0, "LobbyCombat"), (InGameAdvice.SummonMinion, 0, "City"), (InGameAdvice.ReceiveMinion, 0, "City"),
        (InGameAdvice.RecruitMinion, 0, "City"), (InGameAdvice.RecruitMinion, 1, "Regions"), (InGameAdvice.Rifts, 0, "City"),
        (InGameAdvice.WarSummary, 0, "Regions"), (InGameAdvice.EnemyTrait, 0, "Combat"), (InGameAdvice.Fitness, 0, "City"),
        (InGameAdvice.SpinVpBonusWheel, 0, "Regions"),
    ];

    [Fact]
    public void All_advice_can_be_followed_to_its_end()
    {
        rehearsal.Grow();
        List<string> stuck = [];
        foreach (var (advice, variant, screen) in advices)
        {
            Screens.Open(host, run, screen);
            Prepare(advice);
            var advisor = game.advisorManager;
            (advisor.currentInGameAdvice, advisor.currentInGameAdviceProgress) = (advice, variant);
            advisor.currentTrigger = AdvisorManager.AdviceTrigger.None;
            game.gameSceneManager.LoadAdvisor();
            Frames(3);
            if (!Follow() || advisor.currentInGameAdvice != InGameAdvice.None)
            {
                stuck.Add($"{advice} {variant} at {game.panelsSceneManager.advisor.State}");
                advisor.currentInGameAdvice = InGameAdvice.None;
            }
        }
        Assert.Empty(stuck);
    }

    void Prepare(InGameAdvice advice)
    {
        var player = game.player;
        switch (advice)
        {
            case InGameAdvice.AcquireGem: game.advisorManager.currentInGameAdviceAuxObject = GemAdvice.Create(player); break;
            case InGameAdvice.SpinVpBonusWheel: player.playerWorld.vpGenerator.freeSpinDateTime = game.rules.clock.CurrentDateTime; break;
            case InGameAdvice.SummonMinion: player.minionInfo.specialSummonToken = 100; break;
        }
    }

    /// <summary>Tells whether the panel has closed.</summary>
    bool Follow()
    {
        const int Patience = 1200; // frames
        var hand = new PupilHand(host, run);
        for (int frame = 0; frame < Patience && game.gameSceneManager.IsAdvisorActive(); frame += 6)
        {
            hand.Act();
            Frames(6);
        }
        return !game.gameSceneManager.IsAdvisorActive();
    }
}
