/*
 * Sends a running server what a player's own game would not: used or foreign sign-ins, made-up
 * credentials, huge texts, floods of new players and nonsense in saves. Most tests build a form
 * with LoadWith or NewPlayerForm and send it through Post, which signs it with a code of the
 * test's choice. Others use the client's normal session to show that the real player is still
 * served. The server, its file and the clock come from ServerTest and are new for each test.
 */
using System.Buffers.Text;
using System.Net;
using System.Numerics;
using Quenmara.Server;
using Quenmara.Tools;

namespace Quenmara.Tests;

/// <summary>What strangers could send to a server that is open to them.</summary>
public sealed class AbuseTests : ServerTest
{
    // ---- nobody gets in

    Task<(HttpStatusCode Status, string Body)> LoadWith(string code, string? userId = null) =>
        Post(code, client.Form(Operation.LoadPlayer, ("userId", userId ?? client.UserId), ("exceptionsData", "")));

    /// <summary>
    /// A SecurityManager made just for this request holds no session from earlier ones, so the
    /// server has to judge the given code. The client's own session is not touched.
    /// </summary>
    Task<(HttpStatusCode Status, string Body)> Post(string code, RequestForm form)
    {
        new SecurityManager(ProtocolSettings.Default, () => code).AuthenticateRequest(form, 1);
        return client.Post(form.Fields);
    }

    /// <summary>
    /// The id is given apart from the newcomer, so a test can also ask for one that doesn't belong
    /// to the newcomer's key.
    /// </summary>
    static RequestForm NewPlayerForm(Client newcomer, string userId) =>
        newcomer.Form(Operation.CreatePlayer, ("userId", userId), ("baseUserId", "Base"), ("marketing", "0"));

    async Task AssertRefused(string code) => Assert.Equal(HttpStatusCode.Unauthorized, (await LoadWith(code)).Status);

    [Fact]
    public async Task A_sign_in_counts_once_however_it_is_written()
    {
        await client.Create();
        string code = client.CreateCode();
        Assert.Equal(HttpStatusCode.OK, (await LoadWith(code)).Status);

        // The code was accepted above. Blanks around or inside it, or another valid signature,
        // must not make it count as a new one.
        await AssertRefused(code);
        await AssertRefused(code + " ");
        await AssertRefused(" " + code);
        await AssertRefused(code.Replace(".", ". "));
        await AssertRefused(WithOtherSignature(code));
        // A code is made for one server's address, so the restarted server gets the same address.
        // Otherwise the old code could be refused for naming another server, and not for having
        // been used.
        string address = server.UrlPrefix.Replace(Operation.Root, "");
        await server.DisposeAsync();
        server = GameServer.Start(settings with { Address = address });
        client.MoveTo(server);
        await AssertRefused(code);
        // A new code works, so the refusal before it was about the old code and not about the
        // player.
        Assert.Equal(HttpStatusCode.OK, (await LoadWith(client.CreateCode())).Status);
    }

    /// <summary>Of a signature (r, s), everybody can make another one that fits as well: (r, n - s).</summary>
    static string WithOtherSignature(string code)
    {
        // The leading 0 keeps the number positive, since hexadecimal parsing takes a first digit
        // of 8 or more as the sign of a negative one.
        var order = BigInteger.Parse("0FFFFFFFF00000000FFFFFFFFFFFFFFFFBCE6FAADA7179E84F3B9CAC2FC632551", System.Globalization.NumberStyles.HexNumber);
        string[] parts = code.Split('.');
        byte[] signature = Base64Url.DecodeFromChars(parts[^1]);
        // The signature has 64 bytes: r in the first 32 and s in the last 32, with the highest
        // byte first.
        var s = new BigInteger(signature.AsSpan(32), isUnsigned: true, isBigEndian: true);
        byte[] turned = (order - s).ToByteArray(isUnsigned: true, isBigEndian: true);
        // The new s can have fewer than 32 bytes, as leading zeros are dropped. So the old one is
        // cleared and the new one set to the right: 31 bytes begin at index 33.
        signature.AsSpan(32).Clear();
        turned.CopyTo(signature, 64 - turned.Length);
        parts[^1] = Base64Url.EncodeToString(signature);
        return string.Join('.', parts);
    }

    [Fact]
    public async Task A_sign_in_opens_no_other_server_and_ends_after_some_minutes()
    {
        await client.Create();
        string code = client.CreateCode();
        // Neither code has been accepted anywhere before, so each refusal comes from the server it
        // was made for.
        await using (var second = GameServer.Start(new() { Time = time }))
        {
            client.MoveTo(second);
            await AssertRefused(code);
            string forSecond = client.CreateCode();
            client.MoveTo(server);
            await AssertRefused(forSecond);
        }
        // The first server has never accepted this code, so only its age can be the reason now.
        time.Pass(TimeSpan.FromMinutes(6));
        await AssertRefused(code);
    }

    [Fact]
    public async Task Who_knows_an_id_can_neither_play_with_it_nor_shut_its_player_out()
    {
        await client.Create();
        // A hundred failed attempts on the player's id must not lock the player out: the real
        // session still loads afterwards.
        for (int i = 0; i < 100; i++)
            await client.Post(client.Form(Operation.LoadPlayer, ("userId", client.UserId), ("exceptionsData", ""), ("authCode", ""), ("sessionId", "1"), ("token", "x"), ("hash", "x")).Fields);
        Assert.Equal(0, (await client.Load()).code);
    }

    [Fact]
    public async Task Secrets_stay_out_of_logs_and_of_others_sight()
    {
        const string Secret = "#12345678901234567890";
        // The application's id takes the place of a sign-in code. The answers are not looked at,
        // since only what reaches the log matters here.
        string noCode = ProtocolSettings.Default.ApplicationId;
        await Post(noCode, NewPlayerForm(client, Secret));
        await Post(noCode, client.Form(Operation.LoadPlayer, ("userId", Secret), ("exceptionsData", $"{Secret}@error")));

        using var file = new Connection(DataFile, Microsoft.Data.Sqlite.SqliteOpenMode.ReadOnly);
        // The id appears in neither column: the tag names the player by number, and in the message
        // only the # is left of it.
        Assert.Equal(("player 1000", "#@error"), file.First($"select tag, message from log", row => (row.GetString(0), row.GetString(1))));
        if (!OperatingSystem.IsWindows())
            Assert.All(folder.GetFiles(), file => Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, file.UnixFileMode));
    }

    // ---- nobody stalls or fills it

    [Fact]
    public async Task Long_texts_are_refused_or_cut()
    {
        string endless = new('x', 900_000);
        await client.Create();
        Assert.Equal(HttpStatusCode.Unauthorized, (await LoadWith(ProtocolSettings.Default.ApplicationId, "#" + endless)).Status);
        Assert.Equal(HttpStatusCode.Unauthorized, (await LoadWith(endless)).Status);
        // The refused save uses up no version, so the next one can be number 1 again. There the
        // name of a new guild is too long, and the empty answer means that none was founded.
        Assert.Equal(-1, (await client.Save(1, record => record.name = endless)).code);
        Assert.Equal("", (await client.Save(1, record => (record.taskId, record.taskData) = ("3", endless))).taskRet);
        for (int i = 0; i < 10; i++) await client.Post(client.Form(Operation.Log, ("rndHash", endless), ("message", "hello")).Fields);
        // Ten texts of 900,000 characters would make about 9 MB in SQLite's write-ahead log, so
        // staying below 5 MB shows that they were cut before they were written.
        Assert.True(new FileInfo(DataFile + "-wal").Length < 5_000_000);
    }

    [Fact]
    public async Task One_address_makes_few_new_players()
    {
        int made = 0;
        // Each newcomer has a key and so an id of its own, and only the address is shared. No time
        // passes on the test's clock between the attempts.
        for (int i = 0; i < 100; i++)
        {
            using var newcomer = new Client(server, time);
            if ((await Post(newcomer.CreateCode(), NewPlayerForm(newcomer, newcomer.UserId))).Status == HttpStatusCode.OK) made++;
        }
        Assert.Equal(30, made);
    }

    [Fact]
    public async Task A_player_who_is_made_twice_at_once_is_one()
    {
        // Each of the eight requests gets its own code, because a code counts only once. All must
        // succeed, for a game whose first answer got lost asks again, yet only one player may come
        // of it.
        var answers = await Task.WhenAll(Enumerable.Range(0, 8).Select(_ => Post(client.CreateCode(), NewPlayerForm(client, client.UserId))));
        Assert.All(answers, answer => Assert.Contains("\"code\":0", answer.Body));
        Assert.Equal(1000u, (await client.Load()).playerId);
    }

    [Fact]
    public async Task A_clock_that_is_decades_late_stops_nobody()
    {
        // The server is already running at this point, so its clock jumps back while it works.
        time.SetWallClock(DateTimeOffset.UnixEpoch);
        using var early = new Client(server, new ManualTime(settings.Now));
        await early.Create();
        Assert.Equal(0, (await early.Load()).code);
        Assert.Equal(0, (await early.Ask<GetRankingResponse>(Operation.GetRanking)).code);
    }

    // ---- nothing bad is kept

    /// <summary>Each field in turn holds what no game has written. What is accepted can be loaded.</summary>
    [Fact]
    public async Task Every_save_that_is_accepted_can_be_loaded()
    {
        string[] nonsense = ["", "x", "-1", "4294967295", "1|2|3", ",,,", "9999999999", "0|0|0|0|0|0|0|0|0|0|0|0|0|0|0|0|0|0|0|0", "5:5:5:5:5:5:5", "1,1,1,1,1,1"];
        await client.Create();
        var loaded = await client.Load();
        // Rises only after an accepted save, so the next attempt always has a number that the
        // server can take.
        uint version = 1;
        // Reflection brings new fields into the test by themselves. They have to be strings, or
        // SetValue throws. The userId and version stay as they are, since the sign-in and the
        // order of saves depend on them.
        foreach (var field in typeof(PlayerSaveData).GetFields().Where(field => !field.IsStatic && field.Name is not ("userId" or "version")))
            foreach (string value in nonsense)
            {
                time.Pass(TimeSpan.FromSeconds(1));
                // Starts from the first loaded state each time, so a save holds one odd value and
                // not those of earlier rounds.
                var save = await client.Save(loaded, version, record => field.SetValue(record, value));
                Assert.Contains(save.code, new[] { 0, -1 });
                if (save.code < 0) continue;
                // Reads the accepted save into new rules as a game would and prepares it for
                // saving again. An exception in either step fails the test.
                var rules = NewPlayer.CreateRules(time, new Random(1));
                rules.player.Load(await client.Load(), null);
                PlayerSaveData.Prepare(rules.player);
                version++;
            }
    }
}
