namespace Quenmara.Tests;

/// <summary>Rules that have been started, with nobody outside, on time that the test moves.</summary>
public static class TestRules
{
    public static GameRules Create(
        ManualTime? time = null, int seed = 1, ISaves? saves = null, IReports? reports = null, IScreens? screens = null)
    {
        var quiet = new Quiet();
        var rules = new GameRules(
            new Clock(time ?? new ManualTime()), new RandomUtil(new Random(seed)), saves ?? quiet, reports ?? quiet, screens ?? quiet);
        rules.OnStart(LanguageManager.Language.English);
        return rules;
    }
}
