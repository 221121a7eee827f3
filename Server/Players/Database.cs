/*
 * Opens or creates one SQLite file, brings its schema up to date and runs SQL on it over a single
 * connection. Run, Value and Read all go through Command, which keeps one prepared command per SQL
 * text and only fills in new values. Transactions are the caller's affair: BEGIN, COMMIT and
 * ROLLBACK arrive as ordinary text.
 */
using Microsoft.Data.Sqlite;

namespace Pelso.Server.Players;

/// <summary>One SQLite file with a write-ahead log: what was answered is on the disk, and neither a killed process nor a power cut loses it.</summary>
sealed class Database : IDisposable
{
    const int SchemaNumber = 1;

    /// <summary>
    /// The journal mode stands before BEGIN because SQLite cannot switch to WAL inside a
    /// transaction. The number is set within it, so a failure halfway leaves the old number and the
    /// next opening repeats everything.
    /// </summary>
    static readonly string Schema = $"""
        PRAGMA journal_mode = WAL;
        BEGIN;
        CREATE TABLE IF NOT EXISTS player (id INTEGER PRIMARY KEY AUTOINCREMENT, installation TEXT NOT NULL UNIQUE);
        CREATE TABLE IF NOT EXISTS row (player INTEGER, "table" TEXT, key TEXT, bytes BLOB NOT NULL, PRIMARY KEY (player, "table", key)) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS note (player INTEGER, name TEXT, value TEXT NOT NULL, PRIMARY KEY (player, name)) WITHOUT ROWID;
        DROP TABLE IF EXISTS answer;
        CREATE TABLE answer (installation TEXT PRIMARY KEY, call TEXT NOT NULL, bytes BLOB NOT NULL) WITHOUT ROWID;
        PRAGMA user_version = {SchemaNumber};
        COMMIT;
        """;

    readonly SqliteConnection _connection;
    /// <summary>
    /// Keyed by the SQL text and kept until Dispose, so changing values belong in parameters;
    /// spliced into the text, each would leave another command here.
    /// </summary>
    readonly Dictionary<string, SqliteCommand> _commands = [];

    public Database(string file)
    {
        _connection = Connect(file);
        try
        {
            _connection.Open();
            // A new file answers 0, which is below 1 and so gets the schema.
            var number = (long)Value("PRAGMA user_version")!;
            if (number > SchemaNumber) throw new InvalidDataException($"{file} was written by a newer program (schema {number})");
            if (number < SchemaNumber) Run(Schema);
            // Unlike the journal mode, this setting is not saved in the file, so each connection
            // must make it again.
            Run("PRAGMA synchronous = FULL");
        }
        catch
        {
            // The caller gets no object from a failed constructor, so nobody else could close the
            // connection.
            Dispose();
            throw;
        }
    }

    /// <summary>SQLite ends a transaction by itself when the disk is full.</summary>
    public bool IsInTransaction => SQLitePCL.raw.sqlite3_get_autocommit(_connection.Handle) == 0;

    /// <summary>The values stand for $1, $2 and so on.</summary>
    public void Run(string text, params ReadOnlySpan<object> values) => Command(text, values).ExecuteNonQuery();

    /// <summary>
    /// The first column of the first row, or null without a row; integers come as long, which is
    /// why callers compare with 0L or 1L.
    /// </summary>
    public object? Value(string text, params ReadOnlySpan<object> values) => Command(text, values).ExecuteScalar();
    /// <summary>
    /// Dispose the reader before the same text is run again, because both would use the same cached
    /// command.
    /// </summary>
    public SqliteDataReader Read(string text, params ReadOnlySpan<object> values) => Command(text, values).ExecuteReader();

    /// <summary>While others write to it.</summary>
    public void CopyTo(string file)
    {
        // A bare connection without the schema, since the backup overwrites the whole content of
        // the target.
        using var copy = Connect(file);
        copy.Open();
        _connection.BackupDatabase(copy);
    }

    public void Dispose()
    {
        foreach (var command in _commands.Values) command.Dispose();
        _connection.Dispose();
    }

    /// <summary>
    /// Without pooling, Dispose really closes the file, which DailyCopy needs before it can move or
    /// delete it.
    /// </summary>
    static SqliteConnection Connect(string file) => new(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());

    SqliteCommand Command(string text, ReadOnlySpan<object> values)
    {
        // The first call with a text fixes its number of parameters: two values create $1 and $2,
        // at indexes 0 and 1. Later calls must bring as many.
        if (!_commands.TryGetValue(text, out var command))
        {
            _commands[text] = command = new(text, _connection);
            for (var i = 1; i <= values.Length; i++) command.Parameters.Add(new SqliteParameter { ParameterName = $"${i}" });
        }
        for (var i = 0; i < values.Length; i++) command.Parameters[i].Value = values[i];
        return command;
    }
}
