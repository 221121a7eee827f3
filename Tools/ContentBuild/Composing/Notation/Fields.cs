/*
 * Splits a line into names and texts at once, but turns values into numbers only when they are
 * asked for, so a bad number shows up at that call.
 */
namespace Pelso.ContentBuild.Composing.Notation;

/// <summary>The settings of one line, written as <c>name=value</c>; a value may be a list.</summary>
public sealed class Fields
{
    readonly Dictionary<string, string> _values = [];

    public Fields(string text)
    {
        foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // Cuts at the first '=', so a value may hold more of them. "a=" is allowed and gives
            // an empty value; a name given twice keeps the last.
            var cut = word.IndexOf('=');
            if (cut < 1) throw new FormatException($"'{word}' should read name=value");
            _values[word[..cut]] = word[(cut + 1)..];
        }
    }

    public IEnumerable<KeyValuePair<string, string>> All => _values;

    public string Text(string name, string otherwise = "") => _values.GetValueOrDefault(name, otherwise);

    public double Number(string name, double otherwise = 0) =>
        _values.TryGetValue(name, out var text) ? Parse(name, text) : otherwise;

    public double[] Numbers(string name, params double[] otherwise)
    {
        if (!_values.TryGetValue(name, out var text)) return otherwise;
        var given = text.Split([',', ':', '>']).Select(word => Parse(name, word)).ToArray();
        // Given values replace the first defaults and the rest stay: "3" against 1, 2 gives 3, 2.
        // Extra values are kept.
        return [.. given, .. otherwise.Skip(given.Length)];
    }

    /// <summary>The same settings with some of them changed.</summary>
    public Fields With(params (string Name, string Value)[] changes)
    {
        // Fills a new object, so the old settings stay as they were; the changes come second and
        // win.
        var changed = new Fields("");
        foreach (var (name, value) in _values) changed._values[name] = value;
        foreach (var (name, value) in changes) changed._values[name] = value;
        return changed;
    }

    static double Parse(string name, string word) =>
        double.TryParse(word, out var number) ? number : throw new FormatException($"'{word}' in '{name}' is no number");
}
