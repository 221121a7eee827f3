using System.Text;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// What lies on a wide skirt below the shade of its folds. Points tell a place across the cloth, from -100 to 100, and one down it, from the waist at 0 to the
/// hem at 100.
/// </summary>
static class SkirtMotifs
{
    public static readonly SKColor Deep = Tone.Hex("3C7FDC"), Shallow = Tone.Hex("86CBF6"), Under = Tone.Hex("FFE9C6");

    /// <summary>The hem is a sea whose crests break to one side, with spray above.</summary>
    public static void Waves(SKCanvas c, Func<SKPoint, SKPoint> across)
    {
        foreach (var (top, high, wide, shift, color) in new[] { (70f, 17f, 44f, 0f, Deep), (84, 15, 38, 14, Shallow) })
        {
            var crests = new StringBuilder();
            for (var x = -150 + shift; x < 130; x += wide)
                crests.Append(Invariant($"{x},{top} {x + wide * .4f},{top - high * .36f} {x + wide * .66f},{top - high * .9f} {x + wide * .92f},{top - high} "))
                    .Append(Invariant($"{x + wide * 1.08f},{top - high * .6f}! {x + wide * .9f},{top - high * .62f} {x + wide * .84f},{top - high * .3f} "));
            using var sea = Curve.Closed($"{crests} 190,{top}! 190,120! -190,120! -190,{top}!", across);
            c.Line(sea, Tone.White, 9);
            c.Fill(sea, color);
        }
        foreach (var (x, y, r) in new[] { (-74f, 44f, 4.5f), (-62, 37, 3), (-30, 46, 3.4f), (-12, 38, 5), (14, 45, 3), (32, 35, 4), (58, 43, 5), (70, 34, 3) })
        {
            var at = across(new(x, y));
            using var drop = Geo.Disc(at.X, at.Y, r);
            c.Fill(drop, Tone.Hex("B4E2FF"));
        }
    }

    /// <summary>What hangs out below a stage curtain that is gathered up at each fold.</summary>
    /// <param name="folds">where they are across the skirt</param>
    public static SKPath BelowCurtain(Func<SKPoint, SKPoint> across, float[] folds)
    {
        const float held = 56, low = 78;
        var swags = string.Concat(folds.Zip(folds[1..], (from, to) =>
            Invariant($"{from},{held}! {from * .8f + to * .2f},{low - 5} {(from + to) / 2},{low} {from * .2f + to * .8f},{low - 5} ")));
        return Curve.Closed($"-140,{held}! {swags} {folds[^1]},{held}! 140,{held}! 140,120! -140,120!", across);
    }

    /// <summary>The curtain has a golden border and lies over a light second layer.</summary>
    public static void Curtain(SKCanvas c, SKPath under)
    {
        c.Fill(under, Under);
        c.Inside(under, () =>
        {
            // its own shadow lies below the golden border
            c.Line(under, Tone.Hex("D9A58C"), 44);
            c.Line(under, Tone.Gold, 20);
        });
    }

    /// <summary>Every second pleat is of other cloth.</summary>
    public static void Pleats(SKCanvas c, Func<SKPoint, SKPoint> across, float[] folds, SKColor other)
    {
        for (var i = 1; i < folds.Length - 1; i += 2)
        {
            using var pleat = Curve.Closed(Invariant($"{folds[i] * .93f},0! {folds[i + 1] * .93f},0! {folds[i + 1]},120! {folds[i]},120!"), across);
            c.Fill(pleat, other);
        }
    }

    /// <summary>The moon grows to the middle of the hem and wanes again, and blossoms drift between.</summary>
    public static void Moons(SKCanvas c, Func<SKPoint, SKPoint> across)
    {
        foreach (var (x, y, size, lit) in new[] { (-78f, 80f, 19f, -.55f), (-42, 82, 23, -.1f), (-2, 81, 27, 1f), (38, 82, 23, .1f), (74, 80, 19, .55f) })
        {
            var at = across(new(x, y));
            c.Spot(at.X, at.Y, size * 1.8f, size * 1.8f, Tone.Gold.Fade(.35f), .1f);
            using var moon = Geo.Disc(at.X, at.Y, size);
            using var night = Geo.Disc(at.X + size * (lit < 0 ? -1 : 1) * (1.2f - MathF.Abs(lit)), at.Y - size * .1f, size * .92f);
            using var seen = lit == 1 ? new SKPath(moon) : moon.Op(night, SKPathOp.Difference);
            c.Fill(seen, Tone.Hex("FFE89A"), Tone.Gold);
        }
        foreach (var (x, y, size) in new[] { (-92f, 62f, .9f), (-60, 66, 1.2f), (-58, 90, .8f), (-22, 64, .9f), (-20, 88, 1), (18, 67, 1.2f), (20, 90, .9f),
            (56, 64, 1), (56, 90, 1.1f), (88, 66, 1.1f), (-40, 50, .7f), (36, 48, .7f), (92, 88, .8f) })
        {
            var at = across(new(x, y));
            c.Move(at.X, at.Y, () => Prints.Blossom(c, Tone.Hex("FF9CC4")), size, x * 3);
        }
    }

    /// <summary>A heart that beats runs round the hem.</summary>
    public static void Pulse(SKCanvas c, Func<SKPoint, SKPoint> across, SKColor color)
    {
        const string beats = "-92,82! -78,58! -62,92! -48,72! -38,80! -8,80! 8,52! 26,92! 40,70! 50,80! 74,80! 86,60! 100,84!";
        using var below = Curve.Closed($"-140,82! {beats} 140,82! 140,130! -140,130!", across);
        c.Line(below, Tone.White, 9);
        c.Fill(below, color);
        foreach (var (x, y, size, turn) in new[] { (-72f, 36f, .32f, -14f), (-36, 48, .4f, 10), (2, 34, .36f, -8), (36, 46, .42f, 12), (70, 36, .34f, -6) })
        {
            var at = across(new(x, y));
            using var heart = Prints.Heart;
            c.Move(at.X, at.Y, () => c.Fill(heart, Tone.Hex("FFB4D4")), size, turn);
        }
    }

    /// <summary>A broad band between two golden ones, above the hem.</summary>
    public static void Kilt(SKCanvas c, Func<SKPoint, SKPoint> across, SKColor band)
    {
        foreach (var (from, to, colour) in new[] { (80f, 92f, band), (76, 78, Tone.Gold), (94, 96, Tone.Gold) })
            using (var stripe = Curve.Closed(Invariant($"-120,{from}! 120,{from}! 120,{to}! -120,{to}!"), across)) c.Fill(stripe, colour);
    }

    static string Invariant(FormattableString text) => FormattableString.Invariant(text);
}
