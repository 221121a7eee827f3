using System.Text.RegularExpressions;

namespace Pelso.ContentBuild.Packing;

/// <summary>A file that a maker is made of, with the names that tie it to others.</summary>
sealed partial class SourceFile
{
    public SourceFile(string path, string text)
    {
        Path = path;
        IsCode = path.EndsWith(".cs", StringComparison.Ordinal);
        // A comment, a line that is broken elsewhere or another folder paints nothing differently.
        if (IsCode) text = string.Join(' ', text.Split('\n', StringSplitOptions.TrimEntries).Where(static line => line.Length > 0 && !line.StartsWith("//")));
        Key = IsCode ? Fingerprint.Of(text) : Fingerprint.Of(path, text);
        Words = WordsOf(text);
        Quoted = IsCode ? [.. QuotedWord().Matches(text).Select(static match => match.Groups[1].Value)] : Words;
        Declared = IsCode ? [.. Declaration().Matches(text).Select(static match => match.Groups["name"].Value)] : [];
    }

    public string Path { get; }
    public string Key { get; }
    public bool IsCode { get; }
    public HashSet<string> Words { get; }

    /// <summary>The words that may be a name of the look.</summary>
    public HashSet<string> Quoted { get; }

    /// <summary>Its types and extension methods.</summary>
    public string[] Declared { get; }

    /// <summary>"arrow-left" counts as itself and as its two halves.</summary>
    public static HashSet<string> WordsOf(string text)
    {
        var words = new HashSet<string>();
        foreach (var match in Word().EnumerateMatches(text))
            if (text.Substring(match.Index, match.Length) is var word && words.Add(word) && word.Contains('-')) words.UnionWith(word.Split('-'));
        return words;
    }

    [GeneratedRegex(@"[A-Za-z_][\w-]*", RegexOptions.ECMAScript)]
    private static partial Regex Word();

    [GeneratedRegex(@"""([\w-]+)(?="")")]
    private static partial Regex QuotedWord();

    [GeneratedRegex(@"\b(?:class|struct|record|enum|interface) (?<name>[A-Z]\w*)|\bdelegate [^(]* (?<name>\w+)[<(]|\b(?<name>\w+)(?:<[\w, ]+>)?\( ?this ")]
    private static partial Regex Declaration();
}
