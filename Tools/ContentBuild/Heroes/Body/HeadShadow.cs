namespace Pelso.ContentBuild.Heroes;

/// <summary>The shadow of head and hair on all that is worn round neck and shoulders. The lamp stands on the left, so it falls to the right.</summary>
static class HeadShadow
{
    /// <summary>The depth of a collar's edge.</summary>
    const float Edge = 56;

    /// <summary>White turns to a clean blue and yellow to orange; with the same shade over both, one of them would look dirty.</summary>
    static readonly float[] _shade = [1, -.04f, -.17f, 0, 0, .01f, .72f, .05f, 0, 0, -.05f, 0, .96f, 0, 0, 0, 0, 0, 1, 0];

    static readonly string[] _forms =
        ["body", "top", "jacket", "coat", "frock", "collar", "hoodFront", "sailor", "armhole", "strap", "cape", "blanketFront", "towel", "scarf"];

    public static bool Covers(string part, float depth) => depth is >= 16 and < 76 && _forms.Any(form => part.StartsWith(form, StringComparison.Ordinal));

    /// <summary>Paints a form and the shadow on it, which has the jaw's outline and falls further on what lies deeper, so that it steps at each edge.</summary>
    /// <param name="arms">how far from the middle they begin: it ends before them, as they would take it along when they turn</param>
    public static void Draw(SKCanvas c, Action<SKCanvas> paint, float depth, float arms)
    {
        using var jaw = Curve.Closed($"-52,50! -52,128 -36,160 -8,184 14,190 36,180 64,146 86,106 98,50!");
        using var shape = jaw.Moved(.3f * (Edge - depth), 1.1f * (Edge - depth));
        var narrow = MathF.Min(1, arms / shape.Bounds.Right);
        using var form = Painting.Record(wide =>
        {
            wide.Scale(1 / narrow, 1);
            paint(wide);
        });
        c.Save();
        c.Scale(narrow, 1);
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.DrawPicture(form);
            using var filter = SKColorFilter.CreateColorMatrix(_shade);
            using var shade = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.SrcATop };
            c.ClipPath(shape, SKClipOperation.Intersect, true);
            c.SaveLayer(shade);
            c.DrawPicture(form);
            c.Restore();
        });
        c.Restore();
    }
}
