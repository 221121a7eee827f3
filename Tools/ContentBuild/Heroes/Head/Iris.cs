using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Iris and pupil around the middle of an eye: taller than the opening, so that the upper lid covers a part and the lower one touches it;
/// dark above, glowing at its foot in a second hue, with the light always from the left.
/// </summary>
sealed class Iris
{
    /// <summary>How broad the dark line round it is.</summary>
    const float Rim = 1.8f;

    readonly EyeLook _eyes;
    readonly float _x, _y, _rx, _ry, _lid;

    public Iris(EyeLook eyes)
    {
        _eyes = eyes;
        // those that lie close together would squint
        _x = -1.5f - .5f * MathF.Min(0, eyes.Apart);
        var shape = new EyeShape(eyes);
        // a lid that hangs low covers more, and so do those of a narrow eye
        var top = shape.Top + eyes.Kind switch { EyeKind.Sleepy => 9, EyeKind.Straight or EyeKind.Sharp => 3, _ => 0 };
        var covered = Math.Clamp(.20f + (eyes.Wide - eyes.Tall) * .45f, .20f, .34f);
        _ry = (top + shape.Foot) / 2 / (1 - covered);
        // between lids that are close together only a broad one leaves no white beside it
        _rx = MathF.Min(_ry * (.71f + .8f * covered), (shape.Outer.X - shape.Inner.X) * MathF.Min(.38f, .27f + eyes.Tall * .093f));
        _y = shape.Foot - _ry - .6f;
        _lid = EyeShape.At((shape with { Open = eyes.Lids * .9f }).Lid, _x);
    }

    public void Draw(SKCanvas c)
    {
        var (dark, mid, glow) = (_eyes.Dark, _eyes.Mid, _eyes.Glow);
        var (x, y, rx, ry) = (_x, _y, _rx, _ry);
        var deep = dark.Mix(Tone.Ink, .30f);
        using var iris = Curve.Oval(x, y, rx, ry);
        c.Down(iris, y - ry * .5f, y + ry * .6f, dark.Mix(mid, .25f), mid.Mix(dark, .2f), mid);
        c.Inside(iris, () =>
        {
            // light that fell in above gathers in a bow at the foot
            c.Crescent(iris, new(0, -ry * .52f), mid.Mix(glow, .6f));
            c.Crescent(iris, new(0, -ry * .30f), glow);
            // the upper half lies in the dark, with an edge like torn paper
            using (var night = Curve.Closed(
                $"{x - rx * 1.2f},{y - ry * 1.2f}! {x + rx * 1.2f},{y - ry * 1.2f}! {x + rx * 1.1f},{y - ry * .02f}! {x + rx * .62f},{y - ry * .22f} "
                    + $"{x},{y - ry * .34f} {x - rx * .62f},{y - ry * .22f} {x - rx * 1.1f},{y - ry * .02f}!"))
                c.Fill(night, new SKPoint(0, y - ry * .6f), new SKPoint(0, y), deep.Thin(.95f), dark.Thin(.82f));
            Fibres(c, glow.Mix(Tone.White, .45f), dark);
            Foot(c, glow.Mix(Tone.White, .6f));
            using var rim = Curve.Oval(x, y, rx, ry);
            c.Line(rim, dark.Mix(Tone.Ink, .3f), Rim * 2);
            c.Crescent(rim, new(0, 3.5f), deep.Thin(.8f));
            // the cheek throws some light back
            using var within = Curve.Oval(x, y, rx - Rim, ry - Rim);
            c.Crescent(within, new(0, -ry * .09f), glow.Mix(Tone.White, .45f));
        });
        using var pupil = _eyes.Kind switch
        {
            EyeKind.Sharp => Curve.Closed($"{x},{y - ry * .7f}! {x + rx * .24f},{y} {x},{y + ry * .74f}! {x - rx * .24f},{y}"),
            EyeKind.Cat => Curve.Oval(x, y, rx * .29f, ry * .40f),
            _ when _eyes.Iris == IrisKind.Flame => Curve.Closed($"{x},{y - ry * .56f}! {x + rx * .34f},{y} {x},{y + ry * .4f} {x - rx * .34f},{y}"),
            _ when _eyes.Iris == IrisKind.Rays => Curve.Oval(x, y - ry * .02f, rx * .36f, ry * .32f),
            _ => Curve.Oval(x, y - ry * .02f, rx * .42f, ry * .39f),
        };
        c.Soft(pupil, deep.Thin(.7f), 1.4f);
        c.Fill(pupil, dark.Mix(Tone.Ink, .72f));
    }

    /// <summary>Fine rays run from the pupil into the light at the foot, none as long as the next, and the sky is mirrored in the dark above.</summary>
    void Fibres(SKCanvas c, SKColor light, SKColor dark)
    {
        const int rays = 17;
        const float wide = 1.45f;
        var (x, y, rx, ry) = (_x, _y, _rx, _ry);
        for (var i = 0; i <= rays; i++)
        {
            var (sin, cos) = MathF.SinCos(wide * (2f * i / rays - 1) + .05f * MathF.Sin(i * 7.3f));
            var (from, to) = (.42f + .08f * MathF.Sin(i * 5.1f), .74f + .16f * MathF.Sin(i * 3.7f));
            using var ray = Ribbon.Stroke($"{x + sin * rx * from},{y + cos * ry * from} {x + sin * rx * to},{y + cos * ry * to}", 1.5f, .4f);
            c.Fill(ray, i % 2 == 0 ? light.Thin(.62f) : dark.Thin(.34f));
        }
        using var sky = Curve.Closed($@"{x - rx * .8f},{y - ry * .2f}! {x - rx * .5f},{y - ry * .62f} {x},{y - ry * .74f} {x + rx * .5f},{y - ry * .62f}
            {x + rx * .8f},{y - ry * .2f}! {x + rx * .5f},{y - ry * .44f} {x},{y - ry * .52f} {x - rx * .5f},{y - ry * .44f}");
        c.Soft(sky, new SKColor(0x9A, 0xA8, 0xFF).Mix(light, .3f).Thin(.36f), 1.2f);
    }

    /// <summary>What is to be seen in the light at the foot is each hero's own.</summary>
    void Foot(SKCanvas c, SKColor color)
    {
        var (x, y, rx, ry) = (_x, _y, _rx, _ry);
        switch (_eyes.Iris)
        {
            case IrisKind.Rays:
                for (var i = -3; i <= 3; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * .38f);
                    using var ray = Ribbon.Stroke($"{x + sin * rx * .5f},{y + cos * ry * .46f} {x + sin * rx * .88f},{y + cos * ry * .88f}", 2.4f, .4f);
                    c.Fill(ray, color.Thin(.75f));
                }
                break;
            case IrisKind.Flame:
                using (var flame = Curve.Closed($@"{x - rx * .8f},{y + ry * .12f}! {x - rx * .44f},{y + ry * .5f} {x - rx * .3f},{y + ry * .3f}!
                    {x},{y + ry * .68f} {x + rx * .3f},{y + ry * .3f}! {x + rx * .44f},{y + ry * .5f} {x + rx * .8f},{y + ry * .12f}!
                    {x + rx * .7f},{y + ry * .74f} {x},{y + ry * 1.1f} {x - rx * .7f},{y + ry * .74f}"))
                    c.Fill(flame, color.Thin(.85f));
                break;
            case IrisKind.Moon:
                using (var disc = Curve.Oval(x, y + ry * .3f, rx * .66f, ry * .54f))
                    c.Crescent(disc, new(-rx * .1f, -ry * .24f), color);
                break;
            case IrisKind.Star:
                using (var star = Geo.Star(x, y + ry * .6f, rx * .42f, 5, .45f)) c.Fill(star, color);
                break;
        }
    }

    /// <summary>A large light and a small one. No lid hides these or throws its shadow on them; each temper has its own.</summary>
    /// <param name="side">-1 for the eye on the left of the picture, whose x runs the other way</param>
    public void Gleam(SKCanvas c, int side)
    {
        var (wide, high, turn, aside) = First;
        var top = _eyes.Gleam == GleamKind.Half ? _lid + 1 : MathF.Max(_y - _ry * .46f, _lid + _ry * high + 1);
        c.Move(_x - _rx * aside * side, top, () =>
        {
            var (w, h) = (_rx * wide, _ry * high);
            using var light = _eyes.Gleam switch
            {
                GleamKind.Spark => Geo.Star(0, 0, w, 4, .42f),
                GleamKind.Diamond => Curve.Poly(0, -h, w, 0, 0, h, -w, 0),
                GleamKind.Heart => Curve.Closed(
                    $"0,{h}! {-w},{-h * .1f} {-w * .9f},{-h * .8f} {-w * .4f},{-h} 0,{-h * .45f}! {w * .4f},{-h} {w * .9f},{-h * .8f} {w},{-h * .1f}"),
                // the lid covers the rest of it
                GleamKind.Half => Curve.Closed($"{-w},0! {-w * .7f},{h * .7f} 0,{h} {w * .7f},{h * .7f} {w},0!"),
                _ => Curve.Oval(0, 0, w, h),
            };
            c.Fill(light, Tone.White);
        }, turn: turn * side);
        var (x, y, rx, ry) = Second;
        using var second = Curve.Oval(_x + _rx * x * side, _y + _ry * y, _rx * rx, _ry * ry);
        c.Fill(second, Tone.White.Thin(.92f));
    }

    /// <summary>In shares of the iris, and in degrees.</summary>
    (float Wide, float High, float Turn, float Aside) First => _eyes.Gleam switch
    {
        GleamKind.Drop => (.21f, .26f, 16, .46f),
        GleamKind.Twin => (.25f, .22f, 0, .46f),
        GleamKind.Bar => (.27f, .13f, -14, .46f),
        GleamKind.Spark => (.42f, .33f, 0, .46f),
        GleamKind.Diamond => (.19f, .24f, 8, .58f),
        GleamKind.Heart => (.32f, .29f, -10, .12f),
        GleamKind.Half => (.25f, .24f, 0, .54f),
        _ => (.24f, .21f, -16, .46f),
    };

    /// <summary>In shares of the iris.</summary>
    (float X, float Y, float Rx, float Ry) Second => _eyes.Gleam switch
    {
        GleamKind.Twin => (.42f, .38f, .15f, .12f),
        GleamKind.Ring => (.34f, .40f, .15f, .12f),
        _ => (.42f, .40f, .12f, .09f),
    };
}
