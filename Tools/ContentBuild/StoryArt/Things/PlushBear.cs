/*
 * Paints a sitting toy bear from the back to the front: shadow, body, belly, arms and feet, then
 * the head. Plush covers a piece with fur and Sewn puts stitches along an outline; Sitting and
 * Head build the shapes and hand them over. Draw only places, shrinks and tilts the whole, so the
 * numbers below it are in the bear's own measure.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>A child's own bear of cloth, which has come along to hear how the book about it ends.</summary>
static class PlushBear
{
    static readonly Shades _fur = Shades.Of(Tone.Hex("F0AC62")), _pale = Shades.Of(Tone.Hex("FFE2B4")), _patch = Shades.Of(Tone.Hex("5AA8D8"));
    static readonly SKColor _dark = Tone.Hex("4A2438");

    public static void Draw(SKCanvas c) => c.Move(1204, 690, () => Sitting(c), .82f, -5);

    static void Sitting(SKCanvas c)
    {
        // the reading lamp stands low, and far to the left
        using var thrown = Curve.Closed("-60,4 -20,-12 60,-24 150,-34 206,-26 214,-8 160,8 60,18 -30,18");
        c.Layer(SKBlendMode.Multiply, () => c.Fill(thrown, Tone.Hex("8A4068"), Tone.Hex("A85C74")), 3);
        c.Ground(6, 6, 92, 18, Tone.Hex("6A3458"), .45f);
        using var body = Curve.Closed("-46,-92! -60,-50 -50,-10 -20,2 24,2 52,-10 62,-50 46,-92!");
        Plush(c, body);
        using var belly = Curve.Oval(-6, -40, 32, 32);
        c.Fill(belly, _pale.Light, _pale.Base);
        Sewn(c, belly);
        // The body is nearly symmetrical, so side mirrors the arm, while the feet have their own
        // middles. Arm before foot lets the foot lie over the arm where they meet.
        foreach (var (side, paw) in new[] { (-1, -66), (1, 62) })
        {
            // Invariant keeps the signs of the numbers the same whatever the culture of the
            // machine that builds.
            using var arm = Curve.Closed(FormattableString.Invariant(
                $"{side * 40},-92 {side * 62},-84 {side * 78},-58 {side * 74},-40 {side * 58},-38 {side * 46},-58"));
            c.Throw(arm, 2, 5);
            Plush(c, arm);
            using var foot = Curve.Oval(paw, -8, 27, 25);
            using var sole = Curve.Oval(paw - 3, -6, 15, 14);
            c.Throw(foot, 2, 4);
            Plush(c, foot);
            c.Fill(sole, _pale.Light, _pale.Shade);
            Sewn(c, sole);
        }
        // The head reaches down to 50 - 136 = -86 and so covers the cut top of the body at -92.
        Head(c);
    }

    /// <summary>Short pile, which is bright where it bends towards the lamp.</summary>
    static void Plush(SKCanvas c, SKPath piece)
    {
        // The fixed seed gives the same hairs at each build, so the picture does not change by
        // itself.
        var (box, dice) = (piece.Bounds, new Random(7));
        c.Part(piece, _fur, 2.2f, .6f);
        c.Inside(piece, () =>
        {
            c.Layer(SKBlendMode.Multiply, () => c.Line(piece, _fur.Shade.Fade(.45f), 12), 4);
            c.Spot(box.MidX - box.Width * .2f, box.MidY - box.Height * .22f, box.Width * .36f, box.Height * .3f, _fur.Light.Fade(.6f), .1f);
            // One hair for each 16 square pixels of the box: an ear of 44 by 44 gets 121. Those
            // that fall outside the piece are clipped. Two of three are light and the third is
            // dark.
            for (var i = 0; i < box.Width * box.Height / 16; i++)
            {
                var (x, y) = (box.Left + box.Width * dice.NextSingle(), box.Top + box.Height * dice.NextSingle());
                c.Stroke($"{x},{y} {x + dice.Next(-2, 3)},{y + 6}", 1.5f, i % 3 > 0 ? _fur.Light.Fade(.5f) : _fur.Shade.Fade(.55f), .3f, .2f);
            }
        });
    }

    static void Sewn(SKCanvas c, SKPath piece) => c.Sew(piece, _fur.Line.Fade(.8f), 1.8f, 4, 3);

    static void Head(SKCanvas c) => c.Move(-4, -136, () =>
    {
        // The ears are painted before the head, which hides their lower parts.
        foreach (var ear in new[] { -46, 50 })
        {
            using var outer = Curve.Oval(ear, -42, 22, 22);
            using var inner = Curve.Oval(ear - 2, -39, 12, 12);
            Plush(c, outer);
            c.Fill(inner, _pale.Shade);
        }
        using var head = Curve.Closed("0,-58 42,-48 64,-12 58,24 30,46 -4,50 -40,44 -62,20 -62,-14 -40,-48");
        c.Throw(head, 2, 6);
        Plush(c, head);
        c.Trace($"-12,-56 -17,-30 -19,0", _fur.Line.Fade(.6f), 2);
        c.Part($"26,-54! 52,-36! 38,-14! 14,-32!", _patch, .3f);
        foreach (var (x, y) in new[] { (21, -45), (47, -27), (43, -37), (19, -25), (29, -19) })
            c.Stroke($"{x - 4},{y - 4} {x + 4},{y + 4}", 2.4f, Tone.White, .5f, .7f);
        using var muzzle = Curve.Oval(-16, 20, 29, 22);
        using var nose = Curve.Oval(-20, 9, 9, 6.5f);
        c.Fill(muzzle, _pale.Light, _pale.Base);
        c.Fill(nose, _dark);
        c.Trace($"-19,14 -18,22", _dark, 2.6f);
        c.Trace($"-29,22 -24,28 -18,22 -11,28 -5,21", _dark, 2.6f);
        foreach (var x in new[] { -42, 16 })
        {
            using var button = Curve.Oval(x, -4, 7.5f, 8.5f);
            c.Fill(button, _dark);
            // The gleam sits left of the middle and above it, on the side of the lamp.
            c.Spot(x - 2.5f, -7, 3, 3, Tone.White, .7f);
        }
    });
}
