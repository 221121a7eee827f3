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

    /// <summary>The form over which a shoe is made: all kinds have the same foot below their own opening.</summary>
    /// <param name="Upper">its outline from the right of the ankle round the toes to the left</param>
    /// <param name="Sole">how the sole stands out below</param>
    /// <param name="Heeled">the same with a heel of its own</param>
    /// <param name="Welt">where upper and sole meet</param>
    /// <param name="Shaded">the plane that turns away from the light</param>
    /// <param name="Toe">the cap over the toes</param>
    /// <param name="Instep">the middle line from the ankle to the toes</param>
    /// <param name="Across">which way the laces run</param>
    sealed record Last(string Upper, string Sole, string Heeled, string Welt, string Shaded, string Toe, string Instep, SKPoint Across);

    static readonly Last
        Ahead = new(
            Upper: "18,4 22,20 27,38 27,52 16,61 1,63 -14,60 -23,51 -23,38 -20,20 -17,4",
            Sole: "-22,30! -24,44 -12,57 2,60 18,57 28,44 27,30! 33,46 31,60 18,70 2,72 -15,69 -27,60 -28,46",
            Heeled: "-22,30! -24,44 -12,57 2,60 18,57 28,44 27,30! 32,46 30,58 18,67 2,69 -15,66 -26,58 -27,46",
            Welt: "-24,50 -14,60 2,63 17,60 28,50",
            Shaded: "8,-80! 9,0 15,22 14,44 20,74! 60,74! 60,-80!",
            Toe: "-24,50! -19,38 2,33 22,38 28,50! 17,61 2,64 -14,61",
            Instep: "0,-14 1,10 2,34", Across: new(1, .12f)),
        Aside = new(
            Upper: "19,2 31,13 46,25 59,37 64,50 55,59 41,60 24,53 8,45 -7,43 -19,41 -22,27 -18,6",
            Sole: "-22,26! -18,38 -6,40 10,43 26,51 42,57 56,55 64,42! 70,52 67,63 54,70 38,69 20,61 4,54 -10,54 -22,52 -28,42",
            Heeled: "-22,26! -18,38 -6,40 10,43 26,51 42,57 56,55 64,42! 69,52 65,61 53,67 38,66 22,59 9,52! 5,50! 3,57! -12,59 -24,54 -27,42",
            Welt: "-22,37 -8,43 9,46 25,54 42,60 56,58 65,47",
            Shaded: "-50,2! -17,12 -4,25 14,32 34,44 50,49 72,44! 80,90! -50,90!",
            Toe: "33,58! 32,46 39,33 50,27! 60,37 65,50 55,60 43,61",
            Instep: "2,-14 14,6 37,30", Across: new(.82f, -.5f));

    readonly Shades _upper = Shades.Of(wear.ShoeColor), _dark = Shades.Of(wear.ShoeColor.Mix(Tone.Ink, .42f)), _rubber = Shades.Of(Tone.Paper),
        _sole = Shades.Of(Tone.Night), _metal = Shades.Of(wear.Metal);

    /// <param name="aside">the foot without weight, which points outwards</param>
    public void Draw(SKCanvas c, bool aside)
    {
        var last = aside ? Aside : Ahead;
        switch (wear.Shoes)
        {
            case ShoeKind.Boot: Boot(c, last); break;
            case ShoeKind.Loafer: Loafer(c, last); break;
            default: Sneaker(c, last); break;
        }
    }

    void Sneaker(SKCanvas c, Last last)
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

    void Boot(SKCanvas c, Last last)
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
    void Loafer(SKCanvas c, Last last)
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
        Upper(c, last, last == Aside ? "-18,-2! -8,10 10,24 26,22 23,6 17,-8!" : "-17,-4! -15,12 0,24 15,12 17,-4!", () => { }, strap: .76f);
        Welt(c, last);
    }

    void Lace(SKCanvas c, SKPoint middle, SKPoint half)
    {
        var (from, to) = (middle - half, middle + half);
        c.Trace($"{from.X},{from.Y} {middle.X},{middle.Y + 2} {to.X},{to.Y}", _dark.Base, 4);
    }

    void Upper(SKCanvas c, Last last, string opening, Action details, float strap = 0)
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

    void Strap(SKCanvas c, Last last, float at)
    {
        var (middle, way) = (new Ribbon(Curve.Points(last.Instep), _ => 1).Point(at, 0), last.Across.Times(32));
        using var strap = new Ribbon([middle - way + new SKPoint(0, -3), middle + new SKPoint(0, 3), middle + way + new SKPoint(0, -3)], _ => 4.6f).Outline;
        c.Part(strap, _dark, 1.6f, .3f);
        c.Move(middle.X, middle.Y + 2, () => c.Part($"-7,-7! 7,-7! 7,7! -7,7!", _metal, .3f), turn: MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
    }

    /// <summary>A light seam parts a dark sole from a dark shoe.</summary>
    void Welt(SKCanvas c, Last last)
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
