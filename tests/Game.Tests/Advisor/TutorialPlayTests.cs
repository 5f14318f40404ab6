using System.Numerics;
using Quenmara.Engine;
using Quenmara.Tools;

namespace Quenmara.Tests;

using Advice = AdvisorManager.Advice;
using State = Advisor.AdvisorSceneState;

/// <summary>New players who do just what the advisor asks for.</summary>
public sealed class TutorialPlayTests : IDisposable
{
    static readonly State[] words = [.. TutorialLines.All.Where(line => line.Text != null).Select(line => line.State)];

    static readonly State[] ofBadLuck =
    [
        State.UnguidedPvpDrawingFirstFail, State.UnguidedPvpDrawingSecondFail, State.UnguidedPvpDrawingThirdFail, State.SpecialStoryCombatLost,
    ];

    /// <summary>A word about what has just been done, the way out of a panel that is closed after a start, and the way to the lobby that opens first then.</summary>
    static readonly State[] ofWhoStays =
    [
        State.CollectWoodPart2, State.BuildQuarryPart3, State.RegionsCollectVpPart2, State.RegionsVpBonusWheelPart4, State.RegionsVpBonusWheelPart5,
        State.SpecialStoryCombatIntroPart2,
    ];

    readonly string folder = Directory.CreateTempSubdirectory("quenmara-").FullName;

    [Fact]
    public void It_can_be_played_to_its_end_by_following_the_hand_with_bad_luck_too()
    {
        using var rehearsal = new Rehearsal("pl", 192, 108, withTutorial: true);
        var pupil = new Pupil(rehearsal) { IsLuckless = true };
        pupil.Play(IsCompleted);
        Assert.Equal([State.UnguidedPvpDrawingAtLeastOk], words.Except(pupil.Heard));
    }

    /// <summary>Between the advisor's words nothing is open yet that waits for the player: what he hits there must not lead him away.</summary>
    [Fact]
    public void Who_presses_anything_at_any_time_misses_none_of_it()
    {
        const uint XpOfThreeFights = 240;
        using var rehearsal = new Rehearsal("en", 192, 108, withTutorial: true);
        var (stage, random) = (rehearsal.host.stage, new Random(4));
        var pupil = new Pupil(rehearsal);
        pupil.Listening = pupil.Answered = () =>
        {
            for (int frame = random.Next(100, 300); frame > 0; frame--)
            {
                rehearsal.host.Frame();
                if (frame % 5 == 0) stage.keyboard.Press(Key.Escape);
                if (frame % 2 != 0) continue;
                var point = new Vector2(random.Next((int)Stage.Size.X), random.Next((int)Stage.Size.Y));
                stage.pointer.Press(point);
                stage.pointer.Release(point);
            }
        };
        pupil.Play(IsCompleted);
        Assert.Equal(XpOfThreeFights, rehearsal.game.player.xp);
    }

    /// <summary>Three players at the same time: one stays, one leaves while he is being told, and one's computer breaks down whenever he has done it.</summary>
    [Fact]
    public async Task Who_leaves_at_any_word_of_it_goes_on_from_there_and_loses_nothing()
    {
        bool isSaved = false;
        string[] belongings = await Task.WhenAll(
            Play("stays", (_, _) => { }),
            Play("leaves", (pupil, rehearsal) => pupil.Listening = Leaving(rehearsal, () => rehearsal.StartAgain())),
            Play("breaks down", (pupil, rehearsal) => pupil.Answered = Leaving(rehearsal, () =>
            {
                if (isSaved = !isSaved) rehearsal.game.saveManager.SavePlayerBestEffort(); // as once a minute
                rehearsal.host.Frame();
                rehearsal.StartAgain(isKilled: true);
            })));
        Assert.Single(belongings.Distinct());
    }

    /// <summary>Tells what the player has at the end.</summary>
    Task<string> Play(string name, Action<Pupil, Rehearsal> prepare) => Task.Run(() =>
    {
        using var rehearsal = new Rehearsal("en", 192, 108, new() { DataFolder = Path.Combine(folder, name) }, withTutorial: true);
        var pupil = new Pupil(rehearsal);
        prepare(pupil, rehearsal);
        pupil.Play(IsCompleted);
        Assert.Empty(words.Except(pupil.Heard).Except(ofBadLuck).Except(ofWhoStays));
        return List(rehearsal.game.player);
    });

    /// <summary>Of a combat nothing but its step is kept: it is left only once at each.</summary>
    static Action Leaving(Rehearsal rehearsal, Action leave)
    {
        HashSet<Advice> stepsInCombat = [];
        return () =>
        {
            if (rehearsal.game.gameSceneManager.currentScene is not MatchThreeCombat || stepsInCombat.Add(rehearsal.game.player.currentAdvice)) leave();
        };
    }

    static string List(Player player)
    {
        var minions = player.minionInfo;
        return $"""
            {player.xp} xp, {player.diamond} diamonds, {player.skinToken} skin tokens, {player.skins.Count} skins,
            {player.equippedItems.Count + player.inventoryItems.Count} items, {minions.GetMinionCount()} minions,
            {minions.normalSummonToken}, {minions.specialSummonToken} and {minions.recruitToken} tokens for more, {minions.materials.Sum()} materials
            """;
    }

    static bool IsCompleted(GameManager game) => game.player.currentAdvice == Advice.TutorialCompleted;

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
