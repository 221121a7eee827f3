using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Movies;

/// <summary>White light in several shapes, which scenes tint, turn and stretch.</summary>
static class MovieArt
{
    public static readonly (string Name, int Width, int Height, Action<SKCanvas> Paint)[] Pictures =
    [
        ("Rays", 1024, 1024, Rays),
        ("Ring", 512, 512, c => c.Line(Geo.Disc(256, 256, 238), SKColors.White, 14)),
        ("Glow", 512, 512, c => c.Glow(256, 256, 256, SKColors.White)),
        ("Ribbon", 1400, 260, Ribbon),
        ("Streaks", 1334, 750, Streaks),
        ("Shard", 64, 96, Shard),
        ("Phone", 260, 440, Phone),
        ("Spark", 64, 64, c => c.Fill(Geo.Star(32, 32, 31, 4, .2f), SKColors.White)),
    ];

    static void Rays(SKCanvas c)
    {
        for (var i = 0; i < 18; i++)
            c.Move(512, 512, () =>
            {
                var half = i % 2 == 0 ? 62 : 34;
                using var ray = Geo.Poly(0, new(0, 0), new(half, -512), new(-half, -512));
                c.Fill(ray, new SKPoint(0, -40), new SKPoint(0, -512), SKColors.White.Fade(.95f), SKColors.White.Fade(0));
            }, turn: i * 20);
    }

    /// <summary>A band in a long wave: bright along its upper edge, with a fold where it turns over.</summary>
    static void Ribbon(SKCanvas c)
    {
        using var front = Geo.Svg("M0 150 C240 20 460 20 700 130 S1160 240 1400 70 L1400 150 C1160 300 930 320 700 210 S240 110 0 230 Z");
        c.Fill(front, new SKPoint(0, 0), new SKPoint(1400, 0), SKColors.White.Fade(0), SKColors.White, SKColors.White, SKColors.White.Fade(0));
        using var fold = Geo.Svg("M420 50 C520 50 610 90 700 130 S900 205 1000 190 L1000 232 C900 262 800 250 700 210 S520 120 420 112 Z");
        c.Fill(fold, new SKPoint(420, 0), new SKPoint(1000, 0), Tints.Ink.Fade(0), Tints.Ink.Fade(.18f), Tints.Ink.Fade(0));
        using var edge = Geo.Svg("M0 150 C240 20 460 20 700 130 S1160 240 1400 70");
        c.Line(edge, new SKPoint(0, 0), new SKPoint(1400, 0), SKColors.White.Fade(0), SKColors.White, 7);
    }

    static void Streaks(SKCanvas c)
    {
        var dice = new Random(5);
        for (var i = 0; i < 46; i++)
        {
            var (x, y) = (dice.Next(1334), dice.Next(750));
            var (length, height) = (260 + dice.Next(620), 2 + dice.Next(9));
            using var streak = Geo.Poly(0, new(x - length / 2, y), new(x, y - height), new(x + length / 2, y), new(x, y + height));
            c.Fill(streak, SKColors.White.Fade(.25f + .5f * dice.NextSingle()));
        }
    }

    static void Shard(SKCanvas c)
    {
        using var whole = Geo.Poly(0, new(32, 2), new(60, 34), new(40, 94), new(8, 58));
        c.Fill(whole, SKColors.White.Fade(.75f));
        using var face = Geo.Poly(0, new(32, 2), new(60, 34), new(34, 44));
        c.Fill(face, SKColors.White);
    }

    /// <summary>The loan phone: face up, with a call on its screen.</summary>
    static void Phone(SKCanvas c)
    {
        using var body = Geo.Round(Geo.Box(14, 14, 232, 412), 34);
        c.Line(body, Tone.White, 14);
        c.Fill(body, Tone.Dusk, Tone.Night);
        using var screen = Geo.Round(Geo.Box(32, 36, 196, 368), 20);
        c.Fill(screen, Tone.Mint.Mix(Tone.White, .35f), Tone.Mint.Mix(Tone.Night, .35f));
        c.Dots(screen, new(130, 60), new(130, 400), Tone.White.Fade(.22f), 14);
        foreach (var (y, color) in new[] { (150f, Tone.White), (322f, Tone.Pink) })
        {
            using var disc = Geo.Disc(130, y, y < 200 ? 58 : 36);
            c.Fill(disc, color);
        }
        c.Icon("phone", 130, 150, 66, Tone.Dusk);
        c.Icon("phone", 130, 322, 40, Tone.White);
    }
}
