using System.Collections.Concurrent;
using Pelso.Definitions;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Worlds;

/// <summary>The sheets of World/, each read once.</summary>
public sealed class Sheets(string root)
{
    readonly ConcurrentDictionary<string, TextTable> _tables = [];

    /// <param name="name">such as "cards" or "signs/items"</param>
    public IReadOnlyList<TextRow> this[string name] => Table(name).Rows;

    /// <summary>The one row with this value in a column.</summary>
    public TextRow Find(string name, string column, string value, TextRow asking) =>
        Table(name).Rows.FirstOrDefault(r => r[column] == value)
            ?? throw asking.Wrong($"'{value}' stands in no row of {name}.tsv under '{column}'");

    TextTable Table(string name) => _tables.GetOrAdd(name, _ => TextTable.Load(Path.Combine(root, "World", name + ".tsv")));
}

/// <summary>What cells of the world's sheets may hold.</summary>
public static class Cells
{
    public static string[] Words(this TextRow row, string column) => row[column].Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public static int[] Numbers(this TextRow row, string column) =>
        [.. row.Words(column).Select(w => int.TryParse(w, out var n) ? n : throw row.Wrong($"'{w}' in column '{column}' is no number"))];

    public static float Seconds(this TextRow row, string column) =>
        row.Float(column) is > 0 and var seconds ? seconds : throw row.Wrong($"'{row[column]}' in column '{column}' is no time in seconds");

    /// <summary>Attributes by their colours, filled up with <paramref name="empty"/>.</summary>
    public static int[] Colours(this TextRow row, string column, int count, int empty = 0)
    {
        var colours = row.Words(column).Select(w =>
            Enum.TryParse<CAttributeType>(w, true, out var c) && c != CAttributeType.Non ? (int)c : throw row.Wrong($"'{w}' is no colour")).ToList();
        while (colours.Count < count) colours.Add(empty);
        return [.. colours];
    }
}
