using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Movies;

/// <summary>Puts the shots in which a hero changes one after the other, in the hero's own order.</summary>
static class ChangeShots
{
    /// <summary>A foot that comes down, or in its place what the hero's own thing does.</summary>
    const double Legs = .5;

    const double Whole = .9, Head = .62, Pride = .66, Hand = .44;

    /// <summary>How long they are seen together.</summary>
    public const double Length = Whole + Legs + Head + Pride + Hand;

    static readonly Dictionary<string, double> _seen = new()
    {
        ["whole"] = Whole, ["legs"] = Legs, ["own"] = Legs, ["head"] = Head, ["pride"] = Pride, ["hand"] = Hand,
    };

    /// <param name="row">of changes.tsv</param>
    /// <param name="part">a file of the folder of shots</param>
    public static string Write(string pattern, TextRow row, string air, Func<string, string> part)
    {
        string[] shots = ["whole", .. row["shots"].Split(' ')];
        if (!shots.Select(static shot => shot == "own" ? "legs" : shot).Order().SequenceEqual(_seen.Keys.Where(static shot => shot != "own").Order()))
            throw row.Wrong("column 'shots' names head, hand, pride and either legs or own");
        var (begins, shown, cuts) = (0d, "", "0:0.2 0.08:0");
        foreach (var shot in shots)
        {
            shown += FormattableString.Invariant($"""<activation on="{shot}Shot"><clip start="{begins:0.##}" length="{_seen[shot]}"/></activation> """);
            // the body of light bursts, and between the others there is a little white
            if (begins > 0)
                cuts += begins == Whole ? FormattableString.Invariant($" {begins - .05:0.##}:0 {begins:0.##}:0.8:in-quad {begins + .08:0.##}:0")
                    : FormattableString.Invariant($" {begins - .03:0.##}:0 {begins:0.##}:0.14 {begins + .05:0.##}:0");
            begins += _seen[shot];
        }
        return pattern.Replace("<shots/>", string.Concat(shots.Select(part))).Replace("<sweep/>", part(row["sweep"])).Replace("<air/>", part($"air-{air}"))
            .Replace("<shown/>", shown).Replace("[cuts]", cuts).Replace("[length]", FormattableString.Invariant($"{Length}"));
    }
}
