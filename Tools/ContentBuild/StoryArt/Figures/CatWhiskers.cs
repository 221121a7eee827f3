using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>On white fur one would not see where white whiskers grow. In pixels of their still.</summary>
static class CatWhiskers
{
    static readonly SKColor _shade = Tone.Hex("B4A4DC");

    public static void Draw(SKCanvas c)
    {
        // between paw and tail the cat lies on its cushion
        using var gap = Curve.Closed("951,704! 958,695 968,691 976,691! 979,700 990,707 1002,713! 930,713!");
        c.Fill(gap, Tone.Hex("7A2050"));
        foreach (var left in new[] { "888,656 862,651 830,653", "888,661 864,663 834,669", "891,666 872,673 854,682" })
            c.Stroke($"{left}", 1.8f, _shade, .9f, .5f);
        foreach (var right in new[] { "942,654 975,640 1010,622", "943,658 985,645 1020,632", "943,663 980,652 1020,648" })
            c.Stroke($"{right}", 1.8f, _shade, .9f, .2f);
        foreach (var (x, y) in new[] { (888, 656), (888, 661), (891, 666), (942, 654), (943, 658), (943, 663) })
            c.Spot(x, y, 2.2f, 2.2f, Tone.Hex("7A5A98"), .7f);
    }
}
