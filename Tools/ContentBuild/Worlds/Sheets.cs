using System.Collections.Concurrent;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Worlds;

/// <summary>The sheets of World/, each read once.</summary>
public sealed class Sheets(string root)
{
    // What tells the rows of a sheet apart, where it is not an id in the first column.
    static readonly Dictionary<string, string[]> _keys = new()
    {
        ["chapters"] = ["number"], ["episodes"] = ["kind", "owner", "number"], ["help"] = ["group", "page"], ["logins"] = ["kind", "day", "reward"],
        ["moments"] = ["moment"], ["start"] = ["kind", "id"], ["stories"] = ["kind", "owner", "number"], ["tickets"] = ["kind", "id"],
    };

    readonly ConcurrentDictionary<string, TextTable> _tables = [];

    /// <param name="name">such as "cards" or "signs/items"</param>
    public IReadOnlyList<TextRow> this[string name] => Table(name).Rows;

    /// <summary>The one row with this value in a column.</summary>
    public TextRow Find(string name, string column, string value, TextRow asking) =>
        Table(name).Rows.FirstOrDefault(r => r[column] == value)
            ?? throw asking.Wrong($"'{value}' stands in no row of {name}.tsv under '{column}'");

    TextTable Table(string name) => _tables.GetOrAdd(name, Load);

    TextTable Load(string name)
    {
        var table = TextTable.Load(Path.Combine(root, "World", name + ".tsv"));
        var columns = _keys.GetValueOrDefault(name, table.Columns[0] == "id" ? ["id"] : []);
        var lines = new Dictionary<string, int>();
        foreach (var row in table.Rows)
            if (string.Join(' ', columns.Select(column => row[column])) is { Length: > 0 } key && !lines.TryAdd(key, row.Line))
                throw row.Wrong($"'{key}' stands in line {lines[key]} already");
        return table;
    }
}
