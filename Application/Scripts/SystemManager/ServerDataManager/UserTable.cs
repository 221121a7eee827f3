using System.Collections;

namespace Pelso.SystemManager;

interface IUserTable
{
    void Set(IList? rows);
    void Update(IList? rows);
    void Merge(IList? rows);
}

sealed class UserTable<TRow, TKey>(Func<TRow, TKey> key) : IDataTable<TRow>, IUserTable
{
    List<TRow>? _rows;

    public IReadOnlyList<TRow>? Rows => _rows?.AsReadOnly();

    public void Set(List<TRow>? rows) => _rows = rows ?? _rows;

    public void Update(List<TRow>? rows) => Set(rows is [] ? null : rows);

    public void Delete() => Set([]);

    /// <summary>Puts the given rows first; of several rows with one key the first stays.</summary>
    public void Merge(List<TRow>? rows) => Update(rows is [_, ..] && _rows != null ? Union(rows, _rows) : rows);

    // Room for all from the start: most merges change a few rows of a long table.
    List<TRow> Union(List<TRow> rows, List<TRow> held)
    {
        var keys = new HashSet<TKey>(rows.Count + held.Count);
        var union = new List<TRow>(rows.Count + held.Count);
        foreach (var row in rows)
            if (keys.Add(key(row)))
                union.Add(row);
        foreach (var row in held)
            if (keys.Add(key(row)))
                union.Add(row);
        return union;
    }

    void IUserTable.Set(IList? rows) => Set((List<TRow>?)rows);
    void IUserTable.Update(IList? rows) => Update((List<TRow>?)rows);
    void IUserTable.Merge(IList? rows) => Merge((List<TRow>?)rows);
}
