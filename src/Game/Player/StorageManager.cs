/*
 * Keeps each kind of record in an encrypted file of its own in the device folder. Load and Store
 * do this for all record types: RecordText turns a record into text and back, and the cipher comes
 * from the file's FileDesc and the application id. OnStart must run first, because it sets the
 * folder and the file descriptions. A record that can't be read comes back as null, and one that
 * can't be written as false. Unconfirmed saves are split over two files, which LoadPlayerSaves
 * joins again.
 */
using System.Text;

namespace Quenmara;

/// <summary>The device's files: its own settings, the saves that the server hasn't confirmed, and errors.</summary>
public sealed class StorageManager
{
    GameManager gameManager = null!;
    DeviceFolder folder = null!;
    FileDesc playerFileDesc = null!, playerSaveFileDesc = null!, taskSavesFileDesc = null!, exceptionsFileDesc = null!;

    public void OnStart(GameManager gameManager)
    {
        this.gameManager = gameManager;
        folder = gameManager.restartState.folder;
        var prefixes = gameManager.run.settings.FilePrefixes;
        // The number after each name is the version that Store writes with the record. The two
        // files for saves share a prefix.
        playerFileDesc = new("player.data", 2, prefixes[0], [0x5c, 0x0a, 0x71, 0xe3, 0x96, 0x4d, 0xb8, 0x2f]);
        playerSaveFileDesc = new("save.data", 1, prefixes[1], [0xa7, 0x33, 0x0e, 0x9b, 0x61, 0xd4, 0x2c, 0x85]);
        taskSavesFileDesc = new("tasks.data", 1, prefixes[1], [0x49, 0xd0, 0x17, 0xbe, 0x62, 0x8c, 0xf5, 0x3b]);
        exceptionsFileDesc = new("exceptions.data", 1, prefixes[2], [0x3e, 0xc1, 0x58, 0x0b, 0xf2, 0x6a, 0x97, 0x14]);
    }

    public PlayerData? LoadPlayer()
    {
        if (Load<PlayerData>(playerFileDesc) is not var (version, data)) return null;
        // A record from before version 2 takes the language in use now; a later one keeps its own.
        if (version < 2) data.language = gameManager.languageManager.language;
        return data;
    }

    public PlayerSaveData? LoadPlayerSave() => Load<PlayerSaveData>(playerSaveFileDesc)?.Record;

    /// <summary>All saves that the server hasn't confirmed, oldest first.</summary>
    public PlayerSaveData[] LoadPlayerSaves()
    {
        var last = LoadPlayerSave();
        var before = Load<TaskSaves>(taskSavesFileDesc)?.Record.saves ?? [];
        // A save can lie in both files when storing was cut short. Say save.data holds version 5
        // and [5, 6] is to be stored: after the first write tasks.data holds 5 too, and this
        // comparison lets it through only once.
        return [.. before.Where(save => save.version != last?.version), .. last == null ? [] : new[] { last }];
    }

    public ExceptionsData? LoadExceptions() => Load<ExceptionsData>(exceptionsFileDesc)?.Record;

    public bool StorePlayer(PlayerData data) => Store(playerFileDesc, data);
    public bool StorePlayerSave(PlayerSaveData data) => Store(playerSaveFileDesc, data);

    /// <summary>The last of them is the player as he is now.</summary>
    public void StorePlayerSaves(IReadOnlyList<PlayerSaveData> saves)
    {
        // The earlier saves are written before save.data is overwritten, since that file may hold
        // the only copy of one of them. With a single save left, tasks.data goes; with none, both
        // files go.
        if (saves.Count > 1) Store(taskSavesFileDesc, new TaskSaves { saves = [.. saves.SkipLast(1)] });
        if (saves.Count > 0) StorePlayerSave(saves[^1]);
        if (saves.Count <= 1) folder.Remove(taskSavesFileDesc.name);
        if (saves.Count == 0) folder.Remove(playerSaveFileDesc.name);
    }

    public bool StoreExceptions(ExceptionsData data) => Store(exceptionsFileDesc, data);

    public void RemovePlayer() => folder.Remove(playerFileDesc.name);
    public void RemovePlayerSave() => StorePlayerSaves([]);
    public void RemoveExceptions() => folder.Remove(exceptionsFileDesc.name);

    /// <summary>Adds to a plain text file.</summary>
    public void AppendToTextFile(string fileName, string text) => folder.Append(fileName, text);

    (uint Version, T Record)? Load<T>(FileDesc file)
    {
        try
        {
            if (folder.Read(file.name) is not { } data) return null;
            var (cipher, start) = Cipher(file);
            return RecordText.Read<T>(Encoding.UTF8.GetString(cipher.DecryptChain(data, start)).TrimEnd('\0'));
        }
        catch (Exception e)
        {
            // A plain line: the error hook reads and writes these files itself.
            gameManager.log.Warning($"{file.name} can't be read and is put aside: {e.Message}");
            folder.PutAside(file.name);
            // To the caller this is the same as a missing file, which gives null too, but without
            // a warning.
            return null;
        }
    }

    bool Store(FileDesc file, object data)
    {
        try
        {
            var (cipher, start) = Cipher(file);
            folder.Write(file.name, cipher.EncryptChain(Encoding.UTF8.GetBytes(RecordText.Write(file.version, data)), start));
            return true;
        }
        catch (Exception e)
        {
            gameManager.log.Warning($"{file.name} can't be written: {e.Message}");
            return false;
        }
    }

    (Rijndael Cipher, byte[] Start) Cipher(FileDesc file) => file.GetCipher(gameManager.googlePlayManager.GetApplicationId());
}
