/*
 * Lays the pieces on one another from the back: shoulder strap, body, pocket, flap, and on top the
 * buckles and handle. Draw gives the outlines, Hide turns one into leather, Seam stitches along a
 * line a little inside it, and Buckle stands across flap and pocket. Throw comes before the Hide
 * of the same piece, so that the shadow falls on what is beneath and not on the piece itself.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Of thick leather, sewn by hand and worn at its corners. It has been put down on 0.</summary>
static class SchoolBag
{
    static readonly Shades _strap = Shades.Of(Tone.Hex("C87A34")), _brass = Shades.Of(Tone.Hex("FFD25A"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var leather = Shades.Of(layer.Or(Tone.Hex("3272C4")));
        c.Spot(-14, 5, 140, 15, Tone.Night.Fade(.8f), .6f);
        c.Cord($"-84,-120 -150,-60 -140,-2 -60,4 20,2", _strap, 19, 14);
        c.Trace($"-84,-114 -143,-58 -134,-7 -60,-1 20,-3", _strap.Light, 2);
        using var body = Curve.Closed("-92,-122 -84,-146 84,-146 92,-122! 101,-14 95,6! -95,6! -101,-14!");
        Hide(c, body, leather, 1);
        using var pocket = Curve.Closed("-62,-58! 62,-58! 68,-12 62,-5! -62,-5! -68,-12");
        c.Throw(pocket, 3, 4);
        Hide(c, pocket, leather, 2);
        Seam(c, "-56,-52! -61,-14 -56,-11! 56,-11! 61,-14 56,-52!", leather);
        // Reaches down to -54, which is 4 past the pocket's top, so it has to be painted after the
        // pocket.
        using var flap = Curve.Closed("-95,-126 -84,-152 84,-152 95,-126! 99,-76 60,-54 -60,-54 -99,-76!");
        c.Throw(flap, 4, 9);
        Hide(c, flap, leather, 3);
        Seam(c, "-87,-124! -91,-80 -57,-61 57,-61 91,-80 87,-124!", leather);
        // a bright band where it bends over the edge
        c.Stroke($"-80,-138 -20,-143 76,-138", 11, leather.Light.Fade(.85f), .3f, .3f);
        c.Stroke($"-66,-140 -36,-142 -6,-141", 4, Tone.White.Fade(.9f), .4f, .2f);
        foreach (var x in new[] { -46, 46 }) Buckle(c, x);
        c.Part($"-24,-150! -21,-174 21,-174 24,-150! 14,-150! 11,-162 -11,-162 -14,-150!", _strap, .5f);
        c.Stroke($"-16,-166 0,-170 15,-167", 2.4f, _strap.Light, .4f, .3f);
    }

    /// <summary>
    /// The seed gives a piece its own grain, which is the same at each run.
    /// </summary>
    static void Hide(SKCanvas c, SKPath piece, Shades leather, int seed)
    {
        var (box, dice) = (piece.Bounds, new Random(seed));
        c.Rim(piece, leather.Line, 2.4f);
        // The end is a share of a coordinate and not of the width: a right side at 100 gives 60.
        // This suits pieces that stand on both sides of 0, as these do.
        c.Fill(piece, new SKPoint(box.Left, box.Top), new SKPoint(box.Right * .6f, box.Bottom), leather.Base.Mix(leather.Light, .35f), leather.Base,
            leather.Shade);
        c.Inside(piece, () =>
        {
            for (var i = 0; i < 190; i++)
            {
                // Marks are strewn over the whole box, and the clip cuts them to the piece. There
                // are 190 whatever its size, so a small piece has a denser grain.
                var (x, y) = (box.Left + box.Width * dice.NextSingle(), box.Top + box.Height * dice.NextSingle());
                c.Stroke($"{x},{y} {x + 3},{y + dice.Next(-3, 4)} {x + 7},{y + dice.Next(-3, 4)}", 1.5f,
                    (i % 3 == 0 ? leather.Light : leather.Line).Fade(.3f), .5f, .4f);
            }
            // its corners are rubbed pale
            foreach (var x in new[] { box.Left + 3, box.Right - 3 }) c.Spot(x, box.Bottom - 5, 17, 15, Tone.Hex("D8B48A").Fade(.6f), .2f);
            // The clip leaves just the inner half of this line.
            c.Line(piece, leather.Line.Fade(.35f), 5);
        });
        c.Crescent(piece, new(1.6f, 2.2f), leather.Light.Fade(.8f));
    }

    static void Seam(SKCanvas c, string along, Shades leather)
    {
        using var line = Curve.Closed(along);
        using var groove = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 2.8f, Color = leather.Line.Fade(.4f) };
        c.DrawPath(line, groove);
        c.Sew(line, Tone.Hex("FFE0A0"), 1.9f, 5.4f, 3.6f);
    }

    static void Buckle(SKCanvas c, float x)
    {
        c.Part($"{x - 10},-104! {x + 10},-104! {x + 10},-38! {x},-30 {x - 10},-38!", _strap, .5f);
        c.Trace($"{x - 6.5f},-100! {x - 6.5f},-40!", _strap.Light, 1.4f);
        foreach (var y in new[] { -92, -82, -44 }) c.Spot(x, y, 2.2f, 2.2f, _strap.Line, .8f);
        using var outer = Geo.Round(new(x - 16, -74, x + 16, -50), 5);
        using var inner = Geo.Round(new(x - 10, -68, x + 10, -56), 2);
        // Cuts a hole of 20 by 12, through which the strap painted before it still shows.
        using var frame = outer.Op(inner, SKPathOp.Difference);
        c.Throw(frame, 1, 3);
        c.Rim(frame, _brass.Line, 1.6f);
        c.Metal(frame, _brass);
        // The pin crosses the opening, which goes from -68 to -56, and ends on the bars above and
        // below.
        c.Trace($"{x},-70! {x},-55!", _brass.Light, 3);
        c.Spot(x - 11, -71, 4, 3, Tone.White, .5f);
    }
}
