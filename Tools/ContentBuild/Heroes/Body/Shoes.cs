using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A pair of shoes. The ankle is at 0,0; one foot points at the viewer and the other one aside, its toes on the right.</summary>
sealed class Shoes(Costume wear)
{
    /// <summary>How far below the ankle the ground is.</summary>
    public const float Height = 54;

    readonly Shades _upper = Shades.Of(wear.ShoeColor), _dark = Shades.Of(wear.ShoeColor.Mix(Tone.Ink, .42f)), _rubber = Shades.Of(Tone.Paper),
        _sole = Shades.Of(Tone.Night), _metal = Shades.Of(wear.Metal);

    /// <param name="aside">the foot without weight, which points outwards</param>
    public void Draw(SKCanvas c, bool aside)
    {
        switch (wear.Shoes, aside)
        {
            case (ShoeKind.Boot, true): BootAside(c); break;
            case (ShoeKind.Boot, false): BootAhead(c); break;
            case (ShoeKind.Loafer, true): LoaferAside(c); break;
            case (ShoeKind.Loafer, false): LoaferAhead(c); break;
            case (_, true): SneakerAside(c); break;
            default: SneakerAhead(c); break;
        }
    }

    void SneakerAside(SKCanvas c)
    {
        Sole(c, _rubber, "-27,34! 10,40 62,33! 68,44 61,54 10,57 -22,55 -30,46");
        using var upper = Curve.Closed("-17,-16! 15,-16! 21,5 36,17 53,25 62,41! 10,45 -24,41! -24,20 -18,2");
        Upper(c, upper, "-40,26! -4,30 20,28 62,34! 80,60! -40,60!", () =>
        {
            using var heel = Curve.Closed("-40,-6! -13,0 -9,20 -14,50! -40,50!");
            c.Fill(heel, _dark.Base);
            c.Stroke($"-8,38 14,31 26,12", 7, _rubber.Base, .4f, .3f);
        });
        using var toe = Curve.Closed("36,44! 35,29 48,22 60,30 65,42!");
        c.Part(toe, _rubber, 1.8f, .6f);
        c.Part($"-4,-24! 14,-23! 23,5 15,11 4,5", _rubber, .4f);
        foreach (var y in new[] { -9f, 0, 9 }) c.Stroke($"{-2 + y * .45f},{y - 1} {10 + y * .5f},{y + 4} {20 + y * .7f},{y}", 4.4f, _dark.Base, .5f, .6f);
        c.Stroke($"-25,48 10,51 63,45", 2.6f, _upper.Base, .5f, .7f);
    }

    void SneakerAhead(SKCanvas c)
    {
        Sole(c, _rubber, "-28,32! 0,38 28,32! 32,44 25,55 0,60 -25,55 -32,44");
        using var upper = Curve.Closed("-17,-16! 17,-16! 19,2 25,18 28,38 0,48 -28,38 -25,18 -19,2");
        Upper(c, upper, "6,-20! 12,4 16,26 12,60! 50,60! 50,-20!", () =>
        {
            foreach (var side in new[] { -1, 1 }) c.Stroke($"{side * 27},34 {side * 19},18 {side * 17},-8", 6, _dark.Base, .3f, .6f);
        });
        using var toe = Curve.Closed("-25,41! -20,27 0,20 20,27 25,41! 0,49");
        c.Part(toe, _rubber, 1.8f, .6f);
        c.Part($"-10,-24! 10,-24! 11,12 0,19 -11,12", _rubber, .4f);
        foreach (var y in new[] { -9f, 0, 9 }) c.Stroke($"-13,{y - 2} 0,{y + 3} 13,{y - 2}", 4.4f, _dark.Base, .5f, .6f);
        c.Stroke($"-28,47 0,54 28,47", 2.6f, _upper.Base, .5f, .7f);
    }

    void BootAside(SKCanvas c)
    {
        Sole(c, _sole, "-26,34! 10,40 62,33! 67,44 60,54 14,54! 0,52! -2,58! -27,58!");
        using var upper = Curve.Closed("-21,-68! 21,-68! 19,-16 25,6 40,17 56,25 63,40! 10,44 -24,40! -23,16 -18,-14");
        Upper(c, upper, "-40,28! 6,34 40,28 70,40! 80,60! -40,60!", () =>
        {
            c.Fold(_upper, Cloth.Leather, 11, $"24,-8 6,0 -10,-4");
            c.Fold(_upper, Cloth.Leather, 9, $"-24,-22 -8,-14 6,-18");
            c.Stroke($"-24,-70 -17,-20 -22,30", 10, _upper.Shade, .5f);
        });
        Shaft(c);
        Strap(c, "-22,9 6,18 30,10", 6);
        Welt(c, "-24,38 10,43 62,36");
    }

    void BootAhead(SKCanvas c)
    {
        Sole(c, _sole, "-29,34! 0,40 29,34! 33,45 26,56 0,60 -26,56 -33,45");
        using var upper = Curve.Closed("-21,-68! 21,-68! 19,-16 21,2 27,20 29,38 0,48 -29,38 -27,20 -21,2 -19,-16");
        Upper(c, upper, "6,-72! 8,-10 15,20 12,60! 50,60! 50,-72!", () =>
        {
            c.Fold(_upper, Cloth.Leather, 11, $"24,-12 4,-2 -12,-6");
            c.Fold(_upper, Cloth.Leather, 9, $"-24,-26 -8,-17 8,-20");
            c.Stroke($"-20,30 0,20 20,30", 3, _upper.Line.Thin(.7f), .5f, .4f);
        });
        Shaft(c);
        Strap(c, "-24,8 0,15 24,8", 8);
        Welt(c, "-29,39 0,48 29,39");
    }

    void LoaferAside(SKCanvas c)
    {
        Sole(c, _sole, "-25,36! 10,41 60,34! 65,44 58,53 14,53! 0,51! -2,57! -25,57!");
        using var upper = Curve.Closed("-17,-4! -2,2 12,0 19,-6! 26,9 42,18 55,26 61,40! 10,44 -22,40! -22,18");
        Upper(c, upper, "-40,26! 6,32 40,27 70,40! 80,60! -40,60!", () => c.Stroke($"20,42 26,24 42,22 58,36", 2.6f, _upper.Line.Thin(.7f), .5f, .4f));
        Strap(c, "-20,19 8,25 31,13", 6);
        Welt(c, "-23,39 10,43 60,36");
    }

    void LoaferAhead(SKCanvas c)
    {
        Sole(c, _sole, "-27,36! 0,42 27,36! 31,46 24,56 0,59 -24,56 -31,46");
        using var upper = Curve.Closed("-17,-5! 0,3 17,-5! 21,10 27,26 27,40 0,50 -27,40 -27,26 -21,10");
        Upper(c, upper, "8,-10! 12,10 16,28 12,60! 50,60! 50,-10!", () => c.Stroke($"-19,38 -14,22 0,18 14,22 19,38", 2.6f, _upper.Line.Thin(.7f), .5f, .4f));
        Strap(c, "-23,15 0,21 23,15", 8);
        Welt(c, "-27,41 0,50 27,41");
    }

    void Upper(SKCanvas c, SKPath shape, string shaded, Action details)
    {
        c.Part(shape, _upper, 3.5f, 0);
        c.Inside(shape, () =>
        {
            details();
            using var shade = Curve.Closed(shaded);
            c.Shade(shade, _upper);
            c.Stroke($"-12,22 -8,10 -2,4", 5, _upper.Light.Thin(.9f), .5f, .2f);
        });
    }

    /// <summary>The turned-down top of a boot.</summary>
    void Shaft(SKCanvas c) =>
        c.Part($"-24,-76! 0,-70 24,-76! 24,-54! 0,-47 -24,-54!", Shades.Of(wear.ShoeColor.Mix(Tone.White, .22f)), .6f);

    void Strap(SKCanvas c, string line, float buckle)
    {
        var points = Curve.Points(line);
        using var strap = new Ribbon(points, _ => 4.4f).Outline;
        c.Part(strap, _dark, 1.6f, .3f);
        c.Move(points[1].X, points[1].Y - 1, () => c.Part($"{-buckle},-6! {buckle},-6! {buckle},7! {-buckle},7!", _metal, .3f));
    }

    /// <summary>A light seam parts a dark sole from a dark shoe.</summary>
    void Welt(SKCanvas c, string line)
    {
        using var welt = new Ribbon(Curve.Points(line), _ => 1.7f).Outline;
        c.Fill(welt, wear.ShoeColor.Mix(Tone.Paper, .6f));
    }

    static void Sole(SKCanvas c, Shades tone, string outline)
    {
        using var path = Curve.Closed(outline);
        c.Part(path, tone, 3.6f, .5f);
    }
}
