namespace Pelso.ContentBuild.Heroes;

/// <summary>The teeth of an open mouth: one soft shape that keeps clear of both corners and of the lower lip, unless they are clenched.</summary>
static class Teeth
{
    /// <summary>Upper teeth that reach further down than this stand on the lower ones.</summary>
    const float Clenched = 10;

    /// <param name="lips">the edge of the lower one</param>
    /// <param name="above">that of the upper one</param>
    /// <param name="depth">how far down the upper ones reach</param>
    public static void Draw(SKCanvas c, SKPoint[] lips, Ribbon above, float depth)
    {
        const int steps = 32;
        var (corner, gap) = depth > Clenched ? (.09f, 1.3f) : (.08f, 2.2f);
        SKPoint[] gums = [.. Enumerable.Range(0, steps + 1).Select(i => above.Point(corner + (1 - 2 * corner) * i / steps, 0))];
        SKPoint[] edge = [.. gums.Select((p, i) => new SKPoint(p.X, MathF.Max(p.Y,
            MathF.Min(p.Y + depth * MathF.Pow(MathF.Max(0, MathF.Sin(MathF.PI * i / steps)), .55f), EyeShape.At(lips, p.X) - gap))))];
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. gums.Select(p => p - new SKPoint(0, 3)), .. edge.Reverse()], true);
        using var white = builder.Detach();
        c.Fill(white, new SKColor(0xFF, 0xFB, 0xF6));
        // the row is bent, and both its ends lie in the shade of the cheeks
        var (wide, dusk) = ((gums[^1].X - gums[0].X) * .2f, new SKColor(0x9A, 0x6E, 0x96).Thin(.62f));
        c.Inside(white, () =>
        {
            foreach (var end in new[] { gums[0], gums[^1] }) c.Spot(end.X, end.Y + depth * .4f, wide, depth * 1.4f, dusk);
        });
        using var shade = new Ribbon([.. gums.Where((_, i) => i % 4 == 0)], _ => 2.9f).Outline;
        c.Fill(shade, new SKColor(0x8E, 0x5A, 0x86).Thin(.34f));
        if (depth <= Clenched) return;
        // where both rows meet
        SKPoint[] bite = [.. gums.Select((p, i) => new SKPoint(p.X, p.Y + (edge[i].Y - p.Y) * .62f)).Where((_, i) => i is > 2 and < 30 && i % 3 == 0)];
        using var rows = new Ribbon(bite, Ribbon.Widths(.1f, .6f, .6f, .1f)).Outline;
        c.Fill(rows, new SKColor(0x9A, 0x6E, 0x96).Thin(.4f));
    }
}
