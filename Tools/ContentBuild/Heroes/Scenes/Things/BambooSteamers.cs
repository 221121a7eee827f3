/*
 * Paints a stack of six round baskets upwards from 0, with three buns in the top one. Draw sets
 * the lower five, then the opening and the buns, and last the uppermost basket, whose front wall
 * hides the feet of the buns. Basket builds its wall, hoop and shade from Band, so their curves
 * match and the baskets meet without a gap.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Round baskets that stand on each other over hot water, with buns in the uppermost.</summary>
static class BambooSteamers
{
    /// <summary>
    /// Half is half a basket's width, High its wall, and Bow how far the front edge sags at its
    /// middle.
    /// </summary>
    const float Half = 112, High = 62, Bow = 22;

    static readonly Shades _bamboo = Shades.Of(Tone.Hex("DC9040")), _dough = Shades.Of(Tone.Hex("FFF2DC"));

    /// <summary>The lowest stands on 0.</summary>
    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        const int baskets = 6;
        for (var i = 0; i < baskets - 1; i++) Basket(c, -i * High);
        // The upper edge of the whole stack: -6 * 62 = -372. The last basket therefore has its
        // foot at -310.
        var rim = -baskets * High;
        c.Part(Curve.Oval(0, rim, Half, Bow), Shades.Of(Tone.Hex("8A4A2C")), .4f);
        // The two at the back come first, so the front one overlaps them.
        foreach (var (x, y) in new[] { (-48f, -8f), (50, -8), (0, 8) }) c.Move(x, rim + y, () => Bun(c));
        Basket(c, rim + High);
    }

    static void Basket(SKCanvas c, float foot)
    {
        var top = foot - High;
        using var wall = Band(top, foot);
        c.Rim(wall, _bamboo.Line, 2.4f);
        Round(wall, _bamboo);
        // The sign is turned before the remainder is taken, so a foot at -62 gives 7 and the grain
        // differs from basket to basket.
        c.Wood(wall, _bamboo.Shade, (int)-foot % 11);
        // a second hoop holds the lower half; both are bent from one strip, whose end is sewn down with bark
        using var hoop = Band(foot - 30, foot);
        c.Rim(hoop, _bamboo.Line, 1.8f);
        Round(hoop, Shades.Of(Tone.Hex("F4B45C")));
        c.Wood(hoop, _bamboo.Base, (int)-foot % 7);
        Seam(c, foot - 30);
        using var shade = Band(foot - 4, foot + 3);
        c.Fill(shade, _bamboo.Line.Fade(.7f));

        // The gradient runs level from side to side. Its light tone is the third of six, so the
        // brightest strip lies a little left of the middle, and the right side ends darkest.
        void Round(SKPath band, Shades tone) => c.Fill(band, new SKPoint(-Half, 0), new SKPoint(Half, 0), tone.Shade, tone.Base, tone.Light, tone.Base,
            tone.Shade, tone.Shade.Mix(tone.Line, .5f));
    }

    /// <summary>
    /// The points at .7 of both half-width and bow lie nearly on an ellipse, as .49 + .49 is about
    /// 1. The foot runs back from right to left to close the outline.
    /// </summary>
    static SKPath Band(float top, float foot) => Curve.Closed($"""
        {-Half},{top}! {-Half * .7f},{top + Bow * .7f} 0,{top + Bow} {Half * .7f},{top + Bow * .7f} {Half},{top}!
        {Half},{foot}! {Half * .7f},{foot + Bow * .7f} 0,{foot + Bow} {-Half * .7f},{foot + Bow * .7f} {-Half},{foot}!
        """);

    /// <summary>On the round front, a little to the left.</summary>
    static void Seam(SKCanvas c, float hoop)
    {
        // A point on the bowed edge, 30 degrees left of the front: x is -56 and y is 19 below the
        // hoop's ends. Changes to Half or Bow carry the seam along.
        var (sin, cos) = MathF.SinCos(-MathF.PI / 6);
        var (x, y) = (sin * Half, hoop + cos * Bow);
        c.Trace($"{x - 7},{y}! {x - 7},{y + 28}!", _bamboo.Line, 2);
        for (var stitch = 0; stitch < 3; stitch++) c.Trace($"{x - 12},{y + 5 + stitch * 8}! {x + 5},{y + 5 + stitch * 8}!", _bamboo.Shade, 3);
    }

    static void Bun(SKCanvas c)
    {
        c.Part($"-46,10 -44,-18 -22,-42 0,-48 22,-42 44,-18 46,10 0,22", _dough, .9f);
        // The folds start close together at the top and spread: the first goes from -2.6 over
        // -18.2 to -26.
        foreach (var x in new[] { -26, -13, 2, 15, 27 }) c.Stroke($"{x * .1f},-44 {x * .7f},-36 {x},-20", 4, _dough.Shade, .3f, .05f);
        c.Spot(-14, -24, 14, 9, Tone.White, .4f);
    }
}
