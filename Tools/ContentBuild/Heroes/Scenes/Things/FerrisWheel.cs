/*
 * Draws a wheel from back to front: spokes and braces, two rings, then the gondolas, which have to
 * cover the rim they hang from. Both loops over the spokes take their points from At, so the
 * cabins hang where the spokes end.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>That of a park, with a gondola of another colour on each of its spokes. 0 is its axle, and what is below lies behind trees.</summary>
static class FerrisWheel
{
    const float Radius = 190, Foot = 84;
    const int Spokes = 16;

    static readonly SKColor[] _colours = [Tone.Hex("FFC531"), Tone.Hex("3E9AF0"), Tone.Hex("FF6A9A"), Tone.Hex("4AC89A")];

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var steel = Shades.Of(layer.Or(Tone.Hex("F4F0FF")));
        c.Save();
        // Whatever reaches below Foot is cut off, and the Restore at the end lifts this clip again
        // for what is drawn next.
        c.ClipRect(new(-300, -300, 300, Foot));
        for (var i = 0; i < Spokes; i++)
        {
            // The brace runs from the rim to the next spoke at .84 of the radius, where the inner
            // ring lies. For the last spoke, At(16) lands on spoke 0 again.
            var (rim, inner) = (At(i, Radius), At(i + 1, Radius * .84f));
            c.Cord($"0,0! {rim.X},{rim.Y}!", steel, 5, 3.4f);
            c.Cord($"{rim.X},{rim.Y}! {inner.X},{inner.Y}!", steel, 3.8f, 2.4f);
        }
        foreach (var (radius, wide) in new[] { (Radius * .84f, 7f), (Radius, 12f) })
        {
            using var ring = Geo.Disc(0, 0, radius);
            c.Line(ring, steel.Line, wide + 2);
            c.Line(ring, new SKPoint(-radius, -radius), new SKPoint(radius, radius), steel.Light, steel.Shade, wide);
        }
        for (var i = 0; i < Spokes; i++)
        {
            var at = At(i, Radius);
            // A cabin reaches 50 below its point, so low ones would run into the clip at 84.
            // Spokes 5 to 11 are left out; spoke 4, at about y 22, ends near 72 and stays whole.
            if (at.Y > Foot - 40) continue;
            c.Move(at.X, at.Y, () => Gondola(c, Shades.Of(_colours[i % 4])));
        }
        c.Restore();
    }

    static SKPoint At(int spoke, float far)
    {
        // Angle 0 points up and grows clockwise. The .3 keeps any spoke from standing upright:
        // spoke 0 is at 6.75 degrees, about 22 right of the axle and 189 above it.
        var (sin, cos) = MathF.SinCos((spoke + .3f) * MathF.Tau / Spokes);
        return new(sin * far, -cos * far);
    }

    /// <summary>It hangs from the rim, and has a window all round.</summary>
    static void Gondola(SKCanvas c, Shades paint)
    {
        using var cabin = Curve.Closed("-21,8! 21,8! 24,28 18,46 0,50 -18,46 -24,28");
        c.Throw(cabin, 3, 5);
        c.Part(cabin, paint, 1, .8f);
        using var window = Geo.Round(new(-18, 13, 18, 28), 4);
        c.Fill(window, Tone.Hex("DFF4FF"), Tone.Hex("7AB8F0"));
        c.Trace($"0,12! 0,28!", paint.Line, 1.4f);
        using var roof = Curve.Closed("-25,10! -16,-4 0,-9 16,-4 25,10!");
        c.Part(roof, paint, 1, .6f);
    }
}
