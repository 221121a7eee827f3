using System.Collections;
using MemoryPack;

namespace Pelso.Server.Players;

/// <summary>One table of a player: rows by their key, and which of them this request has changed.</summary>
public abstract class RowTable(string name)
{
    public string Name => name;

    /// <summary>Every row, as the list type that records carry.</summary>
    internal abstract IList All();

    /// <summary>Rows put since the last save, in the same form.</summary>
    internal abstract IList Put();
    internal abstract bool HasChanges { get; }
    internal abstract IEnumerable<(string Key, byte[]? Row)> Unsaved();
    internal abstract void Saved();
    internal abstract void Load(string key, byte[] row);
}

/// <summary>The key is the row's first member; tables that hold one row for each player have it under an empty key.</summary>
public sealed class RowTable<TRow>(string name, Func<TRow, string> keyOf) : RowTable(name), IReadOnlyCollection<TRow> where TRow : class
{
    readonly OrderedDictionary<string, TRow> _rows = [];
    readonly OrderedDictionary<string, TRow?> _changed = [];

    public int Count => _rows.Count;

    /// <summary>The row of a table that always has exactly one.</summary>
    public TRow Single => _rows.GetAt(0).Value;

    public TRow? Find(object key) => _rows.GetValueOrDefault(Convert.ToString(key, System.Globalization.CultureInfo.InvariantCulture)!);

    /// <summary>Adds a row or stores what was changed in it.</summary>
    public void Put(TRow row)
    {
        var key = keyOf(row);
        _rows[key] = row;
        _changed[key] = row;
    }

    public void Put(IEnumerable<TRow> rows)
    {
        foreach (var row in rows) Put(row);
    }

    public void Remove(TRow row)
    {
        var key = keyOf(row);
        if (_rows.Remove(key)) _changed[key] = null;
    }

    public void Clear()
    {
        foreach (var row in _rows.Values.ToArray()) Remove(row);
    }

    public IEnumerator<TRow> GetEnumerator() => _rows.Values.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal override bool HasChanges => _changed.Count > 0;
    internal override IList All() => _rows.Values.ToList();
    internal override IList Put() => _changed.Values.OfType<TRow>().ToList();
    internal override void Saved() => _changed.Clear();
    internal override void Load(string key, byte[] row) => _rows[key] = MemoryPackSerializer.Deserialize<TRow>(row)!;

    internal override IEnumerable<(string Key, byte[]? Row)> Unsaved() =>
        _changed.Select(static change => (change.Key, change.Value == null ? null : MemoryPackSerializer.Serialize(change.Value)));
}
