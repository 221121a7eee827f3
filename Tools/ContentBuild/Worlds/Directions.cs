/*
 * Keeps presentation rows in one list per runtime type, opened by the first Add of that type; Of
 * looks up the exact type, so asking for a base type finds nothing.
 */
namespace Pelso.ContentBuild.Worlds;

/// <summary>The rows of the presentation tables, by their record.</summary>
public sealed class Directions
{
    readonly Dictionary<Type, List<object>> _rows = [];

    public IEnumerable<object> All => _rows.Values.SelectMany(rows => rows);

    public void Add(object row)
    {
        if (!_rows.TryGetValue(row.GetType(), out var rows)) _rows[row.GetType()] = rows = [];
        rows.Add(row);
    }

    public IEnumerable<T> Of<T>() => _rows.TryGetValue(typeof(T), out var rows) ? rows.Cast<T>() : [];
}
