using System.Text.RegularExpressions;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Scripts;

/// <summary>How much fits where a text is shown, and what the house style keeps out of it.</summary>
sealed partial record Prose(int Letters, int Rows)
{
    const string NotInTheFont = "～☆♪／〇";

    // Room for an ordinary name; a long one wraps.
    const string Name = "スナオさ";

    static readonly string[] _wornOut = ["絆の力", "希望の光", "闇", "運命", "奇跡", "伝説", "世界を救う", "仲間がいるから", "あなただけの", "最強", "今だけ", "見逃すな"];

    public static Prose Line { get; } = new(30, 2);
    public static Prose Bubble { get; } = new(20, 1);

    /// <returns>the row's text</returns>
    public string Read(TextRow row)
    {
        var text = row["text"];
        var shown = Shown(text);
        if (string.IsNullOrWhiteSpace(shown)) throw row.Wrong("the text is missing");
        if (shown.IndexOfAny(['《', '》', '<', '>']) >= 0) throw row.Wrong("only 《FirstName》, 《P》 and <r=reading>word</r> may stand in such brackets");
        if (shown.IndexOfAny([.. NotInTheFont]) is >= 0 and var place) throw row.Wrong($"the font has no '{shown[place]}'");
        if (Array.Find(_wornOut, shown.Contains) is { } word) throw row.Wrong($"'{word}' is a worn-out word");
        var rows = Lay(shown).Split('\n');
        if (rows.Length > Rows) throw row.Wrong($"{rows.Length} rows where there is room for {Rows}");
        return Array.Find(rows, letters => letters.Length > Letters) is { } wide ? throw row.Wrong($"{wide.Length} letters in a row for {Letters}") : text;
    }

    /// <summary>What is too long for one row goes on in the next after the pause that is nearest to its middle.</summary>
    public string Lay(string text)
    {
        if (Rows == 1 || text.Contains('\n') || Shown(text).Length <= Letters) return text;
        var pauses = Pause().Matches(text);
        if (pauses.Count == 0) return text;
        var pause = pauses.MinBy(pause => Math.Abs(Shown(text[..pause.Index]).Length - Shown(text[pause.Index..]).Length))!;
        return text[..pause.Index] + '\n' + text[(pause.Index + pause.Length)..];
    }

    static string Shown(string text) => Ruby().Replace(text, "$1").Replace("《FirstName》", Name).Replace("《P》", "私");

    [GeneratedRegex("(?<=[、。！？…」]) ?(?=[^、。！？…」 ])")]
    private static partial Regex Pause();

    [GeneratedRegex("<r=[^<>]+>([^<>]+)</r>")]
    private static partial Regex Ruby();
}
