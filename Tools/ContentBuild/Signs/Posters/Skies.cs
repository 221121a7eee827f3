/*
 * Paints the grounds on which the pictures of gachas are built, each chosen by its key and
 * coloured with an upper and a lower tone. Meteors, Rain, Corridor and Duty begin with Rays, which
 * fills the whole canvas and must come first; Station builds a night sky of its own instead. What
 * falls or hangs is then set over it at fixed places. Nothing is kept between calls, and the one
 * use of dice has a fixed seed, so a ground comes out alike for the same tones.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.ContentBuild.Scenery.Pieces;
using Pelso.ContentBuild.Scenery.Skyline;
using Pelso.ContentBuild.Signs.Items;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>Grounds of gachas, 1334 x 750: rays round one light, and in them what falls or arrives. The light stands at (885, 300).</summary>
static class Skies
{
    /// <summary>
    /// The keys are what callers ask for by name, and each painter takes the upper tone before the
    /// lower.
    /// </summary>
    public static readonly Dictionary<string, Action<SKCanvas, SKColor, SKColor>> All = new()
    {
        ["meteors"] = Meteors, ["rain"] = Rain, ["station"] = Station, ["corridor"] = Corridor, ["duty"] = Duty,
    };

    /// <summary>
    /// Rays, glows and the globe follow this point. The gradient of the ring and the places of what
    /// falls are written out and have to be moved by hand.
    /// </summary>
    public const float X = 885, Y = 300;

    static SKPath Whole() => Round(Box(0, 0, Space.Width, Space.Height), 0);

    /// <summary>
    /// Covers whatever was on the canvas. A lower strength makes the rays fainter and leaves the
    /// light and its rings as they are.
    /// </summary>
    static void Rays(SKCanvas c, SKColor upper, SKColor lower, float strength = .34f)
    {
        using var all = Whole();
        c.Fill(all, upper.Mix(Tone.Night, .35f), upper, lower, lower.Mix(Tone.Gold, .6f));
        // 24 rays at 15 degrees close the circle, and the extra 4 keep them off the level and
        // upright lines.
        for (var i = 0; i < 24; i++)
            c.Move(X, Y, () =>
            {
                // Starts 60 from the light and fades out at 900. One edge moves out by 30 from ray
                // to ray, in threes, so that widths and colours vary together.
                using var ray = Poly(0, P(60, 0), P(1200, -50 - i % 3 * 30), P(1200, 50));
                var color = i % 3 == 0 ? Tone.Gold : i % 3 == 1 ? Tone.HoloCyan : Tone.White;
                c.Fill(ray, P(60, 0), P(900, 0), color.Fade(strength), Tone.White.Fade(0));
            }, turn: i * 15 + 4);
        c.Glow(X, Y, 430, Tone.White.Fade(.85f));
        c.Dots(all, P(400, 500), P(-500, -300), Tone.White.Fade(.2f), 16);
        using var thin = Disc(X, Y, 262);
        c.Line(thin, Tone.White.Fade(.8f), 4);
        using var ring = Disc(X, Y, 282);
        // The gradient runs in canvas coordinates, from 600 to 1170, since the ring spans 603 to
        // 1167.
        c.Line(ring, P(600, 0), P(1170, 500), Tone.HoloCyan, Tone.Gold, 12);
    }

    /// <summary>Stones that fall with long tails.</summary>
    static void Meteors(SKCanvas c, SKColor upper, SKColor lower)
    {
        Rays(c, upper, lower);
        var n = 0;
        foreach (var (x, y, h) in new[] { (346f, 190f, 74f), (452f, 120f, 50f), (420f, 330f, 96f), (742f, 96f, 60f), (1010f, 90f, 54f), (1290f, 210f, 92f),
            (1300f, 420f, 70f), (330f, 470f, 60f), (180f, 300f, 66f), (110f, 130f, 48f) })
        {
            // Gives the attributes 1 to 4 in turn, so the fifth stone has the colour of the first.
            var color = ((Attr)(1 + n++ % 4)).Color();
            c.Move(x, y, () =>
            {
                // The tail rises straight from the top of the stone to four times its height. The
                // turn is applied to both at once, so they stay in line.
                using var tail = Poly(0, P(-5, -h), P(5, -h), P(0, -h * 4));
                c.Fill(tail, P(0, -h), P(0, -h * 4), color.Light(), Tone.White.Fade(0));
                c.Facets(Shard(0, 0, h * .4f, h), color, .34f, 1.6f);
            }, turn: 28);
        }
    }

    /// <summary>The rain has stopped; a rainbow, and umbrellas that nobody needs any more.</summary>
    static void Rain(SKCanvas c, SKColor upper, SKColor lower)
    {
        Rays(c, upper, lower, .24f);
        var bow = new[] { Tone.Red, Tone.Orange, Tone.Yellow, Tone.Green, Tone.Blue, Tone.Hex("9A5BFF") };
        for (var i = 0; i < bow.Length; i++)
        {
            // The centre lies 10 below the picture, so only the arch is seen. Radii shrink by 22,
            // just the width of the line, and the bands meet without a gap.
            using var arch = Disc(700, 760, 640 - i * 22);
            c.Line(arch, bow[i].Mix(Tone.White, .35f).Fade(.6f), 22);
        }
        var n = 0;
        foreach (var (x, y, size, turn) in new[] { (170f, 210f, 1.5f, -18f), (380f, 120f, 1f, 14f), (330f, 420f, 1.2f, 8f), (620f, 90f, .8f, -8f),
            (1180f, 110f, 1.2f, 16f), (1270f, 380f, 1.5f, -12f), (90f, 500f, 1f, 20f) })
        {
            // One index for each of the seven umbrellas, out of order so that neighbours differ.
            // Hue.Candy needs at least eight colours for index 7.
            var color = Hue.Candy[new[] { 0, 2, 1, 5, 3, 6, 7 }[n++ % 7]];
            c.Move(x, y, () => Umbrella(c, color), size, turn);
        }
        // The fixed seed puts the drops in the same places each time; another throw in the loop
        // would move them.
        var dice = new Random(7);
        for (var i = 0; i < 60; i++)
        {
            var (x, y, r) = (dice.Next(0, 1334), dice.Next(0, 700), 3 + dice.Next(5));
            // The drop has its tip 2r above the point and its round foot r below it.
            using var drop = Svg($"M{x} {y - r * 2} Q{x + r * 1.2f} {y} {x} {y + r} Q{x - r * 1.2f} {y} {x} {y - r * 2}Z");
            c.Fill(drop, Tone.White.Fade(.75f));
        }
    }

    /// <summary>
    /// Painted about the origin, so the caller sets place, size and turn.
    /// </summary>
    static void Umbrella(SKCanvas c, SKColor color)
    {
        using var stick = Svg("M0 -46 V56 q0 12 -12 12 q-10 0 -10 -10");
        c.Line(stick, Tone.Ink, 9);
        c.Line(stick, Hue.Brass, 5);
        using var cloth = Svg("M-72 6 C-66 -62 66 -62 72 6 Q60 -8 48 6 Q36 -8 24 6 Q12 -8 0 6 Q-12 -8 -24 6 Q-36 -8 -48 6 Q-60 -8 -72 6Z");
        // Lines lie half outside the shape, and the fill covers the inner half. Of 14 and 5 that
        // leaves 7 and 2.5, a white border round a dark edge. Capsule does the same.
        c.Line(cloth, Tone.White, 14);
        c.Line(cloth, color.Edge(), 5);
        c.Fill(cloth, color.Light(), color);
        c.Inside(cloth, () =>
        {
            using var shade = Svg("M24 6 Q22 -40 0 -48 Q60 -50 72 6Z");
            c.Fill(shade, color.Shade(1.2f));
        });
    }

    /// <summary>The last train; on the luggage rack lies what was forgotten.</summary>
    static void Station(SKCanvas c, SKColor upper, SKColor lower)
    {
        using var all = Whole();
        c.Skyline(Air.Night, 640, 23, 1, 300, .3f);
        // Tints the skyline, so it has to come after it and before the glows.
        c.Fill(all, upper.Fade(.5f), lower.Fade(.16f));
        c.Glow(X, Y, 430, lower.Fade(.8f));
        c.Glow(X, Y, 220, Tone.White.Fade(.7f));
        // Begins and ends outside the picture, so that the train seems to go on and its round
        // corners are not seen.
        using var car = Round(Box(-60, 470, 1460, 210), 18);
        c.Line(car, Tone.Ink, 8);
        c.Fill(car, Tone.White, Tone.Hex("CFC9F2"));
        using var stripe = Round(Box(-60, 610, 1460, 22), 0);
        c.Fill(stripe, Tone.Pink);
        for (var i = 0; i < 7; i++)
        {
            // The seventh window starts at 1196 and is cut by the right edge of the picture.
            using var window = Round(Box(20 + i * 196, 500, 160, 86), 12);
            c.Line(window, Tone.Ink, 7);
            c.Fill(window, Tone.Hex("FFE9A8"), Tone.Hex("FFB866"));
        }
        using var rails = Round(Box(0, 680, Space.Width, 70), 0);
        c.Fill(rails, Tone.Night, Tone.Ink);
        var s = Cutout.Flat(c);
        foreach (var (x, y, size, turn) in new[] { (170f, 250f, 2.4f, -12f), (420f, 150f, 2f, 10f), (380f, 390f, 2.6f, 16f), (1210f, 170f, 2.2f, -14f),
            (1260f, 400f, 2.6f, 12f), (90f, 420f, 1.8f, 14f) })
            s.Move(x, y, () => s.Lost(-26, 24, 44, 52), size, turn);
    }

    /// <summary>The machine in the corridor of the second basement, named after its noise.</summary>
    static void Corridor(SKCanvas c, SKColor upper, SKColor lower)
    {
        Rays(c, upper, lower);
        // The glass is large enough to cover the rings that Rays has just painted.
        Globe(c, lower);
        var n = 1;
        // On the left stands what is read.
        foreach (var (x, y, r) in new[] { (1230f, 150f, 38f), (1232f, 395f, 34f) })
        {
            var color = ((Attr)(1 + n % 4)).Color();
            var turn = n++ * 37f;
            // Capsule has a radius of 40, so r / 40 is the scale. The turns come out as 12 and -1
            // degrees.
            c.Move(x, y, () => Capsule(c, color), r / 40, turn % 50 - 25);
        }
    }

    /// <summary>The machine's glass, half full: whoever stands before it has the head in its light.</summary>
    static void Globe(SKCanvas c, SKColor lower)
    {
        using var glass = Disc(X + 4, Y, 286);
        c.Line(glass, Tone.White, 26);
        c.Line(glass, lower.Edge(), 8);
        c.Fill(glass, Tone.White, Tone.Hex("9EDBFF"), lower);
        c.Inside(glass, () =>
        {
            // From the top row down, so that lower capsules overlap those above. Odd rows are
            // shifted by 42, half the distance between neighbours.
            for (var row = 5; row >= 0; row--)
                for (var i = 0; i < 8; i++)
                {
                    var (x, y) = (X - 300 + i * 84 + row % 2 * 42, Y + 270 - row * 62);
                    // They lie higher at the glass than in the middle.
                    if (row > 2 + Math.Abs(x - X) / 90) continue;
                    // Between a skirt and the ends of its bow only scraps would be seen.
                    if (row < 2 && x > X + 190) continue;
                    c.Move(x, y, () => Capsule(c, ((Attr)(1 + (i + row * 3) % 4)).Color()), 1.06f, (i * 53 + row * 31) % 70 - 35);
                }
            // Paler than whoever stands before them.
            c.Fill(glass, Tone.White.Fade(.3f), Tone.Hex("9EDBFF").Fade(.38f), lower.Mix(Tone.White, .4f).Fade(.36f));
        });
        using var flash = Svg($"M{X - 262} {Y - 60} Q{X - 230} {Y - 210} {X - 90} {Y - 258}");
        c.Line(flash, Tone.White.Fade(.9f), 16);
    }

    static void Capsule(SKCanvas c, SKColor color)
    {
        using var ball = Disc(0, 0, 40);
        c.Line(ball, Tone.White, 12);
        c.Line(ball, color.Edge(), 5);
        c.Fill(ball, Tone.White.Fade(.75f), Tone.Hex("D9F0FF").Fade(.75f));
        // Painted before the coloured half, which hides whatever of the shard reaches into it.
        c.Facets(Shard(0, 18, 28, 44, 3), color, .34f, 1.4f);
        c.Inside(ball, () =>
        {
            using var lower = Round(Box(-44, 6, 88, 44), 0);
            c.Fill(lower, color);
            using var shade = Poly(0, P(-44, 40), P(44, 16), P(44, 44), P(-44, 44));
            c.Fill(shade, color.Shade(1.2f));
            using var rim = Round(Box(-44, 1, 88, 7), 0);
            c.Fill(rim, color.Edge());
        });
        using var flash = Svg("M-26 -16 Q-20 -28 -8 -30");
        c.Line(flash, Tone.White, 6);
    }

    /// <summary>One team's week: flags across the sky.</summary>
    static void Duty(SKCanvas c, SKColor upper, SKColor lower)
    {
        Rays(c, upper, lower, .3f);
        var s = Cutout.Flat(c);
        // Both ropes end outside the picture. With k the second starts one colour later, so flags
        // with the same number differ between the ropes.
        foreach (var (y, sag, k) in new[] { (60f, 60f, 0), (150f, 84f, 1) })
            s.Rope(P(-20, y), P(1354, y - 30), sag, 18, Tone.Ink, (i, p) =>
            {
                using var flag = Poly(2, P(p.X - 26, p.Y), P(p.X + 26, p.Y), P(p.X, p.Y + 62));
                s.Part(flag, (i + k) % 3 == 0 ? Tone.White : (i + k) % 3 == 1 ? lower : upper.Light(), 2.4f, .3f);
            }, 4);
    }
}
