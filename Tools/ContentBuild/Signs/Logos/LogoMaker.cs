/*
 * Lists logo pictures as products, each with its path, size, the table text that it depends on,
 * and a painter. Products is lazy: a table is loaded when the enumeration gets that far, and the
 * painters are handed on as delegates. Title, company and rest logos have fixed drawings and pass
 * an empty source; teams and districts share the layouts Round and Wide, which take name, colours
 * and emblem from a Badge.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Utility;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Logos;

/// <summary>Logos of the game, its makers, the teams and the districts.</summary>
static class LogoMaker
{
    public const string TitleLogo = PelsoPathGetter.UIBasePath + "Scene/Title/Img/TitleLogo.png";

    public static IEnumerable<Product> Products(string root)
    {
        yield return Sign.Of(TitleLogo, 900, 300, "", c =>
        {
            // The sparkles are set in pixels of the 900 by 300 picture, not relative to the word;
            // whoever moves or resizes the word must move them too.
            WordMark.Paint(c, 450, 146, 172);
            c.Sparkle(692, 52, 26);
            c.Sparkle(112, 64, 18);
            c.Sparkle(842, 220, 15);
        });
        yield return Sign.Of(Company(1), 640, 320, "", Office);
        yield return Sign.Of(Company(2), 640, 320, "", RingLine);
        yield return Sign.Of(PelsoPathGetter.LogoBasePath + "Rest/LogoRest01_0001.png", 200, 200, "", Rest);
        // The loop variable is new in each round, so a painter that runs later still has its own
        // team.
        foreach (var team in Badge.Load(root, "teams.tsv").Values)
            yield return Sign.Of(PelsoPathGetter.GetLogoClass01Path(team.Id), 240, 240, team.Source, c => Round(c, team));
        foreach (var district in Badge.Load(root, "districts.tsv").Values)
        {
            yield return Sign.Of(PelsoPathGetter.GetLogoArea01Path(district.Id), 240, 240, district.Source, c => Round(c, district));
            yield return Sign.Of(PelsoPathGetter.GetLogoArea02Path(district.Id), 520, 140, district.Source, c => Wide(c, district));
            yield return Sign.Of(PelsoPathGetter.GetLogoArea03Path(district.Id), 520, 140, district.Source, c => Wide(c, district));
        }
    }

    /// <summary>
    /// The number is padded to four digits: 1 gives LogoCompany_0001.png.
    /// </summary>
    static string Company(int id) => $"{PelsoPathGetter.LogoBasePath}Company/LogoCompany_{id:D4}.png";

    /// <summary>Emblem with the name on a ribbon: reads at 64 px by its emblem alone.</summary>
    static void Round(SKCanvas c, Badge badge)
    {
        badge.Medal(c, 120, 100, 78);
        // The ribbon is painted after the medal so that it lies over the medal's lower edge.
        using var ribbon = Slant(Box(14, 168, 212, 52), 8);
        c.Sticker(ribbon, badge.Deep, dots: false);
        c.Text(badge.Name, 120, 193, TextStyle.Heading.At(31), Tone.White, Align.Center, badge.Deep.Edge(), 7, 180);
    }

    static void Wide(SKCanvas c, Badge badge)
    {
        using var plate = Slant(Box(56, 22, 448, 96), 12);
        c.Sticker(plate, badge.Color);
        var name = TextStyle.Title.At(56);
        c.Inside(plate,
            () => c.Text(badge.Latin, 482, 98, new(Weight.Black, 46, 1, .9f), Tone.White.Fade(.3f), Align.Right, max: 340 - Lettering.Width(badge.Name, name)));
        badge.Medal(c, 70, 70, 52);
        c.Text(badge.Name, 142, 66, name, Tone.White, Align.Left, badge.Deep.Edge(), 13, 330);
    }

    /// <summary>The first to sign the title: the office that everything begins in.</summary>
    static void Office(SKCanvas c)
    {
        // The arcs of radius 16 span y = 92 to 124 and bite a round notch into both sides.
        using var ticket = Svg("M196 44 H444 V92 A16 16 0 0 0 444 124 V176 H196 V124 A16 16 0 0 0 196 92Z");
        c.Shadow(ticket, 6, 6, .25f);
        // Widest line first: 16, then 5, then the fill over the inner halves. What stays outside
        // is 2.5 of pink and 5.5 of white round it.
        c.Line(ticket, Tone.White, 16);
        c.Line(ticket, Tone.Pink.Edge(), 5);
        c.Fill(ticket, Tone.Pink.Mix(Tone.White, .12f), Tone.Pink);
        c.Dots(ticket, P(240, 40), P(470, 200), Tone.White.Fade(.22f), 9);
        using var tear = Svg("M258 54 V166");
        using var dashes = SKPathEffect.CreateDash([9, 9], 0);
        using var pen = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4, Color = Tone.White, PathEffect = dashes };
        c.DrawPath(tear, pen);
        c.Text("17", 350, 110, new(Weight.Black, 112, 1, .86f), Tone.White, Align.Center, Tone.Pink.Edge(), 14);
        c.Text("落としもの課", 320, 226, TextStyle.Title.At(52), Tone.Night, Align.Center, Tone.White, 12);
        c.Text("LOST & FOUND OFFICE", 320, 276, new(Weight.Black, 24, 1), Tone.Pink, Align.Center, Tone.White, 8);
    }

    static void RingLine(SKCanvas c)
    {
        using var ring = Oval(320, 112, 146, 46);
        // Geo has to be named here, because this class has a Round of its own that hides the
        // imported one. The boxes meet at y = 112, the middle of the ring, and must hold its
        // widest line: that reaches from 66 - 19 = 47 down to 158 + 19 = 177.
        using var back = Geo.Round(Box(120, 40, 400, 72), 0);
        using var front = Geo.Round(Box(120, 112, 400, 80), 0);
        foreach (var half in new[] { back, front })
        {
            c.Inside(half, () =>
            {
                c.Line(ring, Tone.White, 38);
                c.Line(ring, Tone.Dusk, 26);
                c.Line(ring, Tone.HoloCyan, 15);
            });
            // Painted between the two halves, the stone covers the back of the ring and is crossed
            // by its front.
            if (half == back) c.Facets(Shard(320, 168, 74, 142, 6), Tone.HoloCyan.Mix(Tone.Blue, .2f), .34f, 2.4f, 8);
        }
        c.Text("環状線工作所", 320, 226, TextStyle.Title.At(52), Tone.Night, Align.Center, Tone.White, 12);
        c.Text("RING LINE WORKS", 320, 276, new(Weight.Black, 24, 1), Tone.Blue, Align.Center, Tone.White, 8);
    }

    /// <summary>A cup and a moon: the episode of a break.</summary>
    static void Rest(SKCanvas c)
    {
        using var disc = Disc(100, 100, 82);
        // The disc has to come first, or it would cover both icons.
        c.Sticker(disc, Tone.Mint, outline: 8);
        c.Icon("cup", 94, 108, 92, Tone.White, Tone.Mint.Edge(), 7);
        c.Icon("moon", 144, 54, 38, Tone.Gold, Tone.Mint.Edge(), 10);
    }
}
