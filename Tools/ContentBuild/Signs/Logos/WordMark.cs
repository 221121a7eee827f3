using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Logos;

/// <summary>The name of the game: letters cut like crystal on a grid 100 high; the O is a stone of all four colours.</summary>
static class WordMark
{
    static readonly (float Advance, string Outline)[] Letters =
    [
        (82, "M0 0 H58 L78 18 V48 L60 66 H28 V100 H0Z M28 22 V44 H46 L51 39 V27 L46 22Z"),
        (76, "M0 0 H72 L67 24 H28 V38 H62 L57 61 H28 V76 H72 L67 100 H0Z"),
        (70, "M0 0 H28 V75 H68 L62 100 H0Z"),
        (82, "M18 0 H78 L73 24 H33 L28 28 V33 L33 38 H60 L78 54 V84 L60 100 H2 L7 76 H45 L50 72 V67 L45 62 H18 L0 46 V16Z"),
    ];

    /// <summary>Six neighbouring colours, so that the four feelings run into each other.</summary>
    static readonly SKColor[] StoneColors = [Tone.Yellow, Tone.Orange, Tone.Red, Tone.Hex("9A5BFF"), Tone.Blue, Tone.Green];

    /// <summary>Draws it round (x, y); it is 4.4 times as wide as high, and its rim a quarter of the height.</summary>
    public static void Paint(SKCanvas c, float x, float y, float height) => c.Move(x, y, () =>
    {
        c.Skew(-Space.Slant, 0);
        c.Translate(-206, -50);
        using var letters = new SKPathBuilder();
        var at = 0f;
        foreach (var (advance, outline) in Letters)
        {
            using var letter = Svg(outline);
            letter.FillType = SKPathFillType.EvenOdd;
            letters.AddPath(letter, at, 0);
            at += advance + 7;
        }
        using var word = letters.Detach();
        word.FillType = SKPathFillType.EvenOdd;
        var rim = new[] { P(at + 52, -12), P(at + 98, 20), P(at + 98, 80), P(at + 52, 112), P(at + 6, 80), P(at + 6, 20) };
        using var stone = Poly(2, rim);
        foreach (var (color, width, drop) in new[] { (Tone.Ink.Fade(.45f), 26f, 9f), (Tone.Ink, 25f, 3f), (Tone.White, 16f, 0f), (Tone.Night, 6f, 0f) })
            c.Move(0, drop, () =>
            {
                c.Line(word, color, width);
                c.Line(stone, color, width);
            });
        c.Fill(word, P(0, 0), P(0, 100), Tone.White, Tone.Hex("FFE9F2"), Tone.Pink.Light(), Tone.Pink);
        c.Inside(word, () =>
        {
            using var shade = Poly(0, P(-20, 62), P(330, 38), P(330, 110), P(-20, 110));
            c.Fill(shade, Tone.Pink.Fade(.45f));
            using var foot = Poly(0, P(-20, 86), P(330, 72), P(330, 110), P(-20, 110));
            c.Fill(foot, Tone.Dusk.Fade(.28f));
        });
        Stone(c, rim);
    }, height / 100);

    /// <summary>Lit from the upper left: of each colour one half faces the lamp, and its edge to the table shines.</summary>
    static void Stone(SKCanvas c, SKPoint[] rim)
    {
        var mid = P(rim.Average(p => p.X), 50);
        var (girdle, table) = (Smaller(.74f), Smaller(.42f));
        for (var i = 0; i < rim.Length; i++)
        {
            var j = (i + 1) % rim.Length;
            var (color, outside, inside) = (StoneColors[i], Between(rim[i], rim[j]), Between(girdle[i], girdle[j]));
            Facet(color.Shade(Away(outside) * 1.1f), rim[i], outside, inside, girdle[i]);
            Facet(color.Shade(Away(outside) * 1.8f), outside, rim[j], girdle[j], inside);
            Facet(color.Mix(Tone.White, .62f - Away(outside) * .4f), girdle[i], inside, table[i]);
            Facet(color.Mix(Tone.White, .34f - Away(outside) * .3f), inside, table[j], table[i]);
            Facet(color.Mix(Tone.White, .16f), inside, girdle[j], table[j]);
        }
        using var core = Poly(0, table);
        c.Fill(core, table[0], table[3], Tone.White, Tone.Hex("E4F4FF"), Tone.Hex("C4B4FF"), Tone.Hex("FFC4E4"));
        c.Inside(core, () =>
        {
            using var gleam = Poly(0, P(mid.X - 30, 54), P(mid.X + 10, 14), P(mid.X + 22, 14), P(mid.X - 30, 70));
            c.Fill(gleam, Tone.White.Fade(.95f));
        });
        // As dark as the rims of the letters' openings, which makes an O of it.
        c.Line(core, Tone.Night, 6);
        c.Line(core, Tone.White, 1.6f);
        c.Glow(mid.X - 20, 22, 26, Tone.White.Fade(.8f));
        c.Sparkle(mid.X - 20, 22, 15);

        SKPoint[] Smaller(float part) => Array.ConvertAll(rim, p => P(mid.X + (p.X - mid.X) * part, 50 + (p.Y - 50) * part));

        // 0 towards the lamp, 1 on the far side.
        float Away(SKPoint p) => Math.Clamp(.5f + (p.X - mid.X) / 150 + (p.Y - 50) / 150, 0, 1);

        void Facet(SKColor color, params SKPoint[] corners)
        {
            using var facet = Poly(0, corners);
            c.Line(facet, color, .6f);
            c.Fill(facet, color);
        }
    }

    static SKPoint Between(SKPoint a, SKPoint b) => P((a.X + b.X) / 2, (a.Y + b.Y) / 2);
}
