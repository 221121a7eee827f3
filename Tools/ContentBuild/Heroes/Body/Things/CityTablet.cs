/*
 * Paints a tablet with the grip at 0,0, and keeps nothing but its two colours between calls. Draw
 * lays rubber, metal and glass over one another, has Screen paint the map turned half round, and
 * ends with the reflections, which must lie over all of it. Screen clips City, Way and the heading
 * to its own shape.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Pelka's, of brushed metal and glass. It shows the city from above, and where she wants us to go.</summary>
static class CityTablet
{
    static readonly Shades _metal = Shades.Of(Tone.Hex("7C88D4")), _rubber = Shades.Of(Tone.Hex("333A86"));

    public static void Draw(SKCanvas c, SKColor glow)
    {
        using var back = Geo.Round(Geo.Box(-70, -20, 144, 192), 16);
        c.Part(back, _rubber, 3, 0);
        using var frame = Geo.Round(Geo.Box(-68, -19, 136, 188), 14);
        c.Fill(frame, new SKPoint(-68, 168), new SKPoint(68, -19), _metal.Light, _metal.Base, Tone.White, _metal.Base, _metal.Shade);
        using var glass = Geo.Round(Geo.Box(-61, -12, 122, 174), 9);
        c.Fill(glass, Tone.Hex("12123A"));
        c.Spot(0, 155, 2.6f, 2.6f, _metal.Light, .6f);
        // Half a turn about 0,72 sends y to 72 - y, so the heading's edge at -74 lands at 146, the
        // end furthest from the grip.
        c.Move(0, 72, () => Screen(c, glow), turn: 180);
        c.Inside(glass, () =>
        {
            // a window is mirrored across it
            foreach (var (at, wide) in new[] { (-30, 34), (16, 9) })
            {
                using var sky = Curve.Poly(at - 70, 170, at - 70 + wide, 170, at + 40 + wide, -20, at + 40, -20);
                c.Fill(sky, Tone.White.Fade(.13f));
            }
        });
    }

    static void Screen(SKCanvas c, SKColor glow)
    {
        using var screen = Geo.Round(Geo.Box(-55, -74, 110, 150), 4);
        c.Fill(screen, new SKPoint(0, -74), new SKPoint(0, 76), Tone.Hex("2C4C92"), Tone.Hex("223472"));
        c.Inside(screen, () =>
        {
            // The heading comes last and covers whatever reaches above -43; the outline of the pin
            // in Way stops just under it, at -42.
            City(c);
            Way(c, glow);
            using var head = Geo.Round(Geo.Box(-55, -74, 110, 31), 0);
            c.Fill(head, Tone.Hex("F4F8FF"));
            c.Icon("bolt", -40, -58.5f, 20, Tone.Hex("FF4F8E"), Tone.Hex("FF4F8E"), 0);
            c.Text("200 m", 10, -58.5f, new TextStyle(Weight.Black, 23), Tone.Hex("2A2C74"), Align.Center);
        });
    }

    /// <summary>A river and a park between the blocks, whose roofs are lit from one side.</summary>
    static void City(SKCanvas c)
    {
        c.Stroke($"-70,60 -30,44 0,56 30,84", 24, Tone.Hex("3FB6F0"), 1, 1);
        // The blocks leave streets 8 wide: the first ends at -52 + 28 = -24 and the next begins at
        // -16. Way runs along the middle of these gaps, at x -20 and 18 and y 32, so the two have
        // to be changed together.
        foreach (var (x, y, wide, high, isPark) in new[]
        {
            (-52, -38, 28, 24, false), (-16, -38, 30, 24, false), (22, -38, 32, 24, true), (-52, -6, 28, 34, true), (-16, -6, 30, 34, false),
            (22, -6, 32, 34, false), (22, 36, 32, 34, false), (-52, 64, 40, 20, false),
        })
        {
            var roof = Tone.Hex(isPark ? "46B88A" : "6F86CE");
            using var block = Geo.Round(Geo.Box(x, y, wide, high), 3);
            c.Fill(block, roof);
            if (isPark)
                foreach (var (across, down) in new[] { (8, 9), (19, 7), (13, 17) }) c.Spot(x + across, y + down, 5, 5, Tone.Hex("2A8A6A"), .8f);
            else c.Fill(Geo.Round(Geo.Box(x + 4, y + 4, wide * .45f, high - 8), 1), roof.Mix(Tone.White, .38f));
        }
    }

    static void Way(SKCanvas c, SKColor glow)
    {
        using var way = Curve.Open($"-20,76! -20,32! 18,32! 18,-10!");
        // 13 under 6.4 leaves 3.3 of glow on each side of the white.
        c.Line(way, glow.Fade(.5f), 13);
        c.Line(way, Tone.White, 6.4f);
        using var pin = Curve.Closed($"18,-6! 4,-22 4,-36 18,-42 32,-36 32,-22");
        c.Throw(pin, 2, 4);
        c.Part(pin, Shades.Of(Tone.Hex("FF4F8E")), 2, 0);
        c.Spot(18, -27, 5, 5, Tone.White, .8f);
    }
}
