using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>It leans on the sea wall, within reach of whoever is on duty.</summary>
static class LifeBuoy
{
    const float Outer = 118, Inner = 62;

    static readonly Shades _canvas = Shades.Of(Tone.Hex("FFF4E4")), _band = Shades.Of(Tone.Hex("F0445C")), _rope = Shades.Of(Tone.Hex("F4C878"));

    public static void Draw(SKCanvas c) => c.Move(1240, 782, () =>
    {
        using var outer = Geo.Disc(0, 0, Outer);
        using var inner = Geo.Disc(0, 0, Inner);
        using var ring = outer.Op(inner, SKPathOp.Difference);
        c.Throw(ring, -10, 12, Tone.Hex("6A3A78").Fade(.8f), 5);
        c.Rim(ring, _canvas.Line, 3.4f);
        c.Fill(ring, _canvas.Base);
        c.Inside(ring, () =>
        {
            for (var i = 0; i < 4; i++) c.Move(0, 0, () => Band(c), turn: i * 90 + 45);
            Rounded(c);
        });
        for (var i = 0; i < 4; i++) c.Move(0, 0, () => Line(c), turn: i * 90);
    }, turn: 9);

    /// <summary>Sewn round it, and painted.</summary>
    static void Band(SKCanvas c)
    {
        using var band = Curve.Closed("-30,-130! 30,-130! 17,-50! -17,-50!");
        c.Fill(band, _band.Base);
        foreach (var side in new[] { -1, 1 })
        {
            c.Trace($"{side * 29.5f},-130! {side * 16.5f},-50!", _band.Line, 2.6f);
            using var seam = Curve.Open($"{side * 24},-130! {side * 12},-50!");
            c.Sew(seam, _band.Light, 2, 6, 4);
        }
    }

    /// <summary>It is as thick as an arm: the sun comes from behind it, and the wall shines back from below.</summary>
    static void Rounded(SKCanvas c)
    {
        c.Layer(SKBlendMode.Multiply, () =>
        {
            using var edge = Geo.Disc(5, 9, Outer + 3);
            using var hollow = Geo.Disc(5, 9, Inner + 2);
            c.Line(edge, Tone.Hex("E0A8BC"), 26);
            c.Line(hollow, Tone.Hex("DCA8C4"), 14);
        }, 5);
        c.Stroke($"-86,-44 -62,-74 -22,-94 24,-93", 11, Tone.White.Fade(.9f), .5f, .1f);
        c.Stroke($"58,-78 74,-62 82,-50", 8, Tone.White.Fade(.8f), .4f, .1f);
    }

    /// <summary>Held by two bands, it hangs out between them.</summary>
    static void Line(SKCanvas c)
    {
        c.Cord($"-76,-84 -50,-118 0,-133 50,-118 76,-84", _rope, 11, 6.4f);
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos((i - 4) * .15f);
            c.Trace($"{sin * 126 - 2},{-cos * 129 - 3} {sin * 126 + 3},{-cos * 129 + 3}", _rope.Line.Fade(.7f), 1.6f);
        }
    }
}
