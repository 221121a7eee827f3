using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Light that something leaves on its way: white hot where it has just been, full of colour further back, and in the end no more than a few threads that
/// fade away. Its edge is the light's own colour, only deeper.
/// </summary>
static class DrawnLight
{
    /// <param name="band">begins at what shines</param>
    public static void Draw(SKCanvas c, Ribbon band, Shades tone) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        var dark = band.DarkEdge;
        using var whole = new[] { band.Outline, Strand(-1.34f, .3f, .86f, .2f), Strand(1.3f, .42f, .97f, .24f), Strand(1.62f, .5f, .84f, .12f) }.United();
        c.Soft(whole, tone.Base.Fade(.6f), 11);
        c.Line(whole, tone.Shade, 3.4f);
        c.Fill(whole, tone.Base);
        c.Inside(whole, () =>
        {
            Flow(.5f, 1.1f, .04f, .98f, tone.Shade.Mix(tone.Base, .35f));
            Flow(-.82f, .42f, 0, .94f, tone.Light);
            Flow(-.6f, .14f, 0, .6f, Tone.White);
            // some of it parts from the heat
            Flow(.62f, .76f, .16f, .8f, tone.Light);
            Flow(-.24f, -.08f, .5f, .9f, Tone.White);
        });
        c.Wash(SKBlendMode.DstIn, band.Point(.4f, 0), band.End, Tone.White, Tone.White.Fade(.9f), Tone.White.Fade(.2f));

        SKPath Strand(float across, float from, float to, float wide) => band.Slice(from, to, t => dark * (across - wide * Swell(t, from, to)),
            t => dark * (across + wide * Swell(t, from, to)));

        void Flow(float left, float right, float from, float to, SKColor colour)
        {
            var (middle, half) = ((left + right) / 2, (right - left) / 2);
            float Sway(float t) => middle + .06f * MathF.Sin(t * 11 + left * 5);
            using var flow = band.Slice(from, to, t => dark * (Sway(t) - half * Swell(t, from, to)), t => dark * (Sway(t) + half * Swell(t, from, to)));
            c.Fill(flow, colour);
        }
    });

    /// <summary>From a point to a longer one.</summary>
    static float Swell(float t, float from, float to) => MathF.Sin(MathF.Pow(Math.Clamp((t - from) / (to - from), 0, 1), .6f) * MathF.PI);
}
