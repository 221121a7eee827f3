/*
 * Draws a songbird from a scene layer, whose words choose its pose and whose colour may replace
 * the blue of its feathers. Songbird paints from back to front: legs, tail, body with head, wing,
 * and last the face. One rotation, chosen at the start, turns both the skull's outline and the
 * canvas for Face, so that beak and eye stay on the head.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Birds that take part in what goes on. They face to the right, stand on 0, 0 and are some 125 high.</summary>
static class BirdPieces
{
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new() { ["songbird"] = Songbird };

    /// <summary>Thick enough for a small bird beside a hero.</summary>
    const float Line = 3.4f;

    /// <summary>It "sings" with its head back, or "bows" to what is before it; if it is "learned" it wears glasses.</summary>
    static void Songbird(SKCanvas c, SceneLayer layer)
    {
        var (feathers, beak) = (Shades.Of(layer.Or(Tone.Hex("8AA8E8"))), Shades.Of(Tone.Hex("FFA82E")));
        // Positive degrees turn clockwise, which lowers the head of a bird that faces right. The
        // pivot lies at the neck, and "bows" wins over "sings" if a layer has both.
        var nod = SKMatrix.CreateRotationDegrees(layer.Has("bows") ? 24 : layer.Has("sings") ? -20 : 0, 14, -72);
        foreach (var x in new[] { -8, 14 }) c.Cord($"{x},-16! {x - 2},-1! {x + 11},0!", beak, 7, 3.6f);
        Feather(c, $"-40,-48! -84,-46 -118,-28! -80,-26 -40,-28!", feathers.Far);
        Feather(c, $"-40,-56! -86,-64 -124,-50! -84,-40 -40,-36!", feathers);
        using var body = Curve.Closed("""
            -52,-40 -46,-66 -22,-84 10,-96 44,-84 54,-64! 51,-56! 60,-48! 53,-42! 58,-33! 48,-26! 32,-13 4,-8 -26,-12 -40,-20! -40,-26 -54,-28!
            """);
        using var skull = Curve.Closed("-24,-76 -20,-100 -4,-116 -10,-130! 4,-122 8,-136! 18,-122 42,-114 54,-94 50,-72 30,-56 0,-56");
        using var head = skull.Moved(nod);
        // Body and head become one shape, so that a single outline runs round both without a line
        // across the neck. If the union fails, the body alone is used.
        using var whole = body.Op(head, SKPathOp.Union) ?? body;
        c.Part(whole, feathers, Line, 1.2f);
        c.Inside(whole, () =>
        {
            c.Spot(30, -34, 26, 24, Tone.Paper.Fade(.95f), .6f);
            foreach (var (x, y) in new[] { (20, -44), (34, -36), (18, -28), (4, -34) }) c.Trace($"{x - 5},{y} {x},{y + 4} {x + 5},{y}", feathers.Shade, 2.4f);
        });
        // The wing comes after the clipped breast marks, so it covers them where they meet.
        using var wing = Curve.Closed("6,-64 9,-46 -6,-30 -28,-24 -54,-25! -45,-34! -66,-38! -52,-46! -66,-52! -38,-60 -14,-74");
        c.Part(wing, feathers with { Base = feathers.Base.Mix(feathers.Shade, .35f) }, Line, .7f);
        c.Trace($"-45,-34 -28,-36 -14,-42", feathers.Line, 2.2f);
        c.Trace($"-52,-46 -34,-48 -18,-53", feathers.Line, 2.2f);
        c.Save();
        // Face uses the coordinates of the unturned skull, so it needs the same rotation; Restore
        // ends it.
        c.Concat(nod);
        Face(c, layer, beak);
        c.Restore();
    }

    static void Face(SKCanvas c, SceneLayer layer, Shades beak)
    {
        // The lower half of the beak shows only while the bird sings, and goes first so that the
        // upper half overlaps its root.
        if (layer.Has("sings")) Feather(c, $"48,-84! 68,-70! 46,-72!", beak.Far);
        Feather(c, $"48,-98! 62,-96 80,-84! 62,-80 48,-80!", beak);
        c.Spot(20, -78, 9, 6, Tone.Hex("FF9AA8").Fade(.8f), .4f);
        c.Spot(32, -95, 7.5f, 9.5f, Tone.Ink, .92f);
        c.Spot(34.4f, -99, 3, 3.4f, Tone.White, .9f);
        if (!layer.Has("learned")) return;
        // The glass is centred on the eye; its bow starts at x = 14, the left edge of a disc of
        // radius 18 round 32.
        using var glass = Geo.Disc(32, -95, 18);
        c.Fill(glass, Tone.White.Fade(.3f));
        c.Line(glass, Tone.Ink, 4.6f);
        c.Trace($"14,-97! -12,-104!", Tone.Ink, 4.2f);
    }

    static void Feather(SKCanvas c, FormattableString outline, Shades tone)
    {
        using var path = Curve.Closed(outline);
        c.Part(path, tone, Line, .4f);
    }
}
