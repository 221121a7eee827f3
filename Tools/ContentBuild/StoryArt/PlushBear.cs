/*
 * Paints a sitting plush bear at one fixed place of the picture. Draw moves, shrinks and tilts the
 * canvas, Sitting paints the body around a point on the ground between the feet, and Head moves
 * once more to paint the head around its own middle. Both go from back to front, so the order of
 * the calls is what hides the joints.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>A child's own bear of cloth, which has come along to hear how the book about it ends.</summary>
static class PlushBear
{
    static readonly Shades _fur = Shades.Of(Tone.Hex("E09A54")), _pale = Shades.Of(Tone.Hex("FFE2B4")), _patch = Shades.Of(Tone.Hex("5AA8D8"));
    static readonly SKColor _dark = Tone.Hex("4A2438");

    public static void Draw(SKCanvas c) => c.Move(1204, 690, () => Sitting(c), .82f, -5);

    static void Sitting(SKCanvas c)
    {
        c.Layer(SKBlendMode.Multiply, () => c.Spot(14, 6, 104, 22, Tone.Hex("8A4A68"), .45f));
        c.Part($"-46,-92! -60,-50 -50,-10 -20,2 24,2 52,-10 62,-50 46,-92!", _fur, .8f);
        using var belly = Curve.Oval(-6, -40, 32, 32);
        c.Fill(belly, _pale.Light, _pale.Base);
        // The arms are mirrored by side, but each foot has its own place, -66 and 62.
        foreach (var (side, paw) in new[] { (-1, -66), (1, 62) })
        {
            c.Part($"{side * 40},-92 {side * 62},-84 {side * 78},-58 {side * 74},-40 {side * 58},-38 {side * 46},-58", _fur, .5f);
            using var foot = Curve.Oval(paw, -8, 27, 25);
            using var sole = Curve.Oval(paw - 3, -6, 15, 14);
            c.Part(foot, _fur, 2.2f, .6f);
            c.Fill(sole, _pale.Base);
        }
        Head(c);
    }

    static void Head(SKCanvas c) => c.Move(-4, -136, () =>
    {
        // The ears come before the head, which covers their lower ends. The face is off the
        // middle, with the eyes centred on -13, so the bear looks to the left.
        foreach (var ear in new[] { -46, 50 })
        {
            using var outer = Curve.Oval(ear, -42, 22, 22);
            using var inner = Curve.Oval(ear - 2, -39, 12, 12);
            c.Part(outer, _fur, 2.2f, .6f);
            c.Fill(inner, _pale.Shade);
        }
        using var head = Curve.Closed("0,-58 42,-48 64,-12 58,24 30,46 -4,50 -40,44 -62,20 -62,-14 -40,-48");
        c.Part(head, _fur, 2.2f, 1);
        c.Part($"26,-54! 52,-36! 38,-14! 14,-32!", _patch, .3f);
        // Stitches near the edges of the patch; they must move along with it.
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
            c.Spot(x - 2.5f, -7, 3, 3, Tone.White, .7f);
        }
    });
}
