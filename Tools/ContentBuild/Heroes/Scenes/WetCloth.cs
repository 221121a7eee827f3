using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Rain on an umbrella, as one sees it through the cloth from below.</summary>
static class WetCloth
{
    /// <param name="rim">of the umbrella: half as wide, half as high as it is</param>
    public static void Rained(this SKCanvas c, SKPoint rim, SKColor cloth)
    {
        const int drops = 230;
        var (dark, light, dice) = (Shades.Of(cloth).Shade.Mix(Shades.Of(cloth).Line, .25f), cloth.Mix(Tone.White, .75f), new Random(12));
        for (var i = 0; i < drops; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var far = MathF.Sqrt((i + .5f + dice.NextSingle()) / drops) * .93f;
            var (x, y, size) = (cos * far * rim.X, sin * far * rim.Y, 1.6f + 4.4f * MathF.Pow(dice.NextSingle(), 2.4f));
            if (far < .24f) continue;
            // the largest run down to the rim
            if (size > 4)
            {
                c.Stroke($"{x * .82f},{y * .82f} {x * .92f + 2},{y * .92f} {x},{y}", size * 1.1f, dark.Fade(.3f), .9f);
                c.Stroke($"{x * .84f},{y * .84f} {x * .93f + 2},{y * .93f} {x},{y}", size * .3f, light.Fade(.4f), .9f);
            }
            using var drop = Curve.Oval(x, y, size, size * .86f);
            c.Fill(drop, dark.Fade(.62f), light.Fade(.8f));
            c.Line(drop, dark.Fade(.6f), .9f);
            c.Spot(x - size * .3f, y - size * .3f, size * .34f, size * .3f, Tone.White, .6f);
        }
    }
}
