using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// What the weapon leaves in the air as it is swung, behind the whole figure: white within, full of colour around that, and deeper towards its edge.
/// Painted as the weapon itself.
/// </summary>
sealed partial class Flourish(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    static readonly Shades Fire = Glowing("FF7A1E", "FFD83E", "E8480E"), Gold = Glowing("FFB21E", "FFE45A", "F08A0E"),
        Air = Glowing("38C8F4", "A8F0FF", "1E94DC"),
        Amber = Solid("FFC02E", "FFF4A8", "F08A1A", "94500E");

    /// <summary>None for those round whom enough is flying already.</summary>
    public Action<SKCanvas>? Draw => Suit.Weapon switch
    {
        Weapon.Blade => Sunrise,
        Weapon.Gauntlet => Flames,
        Weapon.Bow => Gust,
        Weapon.Pin => Butterflies,
        Weapon.Anchor => BreakingWave.Draw,
        Weapon.Claw => Lightning,
        Weapon.Wand => Calls,
        Weapon.Spear => Rush,
        Weapon.Baton => Tune,
        Weapon.Fan => Petals,
        Weapon.Wrench => Turning,
        Weapon.Lantern => Beacon,
        Weapon.Crescent => Moonlight,
        Weapon.Hammer => Impact,
        _ => null,
    };

    /// <summary>What lies before the figure and its weapon.</summary>
    public Action<SKCanvas>? Before => Suit.Weapon switch
    {
        Weapon.Bow => c => Wind(c, near: true),
        Weapon.Blade => Licks,
        Weapon.Hammer => Dust,
        _ => null,
    };

    static Shades Glowing(string full, string light, string edge) => Shades.Of(Tone.Hex(full)) with { Light = Tone.Hex(light), Shade = Tone.Hex(edge) };

    static Shades Solid(string full, string light, string shade, string line) => new(Tone.Hex(full), Tone.Hex(shade), Tone.Hex(light), Tone.Hex(line));

    /// <param name="half">how far it is from the edge to the white core</param>
    static void Burn(SKCanvas c, Shades tone, float half, params SKPath[] pieces)
    {
        using var whole = pieces.United();
        c.Soft(whole, tone.Base.Fade(.6f), 9);
        // a white ground would show along the edge
        c.Fill(whole, tone.Shade);
        c.Inside(whole, () =>
        {
            c.Fill(whole, Tone.White);
            foreach (var (deep, colour) in new[] { (1, tone.Light.Mix(Tone.White, .3f)), (.78f, tone.Light), (.56f, tone.Base), (.16f, tone.Shade) })
                c.Line(whole, colour, 2 * half * deep);
        });
    }

    /// <summary>Fire: each tongue runs out in a point, and a shorter one within it is brighter, down to the white heat at its root.</summary>
    static void Blaze(SKCanvas c, Shades tone, params (string Way, float Half)[] tongues) =>
        Blaze(c, tone, [.. tongues.Select(static tongue => (Curve.Points(tongue.Way), tongue.Half))]);

    static void Blaze(SKCanvas c, Shades tone, (SKPoint[] Way, float Half)[] tongues)
    {
        foreach (var (far, wide, colour) in new[] { (1f, 1f, tone.Shade), (.9f, .8f, tone.Base), (.74f, .56f, tone.Light), (.52f, .3f, Tone.White) })
        {
            using var fire = tongues.Select(tongue => new Ribbon(tongue.Way, t => tongue.Half * wide * Taper(t / far)).Outline).United();
            if (far == 1)
            {
                c.Soft(fire, tone.Base.Fade(.6f), 9);
                c.Line(fire, tone.Shade.Mix(Tone.Ink, .45f), 4);
            }
            c.Fill(fire, colour);
        }

        static float Taper(float t) => t < 1 ? MathF.Min(1, t * 18) * MathF.Pow(1 - t, .8f) * (.55f + 1.6f * t) : 0;
    }

    /// <summary>A long tongue from whose outer side short ones lick.</summary>
    static IEnumerable<(SKPoint[] Way, float Half)> Licking(SKPoint[] way, float half, params float[] licks)
    {
        yield return (way, half);
        var fire = new Ribbon(way, _ => half);
        foreach (var at in licks)
            yield return ([fire.Beside(at, 0), fire.Beside(at + .12f, half * .8f), fire.Beside(at + .25f, half * 1.2f),
                fire.Beside(at + .38f, half * 2.1f)], half * .8f);
    }

    static void Fading(SKCanvas c, SKPoint full, SKPoint gone, Action paint) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        paint();
        c.Wash(SKBlendMode.DstIn, full, gone, Tone.White, Tone.White.Fade(.8f), Tone.White.Fade(0));
    });

    static void Sparks(SKCanvas c, Shades tone, params (float X, float Y, float Radius)[] sparks)
    {
        foreach (var (x, y, radius) in sparks) Burn(c, tone, radius * .26f, Geo.Star(x, y, radius * 1.15f, 4, .34f));
    }

    static SKPath Streak(SKPoint[] way, params float[] widths) => new Ribbon(way, Ribbon.Widths(widths)).Outline;

    /// <summary>A straight one that fades away.</summary>
    static void Trail(SKCanvas c, Shades tone, SKPoint from, SKPoint to, float half, params float[] widths) =>
        Fading(c, from, to, () => Burn(c, tone, half, Streak([from, Curve.Mix(from, to, .5f), to], widths)));

    static SKPoint[] Arc(float x, float y, float radius, float from, float to) =>
        [.. Enumerable.Range(0, 13).Select(i => Around(x, y, radius, from + (to - from) * i / 12))];

    static SKPoint Around(float x, float y, float radius, float turn)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        return new(x + sin * radius, y + cos * radius);
    }

    /// <summary>The blade burns as the sun does: tongues of fire lick along its edges, longer on the side from which it has been swung.</summary>
    void Sunrise(SKCanvas c)
    {
        using var fire = Curve.Closed($@"-14,66! -35,81 -56,96 -74,126 -83,172! -64,150 -53,152! -58,170 -77,194 -91,230 -93,289! -72,256 -54,248! -53,269
            -62,295 -58,330 -32,380! -34,346 -24,322! -10,338 2,364 20,386! 14,344 24,306 26,271! 50,291! 58,246 48,211 40,194! 62,209! 59,163 42,112 14,66!");
        c.Soft(fire, Fire.Base.Fade(.6f), 10);
        c.Line(fire, Tone.Hex("A82A0C"), 5);
        // the hotter it is, the nearer it keeps to the blade
        foreach (var (far, tone) in new[] { (1f, "F2541A"), (.87f, "FF8A1E"), (.73f, "FFC02E"), (.58f, "FFF2A0") })
            c.Move(0, 150 * (1 - far), () => c.Fill(fire, Tone.Hex(tone)), far);
        foreach (var (x, y, radius) in new[] { (-118f, 234f, 8f), (-120, 306, 9), (-142, 272, 5), (-86, 344, 6), (-106, 168, 6) })
            using (var spark = Geo.Star(x, y, radius * 1.3f, 4, .4f)) c.Fill(spark, Fire.Base.Mix(Fire.Light, radius / 14));
    }

    /// <summary>Some fire comes round the blade from behind.</summary>
    void Licks(SKCanvas c) => Blaze(c, Fire, ("-40,58 -50,96 -32,124 -32,164", 14));

    /// <summary>The upper claws come down from overhead, and each draws a stroke of fire after it.</summary>
    void Flames(SKCanvas c)
    {
        foreach (var (way, wide) in new[]
        {
            ("-67,209 32,225 125,209 216,173 296,117 362,45 410,-41", 23f),
            ("68,207 170,184 261,117 336,38 387,-57 410,-162 404,-269", 23),
            ("132,138 198,114 251,68 295,19 330,-38 353,-99 364,-164", 17),
        })
            Blaze(c, Fire, [.. Licking(Curve.Points(way), wide, .2f, .5f)]);
    }

    /// <summary>What the heart sends out goes in an arc over her head and round her, and grows with the distance.</summary>
    void Calls(SKCanvas c)
    {
        var pink = Glowing("FF3E86", "FF9CC4", "E01E66");
        var glass = pink with { Base = Tone.Hex("FF6FA8"), Light = Tone.Hex("FFE0EE"), Line = Tone.Hex("8E1450") };
        DrawnLight.Fading(c, new Ribbon(Curve.Points("20,196 120,226 230,180 330,60 376,-110 330,-270"), Ribbon.Widths(2, 10, 16, 18, 12, 0)), glass);
        foreach (var (x, y, size, turn) in new[] { (92f, 222f, .4f, -34f), (186, 208, .56f, -18), (290, 120, .74f, -34), (366, -40, .9f, -14) })
            c.Move(x, y, () =>
            {
                using var heart = Geo.Svg("M0-36C-42-4-48 22-35 35-20 48-4 40 0 25 4 40 20 48 35 35 48 22 42-4 0-36z");
                c.Soft(heart, pink.Base.Fade(.6f), 9);
                c.Line(heart, glass.Line, 7);
                // it is painted upside down, and light that falls in at the top comes out at its tip
                c.Fill(heart, new SKPoint(0, -36), new SKPoint(0, 44), pink.Light, pink.Base, pink.Shade);
                c.Crescent(heart, new(-7, 7), pink.Shade);
                c.Crescent(heart, new(5, -5), glass.Light);
                c.Inside(heart, () => c.Stroke($"-27,-2 -28,17 -14,24", 10, Tone.White, .6f));
            }, size, turn);
        foreach (var (x, y, radius) in new[] { (140f, 250f, 12f), (150, 160, 10), (250, 214, 14), (270, 56, 11), (400, 60, 14), (330, -150, 12),
            (400, -170, 11) })
            using (var spark = Geo.Star(x, y, radius, 4, .34f)) c.Fill(spark, pink.Base);
    }

    /// <summary>The music that the baton draws out of the air. The notes stand upright while it points up and outwards.</summary>
    void Tune(SKCanvas c)
    {
        var band = new Ribbon(Curve.Points("6,214 64,208 92,148 142,108 172,54 226,10"), Ribbon.Widths(3, 18, 27, 30, 24, 0));
        StaveBand.Draw(c, band, Colour, Dark.Line, 122, (.34f, .1f, 44), (.54f, -.2f, 50), (.74f, .1f, 46));
    }

    /// <summary>Air that the runner leaves behind, and the wave that the tips push before them, which opens wide enough to pass over his head.</summary>
    void Rush(SKCanvas c)
    {
        foreach (var (x, from, to, wide) in new[] { (346f, -190f, -420f, 7f), (60, -230, -480, 9), (-20, -170, -420, 7), (-84, -240, -500, 5),
            (-150, -210, -440, 8) })
            Trail(c, Air, new(x, from), new(x, to), wide * .8f, 0, wide, wide * .8f, wide * .4f, 0);
        // as before the bow of a ship
        Fading(c, new(0, 330), new(0, -420), () => Burn(c, Air, 11, Streak([.. Enumerable.Range(-7, 23).Select(Bow)],
            0, 12, 17, 18, 17, 12, 0)));
        Burn(c, Air, 5, Streak(Curve.Points("-80,150 -70,232 -38,284 0,300 38,284 70,232 80,150"), 0, 5, 9, 12, 9, 5, 0));
    }

    /// <summary>A bow wave round the tips, which runs out almost straight behind the hand.</summary>
    static SKPoint Bow(int step)
    {
        const int hand = 8;
        var behind = Math.Max(0, Math.Abs(step) - hand);
        var (sin, cos) = MathF.SinCos(Math.Clamp(step, -hand, hand) * MathF.PI / 26);
        return new((step > 0 ? 312 : 262) * sin * (1 + .084f * behind / (1 + .35f * behind)), 328 - 750 * (1 - cos) - 62 * behind);
    }

    void Petals(SKCanvas c)
    {
        var silk = Solid("FFA2BC", "FFF2F4", "F2688E", "9C1E4C");
        var band = new Ribbon([.. Enumerable.Range(0, 17).Select(static i => Spiral(154, -34 - 8.5f * i))], Ribbon.Widths(0, 24, 36, 34, 21, 0));
        DrawnLight.Fading(c, band, silk);
        foreach (var (turn, radius, size) in new[] { (-38f, 190f, 1f), (-62, 202, .8f), (-84, 190, .95f), (-74, 130, .7f), (-108, 184, .8f),
            (-50, 244, .8f), (-72, 258, .6f), (-94, 266, .8f), (-122, 236, .9f), (-98, 146, .55f), (-130, 176, .6f), (-140, 282, .7f), (-158, 220, .8f),
            (-172, 268, .6f) })
        {
            var at = Around(0, 0, radius, turn);
            c.Move(at.X, at.Y, () => c.Part($"0,-26! 14,-12 13,8 0,26! -9,8 -10,-12", Stone, .6f), size, turn * 3);
        }
        foreach (var (along, across, size) in new[] { (.2f, .3f, 1.1f), (.38f, -.3f, 1.5f), (.56f, .3f, 1.35f), (.73f, -.2f, 1f) })
        {
            var at = band.Point(along, across);
            c.Move(at.X, at.Y, () => SilkFan.Blossom(c), size, along * 400);
        }
    }

    /// <summary>Two strokes round its jaws show which way it turns, and small wheels fly off.</summary>
    void Turning(SKCanvas c)
    {
        foreach (var (turn, radius, size) in new[] { (36f, 182f, 30f), (74, 166, 18), (-160, 190, 27), (-128, 176, 17), (-70, 168, 20), (4, 160, 14),
            (-96, 214, 13) })
        {
            var at = Around(0, 186, radius, turn);
            using var cog = Cogs.Pierced(size, 8, size * .34f);
            c.Move(at.X, at.Y, () => c.Part(cog, Metal, 2, .4f), turn: turn);
        }
        foreach (var (from, to, radius, wide) in new[] { (32f, 150f, 112f, 21f), (212, 330, 112, 21), (-40, 100, 146, 11), (140, 280, 146, 11) })
            DrawnLight.Draw(c, new Ribbon(Arc(0, 186, radius, from, to), Ribbon.Widths(0, wide * .45f, wide * .9f, wide, 0)),
                Solid("3CDC9C", "D8FFE4", "149A78", "0A5450"));
    }
}
