using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Iris and pupil around the middle of an eye: taller than the opening, so that the upper lid covers a part and the lower one touches it;
/// dark above, glowing at its foot in a second hue, with the light always from the left.
/// </summary>
sealed class Iris
{
    /// <summary>What the upper lid covers.</summary>
    const float Covered = .18f;

    readonly EyeLook _eyes;
    readonly float _x = -1.8f, _y, _rx, _ry;

    public Iris(EyeLook eyes)
    {
        _eyes = eyes;
        var shape = new EyeShape(eyes);
        // a lid that hangs low covers more
        var top = eyes.Kind == EyeKind.Sleepy ? shape.Top + 7 : shape.Top;
        _ry = MathF.Max((top + shape.Foot) / 2 / (1 - Covered), 21.5f);
        _rx = .5f * (_ry * .80f + (shape.Outer.X - shape.Inner.X) * .47f);
        _y = shape.Foot - _ry + 2.2f;
    }

    /// <param name="side">-1 for the eye on the left of the picture, whose x runs the other way</param>
    public void Draw(SKCanvas c, int side)
    {
        var (dark, mid, glow) = (_eyes.Dark, _eyes.Mid, _eyes.Glow);
        var (x, y, rx, ry) = (_x, _y, _rx, _ry);
        var deep = dark.Mix(Tone.Ink, .28f);
        using var iris = Curve.Oval(x, y, rx, ry);
        c.Down(iris, y - ry * .9f, y + ry, deep, dark.Mix(mid, .15f), mid.Mix(dark, .12f), mid, mid.Mix(glow, .55f), glow);
        c.Inside(iris, () =>
        {
            c.Spot(x, y + ry * .72f, rx * 1.15f, ry * .78f, glow, .22f);
            for (var i = -3; i <= 3; i++)
            {
                var (sin, cos) = MathF.SinCos(i * .36f);
                var length = i % 2 == 0 ? .84f : .72f;
                using var ray = Ribbon.Stroke($"{x + sin * rx * .40f},{y + cos * ry * .36f} {x + sin * rx * length},{y + cos * ry * length}", 2.6f, .35f);
                c.Fill(ray, (i % 2 == 0 ? glow.Mix(Tone.White, .5f) : dark).Thin(i % 2 == 0 ? .5f : .22f));
            }
            // the sky, far up in the glass
            using (var sky = Curve.Oval(x + rx * .20f * side, y - ry * .50f, rx * .66f, ry * .30f)) c.Fill(sky, mid.Mix(Tone.Lilac, .4f).Thin(.38f));
            using (var rim = Curve.Oval(x, y, rx, ry))
            {
                c.Crescent(rim, new(0, 4.2f), deep.Thin(.8f));
                c.Line(rim, deep.Thin(.82f), 4.4f);
            }
            // light that comes back from the cheek
            using var bowl = Curve.Closed($"{x - rx * .60f},{y + ry * .62f}! {x},{y + ry * .91f} {x + rx * .60f},{y + ry * .62f}! {x},{y + ry * .76f}");
            c.Fill(bowl, glow.Mix(Tone.White, .6f).Thin(.85f));
        });
        c.Inside(iris, () => c.Spot(x, y + ry * .02f, rx * .66f, ry * .56f, deep.Thin(.6f), .30f));
        using var pupil = _eyes.Kind switch
        {
            EyeKind.Sharp => Curve.Poly(x, y - ry * .38f, x + rx * .42f, y + ry * .06f, x, y + ry * .50f, x - rx * .42f, y + ry * .06f),
            EyeKind.Cat => Curve.Oval(x, y + ry * .04f, rx * .31f, ry * .42f),
            _ => Curve.Oval(x, y + ry * .04f, rx * .38f, ry * .34f),
        };
        c.Fill(pupil, dark.Mix(Tone.Ink, .45f));
        if (_eyes.Kind == EyeKind.Sharp) c.Line(pupil, glow.Mix(Tone.White, .4f), 1.6f);
    }

    /// <summary>One large light and a small one opposite; no lid throws its shadow on them.</summary>
    public void Gleam(SKCanvas c, int side)
    {
        c.Move(_x - _rx * .40f * side, _y - _ry * .22f, () =>
        {
            using var light = Curve.Oval(0, 0, _rx * .36f, _ry * .25f);
            c.Fill(light, Tone.White);
        }, turn: -22 * side);
        using var second = Curve.Oval(_x + _rx * .48f * side, _y + _ry * .40f, _rx * .17f, _ry * .11f);
        c.Fill(second, Tone.White.Thin(.95f));
    }
}
