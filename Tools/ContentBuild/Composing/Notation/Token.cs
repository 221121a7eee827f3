/*
 * Reads note text into tokens with one pattern: accidental, letter, octave marks, length and
 * ending. Any letter is accepted here, so what it means is decided by whoever uses the token.
 */
using System.Text.RegularExpressions;

namespace Pelso.ContentBuild.Composing.Notation;

/// <summary>One sign of a line: a note, a rest or a place in the chord. Lengths count eighths.</summary>
public readonly partial record struct Token(char Sign, int Sharp, int Octave, double Length, bool Short, bool Tied)
{
    /// <summary>
    /// Goes with Semitones: a letter's place here is the index there.
    /// </summary>
    const string Letters = "CDEFGAB";
    static readonly int[] Semitones = [0, 2, 4, 5, 7, 9, 11];

    /// <summary>
    /// Ask this before Pitch, which fails on letters outside A to G because Letter gives -1 for
    /// them.
    /// </summary>
    public bool IsRest => Sign == 'z';

    /// <summary>Capitals are the octave of middle C, small letters the one above.</summary>
    public int Pitch => (char.IsLower(Sign) ? 72 : 60) + Semitones[Letter(Sign)] + Sharp + 12 * Octave;

    public static int Letter(char name) => Letters.IndexOf(char.ToUpperInvariant(name));

    public static int Semitone(char name) => Semitones[Letter(name)];

    public static List<Token> Read(string text)
    {
        var tokens = new List<Token>();
        var read = 0;
        foreach (Match match in Form().Matches(text))
        {
            read += match.Length;
            // No digits mean 1, and a slash halves: "C3/" is 1.5 eighths, "C/" is 0.5.
            var count = match.Groups[4].Value is { Length: > 0 } digits ? int.Parse(digits) : 1;
            tokens.Add(new Token(
                match.Groups[2].Value[0],
                match.Groups[1].Value switch { "^" => 1, "_" => -1, _ => 0 },
                match.Groups[3].Value.Sum(mark => mark == '\'' ? 1 : -1),
                match.Groups[5].Length > 0 ? count / 2.0 : count,
                match.Groups[6].Value == ".",
                match.Groups[6].Value == "-"));
        }
        // Matches skips what it cannot read, so the lengths are compared: "C2 D!" has 4 signs but
        // only 3 were read.
        if (read != text.Count(sign => !char.IsWhiteSpace(sign))) throw new FormatException($"unreadable notes '{text}'");
        return tokens;
    }

    [GeneratedRegex(@"([\^_=]?)([A-Za-z])([,']*)(\d*)(/?)([.-]?)")]
    private static partial Regex Form();
}
