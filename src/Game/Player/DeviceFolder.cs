namespace Quenmara;

/// <summary>
/// Where the game's files lie. A file is written beside the old one and then takes its place, so that no moment leaves
/// half a file; one that can't be read is put aside, never deleted. Without a usable folder everything stays in memory.
/// </summary>
public sealed class DeviceFolder
{
    readonly string? path;
    readonly Dictionary<string, byte[]> inMemory = [];

    public DeviceFolder(string? path) => this.path = path != null && IsUsable(path) ? path : null;

    /// <summary>Files can be written there.</summary>
    public static bool IsUsable(string path)
    {
        try
        {
            Directory.CreateDirectory(path);
            string touch = Path.Combine(path, "touchFile");
            File.WriteAllBytes(touch, [7]);
            File.Delete(touch);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    public byte[]? Read(string name)
    {
        if (path == null) return inMemory.GetValueOrDefault(name);
        string file = Path.Combine(path, name);
        return File.Exists(file) ? File.ReadAllBytes(file) : null;
    }

    public void Write(string name, byte[] data)
    {
        if (path == null)
        {
            inMemory[name] = data;
            return;
        }
        string file = Path.Combine(path, name);
        using (var stream = new FileStream(file + ".new", Options()))
        {
            stream.Write(data);
            stream.Flush(flushToDisk: true);
        }
        File.Move(file + ".new", file, overwrite: true);
    }

    /// <summary>Only the person who plays may read the files: one of them is the player's key.</summary>
    static FileStreamOptions Options()
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return options;
    }

    public void Remove(string name)
    {
        inMemory.Remove(name);
        if (path != null) File.Delete(Path.Combine(path, name));
    }

    /// <summary>Keeps an unreadable file under another name, for somebody who can mend it.</summary>
    public void PutAside(string name)
    {
        inMemory.Remove(name);
        if (path == null) return;
        string file = Path.Combine(path, name);
        if (File.Exists(file)) File.Move(file, file + ".unreadable", overwrite: true);
    }

    public void Append(string name, string text)
    {
        if (path != null) File.AppendAllText(Path.Combine(path, name), text);
    }
}
