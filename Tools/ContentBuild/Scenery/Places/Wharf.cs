/*
 * Paints a quay from which paper streamers run out to a departing ship. Sky, sea, ship and beacons
 * come first, then the quay covers the water's near part, and streamers, crane and bollards are
 * laid over it. Streamers ties the two halves together: it works in picture coordinates, starts
 * its curves near the place given to Ship and hands them to Ribbon for their width. Its random
 * numbers have a fixed seed, so the paper falls the same way in each run.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>The ship is already small, but every paper streamer still points to it.</summary>
static class Wharf
{
    public static void Paint(Stage s)
    {
        // Sun, glow on the sea, ship and the warm reflection in Beacons share x 470. Move one and
        // the others must follow.
        s.Sky(seed: 21, tower: 1130, tall: .3f, valley: .9f, sun: 470);
        s.Sea(glow: 470);
        Ship(s, 470, 322);
        if (s.Dark)
            Beacons(s);
        s.Gulls((250, 120, 1), (330, 90, .7f), (640, 150, .8f), (760, 90, 1.1f));
        s.Level(-900, 0, 820, () =>
        {
            s.Wash(0, 0, 1800, 520, Tone.Hex("D9DAEE"), Tone.Hex("F4EEF4"));
            s.Paving(1800, 520, 90, 56, Tone.Dusk.Fade(.17f), 2);
            s.Rect(0, 0, 1800, 44, Tone.Yellow);
            // Black slanted bars on the yellow edge, 38 wide at a distance of 76, so black and
            // yellow are equally broad. The foot lies 20 further left than the top.
            for (var i = 0; i < 24; i++)
                s.Fill(Poly(0, P(i * 76, 0), P(i * 76 + 38, 0), P(i * 76 + 18, 44), P(i * 76 - 20, 44)), Tone.Night);
        });
        s.LampPost(-440, 790, 250, Hue.Navy);
        s.Stand(-380, 740, 60, () =>
        {
            s.Move(-44, 0, () => s.Crate(70, 48, Hue.Wood, "船便", false));
            s.Move(-50, -48, () => s.Crate(52, 36, Hue.Sea, "", false));
            s.Move(22, 0, () => s.Drum(Tone.Red));
        });
        // By day the strength is 0 and the pool adds nothing visible.
        s.Pool(110, 640, 380, Hue.Cold.Fade(s.Dark ? .5f : 0));
        Streamers(s);
        Crane(s);
        foreach (var x in new[] { -190f, 250 })
        {
            s.Shadow(x, 720, 44);
            s.Front(x, 0, 720, () =>
            {
                s.Part(Svg("M-17 0 L-13 -44 H13 L17 0Z"), Hue.Iron, 2);
                s.Panel(-24, -58, 48, 17, Hue.Iron.Light(), 8, 2);
                s.Stroke("M-17 -22 Q0 -13 17 -22 M-17 -14 Q0 -5 18 -14", Hue.Sand.Edge(), 9);
                s.Stroke("M-17 -22 Q0 -13 17 -22 M-17 -14 Q0 -5 18 -14", Hue.Sand, 6);
                s.Part(Svg("M0 -16 C-26 -38 -36 -8 0 -14 C36 -8 26 -38 0 -16 L12 6 L4 4 L0 -14 L-6 5 L-13 4Z"), Hue.Sand, 1.5f, 0);
            });
        }
        // The gull sits on the right bollard: same x and depth, and 58 is the height of its cap.
        // It has to come after the loop, or the bollard would cover its feet.
        s.Front(250, 58, 720, () => s.Gull(true, 1.1f));
        s.Unsaid(60, 560, Attr.Blue);
    }

    /// <summary>Red and green at the harbour mouth, long on the water.</summary>
    static void Beacons(Stage s)
    {
        foreach (var (x, color) in new[] { (640f, Tone.Red), (860f, Tone.Mint), (470f, Hue.Warm) })
            s.Lit(() =>
            {
                // Nine strips, wider, thicker and fainter the nearer they come: the last is 56
                // wide with strength .17. The left end moves by 2.6 while the width grows by 5,
                // which keeps the column centred, and odd strips are shifted by 7 to make it
                // ripple.
                for (var i = 0; i < 9; i++)
                    s.Rect(x - 8 - i * 2.6f + i % 2 * 7, 326 + i * 14, 16 + i * 5, 3 + i * .5f, color.Fade(.85f - i * .085f), 3);
                // The warm column is only a reflection. The red and the mint one also get a mast
                // and a lamp.
                if (color != Hue.Warm)
                {
                    s.Rect(x - 2, 296, 4, 26, Tone.Night);
                    s.Dot(x, 294, 6, color);
                    s.Dot(x, 294, 16, color.Fade(.3f));
                }
            });
    }

    static void Ship(Stage s, float x, float y) => s.Move(x, y, () =>
    {
        s.Fill(Oval(0, 4, 90, 5), Tone.White.Fade(.8f));
        s.Part(Svg("M-62 -16 H66 L54 4 H-52Z"), Tone.Paper, 1, .2f);
        s.Rect(-57, -5, 114, 3, Tone.Red);
        s.Part(Svg("M-40 -32 H34 V-16 H-40Z"), Tone.Paper, 1, .2f);
        s.Part(Svg("M-26 -44 H18 V-32 H-26Z"), Tone.Paper, 1, .2f);
        s.Part(Svg("M-12 -62 H6 V-44 H-12Z"), Tone.Red, 1, .3f);
        void Ports()
        {
            for (var i = 0; i < 8; i++)
                s.Rect(-36 + i * 9, -28, 5, 6, s.LampsOn ? Hue.Warm : Tone.Blue);
        }
        s.Lit(Ports);
        // Smoke drifts left and up from the funnel, growing from radius 9 to 21 and fading from .8
        // to .35.
        for (var i = 0; i < 4; i++)
            s.Dot(-18 - i * 18, -72 - i * 9, 9 + i * 4, Tone.White.Fade(.8f - i * .15f));
    });

    /// <summary>Paper from the quay to the ship. The rolls lie on the ground, for nobody holds them any more.</summary>
    static void Streamers(Stage s)
    {
        var r = new Random(4);
        for (var i = 0; i < 11; i++)
        {
            // Two numbers are drawn per streamer, first for y and then for the start of the curve.
            // Changing that order, or adding a draw, moves the later streamers too.
            float x = 120 + i * 108, y = 560 + r.Next(110), bend = 430 + i * 8;
            var color = Hue.Candy[new[] { 0, 2, 1, 3, 4, 6, 7 }[i % 7]];
            // The curve must run from ship to quay, because Ribbon widens towards the end of the
            // path. The roll is painted afterwards and hides the ribbon's end at (x, y).
            Ribbon(s, Svg($"M{430 + i * 10} {304 + r.Next(30)} C{x * .45f + 270} {bend - 40} {x + 60} {bend + 40} {x} {y}"), 1.6f, 9, color);
            s.Fill(Oval(x - 6, y + 14, 26, 7), Tone.Night.Fade(.25f));
            s.Part(Disc(x - 10, y - 1, 15), color, 1.6f);
            s.Line(Disc(x - 10, y - 1, 10), color.Shade(1.4f), 1.6f);
            s.Part(Disc(x - 10, y - 1, 5), Tone.Paper, 1.2f, 0);
        }
    }

    /// <summary>Band that widens towards the viewer.</summary>
    static void Ribbon(Stage s, SKPath line, float thin, float wide, SKColor color)
    {
        using var measure = new SKPathMeasure(line, false);
        const int steps = 150;
        var left = new SKPoint[steps + 1];
        var right = new SKPoint[steps + 1];
        for (var i = 0; i <= steps; i++)
        {
            float t = i / (float)steps;
            measure.GetPositionAndTangent(measure.Length * t, out var p, out var d);
            // The width grows with the square of t, so it stays thin for long: from 1.6 to 9 it is
            // only 3.45 halfway. The last three hundredths are halved, which narrows the end to
            // 4.5.
            float half = (thin + (wide - thin) * t * t) * .5f * (t > .97f ? .5f : 1);
            // The tangent turned by a quarter gives the direction across the ribbon, once to
            // either side.
            left[i] = P(p.X - d.Y * half, p.Y + d.X * half);
            right[i] = P(p.X + d.Y * half, p.Y - d.X * half);
        }
        // Down one side and back along the other, so that the outline of 302 points closes without
        // crossing itself.
        var band = Poly(0, [.. left, .. right.Reverse()]);
        s.Line(band, color.Edge(), 2.4f);
        s.Fill(band, color);
    }

    static void Crane(Stage s) => s.Front(450, 0, 800, () =>
    {
        foreach (var x in new[] { -90f, 70 })
            s.Panel(x, -420, 22, 420, Tone.Red, 2, 2);
        s.Stroke("M-74 -40 L78 -190 M-74 -190 L78 -340 M-74 -340 L78 -420", Tone.Red.Edge(), 11);
        s.Stroke("M-74 -40 L78 -190 M-74 -190 L78 -340 M-74 -340 L78 -420", Tone.Red, 7);
        s.Panel(-420, -470, 660, 30, Tone.Red, 3, 2.2f, .1f);
        // The slanted stripes run from -414 to 214 and so stay within the beam, which spans -420
        // to 240, without a clip.
        for (var i = 0; i < 8; i++)
            s.Fill(Poly(0, P(-400 + i * 82, -470), P(-360 + i * 82, -470), P(-374 + i * 82, -440), P(-414 + i * 82, -440)), Tone.White);
        s.Panel(-50, -440, 90, 60, Tone.Paper, 4, 2);
        s.Rect(-40, -430, 40, 30, Hue.Sky);
        // the hook holds what there is to hold today: the name of the quay
        s.Stroke("M-330 -470 V-326", Tone.Dusk, 4);
        s.Stroke("M-330 -326 q18 16 0 26 q-16 0 -12 -14", Tone.Dusk, 6);
        // The slings end at y -268, the upper edge of the board before its slight turn: -238 - 30.
        s.Stroke("M-330 -304 L-400 -268 M-330 -304 L-260 -268", Tone.Dusk, 3);
        s.Move(-330, -238, () => s.Board(-92, -30, 184, 58, "第二ふ頭", Tone.Blue), turn: -3);
    });
}
