using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Iris and pupil around the middle of an eye: dark under the lid, glowing at its foot, with the light always from the left.</summary>
sealed class Iris(EyeLook eyes)
{
    static readonly Dictionary<EyeKind, (float X, float Y)> Sizes = new()
    {
        [EyeKind.Round] = (23, 28.5f), [EyeKind.Almond] = (22.2f, 27), [EyeKind.Drooping] = (22.8f, 28), [EyeKind.Cat] = (21.8f, 27.5f),
        [EyeKind.Straight] = (20, 24), [EyeKind.Sharp] = (22, 27.5f), [EyeKind.Sleepy] = (22.8f, 27),
    };

    /// <param name="side">-1 for the eye on the left of the picture, whose x runs the other way</param>
    public void Draw(SKCanvas c, int side)
    {
        var (dark, mid, glow) = (eyes.Dark, eyes.Mid, eyes.Glow);
        var size = Sizes[eyes.Kind];
        float x = -.5f, y = -1.5f, rx = size.X * MathF.Sqrt(eyes.Wide), ry = size.Y * MathF.Max(.84f, MathF.Sqrt(eyes.Tall));
        using var iris = Curve.Oval(x, y, rx, ry);
        c.Down(iris, y - ry, y + ry, dark.AtLeast(.41f), dark.Mix(mid, .5f).AtLeast(.42f), mid, mid.Mix(glow, .55f));
        c.Inside(iris, () =>
        {
            c.Spot(x, y + ry * .80f, rx * 1.02f, ry * .66f, glow.Thin(.95f), .12f);
            for (var i = -4; i <= 4; i++)
            {
                var (sin, cos) = MathF.SinCos(i * .33f);
                var length = i % 2 == 0 ? .86f : .70f;
                using var ray = Ribbon.Stroke($"{x + sin * rx * .46f},{y + cos * ry * .40f} {x + sin * rx * length},{y + cos * ry * length}", 2.2f, .35f);
                c.Fill(ray, (i % 2 == 0 ? glow.Mix(Tone.White, .55f) : dark).Thin(i % 2 == 0 ? .62f : .30f));
            }
            using var ring = Curve.Oval(x, y, rx, ry);
            c.Line(ring, dark.AtLeast(.22f).Thin(.85f), 3.6f);
            // light that comes back from the cheek
            using var bowl = Curve.Closed($"{x - rx * .62f},{y + ry * .58f}! {x},{y + ry * .90f} {x + rx * .62f},{y + ry * .58f}! {x},{y + ry * .72f}");
            c.Fill(bowl, glow.Mix(Tone.White, .62f).Thin(.9f));
        });
        using var pupil = eyes.Kind switch
        {
            EyeKind.Sharp => Curve.Poly(x, y - ry * .46f, x + rx * .42f, y + ry * .04f, x, y + ry * .54f, x - rx * .42f, y + ry * .04f),
            EyeKind.Cat => Curve.Oval(x, y + ry * .02f, rx * .26f, ry * .46f),
            _ => Curve.Oval(x, y + ry * .02f, rx * .38f, ry * .40f),
        };
        c.Fill(pupil, dark.Mix(Tone.Ink, .55f));
        if (eyes.Kind == EyeKind.Sharp) c.Line(pupil, glow.Mix(Tone.White, .4f), 2);
        c.Move(x - rx * .34f * side, y - ry * .30f, () =>
        {
            using var light = Curve.Oval(0, 0, rx * .34f, ry * .27f);
            c.Fill(light, Tone.White);
        }, turn: -18 * side);
        using var second = Curve.Oval(x + rx * .42f * side, y + ry * .38f, rx * .17f, ry * .13f);
        c.Fill(second, Tone.White.Thin(.95f));
        using var third = Curve.Oval(x - rx * .52f * side, y + ry * .10f, rx * .09f, ry * .07f);
        c.Fill(third, Tone.White.Thin(.8f));
    }
}
