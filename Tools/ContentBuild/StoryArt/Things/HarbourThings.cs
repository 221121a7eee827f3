/*
 * Paints single pictures for the harbour, each round its own zero point, so that a caller only has
 * to move the canvas. Some are built from others: PlateWithSlice sets Slice on Plate, while Eggs
 * and HeldEgg both use Egg at their own size. A rimmed shape gets its outlines first and its fill
 * afterwards, since the fill covers the inner half of each line and leaves the outer half as a
 * rim. What is painted later lies in front, so the order of the calls is the depth of the picture.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>What is eaten and lifted in the harbour. Each is painted round the middle of its picture.</summary>
static class HarbourThings
{
    static readonly SKColor _egg = Tone.Hex("FFD24A"), _crust = Tone.Hex("D98A2B"), _shell = Tone.Hex("F6E2CC"), _wood = Tone.Hex("B0683A");

    public static void Plate(SKCanvas c)
    {
        c.Spot(0, 62, 190, 34, Tone.Ink.Fade(.35f), .6f);
        // The same oval, 10 lower, shows below the white one as the thickness of the plate.
        Oval(c, 0, 24, 184, 74, Tone.Mist, Tone.Dusk.Mix(Tone.Mist, .5f));
        Oval(c, 0, 14, 184, 74, Tone.White, Tone.Dusk);
        using var rim = Oval(0, 14, 160, 62);
        c.Line(rim, Tone.Blue, 6);
        Oval(c, 0, 18, 118, 42, Tone.Mist.Mix(Tone.White, .4f), Tone.Lilac);
    }

    public static void PlateWithSlice(SKCanvas c)
    {
        Plate(c);
        c.Move(0, -22, () => Slice(c), .95f);
    }

    /// <summary>Of a rolled omelette, cut to show its layers.</summary>
    public static void Slice(SKCanvas c)
    {
        using var side = Geo.Svg("M-66 -30 L-34 -62 H74 Q90 -62 90 -44 V14 L60 46Z");
        using var front = Geo.Round(new(-76, -36, 62, 48), 22);
        using var layers = Geo.Svg("M-58 34 Q-68 -24 -30 -24 H28 Q50 -24 48 6 Q46 32 16 32 H-16 Q-38 30 -38 8 Q-38 -8 -18 -8 H14 Q28 -8 26 6 Q24 16 8 14 H-8");
        // White goes round both shapes before any colour, or the front's white rim would cut
        // across the side. It shows (16 - 6) / 2 = 5 wide outside the dark edge.
        c.Line(side, Tone.White, 16);
        c.Line(front, Tone.White, 16);
        c.Line(side, _crust.Edge(), 6);
        c.Fill(side, _egg, _crust);
        c.Line(front, _crust.Edge(), 6);
        c.Fill(front, _egg.Light(), _egg);
        c.Line(layers, _crust.Fade(.75f), 5);
    }

    public static void Eggs(SKCanvas c)
    {
        using var bowl = Geo.Svg("M-170 -20 Q-160 116 -60 128 H60 Q160 116 170 -20Z");
        c.Spot(0, 130, 150, 22, Tone.Ink.Fade(.35f), .6f);
        Oval(c, 0, -20, 170, 46, Tone.Blue.Shade(2), Tone.Ink);
        // These come before the bowl, whose front hides their lower parts. The turn follows x, so
        // the eggs lean outwards: 92 * .12 gives about 11, and the one in the middle stands
        // straight.
        foreach (var (x, y) in new[] { (-92, -58), (0, -74), (92, -58), (-58, -26), (44, -30), (-4, -14) }) c.Move(x, y, () => Egg(c), .62f, x * .12f);
        c.Line(bowl, Tone.White, 14);
        c.Line(bowl, Tone.Dusk, 6);
        c.Fill(bowl, Tone.White, Tone.Mist);
        // Each t mirrors the bend before it, so crest and trough alternate. The last step is 38
        // instead of 40 and ends the wave at 158, just inside the bowl.
        using var wave = Geo.Svg("M-160 34 q20 -22 40 0 t40 0 t40 0 t40 0 t40 0 t40 0 t40 0 t38 0");
        c.Line(wave, Tone.Blue, 7);
    }

    public static void Egg(SKCanvas c)
    {
        using var shell = Geo.Svg("M0 -84 C44 -84 66 -20 66 18 A66 62 0 0 1 -66 18 C-66 -20 -44 -84 0 -84Z");
        c.Line(shell, _shell.Edge(), 6);
        c.Fill(shell, Tone.White, _shell);
        c.Spot(-22, -26, 14, 24, Tone.White, .5f);
    }

    /// <summary>An egg in an open hand of crystal.</summary>
    public static void HeldEgg(SKCanvas c)
    {
        c.Glow(0, 0, 210, Tone.Gold.Light().Fade(.9f));
        foreach (var (x, turn) in new[] { (-120, -24f), (-62, -9f), (62, 9f), (120, 24f) })
            c.Move(x, 4, () => c.Facets([new(-26, -86), new(8, -104), new(30, -70), new(26, 70), new(-28, 70)], Tone.Red, .4f, 4, 6), turn: turn);
        c.Move(0, -16, () => Egg(c), 1.1f);
        // Painted over the egg, whose lowest point is at -16 + 80 * 1.1 = 72, so the palm hides
        // its foot while the fingers stay behind it.
        c.Facets([new(-150, 60), new(-70, 36), new(0, 52), new(70, 36), new(150, 60), new(112, 150), new(-112, 150)], Tone.Red, .5f, 4, 8);
        c.Sparkle(52, -92, 30);
    }

    /// <summary>Two lunches in cloths, each with its owner's name, under the notice of a closed shop.</summary>
    public static void Lunches(SKCanvas c)
    {
        using var board = Geo.Round(new(-130, -190, 130, -122), 8);
        c.Shadow(board, 6, 6);
        c.Line(board, Tone.White, 10);
        c.Line(board, _wood.Edge(), 5);
        c.Fill(board, _wood.Light(), _wood);
        c.Text("臨時休業", 0, -156, TextStyle.Button.At(42), Tone.White, Align.Center);
        foreach (var (x, name, cloth) in new[] { (-108, "辰", Tone.Blue), (108, "源", Tone.Red) })
            c.Move(x, 40, () =>
            {
                // Half of x back towards the middle: the lunch at 108 has its cord begin near 54,
                // at the lower edge of the board, since 40 - 162 = -122. The small tilt shifts
                // this only slightly.
                using var cord = Geo.Svg($"M{-x * .5f} -162 Q0 -120 0 -70");
                using var parcel = Geo.Svg("M-88 -40 Q0 -64 88 -40 L82 76 Q0 96 -82 76Z");
                using var knot = Geo.Svg("M-8 -46 Q-62 -104 -72 -62 Q-66 -36 -8 -38 Q0 -30 8 -38 Q66 -36 72 -62 Q62 -104 8 -46 Q0 -54 -8 -46Z");
                using var tag = Geo.Round(new(-28, -12, 28, 62), 4);
                c.Line(cord, _wood, 7);
                foreach (var part in new[] { parcel, knot })
                {
                    c.Line(part, Tone.White, 14);
                    c.Line(part, cloth.Edge(), 6);
                }
                c.Fill(parcel, cloth.Light(), cloth);
                c.Dots(parcel, new(-80, -40), new(80, 80), Tone.White.Fade(.35f), 9);
                c.Fill(knot, cloth.Light(), cloth);
                c.Line(tag, Tone.Dusk, 4);
                c.Fill(tag, Tone.Paper);
                c.Text(name, 0, 26, TextStyle.Title.At(44), Tone.Ink, Align.Center);
            }, turn: x * .02f);
    }

    /// <summary>A load that hangs from its crane.</summary>
    public static void Container(SKCanvas c)
    {
        using var ropes = Geo.Svg("M0 -220 V-150 M0 -150 L-150 -34 M0 -150 L150 -34 M0 -150 L-60 -34 M0 -150 L60 -34");
        using var hook = Geo.Svg("M-16 -176 H16 V-146 Q30 -128 10 -118 Q-14 -112 -16 -132");
        using var body = Geo.Round(new(-186, -36, 186, 124), 6);
        // Before the body, which covers the lower ends at -34, just below its top at -36.
        c.Line(ropes, Tone.Ink, 6);
        c.Line(hook, Tone.Gold.Shade(), 9);
        c.Line(body, Tone.White, 12);
        c.Line(body, Tone.Orange.Edge(), 7);
        c.Fill(body, Tone.Orange, Tone.Orange.Shade(2));
        for (var x = -166; x <= 150; x += 32)
        {
            using var rib = Geo.Round(Geo.Box(x, -24, 14, 136), 3);
            c.Fill(rib, Tone.Orange.Light().Fade(.7f), Tone.Orange.Shade().Fade(.4f));
        }
        c.Text("KITEKI", 0, 44, TextStyle.Title.At(56), Tone.White, Align.Center);
    }

    static void Oval(SKCanvas c, float x, float y, float wide, float tall, SKColor fill, SKColor edge)
    {
        using var shape = Oval(x, y, wide, tall);
        c.Line(shape, edge, 5);
        c.Fill(shape, fill);
    }

    /// <summary>
    /// Here wide and tall are half the width and height, so 184 gives an oval 368 across. Two half
    /// arcs are needed, because an SVG arc that ends where it starts draws nothing. The caller
    /// disposes the path.
    /// </summary>
    static SKPath Oval(float x, float y, float wide, float tall) =>
        Geo.Svg($"M{x - wide} {y} A{wide} {tall} 0 0 1 {x + wide} {y} A{wide} {tall} 0 0 1 {x - wide} {y}Z");
}
