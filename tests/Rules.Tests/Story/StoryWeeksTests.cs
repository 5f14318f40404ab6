using static Quenmara.CombatManager.CombatResult;

namespace Quenmara.Tests;

public sealed class StoryWeeksTests
{
    /// <summary>Two players do the same for four weeks. One closes the game after every day.</summary>
    [Fact]
    public void Closing_the_game_changes_nothing()
    {
        Player stays = StoryPlayer.Create(), leaves = StoryPlayer.Create();
        stays.storyInfo.CompleteIntro();
        leaves.storyInfo.CompleteIntro();
        int rifts = 0;
        for (uint day = 0u; day < 28; day++)
        {
            rifts += PlayDay(stays, day);
            PlayDay(leaves, day);
            Assert.Equal(stays.storyInfo.EncodeAsString(0), leaves.storyInfo.EncodeAsString(0));

            string text = leaves.storyInfo.EncodeAsString(0);
            leaves = StoryPlayer.Create();
            leaves.storyInfo.DecodeFromString(text, 0);
            leaves.storyInfo.Load(GameDay.At(2001 + day));
        }
        Assert.InRange(rifts, 80, 100); // five full loads of stamina a day
    }

    /// <summary>Fights while there is stamina, wins two of three combats, and leaves a rift for the next one after ten.</summary>
    static int PlayDay(Player player, uint day)
    {
        var (storyInfo, rifts) = (player.storyInfo, 0);
        player.SetPower(1000 + day * day);
        for (int hour = 1; hour < 24; hour += 5)
        {
            var now = GameDay.At(2000 + day, hour);
            uint cost = StoryInfo.GetStoryCombatCost(player.heroLevel, OpponentMinionCard.RankType.Medium);
            while (storyInfo.HasStamina(now, cost))
            {
                Assert.True(storyInfo.OnStartCombat(player.heroLevel, OpponentMinionCard.RankType.Medium));
                int number = storyInfo.completedStoryTiles.Count;
                storyInfo.riftInfo.OnAfterCombat(number % 3 == 2 ? Lost : Win, mandatoryCombat: number % 2 == 0);
                storyInfo.AddPowerCrystal((StoryTilePowerCrystal.Type)(number % 5));
                storyInfo.completedStoryTiles.Add((number, (int)day));
                if (number < 10) continue;
                if (day % 3 == 0) storyInfo.ResetRift();
                else storyInfo.CompleteRift();
                rifts++;
            }
        }
        return rifts;
    }
}
