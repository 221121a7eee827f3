/*
 * Paints what stands where the street ends. Street picks one of the public methods by name and
 * calls it before the houses, which then cover whatever reaches behind them. Three views put a
 * large thing on top of Hall, a plain block with windows; the others do without it. Things set up
 * through Front have their origin at the foot, so negative y goes upwards.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using Pelso.ContentBuild.Scenery.Places;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Streets;

/// <summary>What closes the view at the end of a street.</summary>
static class Views
{
    public static void Tower(Stage s) => s.Move(667, 372, () => ClockTower.TownHall(s), .94f);

    /// <summary>A bulb as large as a house; it has flickered since spring.</summary>
    public static void GreatBulb(Stage s)
    {
        // Without a height Hall is 240 high, and the bulb's Front starts at the same 240, at depth
        // 2150 behind the wall's 2100: it stands on the roof. GreatMirror and Station repeat their
        // own height in the same way, so change both numbers together.
        Hall(s, Tone.Hex("9C86E8"));
        s.Front(0, 240, 2150, () =>
        {
            s.Panel(-52, -70, 104, 72, Hue.Steel, 8, 3);
            s.Rect(-52, -50, 104, 9, Hue.Iron);
            s.Rect(-52, -28, 104, 9, Hue.Iron);
            s.Lit(() =>
            {
                s.Dot(0, -184, 178, Tone.Yellow.Fade(.25f));
                s.Part(Svg("M-48 -70 C-48 -110 -124 -130 -124 -200 C-124 -350 124 -350 124 -200 C124 -130 48 -110 48 -70Z"), Tone.Hex("FFE27A"), 3, .22f);
                s.Stroke("M-30 -80 L-40 -180 L-14 -210 L0 -170 L14 -210 L40 -180 L30 -80", Tone.Orange, 8);
            });
        });
    }

    public static void GreatMirror(Stage s)
    {
        Hall(s, Tone.Hex("F6B4D4"), 160);
        s.Front(0, 160, 2150, () =>
        {
            var glass = Oval(0, -170, 150, 186);
            s.Line(glass, Hue.Brass.Edge(), 40);
            s.Line(glass, Hue.Brass, 30);
            // Takes the sky's second and last colours, so the sky needs at least two. Painted
            // after the frame, the glass hides the inner half of its strokes.
            s.Lit(() => s.Fill(glass, s.Light.Air.Sky[1], s.Light.Air.Sky[^1]));
            s.Inside(glass, () =>
            {
                // The streaks run from y -380 to 40, past the glass at both ends (-356 and 16),
                // hence the clip.
                s.Fill(Poly(0, P(30, -380), P(90, -380), P(-30, 40), P(-90, 40)), Tone.White.Fade(.5f));
                s.Fill(Poly(0, P(110, -380), P(130, -380), P(10, 40), P(-10, 40)), Tone.White.Fade(.5f));
            });
        });
    }

    /// <summary>Five o'clock, the gates are open, the street is empty.</summary>
    public static void Station(Stage s)
    {
        Hall(s, Tone.Hex("A9D3E6"), 200);
        s.Front(0, 200, 2150, () =>
        {
            s.Part(Svg("M-170 0 V-60 Q-170 -210 0 -210 Q170 -210 170 -60 V0Z"), Tone.Hex("7FC8B0"), 3);
            s.Clock(0, -104, 76, 5, 0, Tone.Orange);
        });
    }

    /// <summary>The school stands on top of the stairs; whoever is late runs up a hundred and eight steps.</summary>
    public static void School(Stage s)
    {
        Schoolhouse(s);
        s.Stairs(-Street.Half, 1180, Street.Half * 2, 13, 13, 62, Tone.Hex("B4C0E8"));
        // The posts climb 36 for every 170 of depth, which keeps close to the stairs' 13 for 62.
        foreach (var x in new[] { -70f, 70 })
            for (var i = 0; i < 5; i++)
                s.Front(x, i * 36, 1180 + i * 170, () => s.Panel(-4, -92, 8, 92, Tone.Blue, 2, 1.5f));
    }

    static void Schoolhouse(Stage s) => s.Block(-230, 150, 2100, 460, 250, 200, Tone.Hex("FFF0D8"), () =>
    {
        for (var i = 0; i < 12; i++)
            s.Pane(26 + i % 6 * 68, 120 + i / 6 * 84, 46, 52, i % 3 > 0, Tone.Hex("6FA0E8"));
        // Turret, clock and gable share the middle line x 220; negative y lies above the top of
        // the wall.
        s.Panel(170, -70, 100, 130, Tone.Hex("FFF0D8"), 2, 3);
        s.Clock(220, -10, 36, 8, 20, Tone.Blue);
        s.Part(Poly(2, P(158, -70), P(220, -124), P(282, -70)), Tone.Blue, 3);
    });

    public static void Harbour(Stage s)
    {
        s.Front(0, 0, 2400, () => s.Wash(-700, -20, 1400, 60, Hue.Sea, Hue.Sea.Light()));
        foreach (var x in new[] { -150f, 190 })
            s.Front(x, 0, 2300, () =>
            {
                s.Panel(-60, -430, 20, 430, Tone.Red, 2, 3);
                s.Panel(40, -430, 20, 430, Tone.Red, 2, 3);
                s.Stroke("M-50 -60 L50 -220 M-50 -220 L50 -400", Tone.Red, 12);
                s.Part(Poly(3, P(-190, -520), P(150, -440), P(150, -410), P(-190, -494)), Tone.Red, 3);
                s.Stroke("M-160 -500 V-300", Tone.Dusk, 5);
            });
        s.Gulls((560, 120, .7f), (740, 90, .9f), (690, 170, .5f));
    }

    static void Hall(Stage s, SKColor wall, float h = 240) => s.Block(-210, 0, 2100, 420, h, 200, wall, () =>
    {
        // The second row ends at 40 + 92 + 58 = 190, so only a wall higher than that gets ten
        // windows; the mirror's hall of 160 gets five.
        for (var i = 0; i < (h > 190 ? 10 : 5); i++)
            s.Pane(24 + i % 5 * 80, 40 + i / 5 * 92, 52, 58, i % 3 > 0, Tone.White);
    });
}
