/*
 * Hangs ornaments on the front hair of a figure, and changes the hair itself where a strap is
 * worn. Add gives the puppet a drawing method for each trim found in the costume, with "hairFront"
 * as what it hangs on. Under paints nothing: it returns a look with two more locks in it. Both
 * pass over a guide, and that test has to stay the same in both, or locks would fall over a strap
 * that is not there.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What is stuck into the hair as long as no suit is worn.</summary>
static class HairJewels
{
    public static void Add(Puppet puppet, HeroLook look, Costume wear)
    {
        // the town's people have a hero's clothes, but not these
        if (look.IsGuide) return;
        if (wear.Has(Trim.Goggles)) puppet.Part("goggles", 166, puppet.On("hairFront"), GearGoggles.Draw);
        if (wear.Has(Trim.Feathers)) puppet.Part("feathers", 157, puppet.On("hairFront"), Feathers);
        if (wear.Has(Trim.Constellation)) puppet.Part("constellation", 165, puppet.On("hairFront"), Constellation);
        if (wear.Has(Trim.StarPins)) puppet.Part("starPins", 165, puppet.On("hairFront"), StarPins);
        if (wear.Has(Trim.Shades)) puppet.Part("shades", 166, puppet.On("hairFront"), RacingShades.Draw);
    }

    /// <summary>The head that wears them: a lock falls over each end of a strap.</summary>
    public static HeroLook Under(HeroLook look, Costume wear)
    {
        if (look.IsGuide || !wear.Has(Trim.Goggles) && !wear.Has(Trim.Shades)) return look;
        // Side mirrors one line to both halves of the head, so 52 becomes -52 and 52. With both
        // trims worn, the goggles decide the locks.
        var locks = new[] { -1, 1 }.Select(side => wear.Has(Trim.Goggles)
            ? Over(42, $"{side * 52},-146 {side * 88},-130 {side * 108},-92 {side * 111},-40")
            : Over(30, $"{side * 84},-152 {side * 106},-132 {side * 117},-100 {side * 117},-57"));
        // The copy gets a new list, so the look passed in keeps its own parts.
        return look with { Hair = look.Hair with { Parts = [.. look.Hair.Parts, .. locks] } };
    }

    /// <summary>
    /// IsOver keeps dye off such a lock, as long as it is not dipped.
    /// </summary>
    static HairPart Over(float width, string line) => new(HairLayer.Top, width, LockEnd.Plain, line) { IsOver = true };

    /// <summary>Found on the way, and tucked under the band that holds the tail.</summary>
    static void Feathers(SKCanvas c)
    {
        Feather(c, -58, 104, Tone.Hex("FF9A3C"), Tone.Hex("7A3A1E"));
        Feather(c, -24, 126, Tone.Hex("FFF8EA"), Tone.Hex("E8603A"));
    }

    /// <summary>
    /// The feather is drawn upright, with its root near 0,0 and its tip at -length, and only then
    /// moved and turned into the hair.
    /// </summary>
    static void Feather(SKCanvas c, float turn, float length, SKColor vane, SKColor bars) => c.Move(84, -142, () =>
    {
        var tone = Shades.Of(vane);
        // split on one side, as an old feather is
        using var shape = Curve.Closed($@"0,6! -9,-16 -17,{-length * .4f}! -12,{-length * .43f}! -18,{-length * .5f} -15,{-length * .8f} 3,{-length}!
            15,{-length * .78f} 16,{-length * .46f} 8,-14");
        c.Throw(shape, 3, 6);
        c.Part(shape, tone, 2.4f, 0);
        c.Inside(shape, () =>
        {
            using var far = Curve.Closed($"0,10! 1,{-length * .5f} 3,{-length - 4}! 40,{-length}! 40,10!");
            c.Shade(far, tone);
            // Each bar dips at the quill: with length 104, the first runs from -55 down to -43 and
            // up again. Its ends reach past the vane and are clipped.
            foreach (var at in new[] { .46f, .64f })
                c.Trace($"-22,{-length * at - 7} 1,{-length * at + 5} 22,{-length * at - 7}", bars, 8);
            using var tip = Curve.Closed($"-24,{-length * .8f}! 2,{-length * .72f} 24,{-length * .8f}! 24,{-length - 9}! -24,{-length - 9}!");
            c.Fill(tip, bars);
        });
        c.Stroke($"0,8 1,{-length * .5f} 3,{-length * .94f}", 3.6f, tone.Line, .2f);
    }, turn: turn);

    /// <summary>Three stars of gold on a chain.</summary>
    static void Constellation(SKCanvas c)
    {
        (float X, float Y, float Size)[] stars = [(46, -112, 15), (80, -92, 22), (100, -56, 14)];
        // These points repeat the centres of the stars, so move both together. The chain comes
        // first, and the stars cover its corners.
        c.Cord($"46,-112! 80,-92! 100,-56!", Shades.Brass, 5.6f, 2.6f);
        foreach (var (x, y, size) in stars)
        {
            using var star = Geo.Star(x, y, size, 4, .42f);
            c.Throw(star, 2, 5);
            c.Rim(star, Shades.Brass.Line, 2);
            c.Metal(star, Shades.Brass);
        }
    }

    static void StarPins(SKCanvas c)
    {
        foreach (var (x, y, size, color) in new[] { (74f, -92f, 25f, "FFD23A"), (96, -54, 18, "FF5C93") })
        {
            var tone = Shades.Of(Tone.Hex(color));
            using var star = Geo.Star(x, y, size, 5, .52f, 3);
            c.Throw(star, 3, 6);
            c.Part(star, tone, 2.4f, .4f);
            // Half the size with the same five points leaves an even border, 12.5 within 25.
            using var inner = Geo.Star(x, y, size * .5f, 5, .52f, 1);
            c.Fill(inner, tone.Light.Mix(Tone.White, .5f));
        }
    }
}
