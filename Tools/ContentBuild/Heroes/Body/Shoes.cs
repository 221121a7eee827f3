using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// A pair of shoes, seen from a little above, so that toes lie lower than heels. The ankle is at 0,0; one foot comes towards the viewer, and the other
/// one goes half aside, its toes on the right.
/// </summary>
/// <param name="sock">its colour at the ankle, if there is one</param>
sealed class Shoes(Costume wear, SKColor? sock)
{
    /// <summary>How far below the ankle the ground is.</summary>
    public const float Height = 54;

    readonly Shades _upper = Shades.Of(wear.ShoeColor), _dark = Shades.Of(Shades.Of(wear.ShoeColor).Shade.Mix(Tone.Ink, .22f)), _rubber = Shades.Of(Tone.Paper),
        _sole = Shades.Of(Tone.Night), _metal = Shades.Of(wear.Metal);

    /// <param name="aside">the foot without weight, which points outwards</param>
    public void Draw(SKCanvas c, bool aside)
    {
        var last = aside ? ShoeLast.Aside : ShoeLast.Ahead;
        switch (wear.Shoes)
        {
            case ShoeKind.Boot: Boot(c, last); break;
            case ShoeKind.Loafer: Loafer(c, last); break;
            default: Sneaker(c, last); break;
        }
    }

    void Sneaker(SKCanvas c, ShoeLast last)
    {
        Sole(c, _rubber, last.Sole);
        Upper(c, last, "-15,-16! 15,-16!", () =>
        {
            using var heel = Curve.Closed("-50,-10! -12,-8 -9,18 -15,60! -50,60!");
            c.Fill(heel, _dark.Base);
        });
        using var toe = Curve.Closed(last.Toe);
        c.Part(toe, _rubber, 2, .5f);
        var instep = new Ribbon(Curve.Points(last.Instep), _ => 10);
        using var tongue = instep.Slice(-.02f, .86f, _ => -1, _ => 1);
        c.Part(tongue, _rubber, 2, .3f);
        for (var t = .14f; t < .8f; t += .19f) Lace(c, instep.Point(t, 0), last.Across.Times(13));
        c.Part($"-13,-26! 11,-26! 13,-9! 0,-4 -13,-9!", _rubber, .4f);
    }

    void Boot(SKCanvas c, ShoeLast last)
    {
        Sole(c, _sole, last.Heeled);
        Upper(c, last, "-21,-68! 21,-68! 18,-22", () =>
        {
            c.Fold(_upper, Cloth.Leather, 12, $"25,-14 4,-1 -13,-6");
            c.Fold(_upper, Cloth.Leather, 10, $"-25,-29 -8,-18 9,-22");
            c.Fold(_upper, Cloth.Leather, 9, $"25,2 10,9 -4,8");
            c.Stroke($"-13,-58 -12,-36 -14,-18", 5, _upper.Light.Thin(.8f));
        }, strap: .56f);
        c.Part($"-24,-76! 0,-69 24,-76! 24,-54! 0,-46 -24,-54!", Shades.Of(wear.ShoeColor.Mix(Tone.White, .22f)), .6f);
        Welt(c, last);
    }

    /// <summary>Cut low, with a strap over the instep.</summary>
    void Loafer(SKCanvas c, ShoeLast last)
    {
        Sole(c, _sole, last.Heeled);
        using var lining = Curve.Closed("-17,-7! -2,2 17,-9! 24,14 16,30 -2,30 -16,14");
        c.Part(lining, _sole, 2.6f, 0);
        if (sock is { } color)
        {
            using var foot = Curve.Closed("-10,-14! 10,-14! 15,4 22,26 2,34 -11,16");
            c.Fill(foot, color);
            c.Crescent(foot, new(-7, 1), Shades.Of(color).Shade.Thin(.7f));
        }
        Upper(c, last, last == ShoeLast.Aside ? "-18,-2! -8,10 10,24 26,22 23,6 17,-8!" : "-17,-4! -15,12 0,24 15,12 17,-4!", () => { }, strap: .76f);
        Welt(c, last);
    }

    void Lace(SKCanvas c, SKPoint middle, SKPoint half)
    {
        var (from, to) = (middle - half, middle + half);
        c.Trace($"{from.X},{from.Y} {middle.X},{middle.Y + 2} {to.X},{to.Y}", _dark.Base, 4);
    }

    void Upper(SKCanvas c, ShoeLast last, string opening, Action details, float strap = 0)
    {
        using var shape = Curve.Closed($"{opening} {last.Upper}");
        c.Part(shape, _upper, 3.2f, 0);
        c.Inside(shape, () =>
        {
            details();
            using var shade = Curve.Closed(last.Shaded);
            c.Shade(shade, _upper);
            c.Bounce(shape, _upper, 3);
            var shine = new Ribbon(Curve.Points(last.Instep), _ => 1).End;
            c.Stroke($"{shine.X - 9},{shine.Y + 10} {shine.X - 1},{shine.Y + 4} {shine.X + 9},{shine.Y + 8}", 6, _upper.Light, .4f, .2f);
            if (strap > 0) Strap(c, last, strap);
        });
    }

    void Strap(SKCanvas c, ShoeLast last, float at)
    {
        var (middle, way) = (new Ribbon(Curve.Points(last.Instep), _ => 1).Point(at, 0), last.Across.Times(32));
        using var strap = new Ribbon([middle - way + new SKPoint(0, -3), middle + new SKPoint(0, 3), middle + way + new SKPoint(0, -3)], _ => 4.6f).Outline;
        c.Part(strap, _dark, 1.6f, .3f);
        c.Move(middle.X, middle.Y + 2, () => c.Part($"-7,-7! 7,-7! 7,7! -7,7!", _metal, .3f), turn: MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
    }

    /// <summary>A light seam parts a dark sole from a dark shoe.</summary>
    void Welt(SKCanvas c, ShoeLast last)
    {
        using var welt = new Ribbon(Curve.Points(last.Welt), _ => 1.5f).Outline;
        c.Fill(welt, wear.ShoeColor.Mix(Tone.Paper, .6f));
    }

    static void Sole(SKCanvas c, Shades tone, string outline)
    {
        using var path = Curve.Closed(outline);
        c.Part(path, tone, 3.2f, .5f);
    }
}
