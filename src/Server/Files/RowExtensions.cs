using Microsoft.Data.Sqlite;

namespace Quenmara.Server;

static class RowExtensions
{
    /// <summary>The game counts in unsigned numbers, the database in long ones.</summary>
    public static uint Number(this SqliteDataReader row, int column) => (uint)row.GetInt64(column);
}
