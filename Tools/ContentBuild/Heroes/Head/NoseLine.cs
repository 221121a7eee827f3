using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

enum NoseKind { Button, Straight, Sharp, Fine, Broad, Snub }

/// <summary>The line by which one nose differs from another: below the tip, and up along the ridge or round the wings. Its lower edge is at 0.</summary>
static class NoseLine
{
    /// <param name="wide">half of it</param>
    /// <param name="under">how far the tip hangs down</param>
    public static void Draw(SKCanvas c, NoseKind kind, float high, float wide, float under, SKColor color)
    {
        (float Thick, FormattableString Way)[] lines = kind switch
        {
            NoseKind.Button => [(2.2f, $"{-wide * .5f},{under * .2f} {wide * .1f},{under} {wide * .7f},{under * .2f}")],
            NoseKind.Straight => [(2, $@"{wide * .4f},{-high * .62f} {wide * .74f},{-high * .3f} {wide},-2.4 {wide * .5f},{under}
                {-wide * .3f},{under * .4f}")],
            NoseKind.Sharp => [(2.1f, $@"{wide * .62f},{-high * .42f} {wide * .8f},{-high * .24f} {wide * 1.08f},-2! {wide * .4f},{under}
                {-wide * .34f},{under}")],
            NoseKind.Fine => [(2.1f, $@"{wide * .6f},{-high * .4f} {wide * .84f},{-high * .2f} {wide},-2! {wide * .4f},{under}
                {-wide * .34f},{under}")],
            NoseKind.Broad =>
            [
                (1.5f, $"{-wide * .66f},-7 {-wide * .86f},-3 {-wide * .56f},.4"), (2.5f, $"{-wide * .42f},1 {wide * .1f},{under} {wide * .56f},1.4"),
                (1.9f, $"{wide * .66f},.6 {wide * 1.02f},-3 {wide * .8f},-8"),
            ],
            // one looks into a nostril
            _ =>
            [
                (2.2f, $"{-wide * .5f},-.6 {-wide * .1f},{under * .7f} {wide * .5f},{under * .7f} {wide},-3"),
                (2.6f, $"{-wide * .3f},{under * .1f} {-wide * .02f},{under * .5f}"),
            ],
        };
        foreach (var (thick, way) in lines) c.Stroke(way, thick, color);
    }
}
