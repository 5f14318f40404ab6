/*
 * Runs the game's own rules once, with Quiet in three of their places, to get a player as OnStart
 * leaves it.
 */
namespace Quenmara.Server;

/// <summary>A player's first record, taken from freshly made models.</summary>
public static class NewPlayer
{
    public static PlayerSaveData Make(string userId, bool marketing, TimeProvider time, Random random)
    {
        var quiet = new Quiet();
        var rules = new GameRules(new Clock(time), new RandomUtil(random), quiet, quiet, quiet);
        rules.OnStart(LanguageManager.Language.English);
        var player = rules.player;
        // Set after OnStart, which might overwrite them, and before Prepare, which makes the
        // record.
        player.userId = userId;
        player.marketing = marketing ? 1u : 0;
        player.heroLevel = 1;
        player.currentAdvice = AdvisorManager.Advice.TutorialCompleted;
        return PlayerSaveData.Prepare(player);
    }
}
