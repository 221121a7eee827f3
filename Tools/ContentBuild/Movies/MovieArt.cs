using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Movies;

/// <summary>The pictures of films: above all white light in several shapes, which scenes tint, turn and stretch.</summary>
static class MovieArt
{
    public static readonly (string Name, int Width, int Height, Action<SKCanvas> Paint)[] Pictures =
    [
        ("Rays", 1024, 1024, Rays),
        ("Ring", 512, 512, Ring),
        ("Glow", 512, 512, c => c.Glow(256, 256, 256, SKColors.White)),
        ("Ribbon", 1400, 300, Ribbon),
        ("CoilFront", 1300, 480, static c => Coil(c, true)),
        ("CoilBack", 1300, 480, static c => Coil(c, false)),
        ("Slash", 1200, 400, Slash),
        ("Cut", 1200, 460, static c => c.Layer(SKBlendMode.SrcOver, () => Cut(c, 46), 5)),
        ("CutCore", 1200, 460, static c => Cut(c, 26)),
        ("Storm", Thunder.Width, Thunder.Height, Thunder.Sky),
        ("Bolt", Thunder.Long, Thunder.High, static c => Thunder.Bolt(c, 1, 0, 1)),
        ("BoltGlow", Thunder.Long, Thunder.High, static c => { Thunder.Bolt(c, 5, 16, .6f); Thunder.Bolt(c, 2.2f, 4, 1); }),
        ("FloorCracks", BrokenCrystal.Width, BrokenCrystal.Height, BrokenCrystal.Crack),
        ("CrystalPiece", 94, 128, static c => c.Move(0, 0, () => BrokenCrystal.Piece(c), .5f)),
        ("Streaks", 1334, 750, Streaks),
        ("Focus", 1334, 750, Focus),
        ("Shard", 64, 96, Shard),
        ("Splinter", 48, 128, Splinter),
        ("Phone", 260, 440, MovieThings.Phone),
        ("NightWindow", NightWindow.Width, NightWindow.Height, NightWindow.Paint),
        ("Crack", 420, 420, Crack),
        ("Puff", 128, 128, Puff),
        ("Impact", 512, 512, Impact),
        ("Comet", 1200, 240, Comet),
        ("Halftone", 1334, 750, Halftone),
        .. new[] { Attr.Red, Attr.Blue, Attr.Yellow, Attr.Green }
            .Select(kind => ($"Stone{kind}", 400, 400, (Action<SKCanvas>)(c => MovieThings.Stone(c, kind.Color())))),
        .. CastWords.Pictures,
        ("Stroke", 512, 48, Stroke),
        ("Arrow", 640, 100, MovieThings.Arrow),
        ("Chain", 72, 720, MovieThings.Chain),
        ("Spark", 64, 64, c => c.Fill(Geo.Star(32, 32, 31, 4, .2f), SKColors.White)),
    ];

    /// <summary>Light as it falls through dust: beams of every width that run into each other.</summary>
    static void Rays(SKCanvas c)
    {
        const int beams = 90;
        var dice = new Random(21);
        var strength = Enumerable.Range(0, beams).Select(_ => MathF.Pow(dice.NextSingle(), 1.8f)).ToArray();
        Sweep(c, 512, [.. strength, strength[0]]);
        c.Wash(SKBlendMode.DstIn, new SKPoint(512, 512), 512, SKColors.White, SKColors.White.Fade(.8f), SKColors.White.Fade(.4f), SKColors.White.Fade(0));
    }

    /// <summary>A wave of pressure: sharp where it begins, thin air behind it, and nowhere as strong as beside it.</summary>
    static void Ring(SKCanvas c)
    {
        var clear = SKColors.White.Fade(0);
        using var wave = SKShader.CreateRadialGradient(new(256, 256), 256, [clear, SKColors.White.Fade(.2f), SKColors.White.Fade(.5f), SKColors.White,
            SKColors.White, clear], [.62f, .84f, .89f, .92f, .945f, .965f], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = wave };
        c.DrawPaint(paint);
        c.Layer(SKBlendMode.DstIn, () => Sweep(c, 256, 1, .5f, .9f, .35f, .7f, 1, .4f, .8f, .55f, 1));
    }

    /// <summary>White all round a middle, of these strengths.</summary>
    static void Sweep(SKCanvas c, float middle, params float[] strengths)
    {
        using var round = SKShader.CreateSweepGradient(new(middle, middle), [.. strengths.Select(static strength => SKColors.White.Fade(strength))], null);
        using var paint = new SKPaint { Shader = round };
        c.DrawPaint(paint);
    }

    /// <summary>A band in a long wave that tapers to both ends, and a thread that winds round it.</summary>
    static void Ribbon(SKCanvas c)
    {
        using var band = Geo.Svg("M0 170 C240 20 460 20 700 110 S1160 230 1400 90 C1160 310 930 300 700 200 S240 70 0 170 Z");
        var (clear, white) = (SKColors.White.Fade(0), SKColors.White);
        c.Fill(band, new SKPoint(0, 0), new SKPoint(1400, 0), clear, white, white.Mix(Tints.Ink, .16f), white, white, clear);
        using var thread = Geo.Svg("M60 230 C300 120 480 190 700 150 S1100 40 1360 170 C1100 52 930 120 700 162 S300 130 60 230 Z");
        c.Fill(thread, new SKPoint(0, 0), new SKPoint(1400, 0), clear, white, white, clear);
    }

    /// <summary>A stroke of light that winds round something long, in two pictures: what passes before it, and what passes behind.</summary>
    static void Coil(SKCanvas c, bool isFront)
    {
        const int turns = 3, steps = 22;
        const float pitch = 390, radius = 196;
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14);
        using var glow = new SKPaint { Color = SKColors.White.Fade(isFront ? .7f : .4f), MaskFilter = soft };
        foreach (var (width, beside, strength) in isFront ? new[] { (84f, 0f, 1f), (13, 66, .8f) } : [(58, 0, .5f), (9, 52, .4f)])
            for (var half = 0; half < turns * 2; half++)
            {
                if (half % 2 == 0 != isFront) continue;
                var (first, second) = (new SKPoint[steps + 1], new SKPoint[steps + 1]);
                for (var i = 0; i <= steps; i++)
                {
                    var turn = (half + (float)i / steps) / 2;
                    // thin where it begins and ends, and where it is seen from the edge
                    var broad = width * MathF.Sin(MathF.PI * turn / turns) * (.14f + .86f * MathF.Abs(MathF.Sin(turn * MathF.Tau))) / 2;
                    var at = new SKPoint(65 + turn * pitch + beside, 240 + radius * MathF.Cos(turn * MathF.Tau));
                    (first[i], second[steps - i]) = (at - new SKPoint(broad, 0), at + new SKPoint(broad, 0));
                }
                using var stroke = Geo.Poly(0, [.. first, .. second]);
                c.DrawPath(stroke, glow);
                c.Fill(stroke, SKColors.White.Fade(strength));
            }
    }

    /// <summary>The path of a blade from left to right: a sickle of light with a hard edge above, and the air that it tears along.</summary>
    static void Slash(SKCanvas c)
    {
        var (clear, white, dice) = (SKColors.White.Fade(0), SKColors.White, new Random(4));
        using (var wake = Geo.Svg("M0 372 C260 120 760 -20 1200 60 C820 70 470 190 0 372 Z"))
            c.Layer(SKBlendMode.SrcOver, () =>
                c.Fill(wake, new SKPoint(0, 0), new SKPoint(1200, 0), clear, white.Fade(.3f), white.Fade(.6f), white.Fade(.9f)), 5);
        // the air frays on the inner side
        for (var i = 0; i < 54; i++)
        {
            var (inward, from) = (MathF.Pow(dice.NextSingle(), 1.3f) * 2.1f, dice.Next(760));
            using var strand = Geo.Svg(FormattableString.Invariant(
                $"M0 372 C{260 + 210 * inward} {120 + 70 * inward} {760 + 60 * inward} {-20 + 90 * inward} 1200 60"));
            using var light = SKShader.CreateLinearGradient(new(from, 0), new(1200, 0), [clear, white.Fade(.9f - .34f * inward), white], [0, .5f, 1],
                SKShaderTileMode.Clamp);
            var width = 1.5f + 6 * dice.NextSingle() * (1 - .4f * inward);
            using var paint = new SKPaint { Shader = light, IsAntialias = true, IsStroke = true, StrokeWidth = width };
            c.DrawPath(strand, paint);
        }
        using var edge = Geo.Svg("M40 340 C300 108 780 -6 1200 60 C800 16 400 124 40 340 Z");
        c.Fill(edge, new SKPoint(0, 0), new SKPoint(1200, 0), clear, white, white);
    }

    /// <summary>Where a claw or a blade has gone through the air: a sickle with two sharp ends.</summary>
    /// <param name="thick">half of its middle</param>
    static void Cut(SKCanvas c, float thick)
    {
        using var sickle = Geo.Svg(FormattableString.Invariant(
            $"M12 440 C{250 - thick} {170 - thick} {720 - thick} {10 - thick} 1188 60 C{720 + thick} {10 + thick} {250 + thick} {170 + thick} 12 440 Z"));
        c.Fill(sickle, SKColors.White);
    }

    /// <summary>Glass on which a palm has struck: jagged lines run outwards, thinner and thinner, and some are joined across.</summary>
    static void Crack(SKCanvas c)
    {
        const int lines = 11, bends = 5;
        var dice = new Random(12);
        var ends = Enumerable.Range(0, lines).Select(line => Enumerable.Range(0, bends + 1).Select(bend =>
        {
            var (angle, away) = ((line + .5f * dice.NextSingle()) * MathF.Tau / lines, 26 + 184 * MathF.Pow((float)bend / bends, 1.3f));
            return new SKPoint(210 + MathF.Cos(angle) * away, 210 + MathF.Sin(angle) * away);
        }).ToArray()).ToArray();
        for (var line = 0; line < lines; line++)
            for (var bend = 0; bend < bends; bend++)
            {
                var (from, to, next) = (ends[line][bend], ends[line][bend + 1], ends[(line + 1) % lines][bend + dice.Next(2)]);
                Split(from, to, 7 - 1.3f * bend);
                if (bend is 1 or 3 && dice.Next(3) > 0) Split(from, next, 2.4f);
            }

        void Split(SKPoint from, SKPoint to, float width)
        {
            var (way, length) = (to - from, SKPoint.Distance(from, to));
            var aside = new SKPoint(-way.Y * width / length / 2, way.X * width / length / 2);
            using var split = Geo.Poly(0, from - aside, from + aside, to);
            c.Fill(split, SKColors.White);
        }
    }

    /// <summary>Light that bursts from one place: a core that glows, and soft beams of every length.</summary>
    static void Impact(SKCanvas c)
    {
        const int beams = 26;
        var dice = new Random(9);
        var middle = new SKPoint(256, 256);
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            for (var i = 0; i < beams; i++)
            {
                var (sin, cos) = MathF.SinCos((i + .8f * dice.NextSingle()) * MathF.Tau / beams);
                var (away, broad) = (110 + 140 * MathF.Pow(dice.NextSingle(), 1.5f), 6 + 13 * dice.NextSingle());
                var (tip, aside) = (middle + new SKPoint(away * cos, away * sin), new SKPoint(-broad * sin, broad * cos));
                using var beam = Geo.Poly(0, middle - aside, tip, middle + aside);
                c.Fill(beam, middle, tip, SKColors.White, SKColors.White.Fade(.8f), SKColors.White.Fade(0));
            }
        }, 1.6f);
        c.Glow(256, 256, 130, SKColors.White);
        c.Glow(256, 256, 70, SKColors.White);
    }

    /// <summary>Dust that the ground sends up, thin at its edges.</summary>
    static void Puff(SKCanvas c) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        foreach (var (x, y, radius) in new[] { (40f, 72f, 20f), (86, 76, 22), (62, 52, 24), (94, 58, 14), (34, 54, 12), (64, 78, 26) })
        {
            using var head = Geo.Disc(x, y, radius);
            c.Fill(head, SKColors.White.Fade(.4f));
        }
    }, 7);

    /// <summary>What somebody leaves in the air who is fast to the right: one ribbon of light that bends, brightest where it begins and soon gone.</summary>
    static void Comet(SKCanvas c)
    {
        var (clear, white) = (SKColors.White.Fade(0), SKColors.White);
        foreach (var (outline, strength, soft) in new[]
        {
            ("M0 226 C480 224 800 176 1010 66 C1110 20 1190 60 1184 104 C1176 190 1060 216 880 222 C620 230 300 234 0 226 Z", .6f, 12),
            ("M240 222 C640 212 860 168 1040 92 C1110 66 1172 84 1168 112 C1160 162 1060 192 900 204 C700 218 460 224 240 222 Z", 1, 2),
            ("M120 190 C560 186 880 130 1170 34 C880 142 560 198 120 190 Z", .9f, 0), ("M300 234 C680 236 940 222 1180 200 C940 232 680 240 300 234 Z", .7f, 0),
        })
        {
            using var ribbon = Geo.Svg(outline);
            c.Layer(SKBlendMode.SrcOver, () => c.Fill(ribbon, new SKPoint(0, 0), new SKPoint(1200, 0), clear, clear, white.Fade(.4f * strength),
                white.Fade(strength)), soft);
        }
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

    /// <summary>Lines that all lead to the middle, and leave it free.</summary>
    static void Focus(SKCanvas c)
    {
        var dice = new Random(8);
        for (var turn = 0f; turn < MathF.Tau; turn += .03f + .07f * dice.NextSingle())
        {
            var (sin, cos) = MathF.SinCos(turn);
            var (width, begin) = (.006f + .03f * dice.NextSingle(), .42f + .4f * dice.NextSingle());
            var (left, right) = (MathF.SinCos(turn - width), MathF.SinCos(turn + width));
            using var line = Geo.Poly(0, At(cos, sin, begin), At(left.Cos, left.Sin, 1.5f), At(right.Cos, right.Sin, 1.5f));
            c.Fill(line, SKColors.White.Fade(.35f + .65f * dice.NextSingle()));
        }

        static SKPoint At(float cos, float sin, float share) => new(667 + 667 * cos * share, 375 + 460 * sin * share);
    }

    /// <summary>A straight cut that still shines.</summary>
    static void Stroke(SKCanvas c)
    {
        using var light = Geo.Svg("M4 24 L150 15 L400 14 L508 24 L400 34 L150 33 Z");
        c.Layer(SKBlendMode.SrcOver, () => c.Fill(light, SKColors.White), 5);
        using var edge = Geo.Svg("M4 24 L400 19 L508 24 L400 29 Z");
        c.Fill(edge, SKColors.White);
    }

    /// <summary>Dots that grow towards two corners.</summary>
    static void Halftone(SKCanvas c)
    {
        using var all = Geo.Round(Geo.Box(0, 0, 1334, 750), 0);
        c.Dots(all, new(420, 300), new(-120, -160), SKColors.White, 20);
        c.Dots(all, new(914, 450), new(1454, 910), SKColors.White, 20);
    }

    static void Shard(SKCanvas c)
    {
        using var whole = Geo.Poly(0, new(32, 2), new(60, 34), new(40, 94), new(8, 58));
        c.Fill(whole, SKColors.White.Fade(.75f));
        using var face = Geo.Poly(0, new(32, 2), new(60, 34), new(34, 44));
        c.Fill(face, SKColors.White);
    }

    /// <summary>A long piece of crystal, lit from one side, that points where it flies.</summary>
    static void Splinter(SKCanvas c)
    {
        using var whole = Geo.Poly(0, new(26, 2), new(44, 44), new(22, 126), new(6, 60));
        c.Fill(whole, new SKPoint(0, 0), new SKPoint(0, 128), SKColors.White.Fade(.55f), SKColors.White.Fade(.2f));
        using var lit = Geo.Poly(0, new(26, 2), new(44, 44), new(22, 126), new(25, 50));
        c.Fill(lit, new SKPoint(0, 0), new SKPoint(0, 128), SKColors.White, SKColors.White.Fade(.45f));
    }
}
