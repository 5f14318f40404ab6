/*
 * Checks how player data survives on the device: records written as text with a version, ciphers
 * that depend on the file, and a folder that copes with trouble. xUnit makes a new instance for
 * each test, so each has its own temporary folder, which Dispose deletes with all it holds.
 */
using System.Text;

namespace Quenmara.Tests;

public sealed class DeviceFolderTests : IDisposable
{
    readonly string path = Directory.CreateTempSubdirectory("quenmara").FullName;

    public void Dispose() => Directory.Delete(path, recursive: true);

    static FileDesc File(string name) => new(name, 2, "1234", [1, 2, 3, 4, 5, 6, 7, 8]);

    /// <summary>
    /// File varies nothing but the name, and the number given to GetCipher is fixed, so a different
    /// result for the same text can come only from the name.
    /// </summary>
    static byte[] Sealed(FileDesc file, string text)
    {
        var (cipher, start) = file.GetCipher("604913582770");
        return cipher.EncryptChain(Encoding.UTF8.GetBytes(text), start);
    }

    [Fact]
    public void A_record_comes_back_with_its_version()
    {
        var data = new PlayerData(LanguageManager.Language.Polish, "abc") { userId = "Łucja", guideLastActiveDays = [7, 8] };
        data.storyModeExtraRewards[(3, -4)] = [];
        var (version, back) = RecordText.Read<PlayerData>(RecordText.Write(2, data));
        Assert.Equal(2u, version);
        Assert.Equivalent(data, back, strict: true);
        // Cutting off the first character turns "2{…}" into "{…}", and a text without a number has
        // to read as version 1.
        Assert.Equal(1u, RecordText.Read<PlayerData>(RecordText.Write(2, data)[1..]).Version); // from before versions were written
    }

    [Theory]
    [InlineData("2{\"rndHash\":null}")]
    [InlineData("2{\"rndHash\":")]
    [InlineData("")]
    public void A_damaged_record_is_refused(string text) => Assert.ThrowsAny<Exception>(() => RecordText.Read<PlayerData>(text));

    [Fact]
    public void Each_file_has_its_own_key()
    {
        byte[] secret = Sealed(File("player.data"), "the same text");
        Assert.NotEqual(secret, Sealed(File("save.data"), "the same text"));
        Assert.DoesNotContain("same", Encoding.Latin1.GetString(secret));
    }

    [Fact]
    public void An_unreadable_file_is_put_aside_not_lost()
    {
        var folder = new DeviceFolder(path);
        folder.Write("player.data", [1, 2, 3]);
        folder.PutAside("player.data");
        Assert.Null(folder.Read("player.data"));
        // The bytes stay as they were under the old name with ".unreadable" added, while the old
        // name reads as null.
        Assert.Equal([1, 2, 3], System.IO.File.ReadAllBytes(Path.Combine(path, "player.data.unreadable")));
    }

    [Fact]
    public void Without_a_usable_folder_the_game_remembers_until_it_ends()
    {
        // A plain file stands where a parent folder would be needed, so the folder below it cannot
        // be made. Write must not throw all the same, and Read has to give the bytes back.
        System.IO.File.WriteAllText(Path.Combine(path, "file"), "");
        var folder = new DeviceFolder(Path.Combine(path, "file", "below"));
        folder.Write("player.data", [1]);
        Assert.Equal([1], folder.Read("player.data"));
        folder.Remove("player.data");
        Assert.Null(folder.Read("player.data"));
    }
}
