using Microsoft.Data.Sqlite;

namespace Pelso.Server.Players;

/// <summary>The players of one file. Rows are kept in their wire form, which also reads older, shorter ones.</summary>
public sealed class PlayerStore(string file) : IDisposable
{
    const int Corrupt = 11, NotADatabase = 26;

    /// <summary>No permission, read-only, failed to write, full, cannot be opened.</summary>
    static readonly int[] Unwritable = [3, 8, 10, 13, 14];

    /// <summary>Some installation has the player. Names that begin with a space are the server's own.</summary>
    internal const string IsPlayed = "installation NOT LIKE ' %'";

    static readonly Type[] Required = [typeof(UUser), typeof(UStatus), typeof(UHome), typeof(UActivityStatus), typeof(UDearnessDeck)];

    readonly Dictionary<long, Player> _read = [];
    readonly Dictionary<string, long> _installed = [];

    /// <summary>Everybody whom this transaction has been handed.</summary>
    readonly HashSet<Player> _handed = [];

    Database? _database;

    /// <summary>Opened at its first use: a damaged file fails each request, until it is replaced.</summary>
    internal Database Database => _database ??= new(file);

    /// <summary>What the work changes in any player is stored, or after a failure nothing, in the file as in memory.</summary>
    public T InTransaction<T>(Func<T> work)
    {
        try
        {
            Database.Run("BEGIN");
            var result = work();
            var written = _handed.SelectMany(Write).ToList();
            Database.Run("COMMIT");
            written.ForEach(static accept => accept());
            return result;
        }
        catch (Exception fault)
        {
            foreach (var table in _handed.SelectMany(static player => player.Rows.Used)) table.RollBack();
            _installed.Clear();
            if (_database is { IsInTransaction: true }) Database.Run("ROLLBACK");
            if (IsUnwritable(fault)) throw Refusal.DiskFull($"{file}: {fault.Message}");
            if (IsDamage(fault)) throw Damaged(fault.Message);
            throw;
        }
        finally
        {
            foreach (var player in _handed)
            {
                player.Rows.Used.Clear();
                player.NewNotes.Clear();
            }
            _handed.Clear();
        }
    }

    public static bool IsDamage(Exception fault) => fault is SqliteException { SqliteErrorCode: Corrupt or NotADatabase };

    public static bool IsUnwritable(Exception fault) => fault is SqliteException { SqliteErrorCode: var code } && Unwritable.Contains(code);

    public bool Any() => Database.Value("SELECT EXISTS (SELECT 1 FROM player)") is 1L;

    public Player? Find(string installation) => _installed.TryGetValue(installation, out var known) ? Hand(known)
        : Database.Value("SELECT id FROM player WHERE installation = $1", installation) is long id ? Hand(_installed[installation] = id) : null;

    /// <summary>The player whose note has this value, or none.</summary>
    public Player? FindByNote(string name, string value) =>
        Database.Value("SELECT player FROM note WHERE name = $1 AND value = $2", name, value) is long id ? Hand(id) : null;

    /// <summary>The one whom some installation plays, unless there are several.</summary>
    public Player? FindOnly() =>
        Database.Value($"SELECT max(id) FROM player WHERE {IsPlayed} HAVING count(*) = 1") is long id ? Hand(id) : null;

    /// <summary>Fails where anything is damaged.</summary>
    public void ReadAll() => InTransaction(() =>
    {
        if (Database.Value("PRAGMA quick_check") is var found and not "ok") throw Damaged($"{found}");
        List<long> ids = [];
        using (var players = Database.Read("SELECT id FROM player"))
            while (players.Read()) ids.Add(players.GetInt64(0));
        return ids.ConvertAll(Read);
    });

    public Player Create(string installation)
    {
        var id = (long)Database.Value("INSERT INTO player (installation) VALUES ($1) RETURNING id", installation)!;
        _read[id] = new(id);
        return Hand(id);
    }

    /// <summary>Gives a player to another installation; who played there before is no longer reached.</summary>
    public void Move(Player player, string installation)
    {
        Database.Run("UPDATE player SET installation = ' left ' || id WHERE installation = $1", installation);
        Database.Run("UPDATE player SET installation = $1 WHERE id = $2", installation, player.Id);
        _installed.Clear();
    }

    /// <summary>Stored with the changes that it tells of, in the place of the installation's last one.</summary>
    public void KeepAnswer(string installation, string call, byte[] answer) =>
        Database.Run("INSERT OR REPLACE INTO answer VALUES ($1, $2, $3)", installation, call, answer);

    public byte[]? FindAnswer(string installation, string call) =>
        Database.Value("SELECT bytes FROM answer WHERE installation = $1 AND call = $2", installation, call) as byte[];

    public void Dispose() => _database?.Dispose();

    Player Hand(long id)
    {
        if (!_read.TryGetValue(id, out var player)) _read[id] = player = Read(id);
        _handed.Add(player);
        return player;
    }

    /// <returns>what makes the memory agree once the file has taken it</returns>
    IEnumerable<Action> Write(Player player)
    {
        foreach (var table in player.Rows.Used)
        {
            var (name, changes) = (table.Kind.Type.Name, table.Changes());
            foreach (var (key, bytes) in changes)
            {
                if (bytes != null) Database.Run("INSERT OR REPLACE INTO row VALUES ($1, $2, $3, $4)", player.Id, name, table.Kind.Write(key), bytes);
                else Database.Run("""DELETE FROM row WHERE player = $1 AND "table" = $2 AND key = $3""", player.Id, name, table.Kind.Write(key));
            }
            yield return () => table.Commit(changes);
        }
        foreach (var (name, value) in player.NewNotes)
        {
            Database.Run("INSERT OR REPLACE INTO note VALUES ($1, $2, $3)", player.Id, name, value);
            yield return () => player.StoredNotes[name] = value;
        }
    }

    Player Read(long id)
    {
        var player = new Player(id);
        using (var rows = Database.Read("""SELECT "table", key, bytes FROM row WHERE player = $1""", id))
            while (rows.Read()) Load(player, rows.GetString(0), rows.GetString(1), rows[2]);
        using (var notes = Database.Read("SELECT name, value FROM note WHERE player = $1", id))
            while (notes.Read()) player.StoredNotes[notes.GetString(0)] = notes.GetString(1);
        var missing = Required.FirstOrDefault(type => player.Rows.Of(RowKinds.Find(type)!).All().Count == 0);
        return missing == null ? player : throw Damaged($"player {id} has no {missing.Name}");
    }

    void Load(Player player, string table, string key, object bytes)
    {
        try { player.Rows.Of(RowKinds.Find(table) ?? throw new InvalidDataException("there is no such table")).Load(key, (byte[])bytes); }
        catch (Exception fault) { throw Damaged($"row '{key}' of {table} of player {player.Id} cannot be read: {fault.Message}"); }
    }

    Refusal Damaged(string how) => Refusal.Damaged($"{file} is damaged: {how}");
}
