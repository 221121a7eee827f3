/*
 * Paints a dial telephone with the handset lying on its left. The order hides the joints: the cord
 * goes first, the handset covers its one end and the body the other, and the body also covers the
 * feet of the cradle. The dial lies on the finished body. Enamel colour comes from the layer and
 * is handed to each part, while brass, horn and silver stay as they are.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>An old telephone that stands on 0; somebody has laid its handset beside it.</summary>
static class DialTelephone
{
    static readonly Shades _horn = Shades.Of(Tone.Hex("FFF0D8"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var enamel = Shades.Of(layer.Or(Tone.Hex("3A3458")));
        c.Layer(SKBlendMode.Multiply, () =>
        {
            c.Spot(-14, 2, 146, 22, Tone.Hex("6A3A5A"), .4f);
            c.Spot(-236, 4, 122, 17, Tone.Hex("6A3A5A"), .4f);
        }, 3);
        Cord(c, enamel);
        Handset(c, enamel);
        // The prongs are mirrored by the sign of side. Their feet reach down to -116, below the
        // body's upper edge at -128, and so vanish behind it.
        foreach (var side in new[] { -1, 1 })
        {
            c.Part($"{side * 30},-122! {side * 34},-152 {side * 42},-152 {side * 46},-134 {side * 58},-134 {side * 62},-156 {side * 72},-154 {side * 66},-116!",
                Shades.Brass, .8f);
            c.Part($"{side * 47 - 5},-142! {side * 47 + 5},-142! {side * 47 + 5},-120! {side * 47 - 5},-120!", _horn, .4f);
        }
        using var body = Curve.Closed("-116,-8! -110,-34 -78,-76 -70,-118 -58,-128 58,-128 70,-118 78,-76 110,-34 116,-8! 106,6 -106,6");
        c.Part(body, enamel, 2.6f, .8f);
        // Highlights and the dark foot are broad strokes near the edge, so they are held inside
        // the body.
        c.Inside(body, () => c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.Stroke($"-98,-30 -72,-70 -62,-114", 9, Tone.White.Fade(.8f), .4f, .1f);
            c.Stroke($"-50,-121 0,-123 50,-121", 6, Tone.White.Fade(.75f), .4f, .2f);
            c.Stroke($"-108,-1 0,1 108,-1", 12, enamel.Line.Fade(.6f), .5f, .5f);
        }, 1));
        Dial(c, enamel);
    }

    static void Dial(SKCanvas c, Shades enamel)
    {
        c.Spot(3, -50, 58, 54, enamel.Line.Fade(.7f), .7f);
        using var plate = Curve.Oval(0, -56, 52, 49);
        using var label = Curve.Oval(0, -56, 19, 18);
        c.Part(plate, Shades.Of(Tone.Silver), 2.2f, .7f);
        // Angles are counted clockwise from the top, 29 degrees apart, from 50 for the first hole
        // to 311 for the last. That leaves a gap of 99 degrees at the top.
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos((i * 29 + 50) * MathF.PI / 180);
            // Slightly flatter than a circle, to keep pace with the plate of 52 by 49.
            var (x, y) = (sin * 36, -56 - cos * 34);
            using var hole = Curve.Oval(x, y, 8.6f, 8.2f);
            c.Fill(hole, _horn.Shade, _horn.Light);
            c.Line(hole, Tone.Hex("4A4470"), 1.8f);
            // Counts 1 to 9 and ends with 0, as the remainder of 10 is 0.
            c.Text($"{(i + 1) % 10}", x, y + .6f, TextStyle.Title.At(11), Tone.Ink, Align.Center);
        }
        c.Part(label, _horn, 1.8f, .5f);
        c.Text("電話", 0, -55.4f, TextStyle.Title.At(14), Tone.Ink, Align.Center);
    }

    static void Handset(SKCanvas c, Shades enamel)
    {
        // The ear and mouth pieces, 75 to either side of the grip's middle at -243. The grip is
        // painted after them and covers their upper ends.
        foreach (var x in new[] { -318, -168 })
        {
            c.Part($"{x - 31},-4! {x - 25},-32 {x + 25},-32 {x + 31},-4! {x + 22},5 {x - 22},5", enamel, .9f);
            c.Trace($"{x - 30},-8 {x},-3 {x + 30},-8", Shades.Brass.Base, 4);
        }
        using var grip = Curve.Closed("-342,-26 -326,-50 -243,-64 -160,-50 -144,-26 -166,-22 -200,-36 -243,-40 -286,-36 -320,-22");
        c.Part(grip, enamel, 2.4f, .9f);
        c.Stroke($"-318,-44 -243,-56 -172,-46", 6, Tone.White.Fade(.8f), .4f, .2f);
    }

    /// <summary>It curls from the mouthpiece to the back of the telephone.</summary>
    static void Cord(SKCanvas c, Shades enamel)
    {
        for (var i = 0; i < 17; i++)
        {
            // Seventeen curls run from -152 to about -69, in less than one full wave, between -1
            // and -19 in height.
            var (x, y) = (-152 + i * 5.2f, -10 + 9 * MathF.Sin(i * .32f));
            using var curl = Curve.Oval(x, y, 5.4f, 9);
            // Each curl gets its dark and light line before the next one is begun. They are closer
            // together than they are wide, so each lies over the last, like a coil.
            c.Line(curl, enamel.Line, 5);
            c.Line(curl, enamel.Light, 2.4f);
        }
    }
}
