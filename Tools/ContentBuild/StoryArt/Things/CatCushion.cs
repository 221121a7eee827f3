/*
 * Paints a cushion in pixels of its still, from the shadow below it to the trimming on top. One
 * outline, front, serves for the shadow, the velvet and the clip that holds folds and sheen. The
 * gold cord is painted after that clip has ended, so it may lie over the edge, and a tassel then
 * covers each end of the cord.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Somebody has laid it on the counter for the cat, which has sunk into its velvet.</summary>
static class CatCushion
{
    static readonly Shades _velvet = Shades.Of(Tone.Hex("B83A6A")), _gold = Shades.Of(Tone.Gold);

    public static void Draw(SKCanvas c)
    {
        using var front = Curve.Closed("868,702! 890,692 914,697 944,712 1010,719 1100,721 1190,716 1232,702 1258,690 1284,700! " +
            "1280,722 1262,737 1180,745 1080,748 970,745 892,737 872,722");
        c.Throw(front, -8, 7, Tone.Hex("8A4A68").Fade(.8f), 5);
        c.Part(front, _velvet, 2.8f, .6f);
        c.Inside(front, () =>
        {
            c.Layer(SKBlendMode.Multiply, () => c.Trace($"890,690 914,697 944,712 1010,719 1100,721 1190,716 1232,702 1258,688", _velvet.Shade, 15), 4);
            // The folds fan out from the middle, and aside is the shift of their lower end: the
            // one at 930 goes through 922 to 910, the one at 1230 through 1239.6 to 1254.
            foreach (var (x, aside) in new[] { (930, -20), (984, -13), (1046, -5), (1120, 6), (1182, 14), (1230, 24) })
            {
                c.Stroke($"{x},{708} {x + aside * .4f},{722} {x + aside},{733}", 6, _velvet.Shade.Fade(.8f), .2f, .05f);
                c.Stroke($"{x + 6},{716} {x + 7 + aside * .4f},{725} {x + 6 + aside},{733}", 3, _velvet.Light.Fade(.8f), .3f, .05f);
            }
            // velvet is brightest where it turns away
            c.Layer(SKBlendMode.Screen, () => c.Trace($"876,718 900,732 970,739 1080,742 1180,739 1256,731 1278,716", _velvet.Light.Fade(.55f), 5), 2);
        });
        c.Cord($"870,704 876,722 894,736 970,744 1080,747 1180,744 1260,736 1278,722 1282,702", _gold, 7, 4);
        foreach (var (x, y, turn) in new[] { (871, 702, 14), (1282, 700, -14) }) c.Move(x, y, () => Tassel(c), 1, turn);
    }

    static void Tassel(SKCanvas c)
    {
        using var threads = Curve.Closed("-4,5! -9,26! -4,24! 0,28! 4,24! 9,26! 4,5!");
        c.Throw(threads, -2, 4);
        c.Part(threads, _gold, 2, .5f);
        foreach (var x in new[] { -3, 0, 3 }) c.Trace($"{x * .5f},9! {x * 1.6f},23!", _gold.Line.Fade(.6f), 1);
        // Painted after the threads, the knot hides where they begin: they start at 5, and it
        // reaches down to 7.4.
        using var knot = Geo.Disc(0, 2, 5.4f);
        c.Part(knot, _gold, 2, .5f);
    }
}
