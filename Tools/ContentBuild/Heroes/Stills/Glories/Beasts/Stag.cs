/*
 * Paints a stag that fades into the haze towards its feet. Two glows go straight onto the canvas;
 * the animal is then built in a layer of its own, far legs and far antler first, then body, near
 * legs, head and near antler. A last wash tints that layer before it joins the picture. All
 * helpers share one frame, with the ground at zero and up negative.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A stag in the haze of the sun, which lies on its back. It looks to the left, and its back is sixty units high.</summary>
static class Stag
{
    static readonly SKColor _fur = Tone.Hex("E87838"), _lit = Tone.Hex("FFC070"), _dim = Tone.Hex("A0402E"), _cream = Tone.Hex("FFE6B4"),
        _dark = Tone.Hex("3A1E26"), _sun = Tone.Hex("FFFBD8"), _horn = Tone.Hex("8A5638");

    /// <param name="haze">lies over it, the more the nearer to the ground</param>
    public static void Draw(SKCanvas c, SKColor haze)
    {
        c.Glow(-20, -88, 110, haze.Mix(Tone.White, .5f));
        c.Glow(-20, -80, 190, haze.Fade(.8f));
        // The layer holds nothing but the stag, so the wash at its end, which colours only what is
        // already painted, leaves the glows and the background alone.
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            Leg(c, $"-26,-46! -12,-46! -14,-30 -17,-22 -16,-10 -14,0! -20,0! -21,-11 -23,-22 -25,-32", _dim);
            Leg(c, $"20,-50! 40,-50! 42,-36 36,-28 39,-21 35,-10 35,0! 29,0! 30,-11 32,-20 25,-30 18,-38", _dim);
            Antler(c, .8f, _horn.Mix(_dim, .4f));
            Body(c);
            Leg(c, $"-42,-52! -24,-50! -27,-34 -31,-24 -30,-11 -29,0! -36,0! -36,-11 -38,-24 -41,-34", _fur);
            Leg(c, $"26,-56! 48,-54! 50,-38 43,-29 47,-21 43,-10 43,0! 36,0! 37,-11 40,-20 32,-31 24,-40", _fur);
            Head(c);
            Antler(c, -1, _horn);
            // This must stay the last step in the layer, as whatever is drawn after it would stand
            // out clear of the haze.
            c.Wash(SKBlendMode.SrcATop, new SKPoint(0, -150), new SKPoint(0, 0), haze.Fade(.05f), haze.Fade(.1f), haze.Fade(.55f));
        });
    }

    static void Leg(SKCanvas c, FormattableString outline, SKColor fur)
    {
        using var leg = Curve.Closed(outline);
        // The blend runs across the leg's own bounds, so each leg goes from dim on the left to lit
        // on the right wherever it stands.
        c.Fill(leg, new SKPoint(leg.Bounds.Left, 0), new SKPoint(leg.Bounds.Right, 0), fur.Mix(_dim, .5f), fur, fur.Mix(_lit, .5f));
        // The hoof is the dark below -3, fading out up to -9; an outline has to end at zero for it
        // to sit right.
        c.Inside(leg, () => c.Wash(SKBlendMode.SrcOver, new SKPoint(0, -9), new SKPoint(0, -3), _dark.Fade(0), _dark));
    }

    static void Body(SKCanvas c)
    {
        using var body = Curve.Closed($"""
            -41,-46 -47,-58 -48,-72 -50,-84 -40,-98 -31,-90 -25,-74 -15,-66 6,-63 28,-66 44,-62 50,-50 46,-40
            34,-38 16,-35 -6,-32 -28,-34
            """);
        c.Fill(body, new SKPoint(0, -96), new SKPoint(0, -32), _lit, _fur, _fur, _dim);
        c.Inside(body, () =>
        {
            c.Spot(34, -54, 17, 14, _lit.Fade(.55f), .2f);
            c.Spot(-27, -54, 13, 17, _lit.Fade(.4f), .2f);
            c.Spot(4, -36, 22, 8, _dim.Fade(.7f), .2f);
            c.Spot(50, -54, 7, 9, _cream, .6f);
            // the mane of its throat hangs in tufts
            for (var i = 0; i < 12; i++)
            {
                // Three columns six apart, each tuft lower than the last: the fifth, i = 4, starts
                // at -40.8,-68.4. The first column is dim, the others cream.
                var (x, y) = (-48 + i % 3 * 6 + i * .3f, -82 + i * 3.4f);
                c.Stroke($"{x},{y} {x + 1},{y + 6} {x - 2},{y + 12}", 3, (i % 3 == 0 ? _dim : _cream.Mix(_fur, .35f)).Fade(.8f), .3f, 0);
            }
            foreach (var (x, y) in new[] { (-8f, -58f), (2, -55), (12, -59), (20, -54), (-2, -50), (10, -49) }) c.Spot(x, y, 1.9f, 1.5f, _cream.Fade(.9f), .7f);
        });
        c.Stroke($"-33,-93 -26,-75 -15,-67 6,-64 28,-67 44,-63 50,-53", 2.8f, _sun, .3f, .2f);
    }

    static void Head(SKCanvas c)
    {
        Ear(c, $"-44,-99 -36,-108 -24,-109 -30,-99 -39,-94");
        using (var head = Curve.Closed($"-40,-86 -48,-80 -58,-77 -68,-74 -75,-76 -76,-82 -67,-88 -59,-97 -50,-103 -41,-101 -36,-93"))
        {
            c.Fill(head, new SKPoint(-50, -104), new SKPoint(-56, -74), _lit, _fur, _fur.Mix(_dim, .5f));
            c.Inside(head, () =>
            {
                c.Spot(-71, -77, 8, 4, _cream, .5f);
                // The nose sits on the edge of the muzzle, and the clip keeps its outer half from
                // sticking out.
                c.Spot(-76, -81, 4, 3.6f, _dark, .8f);
            });
        }
        c.Stroke($"-74,-83 -66,-89 -58,-98 -50,-103", 1.8f, _sun, .2f, .2f);
        c.Spot(-56, -91, 4.2f, 3.8f, _cream, .7f);
        c.Spot(-56, -91, 2.9f, 3.1f, _dark, .9f);
        c.Spot(-55.2f, -92.2f, 1, 1, Tone.White, .9f);
    }

    static void Ear(SKCanvas c, FormattableString outline)
    {
        using var ear = Curve.Closed(outline);
        c.Fill(ear, _lit, _dim);
        c.Line(ear, _sun.Fade(.8f), 1);
    }

    /// <param name="side">-1 is the near one</param>
    static void Antler(SKCanvas c, float side, SKColor horn) => c.Move(-47, -101, () =>
    {
        // The near antler, -1, keeps its shape; .8 mirrors and narrows the far one. The point
        // -14,-34 thus lands at -61,-135 or at -35.8,-135.
        c.Scale(-side, 1);
        // The array type is spelled out because interpolated strings would otherwise become plain
        // strings.
        foreach (var way in new FormattableString[] { $"0,0 -13,-16 -14,-34 -4,-52", $"-9,-11 -20,-14 -27,-23", $"-14,-26 -24,-32 -28,-43",
            $"-12,-40 -18,-48 -18,-58" })
        {
            c.Stroke(way, 5.4f, horn, 0, .15f);
            c.Stroke(way, 2, _sun.Fade(.85f), 0, .15f);
        }
    });
}
