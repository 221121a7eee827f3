/*
 * Turns a chord symbol into numbers once, in the constructor, which throws FormatException if the
 * form or the kind is unknown. Root, Bass and Scale are pitch classes from 0 to 11, while Tones
 * are distances above the root and may pass an octave.
 */
using System.Text.RegularExpressions;

namespace Pelso.ContentBuild.Composing.Notation;

/// <summary>A chord symbol: its tones above the root and the seven notes that fit it.</summary>
public sealed partial class Chord
{
    static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["aug"] = [0, 4, 8], ["sus4"] = [0, 5, 7], ["add9"] = [0, 4, 7, 14],
        ["madd9"] = [0, 3, 7, 14], ["6"] = [0, 4, 7, 9], ["m6"] = [0, 3, 7, 9], ["69"] = [0, 4, 7, 9, 14],
        ["7"] = [0, 4, 7, 10], ["maj7"] = [0, 4, 7, 11], ["m7"] = [0, 3, 7, 10], ["mM7"] = [0, 3, 7, 11],
        ["m7b5"] = [0, 3, 6, 10], ["dim7"] = [0, 3, 6, 9], ["7sus4"] = [0, 5, 7, 10], ["9"] = [0, 4, 7, 10, 14],
        ["maj9"] = [0, 4, 7, 11, 14], ["m9"] = [0, 3, 7, 10, 14], ["9sus4"] = [0, 5, 7, 10, 14],
        ["7b9"] = [0, 4, 7, 10, 13], ["13"] = [0, 4, 10, 14, 21],
    };

    /// <summary>
    /// How many letters above the root each tone is written, less any octave. Every distance used
    /// in Kinds needs an entry, or the constructor fails on it.
    /// </summary>
    static readonly Dictionary<int, int> Steps = new()
    {
        [0] = 0, [3] = 2, [4] = 2, [5] = 3, [6] = 4, [7] = 4, [8] = 4, [9] = 5, [10] = 6, [11] = 6, [13] = 1, [14] = 1, [21] = 5,
    };

    public Chord(string name)
    {
        var match = Form().Match(name);
        if (!match.Success || !Kinds.TryGetValue(match.Groups[3].Value, out var tones)) throw new FormatException($"unknown chord '{name}'");
        Name = name;
        Tones = tones;
        Root = Height(match.Groups[1].Value, match.Groups[2].Value);
        Bass = match.Groups[4].Success ? Height(match.Groups[4].Value, match.Groups[5].Value) : Root;

        // An altered tone takes the place of the white key with the same letter: G sharp in E7 drives out G.
        int[] scale = [0, 2, 4, 5, 7, 9, 11];
        // Slots stand for letters from C to B, so the values need not rise. Bb puts 10 in the slot
        // of B, 2 in that of D and 5 in that of F.
        foreach (var tone in tones)
            scale[(Token.Letter(match.Groups[1].Value[0]) + Steps[tone]) % 7] = (Root + tone) % 12;
        Scale = scale;
    }

    public string Name { get; }
    public int Root { get; }
    public int Bass { get; }
    public int[] Tones { get; }
    public int[] Scale { get; }

    /// <summary>
    /// Works in any octave, also where the difference is negative: for G and pitch 59, 7 + 4 - 59
    /// is -48, which leaves 0.
    /// </summary>
    public bool Has(int pitch) => Tones.Any(tone => (Root + tone - pitch) % 12 == 0);

    /// <summary>
    /// A flat adds 11 instead of taking 1 away, so the sum stays positive: C flat is 11.
    /// </summary>
    static int Height(string letter, string sign) =>
        (Token.Semitone(letter[0]) + (sign == "#" ? 1 : sign == "b" ? 11 : 0)) % 12;

    [GeneratedRegex(@"^([A-G])([#b]?)([^/]*)(?:/([A-G])([#b]?))?$")]
    private static partial Regex Form();
}
