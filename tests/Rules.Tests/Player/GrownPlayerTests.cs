/*
 * Checks that a player with a long history survives saving and loading, and that a damaged save is
 * refused as a whole. GrownPlayer.Create plays that history from a seed, and Describe turns the
 * result into text: the saved fields and also values, badges and quest targets that are worked out
 * from them. Comparing these texts catches a load that restores the fields but forgets what
 * follows from them.
 */
using System.Reflection;
using System.Text.RegularExpressions;

namespace Quenmara.Tests;

/// <summary>The whole player, with everything in it.</summary>
public sealed class GrownPlayerTests
{
    static readonly DateTime Now = GameDay.At(2002, 3);

    [Fact]
    public void Saving_and_loading_changes_no_letter()
    {
        var player = GrownPlayer.Create(Now);
        (player.heroName, player.heroSex, player.heroHead, player.pet) = ("Otto", Hero.Sex.Man, 1, 2);
        (player.version, player.marketing, player.parent, player.guild) = (70, 0, 77, 8);
        var saved = PlayerSaveData.Prepare(player);
        // Any other empty field would make the round trip prove nothing for it, so a newly saved
        // field has to be filled in above or by GrownPlayer.
        string[] empty = [nameof(saved.taskData), nameof(saved.friends)];
        Assert.Equal(empty, saved.Fields.Where(field => field.Value == "").Select(field => field.Name));

        var loaded = player.Reload();
        // Loads into a player that is already full. A list that is added to instead of replaced
        // would show up twice in the comparison.
        loaded.LoadFrom(player); // once more: nothing may add up
        Assert.Equal(saved.Fields, PlayerSaveData.Prepare(loaded).Fields);
        Assert.Equal(Describe(player), Describe(loaded));
    }

    /// <summary>Two players live the same life. One closes the game after every visit.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Closing_the_game_changes_nothing(int seed)
    {
        var stays = new List<string>();
        var leaves = new List<string>();
        // The first life keeps one player object from start to end. The second uses the same seed,
        // so a difference can come from nothing but the reloads.
        GrownPlayer.Create(Now, seed, player => stays.Add(Describe(player)));
        GrownPlayer.Create(Now, seed, player =>
        {
            // The new player takes the place of the old one in the rules before it is loaded, and
            // the argument still refers to the old one, which serves as the save.
            var loaded = player.rules.playerManager.player = new Player(player.rules);
            loaded.LoadFrom(player);
            leaves.Add(Describe(loaded));
        });
        Assert.Equal(stays, leaves);
    }

    /// <summary>Whichever number of a saved player is broken: a load either works, or says where it failed and leaves no player.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("0")]
    [InlineData("99")]
    public void A_broken_number_never_leaves_half_a_player(string broken)
    {
        var player = GrownPlayer.Create(Now);
        var loaded = TestRules.Create().player;
        // Finds the fields of the response by the names of the saved ones. Names without such a
        // field give null, which OfType drops, and fields that aren't text are left out.
        var texts = PlayerSaveData.Prepare(player).Fields.Select(field => field.Name).Except(["userId", "name"])
            .Select(typeof(LoadPlayerResponse).GetField).OfType<FieldInfo>().Where(field => field.FieldType == typeof(string));
        foreach (var field in texts)
        {
            string text = (string)field.GetValue(player.CreateResponse())!;
            // The first 100 numbers of a field are enough and keep the time of the test within
            // bounds.
            foreach (var number in Regex.Matches(text, @"\d+").Take(100))
            {
                // A fresh response for each number, so that one break is tested at a time.
                var response = player.CreateResponse();
                field.SetValue(response, text[..number.Index] + broken + text[(number.Index + number.Length)..]);
                // The same player is loaded again and again, so a failure after a success must
                // also clear what the earlier load left.
                var error = Record.Exception(() => loaded.Load(response, null));
                // Both ways count: no error means a complete player, and an error means none.
                Assert.Equal(error == null, loaded.IsPlayerLoaded() && loaded.isReady);
                if (error != null) Assert.StartsWith($"playerConfiguration.{field.Name} = ", Assert.IsType<FormatException>(error).Message);
            }
        }
    }

    /// <summary>What is saved, and what follows from it.</summary>
    static string Describe(Player player)
    {
        // The badges aren't compared as an object but picked out one by one below, so a new badge
        // has to be added there to be covered.
        var badges = player.newElement;
        uint[] values =
        [
            player.heroId, player.maxHealthPoints, player.criticalChance, player.criticalDamage, player.GetSetBonusLevel(),
            player.minionInfo.GetHandMinionPower(), .. player.stats, .. player.bestItems, .. player.guide.lastActiveDays,
        ];
        bool[] flags =
        [
            badges.heroProfileInventoryNotification, badges.heroProfileMinionsNotification, badges.heroProfileGemsNotification,
            badges.inboxNotification, badges.newsNotification, badges.questsDailyNotification, badges.skinsNotification,
        ];
        // One line for each field or quest, so a failed comparison points to the entry that
        // differs.
        return string.Join('\n', [
            .. PlayerSaveData.Prepare(player).Fields.Select(field => $"{field.Name} = {field.Value}"),
            string.Join(' ', values), string.Join(' ', flags), string.Join(' ', player.ultimates),
            string.Join('\n', player.quests.SelectMany(quests => quests.Values).Select(quest => $"{quest.EncodeAsString(0)} of {quest.targetValue}")),
        ]);
    }
}
