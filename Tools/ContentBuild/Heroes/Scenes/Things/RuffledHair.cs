using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Hair that comes up between the fingers of a hand in it, and over their ends. The middle finger ends at 0.</summary>
static class RuffledHair
{
    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var hair = Shades.Hair(layer.Colour);
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            Lock($"-34,42 -40,16 -62,-2", 12);
            Lock($"46,30 46,4 24,-20", 13);
            Lock($"-8,46 -8,14 -34,-18", 14);
            Lock($"22,42 24,8 2,-14", 12);
            // its roots are in the hair below
            c.Wash(SKBlendMode.DstIn, new SKPoint(0, 16), new SKPoint(6, 40), Tone.White, Tone.White.Fade(0));
        });

        void Lock(FormattableString line, float half)
        {
            var band = new Ribbon(Curve.Points(line), t => half * MathF.Pow(1 - t, .75f));
            c.Fill(band.Halo(0, 1.1f), hair.Line.Mix(hair.Shade, .4f));
            c.Fill(band.Outline, band.End, band.Point(.3f, 0), hair.Light, hair.Base);
            c.Fill(band.Slice(0, .94f, static _ => .3f, static _ => 1), hair.Shade.Mix(hair.Base, .35f));
            c.Fill(band.Slice(.25f, .8f, static t => -.62f + .2f * t, static _ => -.4f), hair.Light);
        }
    }
}
