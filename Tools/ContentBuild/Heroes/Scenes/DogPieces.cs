/*
 * Paints a begging dog as a stack of closed curves, reached through a table with one key. The
 * entry method paints chest, foreleg and head in that order, and each later part hides the open
 * edge of the one before. Within a part the outline is painted first, then its markings are
 * clipped to it, so these may run past the outline. Colours are fixed, and the layer is not read.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A dog down to its forelegs, whose nose is at 0, 0. It takes a finger that points for a hand that is about to throw.</summary>
static class DogPieces
{
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new() { ["dog"] = Begging };

    static readonly Shades _coat = Shades.Of(Tone.Hex("E8924A")), _white = Shades.Of(Tone.Hex("FFE4C8")), _collar = Shades.Of(Tone.Hex("3AA890"));
    static readonly SKColor _dark = Tone.Hex("40203C"), _ear = Tone.Hex("D8707C"), _shade = Tone.Hex("C88CB8");

    static void Begging(SKCanvas c, SceneLayer layer)
    {
        Chest(c);
        Foreleg(c);
        // Only the head is turned, and it turns about 0, where the nose is, so the nose hardly
        // moves when the tilt is changed.
        c.Move(0, 0, () => Head(c), turn: 14);
    }

    /// <summary>It lies on whoever is to throw.</summary>
    static void Foreleg(SKCanvas c)
    {
        using var leg = Curve.Closed("-34,66 -58,62 -82,44 -100,32 -118,34 -126,46 -120,60 -100,68 -84,82 -58,104 -34,108!");
        c.Part(leg, _coat, 2.6f, 1);
        // The sock reaches out to -140 though the paw ends near -126; the clip gives it the paw's
        // edge, and only its ragged right side is its own.
        c.Inside(leg, () =>
        {
            using var sock = Curve.Closed("-140,20! -92,20! -86,34! -94,44! -86,54! -92,66! -86,90! -140,90!");
            c.Fill(sock, _white.Light, _white.Base);
        });
        c.Trace($"-124,44 -116,46 -110,44", _dark, 2.2f);
        c.Trace($"-122,54 -114,56 -107,53", _dark, 2.2f);
    }

    static void Chest(SKCanvas c)
    {
        using var body = Curve.Closed("-44,20! -62,52 -74,100 -76,140! 84,140! 78,90 60,50 46,20!");
        c.Part(body, _coat, 2.6f, 1.2f);
        c.Inside(body, () =>
        {
            using var bib = Curve.Closed("-34,40! -40,70 -36,96! -24,92! -22,120! -6,112! 2,140! 14,112! 30,118! 32,90! 46,92! 44,60 36,40!");
            c.Fill(bib, _white.Base, _white.Shade);
            c.Spot(-6, 50, 66, 26, _shade, .4f, SKBlendMode.Multiply);
        });
        // The collar goes on after the bib and the shadow under the chin, and the tag after the
        // collar, since its disc reaches up to 65 and hangs from there.
        c.Cord($"-50,46 -20,64 20,64 52,44", _collar, 18, 13);
        using var tag = Geo.Disc(6, 74, 9);
        c.Part(tag, Shades.Of(Tone.Gold), 2, .4f);
    }

    static void Head(SKCanvas c)
    {
        // Ears come before the head, whose top at about -50 covers their lower ends.
        foreach (var (outer, inner) in new[]
        {
            ("-56,-20! -66,-62 -58,-92 -50,-94 -30,-76 -10,-46!", "-50,-36! -56,-66 -51,-80 -38,-68 -24,-48!"),
            ("14,-48! 34,-80 54,-96 62,-92 66,-60 54,-18!", "26,-50! 40,-72 54,-80 57,-62 50,-34!"),
        })
        {
            using var ear = Curve.Closed(outer);
            using var hollow = Curve.Closed(inner);
            c.Part(ear, _coat, 2.6f, .6f);
            c.Fill(hollow, _ear, _white.Shade);
        }
        using var head = Curve.Closed("2,-58 36,-50 58,-24 64,2 78,16! 62,22! 68,34! 46,40 22,52 -8,54 -36,44 -58,34! -54,24! -72,18! -62,0 -58,-24 -34,-50");
        c.Part(head, _coat, 2.6f, 1);
        c.Inside(head, () =>
        {
            using var mask = Curve.Closed("-84,14! -60,4 -40,10 -24,16! -14,-4 4,-14 18,-4 28,14! 44,4 62,-2 90,10! 70,70! -70,70!");
            c.Fill(mask, _white.Light, _white.Base);
            foreach (var x in new[] { -26, 32 }) c.Spot(x, -33, 10, 7, _white.Light, .7f);
            // This shades the left side of the face. It has to follow the mask and the brows,
            // because Multiply darkens only what is already there.
            using var far = Curve.Closed("-80,-70! -40,-70! -46,-30 -50,4 -40,30 -14,60! -80,60!");
            c.Layer(SKBlendMode.Multiply, () => c.Fill(far, _shade));
            c.Crescent(head, new(-6, 3), Tone.Hex("FFF0B0").Fade(.8f));
        });
        // Both eyes have their glints shifted the same way, not mirrored, so that they seem lit
        // from one side.
        foreach (var x in new[] { -27, 34 })
        {
            using var eye = Curve.Oval(x, -8, 9, 11);
            c.Fill(eye, _dark);
            c.Spot(x + 3, -13, 4.4f, 4.4f, Tone.White, .8f);
            c.Spot(x - 3, -3, 2, 2, Tone.Hex("FFC890"), .6f);
        }
        using var mouth = Curve.Closed("-16,24! -6,30 6,24! 18,30 28,22! 24,42 8,50 -8,42");
        using var tongue = Curve.Closed("-4,36 8,31 20,36 20,56 10,66 0,58");
        c.Part(mouth, Shades.Of(Tone.Hex("8A2C48")), 2, 0);
        c.Part(tongue, Shades.Of(Tone.Hex("FF7C8C")), 2, .3f);
        c.Stroke($"8,38 9,48 9,56", 2, Tone.Hex("C84868"));
        using var nose = Curve.Closed("-6,2 6,-1 18,2 17,10 6,17 -5,10");
        c.Fill(nose, _dark);
        c.Spot(3, 4, 5, 2.4f, Tone.White.Fade(.8f), .4f);
        // Starts inside the nose, which ends at 17, and stops at the mouth's upper edge at 24, so
        // it joins the two.
        c.Trace($"6,16 6,24", _dark, 2.4f);
    }
}
