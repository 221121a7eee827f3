using System.Collections;
using MemoryPack;

namespace Pelso.Server.Players;

/// <summary>One table of a player, as the store and the answers see it.</summary>
public abstract class RowTable(RowKind kind)
{
    public RowKind Kind => kind;

    /// <summary>Every row, for an answer only: what is changed through this list is not noticed.</summary>
    internal abstract IList All();

    /// <summary>The rows that differ from what the device was last sent.</summary>
    internal abstract IList Unsent();

    /// <summary>Whether a row was added, changed or removed since the device was last sent the table.</summary>
    internal abstract bool HasNews { get; }

    /// <summary>Counts once the request has succeeded.</summary>
    internal abstract void MarkSent(IList rows);

    internal abstract void PutAll(IList rows);
    internal abstract void Load(string key, byte[] bytes);

    /// <summary>Without bytes a row has been removed.</summary>
    internal abstract List<(RowKey Key, byte[]? Bytes)> Changes();

    internal abstract void Commit(List<(RowKey Key, byte[]? Bytes)> changes);
    internal abstract void RollBack();
}

/// <summary>
/// Rows in the order of their keys. Change a row where it is: whatever a request has been handed is compared with its stored
/// bytes at the end, so no change can be forgotten.
/// </summary>
public sealed class RowTable<TRow>(RowKind kind, Func<TRow, RowKey> keyOf) : RowTable(kind), IReadOnlyCollection<TRow> where TRow : class
{
    readonly SortedList<RowKey, TRow> _rows = [];
    readonly Dictionary<RowKey, byte[]> _stored = [];
    readonly HashSet<RowKey> _handed = [], _unsent = [];
    IList? _sent;

    public int Count => _rows.Count;

    /// <summary>The row of a table that has exactly one.</summary>
    public TRow Single => Find(_rows.GetKeyAtIndex(0))!;

    /// <summary>One above the highest key, for rows that are numbered.</summary>
    public long NextKey => Count == 0 ? 1 : _rows.GetKeyAtIndex(Count - 1).First + 1;

    public bool Has(RowKey key) => _rows.ContainsKey(key);

    public TRow? Find(RowKey key)
    {
        if (!_rows.TryGetValue(key, out var row)) return null;
        _handed.Add(key);
        return row;
    }

    /// <summary>The rows whose keys begin with this number.</summary>
    public List<TRow> Under(long first) => [.. _rows.Keys.Where(key => key.First == first).Select(key => Find(key)!)];

    /// <summary>A key that the request names: one that the player has not is refused.</summary>
    public TRow Need(RowKey key) => Find(key) ?? throw Refusal.Unknown($"{Kind.Type.Name} as {key}");

    /// <summary>The row of this one's key, and this one where there is none yet.</summary>
    public TRow FindOrAdd(TRow row) => Find(keyOf(row)) ?? Put(row);

    /// <summary>Adds a row, or replaces the one of its key.</summary>
    public TRow Put(TRow row)
    {
        _handed.Add(keyOf(row));
        return _rows[keyOf(row)] = row;
    }

    public void Put(IEnumerable<TRow> rows)
    {
        foreach (var row in rows) Put(row);
    }

    /// <summary>Not for tables of which devices get only the changes: set the count to 0 there.</summary>
    public void Remove(TRow row)
    {
        if (Kind.IsMerged) throw new InvalidOperationException($"No device would learn that a {Kind.Type.Name} is gone.");
        Drop(keyOf(row));
    }

    public void Clear() => this.ToList().ForEach(Remove);

    /// <summary>Removes rows of any table. Only for a new turn, which sends every device through its start-up.</summary>
    public void RemoveForNewTurn(Func<TRow, bool> which) => this.Where(which).Select(keyOf).ToList().ForEach(Drop);

    /// <summary>Removes the rows of the lowest keys, as a log does, and tells which.</summary>
    public List<TRow> KeepLast(int count)
    {
        List<TRow> oldest = [.. _rows.Values.Take(Count - count)];
        oldest.ForEach(Remove);
        return oldest;
    }

    public IEnumerator<TRow> GetEnumerator()
    {
        _handed.UnionWith(_rows.Keys);
        return _rows.Values.GetEnumerator();
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal override bool HasNews => _unsent.Count > 0 || Changes().Count > 0;
    internal override IList All() => _rows.Values.ToList();

    internal override IList Unsent() => _unsent.Count + _handed.Count == 0
        ? new List<TRow>()
        : _unsent.Union(Changes().Select(static change => change.Key)).Where(Has).Order().Select(key => _rows[key]).ToList();

    internal override void MarkSent(IList rows) => _sent = rows;
    internal override void PutAll(IList rows) => Put((List<TRow>)rows);

    internal override void Load(string key, byte[] bytes)
    {
        var row = MemoryPackSerializer.Deserialize<TRow>(bytes);
        if (row == null || Kind.Write(keyOf(row)) != key) throw new InvalidDataException("it holds another key");
        (_rows[keyOf(row)], _stored[keyOf(row)]) = (row, bytes);
    }

    internal override List<(RowKey Key, byte[]? Bytes)> Changes()
    {
        List<(RowKey, byte[]?)> changes = [];
        foreach (var key in _handed)
        {
            var row = _rows.GetValueOrDefault(key);
            if (row != null && keyOf(row) != key) throw new InvalidOperationException($"The key of {Kind.Type.Name} {key} was changed; put a new row.");
            var bytes = row == null ? null : MemoryPackSerializer.Serialize(row);
            if (!bytes.AsSpan().SequenceEqual(_stored.GetValueOrDefault(key))) changes.Add((key, bytes));
        }
        return changes;
    }

    internal override void Commit(List<(RowKey Key, byte[]? Bytes)> changes)
    {
        foreach (var (key, bytes) in changes)
        {
            if (bytes == null) _stored.Remove(key);
            else _stored[key] = bytes;
            if (Kind.IsHeld) _unsent.Add(key);
        }
        if (_sent != null && _unsent.Count > 0)
        {
            _unsent.ExceptWith(((List<TRow>)_sent).Select(keyOf));
            _unsent.RemoveWhere(key => !Has(key));
        }
        EndRequest();
    }

    internal override void RollBack()
    {
        foreach (var key in _handed)
        {
            if (_stored.TryGetValue(key, out var bytes)) _rows[key] = MemoryPackSerializer.Deserialize<TRow>(bytes)!;
            else _rows.Remove(key);
        }
        EndRequest();
    }

    void Drop(RowKey key)
    {
        _handed.Add(key);
        _rows.Remove(key);
    }

    void EndRequest()
    {
        _handed.Clear();
        _sent = null;
    }
}
