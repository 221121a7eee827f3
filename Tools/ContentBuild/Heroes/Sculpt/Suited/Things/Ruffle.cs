using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Thin cloth that is gathered along the border of a pillow, and opens in folds of unlike width towards its hem.</summary>
static class Ruffle
{
    const float Wide = 40, Apart = 23;

    static readonly SKColor _line = Tone.Hex("7A58B8"), _light = Tone.Hex("FFF6FC"), _middle = Tone.Hex("F0DCFA"), _deep = Tone.Hex("A888DC"),
        _hem = Tone.Hex("F0A8D0");

    /// <param name="border">against the clock or with it; the cloth lies outside</param>
    public static void Draw(SKCanvas c, SKPath border)
    {
        using var way = new SKPathMeasure(border, true);
        var count = (int)(way.Length / Apart);
        var apart = way.Length / count;
        using var cloth = Curve.Poly([.. Hem(0).SelectMany(static at => new[] { at.X, at.Y })]);
        c.Line(cloth, _line, 9);
        c.Fill(cloth, _middle);
        c.Inside(cloth, () =>
        {
            for (var i = 0; i < count; i++)
            {
                // the light lies on each fold, and beside it one looks into its depth
                var (top, side) = (Root(i) + .5f * apart, Root(i) + .06f * apart);
                Wedge(top, .34f, _light);
                Wedge(side, .2f, _deep);
                var (from, to) = (At(side, 0), At(side + 3, Wide * .8f));
                c.Stroke($"{from.X},{from.Y} {to.X},{to.Y}", 4, _line, .1f, 0);
            }
            using var seam = Curve.Poly([.. Hem(-9).SelectMany(static at => new[] { at.X, at.Y })]);
            c.Line(seam, _hem, 3.4f);
            // the pillow lies on it
            c.Layer(SKBlendMode.Multiply, () => c.Line(border, Tone.Hex("9A78D0"), 22), 4);
        });

        float Root(int i) => (i + .22f * MathF.Sin(i * 2.3f)) * apart;

        // from the seam it runs out to its full width
        void Wedge(float along, float wide, SKColor tone)
        {
            var (root, left, right) = (At(along, -2), At(along - wide * apart, Wide + 9), At(along + wide * apart, Wide + 9));
            using var wedge = Curve.Poly(root.X, root.Y, left.X, left.Y, right.X, right.Y);
            c.Fill(wedge, tone);
        }

        IEnumerable<SKPoint> Hem(float off)
        {
            for (var i = 0; i < count; i++)
                for (var k = 0; k < 6; k++)
                {
                    var (from, to) = (Root(i), Root(i + 1));
                    yield return At(from + (to - from) * k / 6, Wide + off + 3 * MathF.Sin(i * 1.7f) + 8 * MathF.Sin(k / 6f * MathF.PI) - 5);
                }
        }

        SKPoint At(float along, float off)
        {
            way.GetPositionAndTangent((along + way.Length) % way.Length, out var at, out var tangent);
            var aside = new SKPoint(tangent.Y, -tangent.X);
            return at + aside.Times(border.Contains(at.X + aside.X * 6, at.Y + aside.Y * 6) ? -off : off);
        }
    }
}
