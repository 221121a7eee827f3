using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A shoe, seen half from the front: the ankle at 0,0 and the toes to the right.</summary>
sealed class Shoes(Costume wear)
{
    /// <summary>How far below the ankle the ground is.</summary>
    public const float Height = 54;

    const string Last = "18,6 29,19 41,29 43,42! -20,42! -21,22 -17,4";

    readonly Shades _upper = Shades.Of(wear.ShoeColor), _dark = Shades.Of(wear.ShoeColor.Mix(Tone.Ink, .42f)), _rubber = Shades.Of(Tone.Paper),
        _sole = Shades.Of(Tone.Night);

    public void Draw(SKCanvas c)
    {
        switch (wear.Shoes)
        {
            case ShoeKind.Boot: Boot(c); break;
            case ShoeKind.Loafer: Loafer(c); break;
            default: Sneaker(c); break;
        }
    }

    void Sneaker(SKCanvas c)
    {
        using var upper = Curve.Closed("-16,-15! 15,-15! " + Last);
        Upper(c, upper, Cloth.Cotton, () =>
        {
            using var heel = Curve.Closed("-30,-4! -11,0 -7,20 -12,50! -30,50!");
            c.Fill(heel, _dark.Base);
            c.Stroke($"-8,34 8,27 20,12", 6, _rubber.Base, .4f, .3f);
        });
        c.Part($"-3,-22! 13,-21! 21,6 13,12 3,5", _rubber, .4f);
        foreach (var y in new[] { -8f, 1, 10 }) c.Stroke($"{-2 + y * .35f},{y - 1} {9 + y * .4f},{y + 4} {19 + y * .5f},{y}", 4.4f, _dark.Base, .5f, .6f);
        c.Part($"23,43! 21,30 32,25 42,32 45,42!", _rubber, .5f);
        Sole(c, _rubber, "-23,38! 8,43 46,36! 49,46 43,54 10,56 -20,54 -26,47");
        c.Stroke($"-22,47 10,50 46,44", 2.4f, _upper.Base, .5f, .7f);
    }

    void Boot(SKCanvas c)
    {
        using var upper = Curve.Closed("-20,-66! 20,-66! 18,-16 " + Last);
        Upper(c, upper, Cloth.Leather, () =>
        {
            c.Fold(_upper, Cloth.Leather, 10, $"22,-8 6,0 -8,-4");
            c.Fold(_upper, Cloth.Leather, 8, $"-22,-20 -8,-13 6,-16");
        });
        c.Part($"-22,-72! 0,-66 22,-72! 22,-54! 0,-48 -22,-54!", Shades.Of(wear.ShoeColor.Mix(Tone.White, .22f)), .5f);
        using var strap = Ribbon.Stroke($"-21,8 4,17 25,10", 8, .5f, .9f);
        c.Part(strap, _dark, 1.6f, .3f);
        c.Part($"4,9! 13,9! 13,20! 4,20!", Shades.Of(wear.Metal), .3f);
        Sole(c, _sole, "-23,38! 8,42 45,36! 49,46 43,54 8,53! -4,52! -5,57! -23,57!");
        Welt(c);
    }

    void Loafer(SKCanvas c)
    {
        using var upper = Curve.Closed("-16,-2! -4,1 8,-1 15,-5! " + Last);
        Upper(c, upper, Cloth.Leather, () => c.Stroke($"10,40 18,22 34,24 42,36", 2.4f, _upper.Line.Thin(.7f), .5f, .4f));
        using var strap = Ribbon.Stroke($"-19,20 4,25 24,14", 8, .5f, .9f);
        c.Part(strap, _dark, 1.4f, .3f);
        c.Part($"2,18! 10,17! 11,27! 3,28!", Shades.Of(wear.Metal), .2f);
        Sole(c, _sole, "-22,39! 8,43 44,37! 48,46 42,53 8,52! -5,51! -5,56! -21,56!");
        Welt(c);
    }

    void Upper(SKCanvas c, SKPath shape, Cloth cloth, Action details)
    {
        c.Part(shape, _upper, 2.3f, 0);
        c.Inside(shape, () =>
        {
            details();
            c.Turned(_upper, cloth, $"-30,30! 4,34 30,32 60,40! 60,60! -30,60!");
            c.Stroke($"20,15 31,21 38,31", 7, _upper.Light, .5f, .2f);
            c.Stroke($"25,19 31,23 35,29", 4.5f, Tone.White.Fade(.85f), .5f, .2f);
        });
    }

    /// <summary>A light seam parts a dark sole from a dark shoe.</summary>
    void Welt(SKCanvas c) => c.Stroke($"-21,41 8,45 44,39", 3.6f, wear.ShoeColor.Mix(Tone.Paper, .6f), .5f, .8f);

    static void Sole(SKCanvas c, Shades tone, string outline)
    {
        using var path = Curve.Closed(outline);
        c.Part(path, tone, 2, .4f);
    }
}
