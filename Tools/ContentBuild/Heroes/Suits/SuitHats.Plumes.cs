/*
 * Paints what grows from the side of the head, and the band or flower that holds it. Add puts
 * Plumes into a part further back and Leaf, Winged or Rose into the hat part, so one headdress is
 * spread over two depths. Feather is the shape they share: it grows upwards from the origin, and
 * its callers move and turn the canvas to place the root. Plumes and Leaf both ask HidesTie, so
 * that the two halves drop together.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class SuitHats
{
    /// <summary>Leaves lie lower if the hair is tied on their side.</summary>
    bool HidesTie => Suit.Head == SuitHead.Leaf && Look.Hair.Of(HairLayer.Tie).Any(static tie => Curve.Points(tie.Line)[1].X < 0);

    /// <summary>Feathers and leaves that rise behind the hair's front.</summary>
    void Plumes(SKCanvas c)
    {
        var (side, tone) = (Suit.Head == SuitHead.Leaf ? -1 : 1, Suit.Head == SuitHead.Winged ? Panel : Colour);
        if (Suit.Head == SuitHead.Winged)
        {
            foreach (var s in new[] { -1, 1 })
                foreach (var (turn, length) in new[] { (70f, 84f), (46, 118), (22, 146) })
                    c.Move(s * 96, -60, () => Feather(c, tone, length * (s < 0 ? 1.18f : .9f), 20), turn: s * turn);
            return;
        }
        // For low leaves 30 serves twice, as units down and as degrees outwards. The first then
        // stands at 64 + 30 = 94 degrees, just past level, with a length of 130 * .8 = 104, and
        // the root at -96 + 30 = -66 matches the one in Leaf.
        var (low, size) = HidesTie ? (30, .8f) : (0, 1);
        foreach (var (turn, length) in new[] { (64f, 130f), (40, 178), (14, 138) })
            c.Move(side * 82, -96 + low, () => Feather(c, tone, length * size, Suit.Head == SuitHead.Leaf ? 28 : 24), turn: side * (turn + low));
    }

    void Feather(SKCanvas c, Shades tone, float length, float width)
    {
        using var feather = Curve.Closed($"{-width * .5f},8! {-width},{-length * .55f} 2,{-length}! {width},{-length * .6f} {width * .6f},4!");
        Sew(c, feather, tone, Glow, 3);
        c.Trace($"0,4 2,{-length * .5f} 2,{-length * .9f}", Glow, 3);
    }

    void Leaf(SKCanvas c) => c.Move(-88, HidesTie ? -66 : -92, () =>
    {
        foreach (var turn in new[] { -128f, -88 }) c.Move(0, 0, () => Feather(c, Colour with { Base = Colour.Base.Mix(Glow, .3f) }, 62, 20), turn: turn);
        Stud(c, 0, 0, 15);
        c.Facets([new(0, -9), new(8, 0), new(0, 9), new(-8, 0)], Stone.Base, .4f, 1.2f);
    });

    /// <summary>A band that lies close round his head, and presses his hair down.</summary>
    void Winged(SKCanvas c)
    {
        using var shadow = Curve.Closed($"-112,-48! -74,-92 0,-106 74,-92 112,-48! 108,-30 68,-72 0,-87 -68,-72 -108,-30!");
        c.Fill(shadow, Shades.Hair(Look.Hair.Color).Shade.Fade(.8f));
        Sew(c, $"-116,-44! -74,-90 0,-104 74,-90 116,-44! 114,-72 72,-120 0,-134 -72,-120 -114,-72", Panel, Glow, 3);
        // It lies within the wider band and leaves 8 of that as a border above and below: -126 and
        // -112 at the middle, against -134 and -104.
        Sew(c, $"-114,-54! -74,-98 0,-112 74,-98 114,-54! 113,-64 72,-112 0,-126 -72,-112 -113,-64", Cloth);
        foreach (var side in new[] { -1, 1 }) Stud(c, side * 104, -62, 15);
    }

    void Rose(SKCanvas c) => c.Move(84, -98, () =>
    {
        foreach (var turn in new[] { 120f, 200 }) c.Move(0, 0, () => Feather(c, Shades.Of(Tone.Green.Mix(Tone.Night, .3f)), 58, 15), turn: turn);
        for (var ring = 0; ring < 3; ring++)
            for (var i = 0; i < 5 - ring; i++)
                c.Move(0, 0, () =>
                {
                    // The rings hold 5, 4 and 3 petals with r at 44, 30 and 16, so each smaller
                    // ring lies on the one before. The lambda reads ring and i, which a for loop
                    // shares between its rounds, so it needs Move to paint before it returns.
                    var r = 44 - ring * 14;
                    using var petal = Curve.Closed($"0,4 {r * .7f},{-r * .4f} {r * .5f},{-r} {-r * .4f},{-r * 1.05f} {-r * .68f},{-r * .4f}");
                    Sew(c, petal, Stone with { Base = Colour.Base.Mix(Tone.White, ring * .12f) });
                }, turn: i * 360f / (5 - ring) + ring * 30);
        Stud(c, 0, 0, 7);
    });
}
