/*
 * Paints a storm sky and, separately, a lightning bolt. Sky lays four layers of clouds around one
 * point of light, and Puff shades each disc by its distance from that point. Bolt draws a jagged
 * line through Strike, which takes its bends from Between, its pieces from Spike, and calls itself
 * for branches. Both use dice with fixed seeds, so the order of the draws is part of the picture.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Movies;

/// <summary>A thunderstorm: clouds with a light in their midst, and the lightning, whose glow is a picture of its own, to be given a colour.</summary>
static class Thunder
{
    public const int Width = 1334, Height = 750, Long = 1200, High = 480;

    static readonly SKPoint Light = new(820, 350);

    /// <summary>They hang from above and tower from below, the nearer the darker, and leave free from where the light comes.</summary>
    public static void Sky(SKCanvas c)
    {
        var dice = new Random(7);
        using var noise = SKShader.CreatePerlinNoiseFractalNoise(.011f, .014f, 5, 4);
        using var uneven = SKImageFilter.CreateShader(noise);
        // The noise shifts each pixel by up to 80 either way, half of the 160, which frays the
        // round discs into clouds.
        using var billows = SKImageFilter.CreateDisplacementMapEffect(SKColorChannel.R, SKColorChannel.G, 160, uneven);
        using var cloud = new SKPaint { ImageFilter = billows };
        c.Wash(SKBlendMode.SrcOver, Light, 900, Tone.Hex("A696FF"), Tone.Hex("6A56E8"), Tone.Hex("3A2CB0"), Tone.Hex("221A78"), Tone.Hex("141044"));
        foreach (var (away, size, dark, lit) in new[]
        {
            (150f, 74f, "3A2EA4", "B0A0FF"), (232, 96, "281F7C", "7C6AF0"), (322, 124, "1A1458", "5040C8"), (420, 150, "0E0A34", "342890"),
        })
        {
            // The filter works on the finished layer at Restore, so the discs of one layer are
            // frayed together.
            c.SaveLayer(cloud);
            for (var i = 0; i < 7200 / size; i++)
            {
                var (x, side) = (dice.Next(-120, Width + 120), i % 2 * 2 - 1);
                // The gap narrows away from the light: at x -120 it loses about 63, and the wave
                // takes up to 34 more. Of the smallest, 150, over 50 remain, so no puff sits on
                // the light itself, where Puff would divide by zero.
                var open = 90 * MathF.Abs(x - Light.X) / Width - 34 * MathF.Sin(x * .011f + away);
                Puff(c, new(x, Light.Y + side * (away - open + size * .8f * dice.NextSingle())), size * (.4f + .7f * dice.NextSingle()), Tone.Hex(dark),
                    Tone.Hex(lit));
            }
            c.Restore();
        }
    }

    /// <summary>Bright only where it is turned to the light.</summary>
    static void Puff(SKCanvas c, SKPoint at, float size, SKColor dark, SKColor lit)
    {
        var way = Light - at;
        var near = MathF.Max(0, 1 - way.Length / 900);
        using var puff = Geo.Disc(at.X, at.Y, size);
        c.Fill(puff, at + way.Times(size / way.Length), at - way.Times(.2f * size / way.Length),
            dark.Mix(lit, .35f + .65f * near), dark.Mix(lit, .5f * near), dark);
    }

    /// <summary>From the left to the right, with thin branches.</summary>
    /// <param name="wider">than the stroke itself</param>
    public static void Bolt(SKCanvas c, float wider, float blur, float strength)
    {
        // The same seed in each call, and no draw that depends on the parameters, give the glow
        // and the stroke one and the same path.
        var dice = new Random(31);
        c.Layer(SKBlendMode.SrcOver, () => Strike(new(30, High / 2f), new(Long - 30, High / 2f), 20, 4), blur);

        void Strike(SKPoint from, SKPoint to, float width, int branches)
        {
            // Four rounds of halving give 15 points, with both ends 17. Four branches then start
            // at bends 3, 6, 9 and 12. Each of these gets 4 / 3 = 1 branch at bend 8, and that one
            // gets none, which ends the recursion.
            SKPoint[] bends = [from, .. Between(from, to, .13f, 4), to];
            for (var i = 1; i < bends.Length; i++)
            {
                var along = (float)i / bends.Length;
                Spike(bends[i - 1], bends[i], Thick(i - 1), Thick(i));
                if (i % (bends.Length / (branches + 1)) != 0 || i > bends.Length - 3) continue;
                var turned = SKMatrix.CreateRotationDegrees((dice.Next(2) * 2 - 1) * (22 + 24 * dice.NextSingle())).MapPoint(to - from);
                Strike(bends[i], bends[i] + turned.Times(.2f + .16f * dice.NextSingle()), width * .5f * (1.2f - along), branches / 3);
            }

            // both ends are pointed
            float Thick(int bend) => width * wider * MathF.Min(bend * .4f, 1 - (float)bend / bends.Length);
        }

        // the shorter a stretch, the less it bends
        IEnumerable<SKPoint> Between(SKPoint from, SKPoint to, float bent, int finer)
        {
            var way = to - from;
            // The sideways push is a share of the stretch's own length. These draws happen even
            // when finer is 0, so returning earlier would change the whole bolt.
            var middle = from + way.Times(.4f + .2f * dice.NextSingle())
                + new SKPoint(-way.Y, way.X).Times(bent * (dice.Next(2) * 2 - 1) * (.5f + dice.NextSingle()));
            return finer == 0 ? [] : [.. Between(from, middle, bent * 1.15f, finer - 1), middle, .. Between(middle, to, bent * 1.15f, finer - 1)];
        }

        void Spike(SKPoint from, SKPoint to, float thick, float thin)
        {
            var way = to - from;
            var aside = new SKPoint(-way.Y, way.X).Times(.5f / way.Length);
            using var spike = Geo.Poly(0, from + aside.Times(thick), to + aside.Times(thin), to - aside.Times(thin), from - aside.Times(thick));
            c.Fill(spike, SKColors.White.Fade(strength));
            // The disc closes the notch that two spikes leave on the outside of a bend.
            using var joint = Geo.Disc(to.X, to.Y, thin / 2);
            c.Fill(joint, SKColors.White.Fade(strength));
        }
    }
}
