using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A front of old bricks along a street at night, golden where a lantern or the moon shines on it.</summary>
/// <param name="corners">both of the foot, then both of the top, each from the left</param>
/// <param name="lamp">the lantern, or the moon</param>
/// <param name="wide">how many bricks it is from end to end</param>
/// <param name="high">the same upwards</param>
sealed class BrickHouse(SKPoint[] corners, SKPoint lamp, int wide, int high)
{
    static readonly SKColor[] _clays = [.. new[] { "8A4A5A", "9A5A58", "7A4468", "A0665A", "6E4060" }.Select(Tone.Hex)];
    static readonly SKColor _night = Tone.Hex("1E1C58"), _gold = Tone.Hex("FFC060"), _mortar = Tone.Hex("2E2250");

    public void Draw(SKCanvas c, int columns, int floors)
    {
        var dice = new Random(wide);
        using (var wall = Part(0, 1, 0, 1)) c.Fill(wall, Lit(_mortar, At(0, .5f)), Lit(_mortar, At(1, .5f)));
        for (var row = 0; row < high; row++)
            for (var i = -1; i < wide; i++)
            {
                var from = i + row % 2 * .5f;
                using var brick = Part(MathF.Max(0, from + .05f) / wide, MathF.Min(wide, from + .95f) / wide, (row + .1f) / high, (row + .9f) / high);
                var tone = Lit(_clays[dice.Next(_clays.Length)], new(brick.Bounds.MidX, brick.Bounds.MidY));
                c.Fill(brick, tone.Mix(_gold, .12f), tone);
            }
        for (var floor = 0; floor < floors; floor++)
            for (var column = 0; column < columns; column++)
                Window(c, (column + .28f) / columns, (column + .72f) / columns, (floor + .3f) / floors, (floor + .78f) / floors, (floor + column * 2) % 3 == 1);
    }

    /// <summary>It has a sill and a lintel of stone, and bars; whoever is still awake has a lamp.</summary>
    void Window(SKCanvas c, float left, float right, float foot, float top, bool isLit)
    {
        var edge = (right - left) * .12f;
        foreach (var (from, to) in new[] { (foot - .012f, foot + .004f), (top - .004f, top + .016f) })
        {
            using var stone = Part(left - edge, right + edge, from, to);
            c.Fill(stone, Lit(Tone.Hex("C8B0C0"), At(left, from)), Lit(Tone.Hex("7A6A98"), At(left, from)));
        }
        using var pane = Part(left, right, foot, top);
        if (isLit) c.Layer(SKBlendMode.Screen, () => c.Glow(pane.Bounds.MidX, pane.Bounds.MidY, pane.Bounds.Height * .7f, _gold.Fade(.35f)));
        c.Fill(pane, [.. (isLit ? new[] { "FFE8A8", "FFC060", "E88A4A" } : new[] { "4A5AA8", "242A70", "1A1C50" }).Select(Tone.Hex)]);
        c.Line(pane, _mortar, 3);
        Bar(At((left + right) / 2, foot), At((left + right) / 2, top));
        foreach (var share in new[] { .36f, .68f }) Bar(At(left, foot + (top - foot) * share), At(right, foot + (top - foot) * share));

        void Bar(SKPoint from, SKPoint to) => c.Trace($"{from.X},{from.Y}! {to.X},{to.Y}!", _mortar, 2.6f);
    }

    /// <summary>The nearer to the light the more golden, and dark blue far from it.</summary>
    SKColor Lit(SKColor clay, SKPoint at)
    {
        var light = MathF.Exp(-SKPoint.Distance(at, lamp) / 330);
        return clay.Mix(_night, .72f * (1 - light)).Mix(_gold, .75f * light);
    }

    SKPath Part(float left, float right, float foot, float top) => Geo.Poly(0, At(left, foot), At(right, foot), At(right, top), At(left, top));

    /// <summary>The end that looks higher is nearer, and all on it wider.</summary>
    SKPoint At(float across, float up)
    {
        var (left, right) = (corners[0].Y - corners[2].Y, corners[1].Y - corners[3].Y);
        var seen = across * left / ((1 - across) * right + across * left);
        return Curve.Mix(Curve.Mix(corners[0], corners[1], seen), Curve.Mix(corners[2], corners[3], seen), up);
    }
}
