using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// A pair of shoes, seen from a little above, so that toes lie lower than heels. The ankle is at 0,0 and the toes are on the right: one foot points
/// aside, and the other one more towards the viewer.
/// </summary>
/// <param name="sock">its colour at the ankle, if there is one</param>
/// <param name="covered">trousers hang over the laces</param>
sealed class Shoes(Costume wear, SKColor? sock, bool covered = false)
{
    /// <summary>How far below the ankle the ground is.</summary>
    public const float Height = 54;

    const float Line = 3.2f;

    /// <summary>An opening below the ankle.</summary>
    const string Low = "-17,-11! 0,-5 16,-11!";

    readonly Shades _upper = Shades.Of(wear.ShoeColor), _dark = Shades.Of(Shades.Of(wear.ShoeColor).Shade.Mix(Tone.Ink, .22f)),
        _rubber = Shades.Of(Tone.Paper), _sole = Shades.Of(wear.ShoeColor.Mix(Tone.Night, .8f)), _metal = Shades.Of(wear.Metal),
        _lace = Shades.Of(Tone.Paper) with { Line = Shades.Of(wear.ShoeColor).Line };

    SKColor Welt => wear.ShoeColor.Mix(Tone.Paper, .55f);

    /// <param name="aside">the foot without weight, which points outwards</param>
    public void Draw(SKCanvas c, bool aside)
    {
        var last = aside ? ShoeLast.Aside : ShoeLast.Ahead;
        c.Save();
        // as low as we look at it, its toes lie only a little below its heel
        if (aside) c.Skew(0, -.12f);
        switch (wear.Shoes)
        {
            case ShoeKind.Boot: Boot(c, last); break;
            case ShoeKind.Loafer when sock == null: Derby(c, last); break;
            case ShoeKind.Loafer: Loafer(c, last); break;
            default: Sneaker(c, last); break;
        }
        c.Restore();
    }

    void Sneaker(SKCanvas c, ShoeLast last)
    {
        Sole(c, last, last.Sole, _rubber, wear.ShoeColor);
        Upper(c, last, Low, () =>
        {
            using var counter = Curve.Closed(last.Counter);
            c.Part(counter, _dark, 1.6f, 0);
            using var toe = Curve.Closed($"{last.Toe} 90,90! -60,90!");
            c.Part(toe, _rubber, 1.8f, 0);
            c.Inside(toe, () => Shade(c, last, _rubber));
        });
        Laces(c, last, 10, .2f, .7f, 4);
        if (covered) return;
        c.Move(last.Throat.X, last.Throat.Y, () =>
        {
            c.Part($"-11,-13! 0,-17 11,-13! 10,3 0,6 -10,3", _upper, .5f);
            c.Move(1, 7, () => Bow(c));
        });
    }

    void Boot(SKCanvas c, ShoeLast last)
    {
        Sole(c, last, last.Heeled, _sole, Welt);
        Upper(c, last, "-23,-68! 23,-68! 21,-34 16,-8", () =>
        {
            c.Stroke($"-20,-12 -4,-3 16,-12", 7, _upper.Shade, .4f, .1f);
            Seams(c, last);
        }, left: "-16,-8 -21,-34");
        Laces(c, last.Shin, new(1, 0), 8, .2f, .94f, 3);
        Laces(c, last, 8, .12f, .66f, 3);
        c.Part($"-26,-77! 0,-70 26,-77! 25,-57! 0,-49 -25,-57!", Shades.Of(wear.ShoeColor.Mix(Tone.White, .22f)), .6f);
    }

    /// <summary>For under trousers.</summary>
    void Derby(SKCanvas c, ShoeLast last)
    {
        Sole(c, last, last.Heeled, _sole, Welt);
        Upper(c, last, Low, () => Seams(c, last));
        Laces(c, last, 8, .16f, .58f, 3);
    }

    /// <summary>Cut low, with a strap over the instep.</summary>
    void Loafer(SKCanvas c, ShoeLast last)
    {
        Sole(c, last, last.Heeled, _sole, Welt);
        using var lining = Curve.Closed("-16,-3! -2,2 16,-5! 22,14 16,30 -2,30 -16,14");
        c.Part(lining, _sole, 2.6f, 0);
        var stocking = Shades.Of(sock ?? default);
        using var foot = Curve.Closed(last == ShoeLast.Aside ? "-10,-14! 10,-14! 17,4 34,22 10,34 -11,16" : "-10,-14! 10,-14! 15,4 20,28 2,34 -14,24");
        c.Fill(foot, stocking.Base);
        c.Crescent(foot, new(-7, 1), stocking.Shade.Thin(.7f));
        Upper(c, last, last == ShoeLast.Aside ? "-18,-2! -8,12 10,28 30,28 28,14 17,-6!" : "-17,-4! -15,18 0,30 17,18 17,-4!", () => { });
        Strap(c, last, .42f);
    }

    /// <summary>Over the instep, or as much of it as the trousers leave free.</summary>
    void Laces(SKCanvas c, ShoeLast last, float reach, float from, float to, int count)
    {
        if (covered) Laces(c, last.Instep, last.Across, reach, .52f, .82f, 2);
        else Laces(c, last.Instep, last.Across, reach, from, to, count);
    }

    /// <summary>They cross a tongue of darker leather.</summary>
    void Laces(SKCanvas c, string line, SKPoint across, float reach, float from, float to, int count)
    {
        var tongue = new Ribbon(Curve.Points(line), t => reach * (1 - .2f * t));
        using var slot = tongue.Slice(0, to + .08f, _ => -.9f, _ => .9f);
        c.Part(slot, _dark, 1.5f, 0);
        for (var i = 0; i < count; i++)
        {
            var (middle, half) = (tongue.Point(from + (to - from) * i / (count - 1), 0), across.Times(reach));
            var (left, right) = (middle - half, middle + half);
            c.Cord($"{left.X},{left.Y} {middle.X},{middle.Y + 2.4f} {right.X},{right.Y}", _lace, 5.6f, 3.4f);
        }
    }

    void Bow(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Cord($"0,0 {side * 7},10 {side * 10},17", _lace, 4.6f, 2.6f);
            c.Cord($"0,0 {side * 9},-6 {side * 15},0 {side * 9},4 0,0", _lace, 5, 2.8f);
        }
    }

    /// <summary>Behind the toes and round the heel.</summary>
    void Seams(SKCanvas c, ShoeLast last)
    {
        using var counter = Curve.Closed(last.Counter);
        using var toe = Curve.Open($"{last.Toe}");
        foreach (var seam in new[] { counter, toe }) c.Line(seam, _upper.Line.Thin(.7f), 1.8f);
    }

    /// <param name="opening">from the left over the ankle, or round the shaft, to the right</param>
    /// <param name="left">the shaft's other side, upwards</param>
    void Upper(SKCanvas c, ShoeLast last, string opening, Action details, string left = "")
    {
        using var shape = Curve.Closed($"{opening} {last.Upper} {left}");
        c.Part(shape, _upper, Line, 0);
        c.Inside(shape, () =>
        {
            Shade(c, last, _upper);
            details();
            c.Edge(shape, _upper);
            c.Bounce(shape, _upper, 3);
            var toes = Curve.Points(last.Instep)[^1];
            if (wear.Shoes != ShoeKind.Sneaker) c.Spot(toes.X + 4, toes.Y + 4, 12, 5, _upper.Light, .3f);
        });
    }

    static void Shade(SKCanvas c, ShoeLast last, Shades tone)
    {
        using var shade = Curve.Closed(last.Shaded);
        c.Shade(shade, tone);
    }

    void Strap(SKCanvas c, ShoeLast last, float at)
    {
        var (middle, way) = (new Ribbon(Curve.Points(last.Instep), _ => 1).Point(at, 0), last.Across.Times(19));
        using var strap = new Ribbon([middle - way + new SKPoint(0, 4), middle, middle + way + new SKPoint(0, 4)], _ => 4.8f).Outline;
        c.Part(strap, _upper, 2, .3f);
        c.Move(middle.X + way.X * .5f, middle.Y + way.Y * .5f + 2, () => c.Part($"-5,-6! 5,-6! 5,6! -5,6!", _metal, .3f),
            turn: MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
    }

    /// <summary>It is as thick as a finger, and has a light seam or a coloured line round it.</summary>
    static void Sole(SKCanvas c, ShoeLast last, string below, Shades tone, SKColor seam)
    {
        using var path = Curve.Closed($"{last.Welt} {below}");
        c.Part(path, tone, Line, 0);
        c.Inside(path, () =>
        {
            using var ground = path.Moved(-2, -7);
            c.Save();
            c.ClipPath(ground, SKClipOperation.Difference, true);
            c.Shade(path, tone);
            c.Restore();
            using var line = Curve.Open($"{last.Welt}");
            using var lower = line.Moved(0, 4.5f);
            c.Line(lower, seam, 2.6f);
        });
    }
}
