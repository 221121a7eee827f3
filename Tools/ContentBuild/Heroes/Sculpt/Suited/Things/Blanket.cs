using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Knitted of thick wool, with a fringe. Somebody has laid it over Nemu, and it hangs down to us over the edge of her cloud.</summary>
static class Blanket
{
    const int Rows = 22, Stitches = 28;

    static readonly SKColor _line = Tone.Hex("3A3A8A"), _shade = Tone.Hex("5A48B8"), _cream = Tone.Hex("F0E0F4"), _deep = Tone.Hex("6A52C0");
    static readonly SKColor[] _wool = [.. new[] { "9C94F4", "9C94F4", "9C94F4", "9C94F4", "FFF4E4", "FFC86A", "FFF4E4" }.Select(Tone.Hex)];

    /// <summary>Its edge over the hip, and the hem, which is lowest where a fold comes towards us.</summary>
    static readonly Ribbon _upper = new(Curve.Points("400,986 480,944 560,914 690,868 790,846 850,880"), static _ => 1),
        _lower = new(Curve.Points("300,1176 372,1262 440,1240 496,1196 566,1282 640,1290 706,1204 772,1264 846,1256 906,1150"), static _ => 1);

    /// <summary>Where the cloth runs back between two folds, and where it comes forward.</summary>
    static readonly float[] _valleys = [.32f, .66f], _ridges = [.14f, .49f, .83f];

    /// <summary>Nothing of her bed covers it.</summary>
    public static SKPath Outline => Geo.Poly(0, [.. Enumerable.Range(0, 61).Select(static i => On(i / 60f, 0)),
        .. Enumerable.Range(0, 11).Select(static i => On(1, i / 10f)), .. Enumerable.Range(0, 61).Select(static i => On(1 - i / 60f, 1)),
        .. Enumerable.Range(0, 11).Select(static i => On(0, 1 - i / 10f))]);

    public static void Draw(SKCanvas c)
    {
        using var cloth = Outline;
        c.Throw(cloth, -4, 14, Tone.Hex("8A6AC8"), 8);
        c.Line(cloth, _line, 9);
        c.Fill(cloth, _shade);
        c.Inside(cloth, () =>
        {
            for (var row = 0; row < Rows; row++)
                for (var i = 0; i < Stitches; i++) Stitch(c, i, row);
            foreach (var fold in _valleys) Valley(c, fold);
            foreach (var fold in _ridges)
                c.Layer(SKBlendMode.SoftLight, () => Fold(c, fold, .35f, 70, Tone.White), 14);
            // her hip is round, and the stars shine on it
            c.Layer(SKBlendMode.SoftLight, () => c.Stroke($"380,1020 520,966 690,916 840,900", 90, Tone.White.Fade(.7f), .5f, .2f), 16);
        });
    }

    /// <summary>Dark in its depth, and with a clear edge on the side from which the next fold comes forward.</summary>
    static void Valley(SKCanvas c, float along)
    {
        c.Layer(SKBlendMode.Multiply, () => Fold(c, along, .3f, 104, Tone.Hex("9A86D8")), 12);
        c.Layer(SKBlendMode.Multiply, () => Fold(c, along + .02f, .42f, 46, _deep.Mix(Tone.White, .2f)), 3);
    }

    /// <summary>It begins on her thigh, and is widest at the hem.</summary>
    static void Fold(SKCanvas c, float along, float from, float wide, SKColor tone)
    {
        var (top, middle, foot) = (On(along + .05f, from), On(along + .015f, .7f), On(along, 1.02f));
        c.Stroke($"{top.X},{top.Y} {middle.X},{middle.Y} {foot.X},{foot.Y}", wide, tone, .96f, .04f);
    }

    /// <summary>Two loops of wool that meet below.</summary>
    static void Stitch(SKCanvas c, int i, int row)
    {
        var wool = _wool[row % _wool.Length];
        var (left, right) = (On((i + .08f) / Stitches, Down(row - .3f)), On((i + .92f) / Stitches, Down(row - .3f)));
        var foot = On((i + .5f) / Stitches, Down(row + .9f));
        foreach (var (top, lit) in new[] { (left, .25f), (right, 0) })
            c.Stroke($"{top.X},{top.Y} {(top.X + foot.X) / 2},{(top.Y + foot.Y) / 2} {foot.X},{foot.Y}",
                9 + 4 * Down(row), wool.Mix(Tone.White, lit), .5f, .5f);
    }

    /// <summary>What hangs towards us is nearer, and its rows are higher.</summary>
    static float Down(float row) => row / Rows * (.7f + .3f * row / Rows);

    /// <summary>Along its hem, over whatever lies there.</summary>
    public static void Fringe(SKCanvas c)
    {
        for (var i = 0; i < 30; i++)
        {
            var (knot, sway) = (On((i + .5f) / 30, 1), 7 * MathF.Sin(i * 2.3f));
            FormattableString tassel = $"{knot.X},{knot.Y - 4} {knot.X + sway},{knot.Y + 20} {knot.X + sway * .4f},{knot.Y + 42 + sway}";
            c.Stroke(tassel, 19, _line.Mix(_deep, .5f), .7f, .6f);
            c.Stroke(tassel, 13, _cream, .7f, .6f);
        }
    }

    /// <param name="along">from her knees to her back</param>
    /// <param name="down">from the upper edge to the lower one, over the bulge of her thigh</param>
    static SKPoint On(float along, float down)
    {
        var at = Curve.Mix(_upper.Point(along, 0), _lower.Point(along, 0), down);
        return at + new SKPoint(((along - .5f) * 40 + 20 * MathF.Pow(along, 3)) * MathF.Sin(MathF.Min(down, 1) * MathF.PI), 0);
    }
}
