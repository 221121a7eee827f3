using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Brushes;

/// <summary>Cells of a sheet that hold something to paint with.</summary>
static class SheetCells
{
    public static SKColor Color(this TextRow row, string column) => SKColor.TryParse("#" + row[column], out var color)
        ? color
        : throw row.Wrong($"'{row[column]}' in column '{column}' is no colour such as FF5C93");

    /// <summary>One of the four colours of a feeling, by its word.</summary>
    public static Attr Attr(this TextRow row, string column) => row.Pick(column, Attributes);

    static readonly Dictionary<string, Attr> Attributes =
        Enum.GetValues<Attr>().ToDictionary(a => a.ToString().ToLowerInvariant());

    /// <summary>What the word in the cell stands for.</summary>
    public static T Pick<T>(this TextRow row, string column, IReadOnlyDictionary<string, T> choices) =>
        choices.TryGetValue(row[column], out var choice)
            ? choice
            : throw row.Wrong($"'{row[column]}' in column '{column}' is none of {string.Join(", ", choices.Keys)}");

    /// <summary>All that the line says, to tell whether a picture made from it is out of date.</summary>
    public static string Whole(this TextRow row, TextTable table) => string.Join('\t', table.Columns.Select(c => row[c]));

    /// <summary>Words of a cell, parted by blanks.</summary>
    public static string[] Words(this TextRow row, string column) => row[column].Split(' ', StringSplitOptions.RemoveEmptyEntries);
}
