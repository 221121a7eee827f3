using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Movies;

/// <summary>Puts the shots in which a hero changes one after the other, in the hero's own order.</summary>
static class ChangeShots
{
    /// <summary>How long they are seen together.</summary>
    public const double Length = 3.12;

    const string Whole = "whole";
    const int Shots = 5;

    /// <summary>The last one is seen until the hero lands.</summary>
    static readonly Dictionary<string, double> _seen = new()
    {
        [Whole] = .9, ["head"] = .5, ["own"] = .5, ["legs"] = .6, ["hand"] = .62,
    };

    /// <param name="row">of changes.tsv</param>
    /// <param name="words">the hero's own</param>
    /// <param name="part">a file of the folder of shots</param>
    public static string Write(string pattern, TextRow row, IReadOnlyDictionary<string, string> words, Func<string, string> part)
    {
        var shots = row["shots"].Split(' ');
        if (shots.Distinct().Count() != Shots || !shots.All(_seen.ContainsKey) || !shots.Contains(Whole))
            throw row.Wrong("column 'shots' names whole and head, hand, legs and own");
        var (begins, shown, cuts, files, suited) = (0d, "", "0:0.2 0.08:0", "", 0);
        foreach (var (place, shot) in shots.Index())
        {
            var length = place == shots.Length - 1 ? Length - begins : _seen[shot];
            shown += FormattableString.Invariant($"""<activation on="{shot}Shot"><clip start="{begins:0.##}" length="{length:0.##}"/></activation> """);
            // the body of light bursts, and between the others there is a little white
            if (place > 0)
                cuts += shots[place - 1] == Whole ? FormattableString.Invariant($" {begins - .05:0.##}:0 {begins:0.##}:0.8:in-quad {begins + .08:0.##}:0")
                    : FormattableString.Invariant($" {begins - .03:0.##}:0 {begins:0.##}:0.14 {begins + .05:0.##}:0");
            begins += length;
            var file = part(shot).Replace("[behind]", words[place % 2 == 0 ? "deep" : "dusk"]);
            files += file.Replace("[part]", $"{suited}");
            if (file.Contains("[part]")) suited++;
        }
        return pattern.Replace("<shots/>", files).Replace("<sweep/>", part(row["sweep"]))
            .Replace("<motif/>", part("motif"))
            .Replace("<shown/>", shown).Replace("[cuts]", cuts).Replace("[length]", FormattableString.Invariant($"{Length}"));
    }
}
