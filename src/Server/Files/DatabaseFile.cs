using System.Text.Json;
using Microsoft.Data.Sqlite;

namespace Quenmara.Server;

/// <summary>The players' file on the disk: for its owner's eyes only, looked over at each start, and with a copy to go back to.</summary>
public sealed class DatabaseFile : IDisposable
{
    // What SQLite calls a file that is none of its own any more.
    const int Corrupt = 11, NotADatabase = 26;

    readonly bool isKept;
    readonly string path, copy, fresh, unreadable;

    /// <summary>Without a path, the players live as long as the server.</summary>
    public DatabaseFile(string? path)
    {
        isKept = path != null;
        this.path = path = Path.GetFullPath(path ?? Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()));
        (copy, fresh, unreadable) = (path + ".copy", path + ".new", path + ".unreadable");
    }

    /// <summary>What has happened to the file, for whoever started the server.</summary>
    public string? Notice { get; private set; }

    /// <exception cref="ServerException">The file can't be used.</exception>
    public Database Open()
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            if (IsThere(path) ? !IsWhole(path) : IsThere(copy)) GoBack();
            Protect(path);
            Prepare(path);
            return new(path, isSynced: isKept);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or SqliteException or JsonException)
        {
            throw new ServerException($"The players' file {path} can't be used: {Explain(e)}", e);
        }
    }

    static string Explain(Exception e) => e switch
    {
        SqliteException { SqliteErrorCode: 13 } => "the disk is full. Make room, and start again.",
        SqliteException { SqliteErrorCode: 8 or 14 } or UnauthorizedAccessException => "nothing can be written there. Allow it, or name another place with --data.",
        SqliteException { SqliteErrorCode: 5 } => "another program is busy with it. Close that one first.",
        _ => e.Message,
    };

    /// <summary>Only its owner may read the file, and what the database puts beside it.</summary>
    static void Protect(string file)
    {
        const UnixFileMode Owner = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        if (OperatingSystem.IsWindows()) return;
        File.Open(file, new FileStreamOptions { Mode = FileMode.OpenOrCreate, Access = FileAccess.Write, UnixCreateMode = Owner }).Dispose();
        File.SetUnixFileMode(file, Owner);
    }

    static void Prepare(string file)
    {
        using var db = new Connection(file, SqliteOpenMode.ReadWriteCreate);
        Schema.Prepare(db);
    }

    static bool IsThere(string file) => new FileInfo(file) is { Exists: true, Length: > 0 };

    static bool IsWhole(string file)
    {
        try
        {
            using var db = new Connection(file, SqliteOpenMode.ReadWrite);
            return Schema.IsWhole(db);
        }
        catch (SqliteException e) when (e.SqliteErrorCode is Corrupt or NotADatabase)
        {
            return false;
        }
    }

    /// <summary>Begins with the copy, adds whatever newer can still be read, and puts the damaged file aside.</summary>
    void GoBack()
    {
        bool wasThere = IsThere(path);
        File.Delete(fresh);
        if (IsThere(copy) && IsWhole(copy)) File.Copy(copy, fresh);
        Protect(fresh);
        Prepare(fresh);
        bool hasPlayers = Rescue.TakeNewerSaves(path, fresh);
        foreach (string part in new[] { "", "-wal", "-shm" }.Where(part => File.Exists(path + part))) File.Move(path + part, unreadable + part, overwrite: true);
        File.Move(fresh, path);
        string lost = wasThere ? $"was damaged, and is kept as {unreadable}" : "was gone";
        if (wasThere && !hasPlayers) throw new ServerException($"The players' file {path} {lost}. Nothing in it can be read: start again to begin anew.");
        if (hasPlayers) Notice = $"The players' file {path} {lost}. The game goes on from its copy and from what could still be read; the last minutes may be missing.";
    }

    /// <summary>Only a whole file becomes the copy.</summary>
    public void Copy()
    {
        if (!isKept) return;
        File.Delete(fresh);
        Protect(fresh);
        using (var db = new Connection(path, SqliteOpenMode.ReadOnly)) db.Execute($"vacuum into {fresh}");
        File.Move(fresh, copy, overwrite: true);
    }

    public void Dispose()
    {
        if (!isKept) File.Delete(path);
    }
}
