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

        static float Taper(float t) => t < 1 ? MathF.Min(1, t * 7) * MathF.Pow(1 - t, .8f) * (.55f + 1.6f * t) : 0;
    }

    /// <summary>A long tongue from whose outer side short ones lick.</summary>
    static IEnumerable<(SKPoint[] Way, float Half)> Licking(SKPoint[] way, float half, params float[] licks)
    {
        yield return (way, half);
        var fire = new Ribbon(way, _ => half);
        foreach (var at in licks)
            yield return ([fire.Beside(at, 0), fire.Beside(at + .12f, -half * .8f), fire.Beside(at + .25f, -half * 1.2f),
                fire.Beside(at + .38f, -half * 2.1f)], half * .8f);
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

    /// <summary>Each claw draws a stroke of fire, which begins under its tip.</summary>
    void Flames(SKCanvas c)
    {
        foreach (var (way, wide) in new[]
        {
            ("58,158 40,222 -50,258 -180,244 -316,150", 21f), ("-46,156 -66,214 -136,220 -240,170 -326,76", 19),
            ("-108,112 -146,152 -196,146 -262,98 -306,26", 16), ("-142,34 -186,44 -226,26 -264,-18", 12),
        })
            Blaze(c, Fire, [.. Licking(Curve.Points(way), wide, .2f, .5f)]);
    }

    /// <summary>Wind takes leaves along.</summary>
    void Gust(SKCanvas c)
    {
        Bough(c);
        Wind(c, near: false);
        foreach (var (x, y, turn, size) in new[] { (126f, 96f, 20f, 1f), (-74, 108, -16, .9f), (90, 186, 10, .74f), (-30, 192, -10, .64f),
            (156, 36, 44, .8f), (-108, 40, -40, .76f), (134, 164, 26, .6f), (-78, 204, -24, .7f), (66, 262, 16, .56f), (-16, 280, -8, .6f) })
            c.Move(x, y, () => c.Part($"0,-28! 11,-6 0,34! -11,-6", Stone, .6f), size, turn);
    }

    /// <summary>The bow is alive: from its upper end a bough in bloom grows back over her head, with a leaf at each bend.</summary>
    void Bough(SKCanvas c)
    {
        const int leaves = 11;
        var bough = new Ribbon(Curve.Points("196,-30 250,-70 292,-190 288,-330 226,-460 130,-540"), Ribbon.Widths(9, 17, 19, 16, 10, 0));
        DrawnLight.Draw(c, bough, Stone with { Light = Suit.Glow });
        for (var i = 0; i < leaves; i++)
        {
            var along = (i + 1f) / leaves;
            var (at, next) = (bough.Point(along, 0), bough.Point(along - .04f, 0));
            var way = (next - at).Turn();
            c.Move(at.X, at.Y, () =>
            {
                c.Part($"0,0! 17,-16 17,-46 2,-74! -15,-46 -14,-16", Stone with { Base = Stone.Base.Mix(Suit.Glow, i % 3 * .2f) }, .8f);
                c.Stroke($"0,-4 2,-34 2,-62", 2.4f, Stone.Line, .1f);
            }, 1.15f - along * .4f, way + (i == leaves - 1 ? 0 : i % 2 == 0 ? 48 : -48));
        }
        foreach (var (along, across, size) in new[] { (.14f, .4f, 1f), (.32f, -.5f, 1.5f), (.5f, .5f, 1.25f), (.66f, -.5f, 1.3f), (.84f, .3f, .9f) })
        {
            var at = bough.Point(along, across);
            c.Move(at.X, at.Y, () => Prints.Blossom(c, Tone.Hex("FFD86A")), size, along * 300);
        }
    }

    /// <summary>A vine winds round the shaft, ever closer to the arrow's head, with a leaf at each turn.</summary>
    /// <param name="near">the halves of its turns before the shaft; the others lie in the shade</param>
    void Wind(SKCanvas c, bool near)
    {
        const int halves = 4, steps = 12;
        SKPoint Place(float way) => new(27 - MathF.Cos(way * MathF.PI) * (22 - 3 * way), 12 + 30 * way + MathF.Sin(way * MathF.PI) * 7);
        var vine = new Ribbon([.. Enumerable.Range(0, halves * steps + 1).Select(i => Place((float)i / steps))],
            Ribbon.Widths(0, 4.6f, 4.6f, 4, 3.4f, 2.6f, 0));
        for (var half = near ? 0 : 1; half < halves; half += 2)
        {
            using var strand = vine.Slice((float)half / halves, (half + 1f) / halves, _ => -1, _ => 1);
            c.Soft(strand, Stone.Base.Fade(.5f), 5);
            c.Line(strand, Stone.Line, 2.4f);
            c.Fill(strand, near ? Stone.Base : Stone.Base.Mix(Stone.Shade, .6f));
            if (near) c.Crescent(strand, new(0, -2), Suit.Glow.Mix(Tone.White, .4f));
        }
        if (!near) return;
        for (var turn = 1; turn < halves; turn++)
            c.Move(Place(turn).X, Place(turn).Y, () =>
            {
                c.Part($"0,0! 11,10 9,28 0,44! -8,26 -8,9", Stone with { Base = Stone.Base.Mix(Suit.Glow, .3f) }, .6f);
                c.Stroke($"0,3 1,20 0,38", 2, Stone.Line, .1f);
            }, .7f + turn * .14f, turn % 2 == 0 ? 38 : -38);
    }

    /// <summary>They come from the blade and fly round her on a path of light, each with its wings in another place.</summary>
    void Butterflies(SKCanvas c)
    {
        var wing = new Ribbon(Curve.Points("-4,252 -48,318 -150,322 -262,226 -312,60 -280,-119 -170,-270"), Ribbon.Widths(4, 30, 40, 42, 36, 23, 0));
        DrawnLight.Draw(c, wing, Amber with { Line = Suit.Panel });
        // its edge is that of her wings
        using (var rim = wing.Slice(.06f, 1, _ => -wing.DarkEdge, _ => -.7f * wing.DarkEdge)) c.Fill(rim, Suit.Panel);
        for (var along = .14f; along < .94f; along += .045f)
        {
            var at = wing.Point(along, -.85f * wing.DarkEdge);
            c.Spot(at.X, at.Y, 3.4f, 3.4f, Tone.White, .8f);
        }
        Sparks(c, Gold, (-60, 350, 13), (-190, 352, 9), (-226, 210, 11), (-346, 130, 14), (-290, 30, 9), (-340, -70, 10), (-250, -110, 9));
        foreach (var (x, y, turn, size, near, far) in new[] { (-120f, 282f, 190f, 1.15f, 1f, .78f), (-262, 180, 150, 1.25f, 1, .4f),
            (-292, -10, 214, 1, .7f, 1), (-246, -170, 160, .74f, 1, .5f) })
            c.Move(x, y, () => Butterfly(c, near, far), size, turn);
    }

    /// <param name="near">how much of a wing is seen of its width</param>
    void Butterfly(SKCanvas c, float near, float far)
    {
        var brown = Shades.Of(Suit.Panel);
        c.Spot(0, 0, 74, 66, Suit.Glow.Fade(.8f));
        foreach (var (side, wide) in new[] { (-1, far), (1, near) })
        {
            c.Save();
            c.Scale(side * wide, 1);
            foreach (var (outline, veins, spots) in new[]
            {
                ("0,4! 18,8 42,16 38,42 18,42", new[] { "4,8! 24,18 32,36" }, new[] { (33f, 36f) }),
                ("0,6! 10,-24 46,-52 62,-40 54,2 26,14", ["4,2! 30,-18 52,-38", "4,4! 30,-6 50,-8"], [(56, -38), (56, -24), (53, -10)]),
            })
            {
                using var wing = Curve.Closed(outline);
                c.Line(wing, brown.Base, 4);
                c.Fill(wing, Tone.Hex("FF8A1E"), Tone.Hex("FFDE4E"));
                c.Inside(wing, () =>
                {
                    c.Line(wing, brown.Base, 7);
                    foreach (var vein in veins)
                        using (var line = Streak(Curve.Points(vein), 1.4f, 1, .4f)) c.Fill(line, brown.Base);
                });
                foreach (var (x, y) in spots) c.Spot(x, y, 3, 3, Tone.White, .8f);
            }
            c.Restore();
        }
        c.Part($"0,-18 4,0 0,32! -4,0", brown, 0);
    }

    /// <summary>What the heart sends out goes in an arc over her head and round her, and grows with the distance.</summary>
    void Calls(SKCanvas c)
    {
        var pink = Glowing("FF3E86", "FF9CC4", "E01E66");
        var glass = pink with { Base = Tone.Hex("FF6FA8"), Light = Tone.Hex("FFE0EE"), Line = Tone.Hex("8E1450") };
        DrawnLight.Draw(c, new Ribbon(Curve.Points("20,196 120,226 230,180 330,60 376,-110 330,-270"), Ribbon.Widths(2, 12, 21, 25, 18, 0)), glass);
        foreach (var (x, y, size, turn) in new[] { (92f, 222f, .42f, -34f), (186, 208, .62f, -18), (290, 120, .86f, -34), (366, -40, 1.1f, -14) })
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
        Fading(c, new(0, 330), new(0, -420), () => Burn(c, Air, 11, Streak([.. Enumerable.Range(-15, 31).Select(Bow)],
            0, 12, 17, 18, 17, 12, 0)));
        Burn(c, Air, 5, Streak(Curve.Points("-80,150 -70,232 -38,284 0,300 38,284 70,232 80,150"), 0, 5, 9, 12, 9, 5, 0));
    }

    /// <summary>A bow wave round the tips. What lies behind the hand is not drawn larger for being near, and so runs straight.</summary>
    static SKPoint Bow(int step)
    {
        const int hand = 8;
        var behind = Math.Max(0, Math.Abs(step) - hand);
        var (sin, cos) = MathF.SinCos(Math.Clamp(step, -hand, hand) * MathF.PI / 26);
        return new((step > 0 ? 288 : 222) * sin * (1 + .014f * behind), 328 - 750 * (1 - cos) - 62 * behind);
    }

    void Petals(SKCanvas c)
    {
        var silk = Solid("FFA2BC", "FFF2F4", "F2688E", "9C1E4C");
        var band = new Ribbon([.. Enumerable.Range(0, 17).Select(static i => Spiral(154, -34 - 8.5f * i))], Ribbon.Widths(0, 24, 36, 34, 21, 0));
        DrawnLight.Draw(c, band, silk);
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
        foreach (var (from, radius, wide) in new[] { (10f, 112f, 21f), (190, 112, 21), (-40, 146, 11), (140, 146, 11) })
            DrawnLight.Draw(c, new Ribbon(Arc(0, 186, radius, from, from + 140), Ribbon.Widths(0, wide * .45f, wide * .9f, wide, 0)),
                Solid("3CDC9C", "D8FFE4", "149A78", "0A5450"));
    }

    /// <summary>The bolster comes down in a wide arc, and where it lands light bursts out of the ground.</summary>
    void Impact(SKCanvas c)
    {
        CloudTrack.Draw(c, new Ribbon(Curve.Points("60,200 200,252 417,177 549,-70 507,-366 265,-543 20,-560"), Ribbon.Widths(34, 36, 32, 27, 22, 17, 10)));
        foreach (var (x, y, turn, size) in new[] { (530f, -20f, 104f, 1.6f), (540, -290, 70, 1.4f), (330, -520, 36, 1.15f) })
            c.Move(x, y, () => LeapingSheep.Draw(c), size, turn);
        Sparks(c, Gold, (380, 250, 18), (440, 60, 13), (610, 90, 15), (470, -170, 13), (640, -170, 17), (440, -490, 15), (200, -590, 13));
        OnGround(c, () =>
        {
            c.Spot(0, 0, 176, 30, Gold.Light.Mix(Tone.White, .4f), .2f);
            c.Spot(0, 0, 150, 20, Tone.White.Fade(.9f), .4f);
            Blaze(c, Gold, [.. new[] { (-78f, 120f), (-60, 170), (-43, 190), (-25, 226), (28, 190), (44, 190), (61, 244), (79, 160) }.Select(static ray =>
            {
                var (from, to) = (Around(0, 0, 20, 180 - ray.Item1), Around(0, 0, ray.Item2, 180 - ray.Item1));
                return (FormattableString.Invariant($"{from.X},{from.Y} {to.X * .6f},{to.Y * .6f} {to.X},{to.Y}"), 20f);
            })]);
        });
    }

    /// <summary>Dust flies up on both sides of the bolster and before its lower edge.</summary>
    void Dust(SKCanvas c) => OnGround(c, () =>
    {
        var violet = Shades.Of(Tone.Hex("B8A4F0"));
        // to the left it would hide the toes of who strikes
        foreach (var (side, puffs) in new (int, (float, float, float)[])[]
        {
            (-1, [(42, -6, 13), (62, -13, 19), (86, -8, 13), (102, -4, 8)]), (1, [(46, -7, 15), (74, -17, 26), (112, -14, 21), (140, -8, 14), (162, -4, 8)]),
        })
        {
            using var dust = puffs.Select(puff => Geo.Disc(side * puff.Item1, puff.Item2, puff.Item3)).United();
            c.Line(dust, violet.Base, 3);
            c.Fill(dust, Tone.White);
            c.Crescent(dust, new(-3, -9), violet.Base.Mix(Tone.White, .5f));
        }
    });

    /// <summary>Paints round the place where the bolster strikes, with the floor to the right and down towards us.</summary>
    static void OnGround(SKCanvas c, Action paint)
    {
        c.Save();
        c.Concat(new SKMatrix(.574f, -.819f, -121, .819f, .574f, 251, 0, 0, 1));
        paint();
        c.Restore();
    }
}
