using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Light that has a body: a dark contour, a deep side and a bright one, and a white heat within, from whose end threads run on.</summary>
static class DrawnLight
{
    /// <summary>What a weapon leaves behind it: with a contour of its own colour, and thinning out at its end until nothing is left.</summary>
    public static void Fading(SKCanvas c, Ribbon band, Shades tone) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        Draw(c, band, tone with { Line = tone.Shade.Mix(tone.Line, .7f) }, heat: .6f);
        c.Layer(SKBlendMode.DstIn, () =>
        {
            const int steps = 40;
            const float end = .99f, fades = .42f, beside = 3;
            float[] along = [.. Enumerable.Range(0, steps + 1).Select(static i => end * i / steps)];
            using var mask = SKVertices.CreateCopy(SKVertexMode.TriangleStrip,
                [.. along.SelectMany(t => new[] { band.Point(t, -beside), band.Point(t, beside) })],
                [.. along.Select(static t => Tone.White.Fade(MathF.Min(1, (end - t) / fades))).SelectMany(static tone => new[] { tone, tone })]);
            using var plain = new SKPaint();
            c.DrawVertices(mask, SKBlendMode.Dst, plain);
        });
    });

    /// <param name="heat">how far along it is white within</param>
    public static void Draw(SKCanvas c, Ribbon band, Shades tone, float heat = .74f)
    {
        using var whole = band.Outline;
        c.Soft(whole, tone.Base.Fade(.55f), 10);
        c.Line(whole, tone.Line, Math.Clamp(SKPoint.Distance(band.Point(.4f, -1), band.Point(.4f, 1)) * .14f, 2.4f, 5));
        c.Fill(whole, tone.Shade);
        var dark = band.DarkEdge;
        c.Inside(whole, () =>
        {
            Flow(-1.1f, .56f, 0, 1, tone.Base);
            Flow(-.8f, .2f, .02f, .9f, tone.Light);
            Flow(-.62f, -.04f, .05f, heat, Tone.White);
            // some of it parts from the heat, and goes on along the deep side
            Flow(.68f, .84f, .1f, .7f, tone.Light);
            Flow(.34f, .44f, .3f, .96f, Tone.White);
            Flow(-.4f, -.26f, .6f, .98f, Tone.White);
        });

        void Flow(float left, float right, float from, float to, SKColor colour)
        {
            var (middle, half) = ((left + right) / 2, (right - left) / 2);
            float Wide(float t) => half * MathF.Sin(MathF.Pow(Math.Clamp((t - from) / (to - from), 0, 1), .6f) * MathF.PI);
            float Sway(float t) => middle + .08f * MathF.Sin(t * 11 + left * 5);
            using var flow = band.Slice(from, to, t => dark * (Sway(t) - Wide(t)), t => dark * (Sway(t) + Wide(t)));
            c.Fill(flow, colour);
        }
    }
}
