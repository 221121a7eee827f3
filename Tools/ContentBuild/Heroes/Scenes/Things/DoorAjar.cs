/*
 * Paints a door leaf seen at a slant, with lamplight falling out to the left of its edge. The
 * light comes first and the leaf covers its border at 0; panels, number plate and knob are then
 * laid on the leaf. Slanted lines do the perspective: heights grow towards the right, where the
 * door is nearer, so anything new on the leaf has to follow them.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A painted door beside us that is ajar: its edge, and the light that comes out there, lie on 0.</summary>
static class DoorAjar
{
    static readonly SKColor _light = Tone.Hex("FFD070"), _enamel = Tone.Hex("2A4AA8");

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var paint = Shades.Of(layer.Or(Tone.Hex("4A74C4")));
        // Strongest at the edge and gone at -210, before the shape itself ends at -230 below, so
        // that no border shows on the floor.
        c.Layer(SKBlendMode.Screen, () => c.Fill(Curve.Poly(0, -500, -150, -500, -230, 600, 0, 600), new SKPoint(0, 0), new SKPoint(-210, 0),
            _light.Fade(.7f), _light.Fade(0)), 10);
        // The open slit itself. It reaches 3 under the leaf, so no gap can show between them.
        c.Fill(Curve.Poly(-9, -500, 3, -500, 3, 600, -9, 600), Tone.Hex("FFF6D0"));
        // The far edge is 1060 high and the near one 1440, which makes the leaf come towards us.
        using var leaf = Curve.Closed("0,-460! 300,-640! 300,800! 0,600!");
        c.Rim(leaf, paint.Line, 2.4f);
        c.Fill(leaf, new SKPoint(0, -400), new SKPoint(170, 500), paint.Base.Mix(paint.Light, .25f), paint.Base, paint.Shade);
        c.Upright(leaf, paint.Shade.Mix(Tone.White, .35f), 5);
        // many hands have rubbed the edge down to the wood
        c.Trace($"3,-460! 3,600!", Tone.Hex("F0C890"), 5);
        // Both come before the number, whose plate lies across the upper panel.
        Panel(c, paint, -330, -40);
        Panel(c, paint, 60, 420);
        Number(c);
        Knob(c);
    }

    /// <summary>Sunk into the leaf behind a moulding, which is lit below and dark above.</summary>
    static void Panel(SKCanvas c, Shades paint, float top, float foot)
    {
        // Two outlines from one recipe: the moulding, and the panel 15 further in at the left, top
        // and foot. They share the right side at 280.
        using var moulding = Sunk(0);
        using var panel = Sunk(15);
        // Dark at the top and light at the foot, the reverse of something raised; this is what
        // makes it look sunk.
        c.Fill(moulding, new SKPoint(0, top), new SKPoint(0, foot), paint.Shade.Mix(paint.Line, .35f), paint.Shade, paint.Base.Mix(paint.Light, .4f));
        c.Line(moulding, paint.Line.Fade(.6f), 2);
        c.Fill(panel, new SKPoint(44, top), new SKPoint(200, foot), paint.Base.Mix(paint.Shade, .3f), paint.Base.Mix(paint.Light, .15f));
        c.Upright(panel, paint.Shade.Mix(Tone.White, .35f), (int)top);
        // A broad line along the panel's own outline, of which Inside keeps the part that falls
        // within; it serves as the soft shade of the moulding.
        c.Inside(panel, () => c.Layer(SKBlendMode.Multiply, () => c.Move(-6, -8, () => c.Line(panel, Tone.Hex("5A5AA8"), 22)), 5));
        c.Line(panel, paint.Line.Fade(.75f), 2);
        c.Crescent(moulding, new(-2.4f, -2.4f), paint.Light.Fade(.7f));

        // Heights on the right are multiplied by 1.1, so lines above 0 rise and those below it
        // sink: a top of -330 becomes -363, a foot of 420 becomes 462. Level 0 is thus the height
        // of the eye.
        SKPath Sunk(float deep) =>
            Curve.Closed($"{44 + deep},{top + deep}! 280,{top * 1.1f + deep}! 280,{foot * 1.1f - deep}! {44 + deep},{foot - deep}!");
    }

    /// <summary>White enamel on iron, fixed with four screws.</summary>
    static void Number(SKCanvas c)
    {
        // Higher on the right than on the left, 96 against 89, in keeping with the leaf.
        using var plate = Curve.Closed("20,-252! 128,-262! 128,-166! 20,-163!");
        using var border = Curve.Closed("27,-244! 121,-253! 121,-174! 27,-171!");
        c.Throw(plate, 4, 9, Tone.Hex("3A3A80"), 4);
        c.Part(plate, Shades.Of(Tone.Paper), 2.4f, .4f);
        c.Line(border, _enamel, 4);
        c.Text("9", 71, -209, TextStyle.Title.At(66), _enamel, Align.Center);
        // Comes after the figure, so the gleam passes over it as over enamel.
        c.Inside(plate, () => c.Fill(Curve.Poly(20, -190, 92, -262, 112, -262, 20, -168), Tone.White.Fade(.55f)));
        // These are the corners of the border above, written out again; move both together. The
        // rust is painted first and shows around the screw.
        foreach (var (x, y) in new[] { (27, -244), (121, -253), (27, -171), (121, -174) })
        {
            c.Spot(x, y + 2, 8, 9, Tone.Hex("B8683E").Fade(.7f), .3f);
            using var screw = Geo.Disc(x, y, 4.4f);
            c.Part(screw, Shades.Brass, 1, .2f);
            c.Trace($"{x - 3},{y - 2}! {x + 3},{y + 2}!", Shades.Brass.Line, 1.2f);
        }
    }

    static void Knob(SKCanvas c)
    {
        // Ends at 41, just short of the panels, which begin at 44.
        using var plate = Geo.Round(new(9, 300, 41, 420), 13);
        c.Throw(plate, 4, 7, Tone.Hex("3A3A80"), 4);
        c.Metal(plate, Shades.Brass);
        c.Line(plate, Shades.Brass.Line, 1.6f);
        c.Spot(25, 392, 5, 5, Tone.Night, .9f);
        c.Part($"23,392! 27,392! 29,406! 21,406!", Shades.Of(Tone.Night), 0);
        // The knob's shadow, 10 lower and a little to the right, since the knob stands out from
        // the plate.
        c.Spot(31, 350, 24, 26, Tone.Hex("5A3020").Fade(.6f), .4f);
        using var knob = Curve.Oval(25, 340, 18, 21);
        c.Part(knob, Shades.Brass, 2.2f, .6f);
        c.Inside(knob, () =>
        {
            c.Spot(20, 331, 12, 13, Tone.Hex("FFF0B0"), .3f);
            c.Stroke($"13,352 25,358 38,350", 5, Tone.Hex("FFC070"), .5f, .2f);
        });
        c.Spot(19, 329, 4, 5, Tone.White, .6f);
    }
}
