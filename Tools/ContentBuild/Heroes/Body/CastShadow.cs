namespace Pelso.ContentBuild.Heroes;

/// <summary>Coats and skirts stand off the legs, and throw one clean shadow on them along their hems. The lamp stands on the left.</summary>
static class CastShadow
{
    /// <summary>White turns to a clean violet and skin to a rosy tone; with the same shade over both, one of them would look dirty.</summary>
    static readonly float[] _shade = [.96f, -.04f, -.13f, 0, 0, 0, .7f, .03f, 0, 0, -.08f, 0, .93f, 0, 0, 0, 0, 0, 1, 0];

    static readonly string[] _hanging = ["jacket", "coatL", "coatR", "frock", "skirt", "bell", "petticoat", "frill", "nightgown", "gown", "hakama", "apron"],
        _legs = ["pelvis", "leg", "knee", "shin", "shoe"];

    /// <summary>What ends above it throws its shadow on the hips.</summary>
    const float Thighs = 560;

    static readonly SKPoint _fall = new(12, 68);

    /// <summary>Further in, cloth that swings aside must show no shadow.</summary>
    static readonly SKPoint _within = new(-10, -26);

    public static void Lay(IReadOnlyList<Piece> pieces)
    {
        var hems = pieces.Where(p => Begins(p, _hanging) && p.Painting.Origin.Y + p.Painting.Picture.Height / p.Painting.Density > Thighs).ToList();
        foreach (var leg in pieces.Where(static p => Begins(p, _legs)).GroupBy(static p => p.Painting).ToList())
        {
            var above = hems.Where(hem => hem.Depth > leg.First().Depth).Select(static hem => hem.Painting).Distinct().ToList();
            if (above.Count == 0) continue;
            var shaded = leg.Key.Over(c => Draw(c, leg.Key, above));
            foreach (var piece in leg) piece.Painting = shaded;
        }
    }

    static bool Begins(Piece piece, string[] forms) => forms.Any(form => piece.Name.StartsWith(form, StringComparison.Ordinal));

    static void Draw(SKCanvas c, Painting leg, List<Painting> hems)
    {
        using var filter = SKColorFilter.CreateColorMatrix(_shade);
        using var shade = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.SrcATop };
        c.SaveLayer(shade);
        leg.Show(c, default);
        c.Layer(SKBlendMode.DstIn, () =>
        {
            foreach (var hem in hems) hem.Show(c, _fall);
            c.Layer(SKBlendMode.DstOut, () =>
            {
                foreach (var hem in hems) hem.Show(c, _within);
            });
        });
        c.Restore();
    }
}
