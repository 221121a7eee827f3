using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Words of the look sheets that a table does not know by itself.</summary>
static class RowWords
{
    public static SKColor? ColorOrNone(this TextRow row, string column) => row[column].Length == 0 ? null : row.Color(column);

    /// <summary>What a lower-case word names.</summary>
    public static T Word<T>(this TextRow row, string column) where T : struct, Enum => row.ToWord<T>(row[column], column);

    /// <summary>The same, or the default when the cell is empty.</summary>
    public static T WordOr<T>(this TextRow row, string column, T empty = default) where T : struct, Enum =>
        row[column].Length == 0 ? empty : row.Word<T>(column);

    /// <summary>Several words together.</summary>
    public static T Flags<T>(this TextRow row, string column) where T : struct, Enum =>
        (T)Enum.ToObject(typeof(T), row.Words(column).Aggregate(0, (all, word) => all | Convert.ToInt32(row.ToWord<T>(word, column))));

    static T ToWord<T>(this TextRow row, string word, string column) where T : struct, Enum =>
        TryWord<T>(word, out var value) ? value : throw row.Wrong($"'{word}' in column '{column}' is no {typeof(T).Name}");

    public static bool TryWord<T>(string word, out T value) where T : struct, Enum
    {
        value = default;
        return word.Length > 0 && char.IsLower(word[0]) && Enum.TryParse(char.ToUpperInvariant(word[0]) + word[1..], out value) && Enum.IsDefined(value);
    }
}
