using Microsoft.Data.Sqlite;

namespace Quenmara.Server;

/// <summary>
/// One way into the database, for one thread at a time. Values that stand in a command become its parameters, and each
/// command is prepared once.
/// </summary>
public sealed class Connection : IDisposable
{
    readonly SqliteConnection connection;
    readonly Dictionary<string, SqliteCommand> commands = [];

    public Connection(string file, SqliteOpenMode mode)
    {
        connection = new(new SqliteConnectionStringBuilder { DataSource = file, Mode = mode, Pooling = false }.ToString());
        connection.Open();
    }

    /// <summary>Tells how many rows were changed.</summary>
    public int Execute(FormattableString sql) => Command(sql).ExecuteNonQuery();

    public List<T> Query<T>(FormattableString sql, Func<SqliteDataReader, T> make)
    {
        using var reader = Command(sql).ExecuteReader();
        var rows = new List<T>();
        while (reader.Read()) rows.Add(make(reader));
        return rows;
    }

    public T? First<T>(FormattableString sql, Func<SqliteDataReader, T> make)
    {
        using var reader = Command(sql).ExecuteReader();
        return reader.Read() ? make(reader) : default;
    }

    /// <summary>Commands may use it by its name.</summary>
    public void AddFunction(string name, Func<string, string> function) => connection.CreateFunction(name, function, isDeterministic: true);

    SqliteCommand Command(FormattableString sql)
    {
        if (!commands.TryGetValue(sql.Format, out var command))
        {
            object[] names = [.. Enumerable.Range(0, sql.ArgumentCount).Select(index => $"$p{index}")];
            command = connection.CreateCommand();
            command.CommandText = string.Format(sql.Format, names);
            foreach (string name in names) command.Parameters.Add(new SqliteParameter(name, null));
            commands.Add(sql.Format, command);
        }
        for (int i = 0; i < sql.ArgumentCount; i++) command.Parameters[i].Value = sql.GetArgument(i) ?? DBNull.Value;
        return command;
    }

    public void Dispose()
    {
        foreach (var command in commands.Values) command.Dispose();
        connection.Dispose();
    }
}
