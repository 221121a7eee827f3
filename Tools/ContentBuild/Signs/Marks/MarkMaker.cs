/*
 * Paints two sets of icons: one for each chaostone rank and one for each reward type of a research
 * request. Products walks both enums and pairs a path with a painter. Rank splits a rank's name
 * into letters and an optional plus, looks up their colours and has Letter paint them, with Metal
 * adding a reflection where the two colours differ. Request paints one slip whose icon and colour
 * depend on the reward.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Definitions;
using Pelso.Utility;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Marks;

/// <summary>Ranks of stones and kinds of requests.</summary>
static class MarkMaker
{
    /// <summary>
    /// Keyed by rank name without "Plus". A rank whose letters are missing here makes Rank throw.
    /// Equal colours, as from Solid, also tell Letter to leave the metal out.
    /// </summary>
    static readonly Dictionary<string, (SKColor Upper, SKColor Lower)> Letters = new()
    {
        ["F"] = Solid("D3D8F2"), ["E"] = Solid("C69BFF"), ["D"] = Solid("4ADE7B"), ["C"] = Solid("2BDCCB"), ["B"] = Solid("55A6FF"), ["A"] = Solid("FF6C9F"),
        ["S"] = (Tone.Hex("FFE25E"), Tone.Orange), ["SS"] = (Tone.Gold, Tone.Pink),
    };

    public static IEnumerable<Product> Products()
    {
        foreach (var rank in Enum.GetValues<CChaostoneRank>())
            yield return Sign.Of(PelsoPathGetter.GetIconChaostoneRankPath(rank), 320, 240, "", c =>
            {
                // Rank works on 160 x 120, so twice that fills the 320 x 240 picture.
                c.Scale(2);
                Rank(c, rank.ToString());
            });
        foreach (var reward in Enum.GetValues<ResearchRequestRewardType>())
            yield return Sign.Of(PelsoPathGetter.GetIconResearchRequestPath((int)reward), 128, 128, "", c => Request(c, reward));
    }

    public static bool HasRank(string name) => Enum.TryParse<CChaostoneRank>(name, out _);

    /// <summary>A rank's letters, on 160 x 120.</summary>
    public static void Rank(SKCanvas c, string rank)
    {
        var plus = rank.EndsWith("Plus", StringComparison.Ordinal);
        // Cuts the four characters of "Plus": "SSPlus" becomes "SS" and shares its colours.
        var letter = plus ? rank[..^4] : rank;
        var (upper, lower) = Letters[letter];
        var style = new TextStyle(Weight.Black, 122, 1, letter.Length > 1 ? .56f : .86f);
        // A lone letter or pair is centred at 80; with a plus it moves left to make room for the
        // sign at 124.
        var x = !plus ? 80 : letter.Length > 1 ? 66 : 58;
        Letter(c, letter, x, 60, style, upper, lower);
        if (plus) Letter(c, "+", 124, 34, style with { Size = 62, Narrow = 1 }, upper, lower);
    }

    static (SKColor, SKColor) Solid(string color) => (Tone.Hex(color), Tone.Hex(color));

    /// <summary>With one dark edge only, since it must be read at the size of a finger's nail, and cut like a jewel for where it is large.</summary>
    static void Letter(SKCanvas c, string text, float x, float y, TextStyle style, SKColor upper, SKColor lower)
    {
        c.Text(text, x, y, style, upper, Align.Center, Tone.Ink, 18, lower: lower);
        using var letters = Lettering.Outline(text, x, y, style, Align.Center);
        // The clip keeps the metal and both edge lines within the letters, so the ink rim painted
        // before stays whole. The metal covers the fill and must come before the edges.
        c.Inside(letters, () =>
        {
            if (upper != lower) Metal(c, y, style.Size, upper, lower);
            // Moved up and left, the outline comes inside the letter only along its lower right,
            // which gives the dark edge; the white line moves the other way and lights the upper
            // left.
            c.Move(-2, -2.6f, () => c.Line(letters, lower.Shade(2).Fade(.7f), 5));
            c.Move(2, 2.6f, () => c.Line(letters, Tone.White.Fade(.8f), 5));
        });
    }

    /// <summary>As in polished metal, the ground is mirrored below the sky, and is darkest where they meet.</summary>
    static void Metal(SKCanvas c, float y, float size, SKColor upper, SKColor lower)
    {
        // Sky and ground share a slanting border and must change together. For a letter of size
        // 122 at y 60 it falls from about 48 at the right to 67 at the left.
        using var sky = Poly(0, P(0, y - size), P(160, y - size), P(160, y - size * .1f), P(0, y + size * .06f));
        using var ground = Poly(0, P(0, y + size * .06f), P(160, y - size * .1f), P(160, y + size), P(0, y + size));
        c.Fill(sky, P(0, y - size * .4f), P(0, y), Tone.White, upper.Mix(Tone.White, .4f), upper);
        c.Fill(ground, P(0, y - size * .06f), P(0, y + size * .4f), lower.Shade(), lower, upper);
    }

    /// <summary>The slip on the counter, by what it brings.</summary>
    static void Request(SKCanvas c, ResearchRequestRewardType reward)
    {
        var (icon, color) = reward switch
        {
            ResearchRequestRewardType.OnlyAttribureValue => ("gem", Tone.Blue),
            ResearchRequestRewardType.Chaoskill => ("chat", Tone.Hex("8C78E0")),
            ResearchRequestRewardType.SupportEpOccurrenceBonus => ("book", Tone.Mint),
            ResearchRequestRewardType.PlaceLvUp => ("flag", Tone.Orange),
            ResearchRequestRewardType.ChaoskillLvUp => ("up", Tone.Hex("8C78E0")),
            _ => ("heart", Tone.Pink),
        };
        c.Move(64, 66, () =>
        {
            using var slip = Poly(5, P(-44, -50), P(44, -50), P(44, 34), P(26, 52), P(-44, 52));
            c.Shadow(slip, 4, 4);
            // The fill comes last and hides the inner half of both lines, leaving 2.5 of dusk and
            // 4 of white beyond it.
            c.Line(slip, Tone.White, 13);
            c.Line(slip, Tone.Dusk, 5);
            c.Fill(slip, Tone.Paper, Tone.Mist);
            using var head = Round(Box(-44, -50, 88, 22), 4);
            c.Fill(head, color);
            // Fills the corner that the slip's outline cuts off, as paper folded inward.
            using var fold = Poly(2, P(44, 34), P(26, 34), P(26, 52));
            c.Fill(fold, color.Light());
            using var pin = Disc(0, -44, 8);
            c.Line(pin, Tone.White, 5);
            c.Fill(pin, Tone.Red);
            c.Icon(icon, -1, 10, 56, color, color.Edge(), 5);
        }, turn: -4);
    }
}
