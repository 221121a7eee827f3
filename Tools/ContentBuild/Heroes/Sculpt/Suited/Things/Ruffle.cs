using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Cloth that is gathered along the border of a pillow, and falls in folds of unlike width.</summary>
static class Ruffle
{
    const float Wide = 40, Apart = 30;

    static readonly SKColor _line = Tone.Hex("5A3A9A"), _light = Tone.Hex("FFF4FA"), _middle = Tone.Hex("E4C8F8"), _deep = Tone.Hex("A882DC"),
        _hem = Tone.Hex("FFC86A");

    /// <param name="border">against the clock or with it; the cloth lies outside</param>
    public static void Draw(SKCanvas c, SKPath border)
    {
        using var way = new SKPathMeasure(border, true);
        var count = (int)(way.Length / Apart);
        for (var i = 0; i < count; i++)
        {
            var (from, to) = (way.Length * i / count, way.Length * (i + 1) / count);
            // every other one lies below its neighbours
            if (i % 2 == 0) Fold(c, border, way, from - 8, to + 8, Wide * .84f, _middle, _deep);
        }
        for (var i = 1; i < count; i += 2)
            Fold(c, border, way, way.Length * i / count - 7, way.Length * (i + 1) / count + 7, Wide + 5 * MathF.Sin(i * 2.3f), _light, _middle);
    }

    static void Fold(SKCanvas c, SKPath border, SKPathMeasure way, float from, float to, float wide, SKColor light, SKColor deep)
    {
        var (left, middle, right) = (At(from, -4), At((from + to) / 2, wide), At(to, -4));
        var (low, high) = (At(from - 3, wide * .8f), At(to + 3, wide * .8f));
        using var fold = Curve.Closed($"{left.X},{left.Y}! {low.X},{low.Y} {middle.X},{middle.Y} {high.X},{high.Y} {right.X},{right.Y}!");
        c.Line(fold, _line, 7);
        c.Fill(fold, At((from + to) / 2, wide), At((from + to) / 2, 0), light, light, deep);
        c.Inside(fold, () => c.Trace($"{low.X},{low.Y} {middle.X},{middle.Y} {high.X},{high.Y}", _hem, 8));

        SKPoint At(float along, float off)
        {
            way.GetPositionAndTangent((along + way.Length) % way.Length, out var at, out var tangent);
            var aside = new SKPoint(tangent.Y, -tangent.X);
            return at + aside.Times(border.Contains(at.X + aside.X * 6, at.Y + aside.Y * 6) ? -off : off);
        }
    }
}
