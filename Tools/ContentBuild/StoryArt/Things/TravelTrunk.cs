/*
 * Paints a standing trunk from back to front: its narrow side, the handle, the front with its
 * scratches, then seam, straps, brass corners and label. The order matters, since the front covers
 * the joint with the side and the feet of the handle, and what is fastened to the leather must
 * come after it. Strap and Corner are each called for two values of x.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The old leather trunk of her who moves away stands inside the door, with a label that somebody has written for her.</summary>
static class TravelTrunk
{
    static readonly Shades _leather = Shades.Of(Tone.Hex("C4703C")), _strap = Shades.Of(Tone.Hex("7A3C38")), _brass = Shades.Of(Tone.Hex("FFCC5A"));

    public static void Draw(SKCanvas c) => c.Move(96, 770, () =>
    {
        using var body = Geo.Round(new(-136, -232, 124, 20), 20);
        // Begins 14 inside the front, whose rounded corners would else leave a hole; from 124 to
        // 150 it stays in sight.
        using var side = Curve.Closed("110,-228! 150,-206! 150,20! 110,20!");
        c.Throw(body, 26, 4);
        c.Part(side, _strap, 3, .3f);
        Handle(c);
        c.Part(body, _leather, 3.4f, .4f);
        c.Fill(body, _leather.Light, _leather.Base, _leather.Shade);
        c.Inside(body, () => Worn(c, body));
        c.Stroke($"-104,-226 -20,-228 92,-226", 6, Tone.Hex("FFE0B4").Fade(.9f), .4f, .1f);
        Seam(c);
        foreach (var x in new[] { -84, 58 }) Strap(c, x);
        Corner(c, -136, 1);
        Corner(c, 124, -1);
        Label(c);
    });

    /// <summary>Fine scratches, and edges that have become dark.</summary>
    static void Worn(SKCanvas c, SKPath body)
    {
        // The line is 34 wide, but the caller's clip keeps just the part within the trunk, as a
        // soft dark border.
        c.Layer(SKBlendMode.Multiply, () => c.Line(body, _leather.Shade.Fade(.8f), 34), 9);
        // The fixed seed keeps the scratches the same in each build. A scratch runs 11 to the
        // right and strays at most 4 up or down, as Next leaves out its upper bound of 5.
        var dice = new Random(4);
        for (var i = 0; i < 260; i++)
        {
            var (x, y) = (dice.Next(-136, 124), dice.Next(-232, 0));
            c.Stroke($"{x},{y} {x + 5},{y + dice.Next(-4, 5)} {x + 11},{y + dice.Next(-4, 5)}", 1.6f,
                (i % 3 == 0 ? _leather.Light : _leather.Line).Fade(.32f), .5f, .4f);
        }
    }

    static void Handle(SKCanvas c)
    {
        c.Cord($"-50,-226! -46,-262 -30,-270 20,-270 34,-262 38,-226!", _strap, 20, 14);
        c.Trace($"-40,-262 -28,-274 18,-274 30,-264", _strap.Light, 3);
        foreach (var x in new[] { -50, 38 })
        {
            using var ring = Geo.Round(new(x - 13, -242, x + 13, -226), 4);
            c.Rim(ring, _brass.Line, 2);
            c.Metal(ring, _brass);
        }
    }

    static void Seam(SKCanvas c)
    {
        using var line = Geo.Round(new(-122, -218, 110, 30), 12);
        c.Line(line, _leather.Line.Fade(.5f), 4);
        c.Sew(line, Tone.Hex("FFE0A8"), 2.4f, 8, 5);
    }

    static void Strap(SKCanvas c, int x)
    {
        using var strap = Geo.Round(new(x - 14, -234, x + 14, 30), 3);
        using var outer = Geo.Round(new(x - 22, -180, x + 22, -144), 6);
        using var inner = Geo.Round(new(x - 14, -172, x + 14, -152), 3);
        // Cutting the inner shape from the outer leaves a frame 8 wide, and through its opening of
        // 28 the strap, just as wide, can be seen.
        using var buckle = outer.Op(inner, SKPathOp.Difference);
        c.Throw(strap, 3, 2);
        c.Part(strap, _strap, 2.6f, .4f);
        c.Trace($"{x - 9},-228! {x - 9},20!", _strap.Light.Fade(.8f), 2);
        c.Throw(buckle, 1, 4);
        c.Rim(buckle, _brass.Line, 2);
        c.Metal(buckle, _brass);
        c.Trace($"{x},-176! {x},-150!", _brass.Light, 4);
    }

    static void Corner(SKCanvas c, int x, int inwards)
    {
        // Measures from the edge x towards the middle: At(10) is -126 on the left and 114 on the
        // right, while At(-3) stands out 3 beyond the trunk.
        float At(float fromEdge) => x + inwards * fromEdge;
        using var cap = Curve.Closed(FormattableString.Invariant(
            $"{At(-3)},-184! {At(-3)},-222 {At(10)},-235 {At(48)},-235! {At(40)},-200 {At(34)},-192"));
        c.Throw(cap, 1, 4);
        c.Rim(cap, _brass.Line, 2.4f);
        c.Metal(cap, _brass);
        c.Spot(At(17), -213, 4, 4, _brass.Line, .7f);
    }

    /// <summary>It hangs from the handle.</summary>
    static void Label(SKCanvas c)
    {
        c.Trace($"22,-262 14,-250 -2,-234", Tone.Hex("F0445C"), 4);
        // The tag is painted upright round its own top and leans as a whole, so hole and writing
        // keep their places on it.
        c.Move(-6, -234, () =>
        {
            using var tag = Curve.Closed("-14,-8! 14,-8! 34,12! 34,112! -34,112! -34,12!");
            c.Throw(tag, 4, 7);
            c.Part(tag, Shades.Of(Tone.Hex("FFF0D0")), 2.8f, .4f);
            using var hole = Geo.Disc(0, 6, 5);
            c.Part(hole, _brass, 2, .3f);
            c.Text("いって", 0, 32, TextStyle.Note.At(20), Tone.Hex("30408C"), Align.Center);
            c.Text("らっしゃい", -2, 55, TextStyle.Note.At(12), Tone.Hex("30408C"), Align.Center);
            c.Trace($"-18,82 -4,86 18,79", Tone.Hex("F0445C"), 3);
        }, turn: 9);
    }
}
