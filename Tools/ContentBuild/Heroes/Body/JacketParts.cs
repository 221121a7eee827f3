/*
 * Builds an open jacket or vest as parts of the puppet. Add makes a swinging node and a panel for
 * each side, then two armholes for a vest or a collar for any other kind; the paint methods run as
 * callbacks of those parts. Outlines are written for the right side, with x growing outwards from
 * the middle and y downwards, and are mirrored for the left. Gap is where the front edges lie on
 * either side of the middle, and panel, zip, pocket and collar all measure from it.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The open garment over the top: two panels whose hems swing, and its collar.</summary>
sealed class JacketParts(Puppet puppet, Frame frame, Costume wear, TorsoParts torso)
{
    const float Gap = 40;

    /// <summary>
    /// Without a jacket nothing is added. The names and depths of the parts matter elsewhere:
    /// HeadShadow picks "jacket", "collar" and "armhole" by the start of the name and by a depth
    /// from 16 to below 76, and LanternLight looks for "jacketR".
    /// </summary>
    public void Add()
    {
        if (wear.Jacket is not { } jacket) return;
        var (tone, accent) = (Shades.Of(jacket.Color), Shades.Of(jacket.Accent));
        foreach (var (side, name) in Frame.Sides)
        {
            puppet.Node("hem" + name, "hips", side * 50, Frame.WaistY + 20, new RigSpring(new(side * 60, MathF.Max(480, jacket.Hem)), 90, 11, .5f, .3f, .5f));
            // The heights have to grow from one stop to the next. A hem at 380 would come before
            // the hips at 410, so the last stop is kept at 470 or lower down; such a short panel
            // then ends between chest and hips.
            var hold = puppet.Along(p => p.Y, (310, "chest"), (410, "hips"), (MathF.Max(470, jacket.Hem), "hem" + name));
            torso.Round(puppet.Part("jacket" + name, 50, hold, c => Panel(c, jacket, tone, accent, side), 40), 16);
        }
        if (jacket.Kind == JacketKind.Vest)
            foreach (var (side, name) in Frame.Sides) torso.Round(puppet.Part("armhole" + name, 72, torso.Hold, c => Armhole(c, tone, side)), 16);
        else torso.Round(puppet.Part("collar", 54, torso.Hold, c => Collar(c, jacket, tone, accent), 40), 14);
    }

    void Panel(SKCanvas c, Jacket jacket, Shades tone, Shades accent, int side)
    {
        var (s, w, hem) = (frame.Shoulder, frame.Waist, jacket.Hem);
        var top = jacket.Kind == JacketKind.Vest ? frame.Neck + 16 : frame.Neck + 3;
        // Half the width at the hem. Down to 368 it is the waist + 18, from there it widens evenly
        // to the hip + 18 at 462, and beyond 470 it flares by a tenth of the further length: a hem
        // at 570 gives the hip + 16 + 10.
        var low = hem > 470 ? frame.Hip + 16 + (hem - 470) * .10f : frame.Waist + 18 + (frame.Hip - frame.Waist) * Math.Clamp((hem - 368) / 94, 0, 1);
        var ribbed = jacket.Has(JacketDetail.Ribbed);
        // The hem is drawn in by 4 while the point above it goes out by 5 instead of in by 2, so
        // the cloth bulges over the ribbed band.
        if (ribbed) low -= 4;
        // The two Min calls keep the side points above the hem. With a hem at 380 they lie at 334
        // and 358, with one at 600 at 372 and 462.
        using var right = Curve.Closed($"{top},{frame.Slope(top) - 6}! {s * .68f},{frame.Slope(s * .68f) - 6} {s - 1},191 {s - 1},222 {s - 8},268 {s - 10},298 "
            + $"{w + 17},{MathF.Min(372, hem - 46)} {MathF.Min(low, frame.Hip + 15) + (ribbed ? 5 : -2)},{MathF.Min(hem - 22, 462)} {low},{hem}! "
            + $"{Gap + 3},{hem + 6}! {Gap - 2},368 {Gap - 5},258");
        // The right side gets a copy, so that this path and the one above can each be disposed on
        // their own.
        using var shape = side > 0 ? new SKPath(right) : right.Mirrored();
        c.Part(shape, tone);
        c.Inside(shape, () =>
        {
            var arm = side * (s - 6);
            // Both folds run from the arm towards the middle. With a shoulder of 100 the first
            // goes from 94 over 70 to 46, and on the left from -94 to -46.
            foreach (var (x, y, width) in new[] { (0f, 268f, 10f), (14f, 366f, 8f) })
            {
                using var fold = Ribbon.Stroke($"{arm - side * x},{y} {arm - side * (x + 24)},{y + 22} {arm - side * (x + 48)},{y + 24}", width, .2f, .02f);
                c.Fill(fold, tone.Shade.Thin(.8f));
            }
            if (jacket.Has(JacketDetail.Ribbed)) Ribs(c, hem, accent);
        });
        if (jacket.Has(JacketDetail.Pockets))
        {
            // The flap moves up with a short hem: at 440 it lies at 382 and its tip at 403, still
            // clear of the edge. The term with side * 3 lifts the outer end on both sides.
            var (x, y) = (side * (Gap + frame.Hip + 14) * .52f, MathF.Min(hem - 58, 408));
            using var flap = Curve.Closed($"{x - 22},{y + side * 3}! {x + 22},{y - side * 3}! {x + 21},{y + 16}! {x},{y + 21}! {x - 21},{y + 16}!");
            c.Part(flap, tone, 1.8f, .5f);
        }
        if (jacket.Kind is not (JacketKind.Rib or JacketKind.Stand or JacketKind.Hood)) return;
        // Drawn outside the clip, as it runs along the front edge and would otherwise be cut by
        // it.
        using var zip = new Ribbon(Curve.Points($"{side * (Gap - 5)},248 {side * (Gap - 3)},368 {side * (Gap + 2)},{hem + 4}"), _ => 2.1f).Outline;
        c.Fill(zip, Shades.Of(wear.Metal).Base);
    }

    /// <summary>A vest's edge lies over the sleeve that comes out of it.</summary>
    void Armhole(SKCanvas c, Shades tone, int side)
    {
        var s = frame.Shoulder;
        using var right = Curve.Closed($"{s * .5f},{frame.Slope(s * .5f) - 5}! {s * .68f},{frame.Slope(s * .68f) - 6} {s - 9},183! {s - 21},208 {s - 25},240 {s - 20},268! {s * .56f},262! {s * .5f},220");
        using var shape = side > 0 ? new SKPath(right) : right.Mirrored();
        // Only the outer edge gets a line below; the rest has the panel's own colour and passes
        // into it without a seam.
        c.Fill(shape, tone.Base);
        using var edge = Ribbon.Stroke($"{side * (s - 8)},181 {side * (s - 21)},208 {side * (s - 25)},240 {side * (s - 20)},270", 5.5f, .5f, .6f);
        c.Fill(edge, tone.Line);
        using var light = Ribbon.Stroke($"{side * (s - 14)},186 {side * (s - 26)},210 {side * (s - 30)},240", 3, .5f);
        c.Fill(light, tone.Light.Thin(.7f));
    }

    static void Ribs(SKCanvas c, float hem, Shades accent)
    {
        using var band = Curve.Poly(-300, hem - 20, 300, hem - 20, 300, hem + 30, -300, hem + 30);
        c.Fill(band, accent.Base);
        // The 44 ribs run from -187 to 178.5, across both panels. Like the band, they are far too
        // wide and too low, and rely on the clip that Panel sets round this call.
        for (var i = -22; i < 22; i++)
        {
            using var rib = Curve.Poly(i * 8.5f, hem - 17, i * 8.5f + 2, hem - 17, i * 8.5f + 2, hem + 8, i * 8.5f, hem + 8);
            c.Fill(rib, accent.Line.Thin(.35f));
        }
    }

    void Collar(SKCanvas c, Jacket jacket, Shades tone, Shades accent)
    {
        var n = frame.Neck;
        if (jacket.Kind is JacketKind.Rib or JacketKind.Shawl)
        {
            // These strings are made here and not by Curve, so they need the invariant culture: a
            // decimal comma would be taken for the one between x and y. A ribbed band ends at 222,
            // while a shawl runs down to the hem.
            var (line, width) = jacket.Kind == JacketKind.Rib
                ? (FormattableString.Invariant($"{n + 3},124 {n + 18},152 {n + 19},181 {Gap - 1},222"), Ribbon.Widths(6.5f, 11, 11, 5))
                : (FormattableString.Invariant($"{n + 4},130 {n + 17},176 {Gap + 1},268 {Gap + 2},372 {Gap + 5},{jacket.Hem + 4}"), _ => 10);
            using var band = new Ribbon(Curve.Points(line), width).Outline;
            Pair(c, band, accent, .5f);
            return;
        }
        // Hood and any kind without a case of its own get the last outline. A vest does not come
        // here, as Add gives it armholes instead.
        using var flap = jacket.Kind switch
        {
            JacketKind.Lapel => Curve.Closed($"{n + 2},124! {n + 19},141 {n + 46},188! {n + 35},197! {n + 48},212! {Gap - 2},334! {Gap - 15},242 {n - 3},172"),
            JacketKind.Stand => Curve.Closed($"{n + 1},102! {n + 22},111! {n + 33},148 {Gap + 14},199! {Gap - 8},214! {n - 2},162"),
            _ => Curve.Closed($"{n + 2},118! {n + 36},133 {n + 47},161 {Gap + 12},208! {Gap - 11},216! {n - 2},166"),
        };
        Pair(c, flap, tone, .6f);
        if (jacket.Kind != JacketKind.Lapel) return;
        using var piping = new Ribbon(Curve.Points($"{n + 43},215 {Gap + 12},268 {Gap + 1},325"), _ => 1.7f).Outline;
        using var other = piping.Mirrored();
        c.Fill(piping, accent.Base);
        c.Fill(other, accent.Base);
    }

    static void Pair(SKCanvas c, SKPath right, Shades tone, float depth)
    {
        using var left = right.Mirrored();
        c.Part(left, tone, 2.2f, depth);
        c.Part(right, tone, 2.2f, depth);
    }
}
