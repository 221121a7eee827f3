using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Words of the look sheets that a table does not know by itself.</summary>
static class RowWords
{
    public static SKColor Color(this TextRow row, string column, SKColor? empty = null)
    {
        var word = row[column];
        if (word.Length == 0 && empty is { } color) return color;
        return SKColor.TryParse(word, out var parsed) ? parsed : throw row.Wrong($"'{word}' in column '{column}' is no colour");
    }

    public static SKColor? ColorOrNone(this TextRow row, string column) => row[column].Length == 0 ? null : row.Color(column);

    /// <summary>Several names with spaces between them.</summary>
    public static T Flags<T>(this TextRow row, string column) where T : struct, Enum
    {
        var all = 0;
        foreach (var word in row[column].Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (!Enum.TryParse<T>(word, out var one) || !Enum.IsDefined(one)) throw row.Wrong($"'{word}' in column '{column}' is no {typeof(T).Name}");
            all |= Convert.ToInt32(one);
        }
        return (T)Enum.ToObject(typeof(T), all);
    }

    /// <summary>A name, or the default when the cell is empty.</summary>
    public static T EnumOr<T>(this TextRow row, string column, T empty = default) where T : struct, Enum =>
        row[column].Length == 0 ? empty : row.Enum<T>(column);
}
