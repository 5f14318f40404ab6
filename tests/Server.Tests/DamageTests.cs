/*
 * Starts servers on files that are damaged, unusable or of an older form, and checks what the
 * players get back. Play fills a file through a server and closes it, so that the tests can read
 * and change the bytes on disk. Damage then alters a single byte, and the next GameServer.Start
 * has to cope with it, with the help of the .copy beside the file. Clients outlive the servers and
 * are moved to each new one.
 */
using Microsoft.Data.Sqlite;
using Quenmara.Server;
using Quenmara.Tools;

namespace Quenmara.Tests;

/// <summary>What happens to the players' file on people's disks.</summary>
public sealed class DamageTests : IDisposable
{
    readonly ManualTime time = new(new(2026, 12, 10, 12, 0, 0, TimeSpan.Zero));
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("quenmara");
    readonly ServerSettings settings;

    /// <summary>
    /// The folder's initializer has run before this body, so DataFile already has a path.
    /// </summary>
    public DamageTests() => settings = new() { DataFile = DataFile, Time = time };

    string DataFile => Path.Combine(folder.FullName, "server.db");

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public async Task Wherever_a_byte_changes_no_confirmed_save_is_lost()
    {
        const int Places = 25;
        var clients = await Play();
        // Both files are kept in memory and written back before each round, since a server started
        // on the damaged file may change either of them.
        byte[] file = File.ReadAllBytes(DataFile), copy = File.ReadAllBytes(DataFile + ".copy");
        for (int place = 0; place < Places; place++)
        {
            File.WriteAllBytes(DataFile, file);
            File.WriteAllBytes(DataFile + ".copy", copy);
            // Spreads the places over the file and shifts each by one more byte, so that they
            // don't fall on the same spot of each page. With 100,000 bytes, place 3 is 12,000 + 3
            // = 12,003.
            Damage(file.Length * place / Places + place);
            await AssertSaved(clients);
        }
    }

    /// <summary>Three players, the last of whom has saved often.</summary>
    async Task<Client[]> Play()
    {
        // The server is closed when the method returns, so the files can then be read and
        // overwritten.
        await using var server = GameServer.Start(settings);
        Client[] clients = [new(server, time), new(server, time), new(server, time)];
        foreach (var client in clients)
        {
            await client.Create();
            // Saves versions 1 to 4 with as many diamonds, so 4 is the last confirmed number,
            // which AssertSaved looks for.
            for (uint version = 1; version < 5; version++) await client.Save(version, record => record.diamond = version.ToString());
        }
        return clients;
    }

    void Damage(int position)
    {
        using var file = File.Open(DataFile, FileMode.Open);
        file.Position = position;
        int old = file.ReadByte();
        // Reading moved the position on by one, so it is set back to hit the same byte.
        file.Position = position;
        // The exclusive or flips four bits, so the byte differs from before whatever it was.
        file.WriteByte((byte)(old ^ 0x55));
    }

    async Task AssertSaved(Client[] clients)
    {
        // Closed again at the end, so the next round can overwrite the files.
        await using var server = GameServer.Start(settings);
        foreach (var client in clients)
        {
            client.MoveTo(server);
            Assert.Equal(4u, (await client.Load()).diamond);
        }
    }

    [Fact]
    public async Task Newer_saves_than_the_copys_are_taken_from_the_damaged_file()
    {
        var clients = await Play();
        // Taken before the saves below, so it knows neither the first player's fifth save nor the
        // fourth player.
        byte[] copy = File.ReadAllBytes(DataFile + ".copy");
        await using (var server = GameServer.Start(settings))
        {
            clients[0].MoveTo(server);
            await clients[0].Save(5, record => record.diamond = "5");
            clients = [.. clients, new(server, time)];
            await clients[3].Create();
            await clients[3].Save(1, record => record.diamond = "9");
        }
        // With the older copy back in place, the newest saves are found only in the file that is
        // damaged next.
        File.WriteAllBytes(DataFile + ".copy", copy);
        Damage(39); // in the count of free pages

        await using var again = GameServer.Start(settings);
        var diamonds = new List<uint>();
        foreach (var client in clients)
        {
            client.MoveTo(again);
            diamonds.Add((await client.Load()).diamond);
        }
        // The 5 and the 9 can only come from the damaged file. The two players in between have
        // saved nothing since the copy.
        Assert.Equal([5u, 4, 4, 9], diamonds);
        // The server also has to say that something was wrong, even though no save was lost.
        Assert.NotNull(again.Notice);
    }

    [Fact]
    public async Task What_can_be_neither_read_nor_written_is_said_in_a_line()
    {
        File.WriteAllText(DataFile, "no database");
        // The first start on such a file fails with a message, and the second one works. The old
        // content is kept under another name.
        AssertFails(settings, "damaged");
        await using (GameServer.Start(settings)) { } // begins anew
        Assert.Equal("no database", File.ReadAllText(DataFile + ".unreadable"));

        await using var server = GameServer.Start(new() { Time = time });
        string address = server.UrlPrefix.Replace(Operation.Root, "");
        // The running server holds this address, so a second one can't listen there.
        AssertFails(new() { Address = address }, "port");
        AssertFails(new() { Address = "nonsense" }, "look like");
        // This address is from a range reserved for documentation, so the machine is not expected
        // to have it.
        AssertFails(new() { Address = "http://203.0.113.1:5000" }, "no such address");
        // DataFile is a file by now, so no folder of that name can hold another file.
        AssertFails(new() { DataFile = Path.Combine(DataFile, "server.db") }, "can't be used");
    }

    /// <summary>
    /// The message has to give the reason in a single line, without a stack of inner errors.
    /// </summary>
    static void AssertFails(ServerSettings settings, string reason)
    {
        string message = Assert.Throws<ServerException>(() => GameServer.Start(settings)).Message;
        Assert.Contains(reason, message);
        Assert.DoesNotContain('\n', message);
    }

    [Fact]
    public async Task Players_of_the_first_version_go_on()
    {
        // No server is needed yet, because the id comes from the key alone. MoveTo sets the server
        // before the first request.
        using var client = new Client(null!, time);
        var record = NewPlayer.Make(client.UserId, marketing: false, time, new Random(1));
        // Points of a day that is over make the server hand out that day's places, which arrive as
        // the second message below.
        uint yesterday = DateUtil.DateTimeToDaysExcludingMidnightTicks(time.Now) - 1;
        (record.name, record.version, record.guild, record.regionDay, record.regionVp) = ("Ulf", "7", "3", yesterday.ToString(), "500");
        // The block closes the file before the server opens it.
        using (var file = new Connection(DataFile, SqliteOpenMode.ReadWriteCreate))
        {
            file.Execute($"""
                create table players (
                    playerId integer primary key autoincrement, userId text not null unique, code text not null unique, source text not null default '',
                    appVersion text not null, version integer not null, record text not null, digest text not null default '', summaryDay integer not null default 0);
                create table messages (id integer primary key autoincrement, playerId integer not null, content text not null);
                create index messagesOfPlayer on messages (playerId);
                create table guilds (id integer primary key autoincrement, name text not null unique);
                create table log (id integer primary key autoincrement, time text not null, tag text not null, message text not null);
                insert into messages (playerId, content) values (1004, '3|50');
                """);
            // The values in braces stand without quotes, unlike 'CODE', so they rely on Connection
            // to pass them as parameters and not as text.
            file.Execute($"insert into players (playerId, userId, code, appVersion, version, record) values (1004, {client.UserId}, 'CODE', '1.0.0', 7, {Save.Of(record, "1.0.0").Text})");
        }

        await using var server = GameServer.Start(settings);
        client.MoveTo(server);
        var player = await client.Load();
        Assert.Equal((1004u, "CODE", "Ulf", 7u, 3u), (player.playerId, player.playerCode, player.name, player.version, player.guild));
        Assert.Equal("3|50", player.queue[0].content);
        Assert.StartsWith("1|", player.queue[1].content); // yesterday's places
        // The stored version was 7, so the player goes on with 8.
        Assert.Equal(0, (await client.Save(8)).code);
    }
}
