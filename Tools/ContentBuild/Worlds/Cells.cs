/*
 * Reads cells of a sheet as words, numbers, seconds or colours, and throws an error that names the
 * row when a cell does not fit. Words splits at spaces; Counted adds limits on how many there are,
 * and Numbers and Colours build on it before they parse each word.
 */
using Pelso.Definitions;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Worlds;

/// <summary>What cells of the world's sheets may hold.</summary>
public static class Cells
{
    public static string[] Words(this TextRow row, string column) => row[column].Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public static string OneOf(this TextRow row, string column, params string[] words) =>
        words.Contains(row[column]) ? row[column] : throw row.Wrong($"'{row[column]}' in column '{column}' is none of {string.Join(", ", words)}");

    /// <summary>
    /// With the default limits an empty cell gives an empty array; a caller that needs values has
    /// to pass least.
    /// </summary>
    public static int[] Numbers(this TextRow row, string column, int least = 0, int most = int.MaxValue) =>
        [.. row.Counted(column, "numbers", least, most)
            .Select(w => int.TryParse(w, out var n) ? n : throw row.Wrong($"'{w}' in column '{column}' is no number"))];

    public static float Seconds(this TextRow row, string column) =>
        row.Float(column) is > 0 and var seconds ? seconds : throw row.Wrong($"'{row[column]}' in column '{column}' is no time in seconds");

    /// <summary>Attributes by their colours.</summary>
    /// <param name="empty">stands for those that are left out after the first; without it none may be</param>
    public static int[] Colours(this TextRow row, string column, int count, int? empty = null)
    {
        // With a filler one colour is enough: a single colour for a count of 2 and a filler of -1
        // gives that colour, then -1. Without one the count must match exactly, so the loop below
        // has nothing to add.
        var colours = row.Counted(column, "colours", empty == null ? count : 1, count).Select(row.Colour).ToList();
        while (colours.Count < count) colours.Add(empty!.Value);
        return [.. colours];
    }

    /// <summary>
    /// The letter test comes first because Enum.TryParse also takes digits, so "1" would pass as a
    /// colour. The word must not be empty; Words never yields an empty one.
    /// </summary>
    public static int Colour(this TextRow row, string word) =>
        char.IsLetter(word[0]) && Enum.TryParse<CAttributeType>(word, true, out var colour) && colour != CAttributeType.Non
            ? (int)colour : throw row.Wrong($"'{word}' is no colour");

    static string[] Counted(this TextRow row, string column, string what, int least, int most) =>
        row.Words(column) is var words && words.Length >= least && words.Length <= most
        ? words
        : throw row.Wrong(
            $"column '{column}' has {words.Length} {what}, but "
                + $"needs {(least == most ? $"{least}" : words.Length < least ? $"at least {least}" : $"at most {most}")}");
}
