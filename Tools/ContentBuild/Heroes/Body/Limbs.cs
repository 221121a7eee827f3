using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Cloth or skin round an arm or a leg.</summary>
static class Limbs
{
    /// <summary>Its lines begin a little below the joint, where limb and body are one.</summary>
    public static void Cloth(SKCanvas c, Ribbon limb, Shades tone, float from, float to)
    {
        using var shape = limb.Slice(from, to, _ => -1, _ => 1);
        c.Fill(shape, tone.Base);
        using var shade = limb.Slice(from, to, _ => -1, t => -1 + (.60f + .14f * MathF.Sin(t * 13)) * MathF.Min(1, t * 6));
        c.Fill(shade, tone.Shade);
        foreach (var edge in new[] { -1f, 1f })
        {
            using var line = limb.Edge(MathF.Max(from, .07f), edge, 3.6f, to);
            c.Fill(line, tone.Line);
        }
        if (to > .99f) return;
        using var hem = new Ribbon([limb.Point(to, -1), limb.Point(to, 0) + new SKPoint(0, 3), limb.Point(to, 1)], _ => 1.6f).Outline;
        c.Fill(hem, tone.Line);
    }
}
