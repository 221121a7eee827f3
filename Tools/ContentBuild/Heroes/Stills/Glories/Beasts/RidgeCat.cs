/*
 * Paints a cat seen from the front: tail, body, forelegs and head, each over the one before. Body
 * and head get a bright crescent along their outline, which sets the dark fur off from a dark sky.
 * Collar, nose, whiskers and eyes follow on top, the paired ones mirrored by a side of -1 or 1.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A black cat that sits on a ridge and looks at us, a hundred units high. Lightning draws its back.</summary>
static class RidgeCat
{
    static readonly Shades _fur = new(Tone.Hex("2E2A66"), Tone.Hex("17143C"), Tone.Hex("8AA4FF"), Tone.Hex("0C0A26"));
    static readonly SKColor _flash = Tone.Hex("DCE8FF"), _eye = Tone.Hex("FFD83A"), _collar = Tone.Hex("F0A82A");

    public static void Draw(SKCanvas c)
    {
        c.Part($"24,-10 44,-16 58,-8 66,-26 76,-30! 80,-14 68,4 44,8 24,4", _fur, .3f);
        using (var body = Curve.Closed($"-24,2! -32,-14 -26,-40 -14,-58 14,-58 28,-38 36,-12 26,2!"))
        {
            c.Part(body, _fur, 2.4f, .8f);
            c.Crescent(body, new(-5, 3), _flash.Fade(.9f));
        }
        foreach (var x in new[] { -9, 9 }) c.Part($"{x - 8},2! {x - 7},-24 {x + 6},-24 {x + 8},2!", _fur, .25f);
        using (var head = Curve.Closed($"-27,-66 -30,-78! -29,-102! -13,-92! 12,-92! 28,-103! 30,-78! 27,-64 12,-53 -12,-53"))
        {
            c.Part(head, _fur, 2.4f, .6f);
            c.Crescent(head, new(-4, 4), _flash.Fade(.9f));
        }
        c.Stroke($"-15,-52 0,-47 16,-52", 5, _collar, .5f, .6f);
        c.Spot(0, -65, 3.4f, 2.4f, Tone.Hex("E88AB0"), .8f);
        foreach (var side in new[] { -1, 1 })
        {
            // The outer end is at twice the height plus 66: -66 stays at -66, while -61 ends at
            // -56, so the lower whisker droops.
            foreach (var up in new[] { -66, -61 }) c.Stroke($"{side * 14},{up + 1} {side * 28},{up} {side * 42},{up * 2 + 66}", 1.6f, _flash.Fade(.8f), .3f);
            // The glow spills onto the fur, and must come before the eye and its slit to leave
            // them crisp.
            c.Glow(side * 12, -74, 20, _eye.Fade(.5f));
            using var eye = Curve.Closed($"{side * 4},-71! {side * 9},-80 {side * 20},-80! {side * 19},-70 {side * 10},-67");
            c.Fill(eye, _eye);
            c.Trace($"{side * 12},-78! {side * 12},-70!", _fur.Line, 3.4f);
        }
    }
}
