namespace Quenmara;

/// <summary>Someone who stands in the way and wants to be beaten.</summary>
public sealed partial class StoryTileEnemy(uint uniqueId) : StoryTileExtension(uniqueId)
{
    public Configuration configuration => GetRow(IntroConfigurations, RiftConfigurations);

    public override StorySceneState GetNextStorySceneState() => StorySceneState.Combat;

    /// <summary>Whom the combat is against: in a rift someone as strong as the rift, else someone as strong as his level.</summary>
    public Bot CreateOpponent(Player player)
    {
        string name = configuration.GetName(player.rules.languageManager);
        uint level = configuration.GetEnemyLevel(player);
        if (rift == null)
        {
            var bot = new BotStoryMode(player.rules);
            bot.Load(name, level, configuration);
            return bot;
        }
        var riftBot = new BotRift(player.rules);
        riftBot.Load(name, level, player.storyInfo.riftInfo.riftPower, configuration);
        return riftBot;
    }
}
