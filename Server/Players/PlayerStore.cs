using Microsoft.Data.Sqlite;

namespace Pelso.Server.Players;

/// <summary>
/// Players in one SQLite file with a write-ahead log: what was answered is on the disk's road, and a killed process loses nothing.
/// Rows are kept in their wire form, which also reads older, shorter ones.
/// </summary>
public sealed class PlayerStore : IDisposable
{
    const string Schema = """
        PRAGMA journal_mode = WAL;
        PRAGMA synchronous = NORMAL;
        CREATE TABLE IF NOT EXISTS player (id INTEGER PRIMARY KEY AUTOINCREMENT, installation TEXT NOT NULL UNIQUE);
        CREATE TABLE IF NOT EXISTS row (player INTEGER, "table" TEXT, key TEXT, bytes BLOB NOT NULL, PRIMARY KEY (player, "table", key)) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS note (player INTEGER, name TEXT, value TEXT NOT NULL, PRIMARY KEY (player, name)) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS answer (id INTEGER PRIMARY KEY AUTOINCREMENT, installation TEXT NOT NULL UNIQUE, path TEXT NOT NULL, request BLOB NOT NULL, answer BLOB NOT NULL);
        """;

    readonly SqliteConnection _database;
    readonly SqliteCommand _begin, _commit, _put, _remove, _note, _keepAnswer, _forgetAnswer;
    readonly Dictionary<string, Player> _known = [];

    public PlayerStore(string file)
    {
        _database = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        _database.Open();
        Execute(Schema);
        _begin = Command("BEGIN");
        _commit = Command("COMMIT");
        _keepAnswer = Command("INSERT OR REPLACE INTO answer (installation, path, request, answer) VALUES ($installation, $path, $request, $answer) RETURNING id",
            "$installation", "$path", "$request", "$answer");
        _forgetAnswer = Command("DELETE FROM answer WHERE id = $id", "$id");
        _put = Command("""INSERT OR REPLACE INTO row VALUES ($player, $table, $key, $bytes)""", "$player", "$table", "$key", "$bytes");
        _remove = Command("""DELETE FROM row WHERE player = $player AND "table" = $table AND key = $key""", "$player", "$table", "$key");
        _note = Command("INSERT OR REPLACE INTO note VALUES ($player, $name, $value)", "$player", "$name", "$value");
    }

    /// <summary>Everything inside is stored, or after a failure nothing: then the next request reads its player anew.</summary>
    public T InTransaction<T>(Func<T> work)
    {
        _begin.ExecuteNonQuery();
        try
        {
            var result = work();
            _commit.ExecuteNonQuery();
            return result;
        }
        catch
        {
            _known.Clear();
            Execute("ROLLBACK");
            throw;
        }
    }

    public bool Any()
    {
        using var count = Command("SELECT EXISTS (SELECT 1 FROM player)");
        return count.ExecuteScalar() is 1L;
    }

    public Player? Find(string installation)
    {
        if (_known.TryGetValue(installation, out var known)) return known;
        using var find = Command("SELECT id FROM player WHERE installation = $installation", "$installation");
        return Run(find, installation).ExecuteScalar() is long id ? _known[installation] = Read(id, installation) : null;
    }

    public Player? Find(long id)
    {
        using var find = Command("SELECT installation FROM player WHERE id = $id", "$id");
        return Run(find, id).ExecuteScalar() is string installation ? Find(installation) : null;
    }

    /// <summary>The player whose note has this value, or none.</summary>
    public Player? FindByNote(string name, string value)
    {
        using var find = Command("SELECT player FROM note WHERE name = $name AND value = $value", "$name", "$value");
        return Run(find, name, value).ExecuteScalar() is long id ? Find(id) : null;
    }

    public Player Create(string installation)
    {
        using var create = Command("INSERT INTO player (installation) VALUES ($installation) RETURNING id", "$installation");
        return _known[installation] = new((long)Run(create, installation).ExecuteScalar()!, installation);
    }

    /// <summary>Gives a player to another installation; who played there before is no longer reached.</summary>
    public void Move(Player player, string installation)
    {
        using var free = Command("UPDATE player SET installation = ' left ' || id WHERE installation = $installation", "$installation");
        using var move = Command("UPDATE player SET installation = $installation WHERE id = $id", "$installation", "$id");
        Run(free, installation).ExecuteNonQuery();
        Run(move, installation, player.Id).ExecuteNonQuery();
        _known.Clear();
    }

    public void Save(Player player)
    {
        var tables = player.Rows.Tables.Where(static table => table.HasChanges).ToArray();
        if (tables.Length == 0 && player.ChangedNotes.Count == 0) return;
        foreach (var table in tables)
        {
            foreach (var (key, row) in table.Unsaved())
            {
                if (row == null) Run(_remove, player.Id, table.Name, key).ExecuteNonQuery();
                else Run(_put, player.Id, table.Name, key, row).ExecuteNonQuery();
            }
        }
        foreach (var name in player.ChangedNotes) Run(_note, player.Id, name, player.Notes[name]).ExecuteNonQuery();
        foreach (var table in tables) table.Saved();
        player.ChangedNotes.Clear();
    }

    /// <summary>Grows with every row that is written.</summary>
    public int Writes => SQLitePCL.raw.sqlite3_total_changes(_database.Handle);

    /// <summary>Stored with the changes it tells of, until it has reached its asker.</summary>
    public long KeepAnswer(string installation, string path, byte[] request, byte[] answer) =>
        (long)Run(_keepAnswer, installation, path, request, answer).ExecuteScalar()!;

    public void ForgetAnswer(long id) => Run(_forgetAnswer, id).ExecuteNonQuery();

    public IEnumerable<(long Id, string Installation, string Path, byte[] Request, byte[] Answer)> KeptAnswers()
    {
        using var find = Command("SELECT id, installation, path, request, answer FROM answer");
        using var reader = find.ExecuteReader();
        while (reader.Read()) yield return (reader.GetInt64(0), reader.GetString(1), reader.GetString(2), (byte[])reader[3], (byte[])reader[4]);
    }

    public void Dispose()
    {
        foreach (var command in new[] { _begin, _commit, _put, _remove, _note, _keepAnswer, _forgetAnswer }) command.Dispose();
        _database.Dispose();
    }

    Player Read(long id, string installation)
    {
        var player = new Player(id, installation);
        using var rows = Command("""SELECT "table", key, bytes FROM row WHERE player = $player""", "$player");
        using (var reader = Run(rows, id).ExecuteReader())
            while (reader.Read()) player.Rows.Load(reader.GetString(0), reader.GetString(1), (byte[])reader[2]);
        using var notes = Command("SELECT name, value FROM note WHERE player = $player", "$player");
        using (var reader = Run(notes, id).ExecuteReader())
            while (reader.Read()) player.Notes[reader.GetString(0)] = reader.GetString(1);
        return player;
    }

    void Execute(string text)
    {
        using var command = Command(text);
        command.ExecuteNonQuery();
    }

    SqliteCommand Command(string text, params string[] names)
    {
        var command = _database.CreateCommand();
        command.CommandText = text;
        foreach (var name in names) command.Parameters.Add(new SqliteParameter { ParameterName = name });
        return command;
    }

    static SqliteCommand Run(SqliteCommand command, params object[] values)
    {
        for (var i = 0; i < values.Length; i++) command.Parameters[i].Value = values[i];
        return command;
    }
}
