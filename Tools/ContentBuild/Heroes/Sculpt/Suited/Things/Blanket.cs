using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Knitted of thick wool, with a fringe. Somebody has laid it over Nemu's hip and thigh.</summary>
static class Blanket
{
    const int Rows = 15, Stitches = 31;

    static readonly SKColor _line = Tone.Hex("3A3A8A"), _shade = Tone.Hex("5A48B8"), _cream = Tone.Hex("FFF4E4");
    static readonly SKColor[] _wool = [.. new[] { "9C94F4", "9C94F4", "9C94F4", "FFF4E4", "FFC86A", "FFF4E4", "9C94F4" }.Select(Tone.Hex)];

    /// <summary>Its edge over the hip, and the one above her shin.</summary>
    static readonly Ribbon _upper = new(Curve.Points("410,986 480,944 560,914 690,868 790,846 842,880"), static _ => 1),
        _lower = new(Curve.Points("412,1084 450,1114 500,1090 556,1112 610,1076 668,1094 724,1050 780,1062 826,1014 866,990"), static _ => 1);

    public static void Draw(SKCanvas c)
    {
        SKPoint[] edge = [.. Enumerable.Range(0, 41).Select(static i => On(i / 40f, 0)), .. Enumerable.Range(0, 11).Select(static i => On(1, i / 10f)),
            .. Enumerable.Range(0, 41).Select(static i => On(1 - i / 40f, 1)), .. Enumerable.Range(0, 11).Select(static i => On(0, 1 - i / 10f))];
        using var cloth = Geo.Poly(0, edge);
        Fringe(c);
        c.Throw(cloth, -4, 14, Tone.Hex("8A6AC8"), 8);
        c.Line(cloth, _line, 9);
        c.Fill(cloth, _shade);
        c.Inside(cloth, () =>
        {
            for (var row = 0; row < Rows; row++)
                for (var i = 0; i < Stitches; i++) Stitch(c, i, row);
            foreach (var fold in new[] { .17f, .41f, .63f, .84f }) Fold(c, fold);
            // the thigh below it is round, and away from the stars it is dark
            c.Layer(SKBlendMode.Multiply, () => c.Trace($"400,1112 490,1118 600,1104 700,1078 800,1048 880,980", Tone.Hex("8A7AD0"), 76), 16);
            c.Layer(SKBlendMode.SoftLight, () => c.Stroke($"380,1020 520,966 690,916 840,900", 90, Tone.White.Fade(.7f), .5f, .2f), 16);
        });
    }

    /// <summary>It hangs in soft waves from where it lies on her.</summary>
    static void Fold(SKCanvas c, float along)
    {
        var (top, middle, foot) = (On(along + .05f, .3f), On(along + .02f, .66f), On(along, 1));
        c.Layer(SKBlendMode.Multiply, () => c.Stroke($"{top.X},{top.Y} {middle.X},{middle.Y} {foot.X},{foot.Y}", 46, Tone.Hex("7A62C8"), .9f, .1f), 7);
        c.Layer(SKBlendMode.SoftLight, () => c.Stroke($"{top.X + 34},{top.Y} {middle.X + 36},{middle.Y} {foot.X + 38},{foot.Y}", 34, Tone.White, .9f, .1f), 7);
    }

    /// <summary>Two loops of wool that meet below.</summary>
    static void Stitch(SKCanvas c, int i, int row)
    {
        var wool = _wool[row % _wool.Length];
        var (left, right) = (On((i + .08f) / Stitches, (row - .3f) / Rows), On((i + .92f) / Stitches, (row - .3f) / Rows));
        var foot = On((i + .5f) / Stitches, (row + .9f) / Rows);
        foreach (var (top, lit) in new[] { (left, .25f), (right, 0) })
            c.Stroke($"{top.X},{top.Y} {(top.X + foot.X) / 2},{(top.Y + foot.Y) / 2} {foot.X},{foot.Y}", 9, wool.Mix(Tone.White, lit), .5f, .5f);
    }

    static void Fringe(SKCanvas c)
    {
        for (var i = 0; i < 27; i++)
        {
            var (knot, sway) = (On((i + .5f) / 27, 1), 7 * MathF.Sin(i * 2.3f));
            FormattableString tassel = $"{knot.X},{knot.Y - 4} {knot.X + sway},{knot.Y + 16} {knot.X + sway * .4f},{knot.Y + 34 + sway}";
            c.Stroke(tassel, 17, _line, .7f, .6f);
            c.Stroke(tassel, 11, _cream, .7f, .6f);
        }
    }

    /// <param name="along">from her knees to her back</param>
    /// <param name="down">from the upper edge to the lower one, over the bulge of her thigh</param>
    static SKPoint On(float along, float down)
    {
        var at = Curve.Mix(_upper.Point(along, 0), _lower.Point(along, 0), down);
        return at + new SKPoint(((along - .5f) * 18 + 20 * MathF.Pow(along, 3)) * MathF.Sin(down * MathF.PI), 0);
    }
}
