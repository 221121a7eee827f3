using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Movies;

/// <summary>White light in several shapes, which scenes tint, turn and stretch.</summary>
static class MovieArt
{
    const string Gold = "FFFBE0 FFE27A FFC02E D9781A FFE9A0 FFD04A";

    public static readonly (string Name, int Width, int Height, Action<SKCanvas> Paint)[] Pictures =
    [
        ("Rays", 1024, 1024, Rays),
        ("Ring", 512, 512, Ring),
        ("Glow", 512, 512, c => c.Glow(256, 256, 256, SKColors.White)),
        ("Ribbon", 1400, 300, Ribbon),
        ("CoilFront", 1300, 480, static c => Coil(c, true)),
        ("CoilBack", 1300, 480, static c => Coil(c, false)),
        ("Slash", 1200, 400, Slash),
        ("Storm", Thunder.Width, Thunder.Height, Thunder.Sky),
        ("Bolt", Thunder.Long, Thunder.High, static c => Thunder.Bolt(c, 1, 0, 1)),
        ("BoltGlow", Thunder.Long, Thunder.High, static c => { Thunder.Bolt(c, 5, 16, .6f); Thunder.Bolt(c, 2.2f, 4, 1); }),
        ("Wall", CrystalWall.Width, CrystalWall.Height, CrystalWall.Paint),
        ("WallCrack", CrystalWall.Width, CrystalWall.Height, CrystalWall.Crack),
        Falling("WallUpper", true), Falling("WallLower", false),
        ("WallPiece", 94, 128, static c => c.Move(0, 0, () => CrystalWall.Piece(c), .5f)),
        ("WallPieceNear", 252, 320, static c => c.Layer(SKBlendMode.SrcOver, () => c.Move(32, 32, () => CrystalWall.Piece(c)), 5)),
        ("Streaks", 1334, 750, Streaks),
        ("Focus", 1334, 750, Focus),
        ("Shard", 64, 96, Shard),
        ("Splinter", 48, 128, Splinter),
        ("Phone", 260, 440, Phone),
        ("Crack", 420, 420, Crack),
        ("Puff", 128, 128, Puff),
        ("Impact", 512, 512, Impact),
        ("Comet", 1200, 240, Comet),
        ("Halftone", 1334, 750, Halftone),
        .. new[] { Attr.Red, Attr.Blue, Attr.Yellow, Attr.Green }.Select(kind => ($"Stone{kind}", 400, 400, (Action<SKCanvas>)(c => Stone(c, kind.Color())))),
        ("RankSsr", 760, 360, static c => Rank(c, "SSR", "8A3A10", Gold)),
        ("Win", 1080, 360, static c =>
        {
            using var letters = Lettering.Outline("WIN!", 540, 180, new(Weight.Black, 300, 1), Align.Center);
            Cast(c, letters, "8A3A10", Gold);
        }),
        ("WinBurst", 1100, 720, Burst),
        .. Enumerable.Range(0, 3).Select(i => ($"RankSsr{i + 1}", 1140, 540, (Action<SKCanvas>)(c => c.Move(0, 0, () => Letter(c, i), 1.5f)))),
        ("RankSr", 760, 360, static c => Rank(c, "SR", "3E4A7A", "FFFFFF DCE6F8 A9B8D8 7484B0 EEF4FF BFCCE6")),
        ("RankR", 760, 360, static c => Rank(c, "R", "6A3018", "FFF0DC F0BC90 D48E58 9A5630 FFD8B4 D69A6C")),
        ("Stroke", 512, 48, Stroke),
        ("Arrow", 640, 100, Arrow),
        ("Chain", 72, 720, Chain),
        ("Spark", 64, 64, c => c.Fill(Geo.Star(32, 32, 31, 4, .2f), SKColors.White)),
    ];

    /// <summary>It is seen for a moment, in flight: a coarser picture leaves room for the others of its film.</summary>
    static (string, int, int, Action<SKCanvas>) Falling(string name, bool isUpper)
    {
        const float coarse = .85f;
        return (name, (int)(CrystalWall.Width * coarse), (int)(CrystalWall.Height * coarse), c =>
        {
            c.Scale(coarse);
            CrystalWall.Half(c, isUpper);
        });
    }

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

    /// <summary>With leaves for its feathers and its tip.</summary>
    static void Arrow(SKCanvas c)
    {
        using var shaft = Geo.Svg("M66 45 L560 45 L560 55 L66 55 Z");
        using var collar = Geo.Svg("M526 40 L550 40 L550 60 L526 60 Z M176 42 L190 42 L190 58 L176 58 Z");
        using var feathers = Geo.Svg("M14 16 C70 6 136 20 176 48 L84 48 C56 42 30 32 14 16 Z M14 84 C70 94 136 80 176 52 L84 52 C56 58 30 68 14 84 Z");
        using var tip = Geo.Svg("M546 50 C562 28 600 32 634 50 C600 68 562 72 546 50 Z");
        using var ink = new SKPaint { Color = Tints.Ink, IsStroke = true, StrokeWidth = 5, StrokeJoin = SKStrokeJoin.Round, IsAntialias = true };
        foreach (var (part, light, dark) in new[]
            { (shaft, "FFF2CE", "B47C3C"), (feathers, "C8F58C", "2F9050"), (tip, "E4FFB4", "2F9050"), (collar, "F0B060", "8A4A20") })
        {
            c.DrawPath(part, ink);
            c.Fill(part, new SKPoint(0, 20), new SKPoint(0, 80), Tone.Hex(light), Tone.Hex(dark));
        }
        using var veins = Geo.Svg(@"M30 22 C80 20 130 30 170 47 C130 34 80 26 30 22 Z M30 78 C80 80 130 70 170 53 C130 66 80 74 30 78 Z
            M552 50 L628 50 L590 53 Z");
        c.Fill(veins, Tone.Hex("F4FFD8"));
    }

    /// <summary>Links of steel, seen from the front and from the side in turn.</summary>
    static void Chain(SKCanvas c)
    {
        foreach (var (width, colour) in new[] { (24f, Tints.Ink), (14, Tone.Hex("5C6C9C")), (5, Tone.Hex("DCE8FF")) })
        {
            using var steel = new SKPaint { Color = colour, IsStroke = true, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, IsAntialias = true };
            for (var top = 14; top < 700; top += 120)
            {
                c.DrawRoundRect(SKRect.Create(16, top, 40, 76), 20, 20, steel);
                c.DrawLine(36, top + 70, 36, Math.Min(top + 126, 706), steel);
            }
        }
    }

    /// <summary>A rank as a piece of cast metal: light from above on its edges, and the horizon mirrored in it.</summary>
    static void Rank(SKCanvas c, string rank, string dark, string metal)
    {
        using var letters = Lettering.Outline(rank, 380, 180, new(Weight.Black, 300, Space.Slant), Align.Center);
        Cast(c, letters, dark, metal);
    }

    /// <summary>One letter of the highest rank, at its place in the word.</summary>
    static void Letter(SKCanvas c, int number)
    {
        var style = new TextStyle(Weight.Black, 300, Space.Slant);
        using var word = Lettering.Outline("SSR", 380, 180, style, Align.Center);
        using var before = Lettering.Outline("SSR"[..(number + 1)], 0, 180, style, Align.Left);
        using var letter = Lettering.Outline("SSR"[number..(number + 1)], 0, 180, style, Align.Left);
        letter.Transform(SKMatrix.CreateTranslation(word.Bounds.Left - before.Bounds.Left + before.Bounds.Right - letter.Bounds.Right, 0));
        Cast(c, letter, "8A3A10", Gold);
    }

    /// <summary>Joy that bursts out from behind a word: long and short points in turn, hot in the middle.</summary>
    static void Burst(SKCanvas c)
    {
        const int points = 19;
        var dice = new Random(3);
        using var star = Geo.Poly(3, [.. Enumerable.Range(0, points * 2).Select(i =>
        {
            var (sin, cos) = MathF.SinCos((i + .3f * dice.NextSingle()) * MathF.PI / points);
            var away = i % 2 == 0 ? .8f + .2f * dice.NextSingle() : .6f;
            return new SKPoint(550 + 530 * away * cos, 360 + 340 * away * sin);
        })]);
        c.Line(star, Tone.Ink.Mix(Tone.Hex("5A1E8A"), .5f), 26);
        c.Line(star, Tone.White, 14);
        c.Fill(star, Tone.Hex("FF5C6E"), Tone.Hex("C2206E"));
        c.Inside(star, () =>
        {
            c.Glow(550, 360, 420, Tone.Hex("FFB03C"));
            c.Dots(star, new(550, 330), new(550, 760), Tone.White.Fade(.3f), 22);
        });
    }

    static void Cast(SKCanvas c, SKPath letters, string dark, string metal)
    {
        var (top, bottom) = (new SKPoint(0, letters.Bounds.Top), new SKPoint(0, letters.Bounds.Bottom));
        c.Line(letters, Tone.Ink.Mix(Tone.Hex("5A1E8A"), .5f), 46);
        c.Line(letters, Tone.White, 28);
        c.Line(letters, Tone.Hex(dark), 12);
        c.Fill(letters, top, bottom, [.. metal.Split(' ').Select(Tone.Hex)]);
        c.Inside(letters, () =>
        {
            c.Move(0, 7, () => c.Line(letters, Tone.White.Fade(.95f), 7));
            c.Move(0, -7, () => c.Line(letters, Tone.Hex(dark).Fade(.7f), 6));
            c.Line(letters, Tone.Hex(dark), 3);
        });
    }

    /// <summary>Dots that grow towards two corners.</summary>
    static void Halftone(SKCanvas c)
    {
        using var all = Geo.Round(Geo.Box(0, 0, 1334, 750), 0);
        c.Dots(all, new(420, 300), new(-120, -160), SKColors.White, 20);
        c.Dots(all, new(914, 450), new(1454, 910), SKColors.White, 20);
    }

    static void Stone(SKCanvas c, SKColor color)
    {
        c.Glow(200, 200, 200, color.Mix(Tone.White, .5f));
        foreach (var (x, width, height, lean) in new[] { (130f, 78f, 150f, -30f), (264, 70, 120, 30), (200, 104, 240, 8) })
        {
            using var rim = Geo.Poly(0, Geo.Shard(x, 310, width, height, lean));
            c.Line(rim, Tone.White, 10);
            c.Crystal(x, 310, width, height, color, lean);
        }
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
        c.Icon("hero", 130, 146, 70, Tone.Dusk);
        c.Text("着信中", 130, 240, new(Weight.Black, 34), Tone.White, Align.Center);
        using var receiver = Geo.Svg("M-26 -20 Q-28 20 20 27 M-28 -18 l12 -4 M20 29 l6 -12");
        c.Move(131, 320, () => c.Line(receiver, Tone.White, 17), .6f);
    }
}
