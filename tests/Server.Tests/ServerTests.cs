/*
 * Checks the rules between game and server by what the clients get back: versions of saves,
 * sessions, messages, guilds, rankings and new players. Clients usually create their player first
 * and then save with rising version numbers, changing single fields in a callback. Refusals come
 * in two kinds: an HTTP status when the request isn't proven to be the player's, and a negative
 * code in the answer when its content can't be accepted.
 */
using System.Net;
using Quenmara.Server;

namespace Quenmara.Tests;

public sealed class ServerTests : ServerTest
{
    [Fact]
    public async Task A_player_is_made_once_and_found_again_by_a_new_server()
    {
        // An unknown player gets a code in a normal answer, not an HTTP error.
        Assert.Equal(-2, (await client.Load()).code);
        Assert.Equal(client.UserId, (await client.Create()).userId);
        Assert.Equal(0, (await client.Create()).code); // the first answer was lost
        Assert.Equal(0, (await client.Save(1, record => record.diamond = "77")).code);

        // The new server has the same settings and so the same file, which is where the player
        // must come from.
        await server.DisposeAsync();
        server = GameServer.Start(settings);
        client.MoveTo(server);
        var player = await client.Load();
        Assert.Equal((1000u, 77u), (player.playerId, player.diamond));
    }

    [Fact]
    public async Task A_repeated_save_is_done_and_an_overtaken_one_asks_for_a_restart()
    {
        await client.Create();
        // The first save is number 3, so versions may skip numbers. What counts below is whether a
        // number is higher, equal with the same content, or overtaken.
        Assert.Equal(0, (await client.Save(3, record => record.name = "Ulf")).code);
        Assert.Equal(0, (await client.Save(3, record => record.name = "Ulf")).code);
        Assert.Equal(-102, (await client.Save(3, record => record.name = "Runa")).code); // another game with the same player
        Assert.Equal(-102, (await client.Save(2)).code);
        Assert.Equal("Ulf", (await client.Load()).name);
    }

    [Fact]
    public async Task Of_two_games_that_save_at_the_same_moment_one_is_told_to_restart()
    {
        await client.Create();
        for (uint version = 1; version < 10; version++)
        {
            // Both saves carry the same version but different names, so only one can be kept.
            // Which one wins is open, so the codes are sorted before they are compared.
            var saves = await Task.WhenAll(client.Save(version, record => record.name = "Ulf"), client.Save(version, record => record.name = "Runa"));
            Assert.Equal([-102, 0], saves.Select(save => save.code).Order());
        }
    }

    [Fact]
    public async Task A_save_that_nobody_could_load_is_refused_and_spoils_no_ranking()
    {
        await client.Create();
        await other.Create();
        Assert.Equal(-1, (await other.Save(1, record => record.regionDay = "today")).code);
        Assert.Equal(-1, (await other.Save(1, record => record.warRegionRanks = "0,0,x,0,0")).code);
        // The ranking is asked for by the other client, to show that the refused saves of one
        // player don't break it for others.
        Assert.Equal(0, (await client.Ask<GetRankingResponse>("GetRanking")).code);
        Assert.Equal(0, (await other.Load()).code);
    }

    [Fact]
    public async Task Nobody_speaks_for_another()
    {
        await client.Create();
        await other.Create();

        // Here the session from Create is used for a foreign id. After the reset below, the same
        // is tried with a new sign-in, which proves only the id of the signer's own key.
        var stolen = other.Form("LoadPlayer", ("userId", client.UserId), ("exceptionsData", ""));
        other.Security.AuthenticateRequest(stolen, 1);
        Assert.Equal(HttpStatusCode.Unauthorized, (await other.Post(stolen.Fields)).Status);

        other.Security.ResetToken();
        stolen = other.Form("LoadPlayer", ("userId", client.UserId), ("exceptionsData", ""));
        other.Security.AuthenticateRequest(stolen, 1);
        Assert.Equal(HttpStatusCode.Unauthorized, (await other.Post(stolen.Fields)).Status);
    }

    [Fact]
    public async Task A_request_counts_once_and_only_as_it_was_signed()
    {
        await client.Create();
        var form = client.Form("GetNews", ("userId", client.UserId), ("lang", "pl"));
        client.Security.AuthenticateRequest(form, 1);
        // The language is changed after signing, so the signature no longer fits the fields.
        var changed = form.Fields.Select(field => field.Key == "lang" ? new("lang", "en") : field);
        Assert.Equal(HttpStatusCode.Unauthorized, (await client.Post(changed)).Status);
        // The refused attempt has not used up the token, so the unchanged form is still accepted,
        // but only once.
        Assert.Equal(HttpStatusCode.OK, (await client.Post(form.Fields)).Status);
        Assert.Equal(HttpStatusCode.Unauthorized, (await client.Post(form.Fields)).Status); // the same token again
    }

    [Theory]
    [InlineData("")]
    [InlineData("op=SavePlayer&appVersion=1.0.0")]
    [InlineData("op=Nonsense&appVersion=x")]
    [InlineData("op=GetPlayerInfoByPlayerIds&appVersion=1.0.0&playerIds=1%27%20or%201=1")]
    public async Task Nonsense_gets_a_code_and_no_details(string body)
    {
        // Splits at the first = only, so the last case keeps its second one and arrives as 1' or
        // 1=1. The empty text gives no fields at all.
        var fields = body.Split('&', StringSplitOptions.RemoveEmptyEntries).Select(pair => pair.Split('=', 2)).Select(pair => KeyValuePair.Create(pair[0], WebUtility.UrlDecode(pair[1])));
        var (status, answer) = await client.Post(fields);
        // The forms carry no signature, yet they get a normal answer with a code, so they are
        // turned down before the question of who is asking.
        Assert.Equal(HttpStatusCode.OK, status);
        Assert.Contains("\"code\":-1,", answer);
    }

    [Fact]
    public async Task An_old_game_is_asked_to_update()
    {
        // The version is judged before the sign-in, as this form has neither user nor signature.
        var (_, answer) = await client.Post([new("op", "GetNews"), new("appVersion", "0.9.0")]);
        Assert.Contains("\"code\":-101", answer);
    }

    [Fact]
    public async Task A_friend_brings_points_and_a_message_waits_until_it_is_confirmed()
    {
        await client.Create();
        await other.Create();
        uint parent = (await client.Load()).playerId;
        uint today = DateUtil.DateTimeToDaysExcludingMidnightTicks(time.Now);
        // Task 1 names the player who brought this one, and that player gets the message 2 with
        // the new player's number.
        await other.Save(1, record => (record.taskId, record.parent) = ("1", parent.ToString()));
        for (uint version = 2; version < 5; version++) // a tenth of the points, however often it is passed on
            await other.Save(version, record => (record.taskId, record.taskData, record.regionDay, record.regionVp) = ("2", "70", today.ToString(), "1200"));

        var queue = (await client.Load()).queue;
        // A tenth of 1200 points is 120. The three saves report the same points of the same day,
        // so only one such message may come.
        Assert.Equal([$"2|{(await other.Load()).playerId}", "3|120"], queue.Select(message => message.content));
        // Task 6 confirms a message by its id. Only that one disappears, and the other keeps
        // waiting.
        await client.Save(1, record => (record.taskId, record.taskData) = ("6", queue[0].id.ToString()));
        Assert.Equal("3|120", Assert.Single((await client.Load()).queue).content);
    }

    [Fact]
    public async Task Guilds_are_joined_by_number_and_the_server_says_who_is_in_one()
    {
        await client.Create();
        await other.Create();
        PlayerSaveData? sent = null;
        // The record is kept so that it can be sent again unchanged. The blanks around the name
        // don't count, as the same name without them is taken below.
        string guild = (await client.Save(1, record => (sent, record.taskId, record.taskData) = (record, "3", " Wolves "))).taskRet;
        Assert.NotEqual(0u, uint.Parse(guild));
        Assert.Equal(guild, (await client.Save(sent!)).taskRet); // the first answer was lost

        Assert.Equal("", (await other.Save(1, record => (record.taskId, record.taskData) = ("3", "Wolves"))).taskRet);
        // A guild that doesn't exist gives an empty answer, but the save itself counts, so the
        // next one needs a higher version.
        Assert.Equal("", (await other.Save(2, record => (record.taskId, record.taskData) = ("4", "77"))).taskRet);
        // The number is read as a number, so leading zeros don't matter, and the answer comes
        // without them.
        Assert.Equal(guild, (await other.Save(3, record => (record.taskId, record.taskData) = ("4", "00" + guild))).taskRet);
        // Writing a guild straight into the record changes nothing, since membership changes only
        // through the tasks.
        await other.Save(4, record => record.guild = "9");
        Assert.Equal(guild, (await other.Load()).guild.ToString());
        Assert.NotEqual("", (await other.Save(5, record => record.taskId = "5")).taskRet);
        Assert.Equal(0u, (await other.Load()).guild);
    }

    [Fact]
    public async Task The_ranking_begins_with_the_player_and_stays_the_same()
    {
        await client.Create();
        var first = await client.Ask<GetRankingResponse>("GetRanking");
        Assert.Equal(0u, first.overallRanking[0].pos);
        // The player's own row comes first, whatever its points, followed by 50 others.
        Assert.Equal(51, first.overallRanking.Count);
        // Sorting keeps rows with equal points in their order, so ties can't fail this comparison.
        Assert.Equal(first.overallRanking.Skip(1).OrderByDescending(row => row.vp), first.overallRanking.Skip(1));
        Assert.Equivalent(first.overallRanking, (await client.Ask<GetRankingResponse>("GetRanking")).overallRanking);
    }

    [Fact]
    public async Task A_new_player_begins_at_level_one_with_a_card_of_each_element()
    {
        await client.Create();
        var record = await client.Load();
        Assert.Equal(
            ("1", "-11", "0,0,0,0,0", "0:0:0|0:0:0|0|0|0", "0|0|0|0|0", "0|0", 0u),
            (record.lvl.ToString(), record.gems, record.warRegionRanks, record.questInfo, record.dailyReward, record.gadabout, record.currentAdvice));

        var quiet = new Quiet();
        var rules = new GameRules(new Clock(TimeProvider.System), new RandomUtil(new Random(1)), quiet, quiet, quiet);
        rules.OnStart(LanguageManager.Language.English);
        // The record goes through the game's own loading, so the cards are checked as a player
        // would get them.
        rules.player.Load(record, null);
        // Expects exactly five cards, for the elements 0 to 4 in this order, with one star each.
        Assert.Equal(Enumerable.Range(0, 5).Select(element => (element, 1u)), rules.player.minionInfo.handCards.Select(card => ((int)card.GetDesc().elementType, card.GetDesc().starCount)));
    }
}
