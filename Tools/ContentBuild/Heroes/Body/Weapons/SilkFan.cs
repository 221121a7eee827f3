/*
 * Paints an open fan whose leaves are one narrow shape turned about the origin. Draw first colours
 * their union as a single piece of silk with the branch across it, then goes leaf by leaf for
 * folds and gold borders, and ends with ribs, handle and pivot. Fold and Rib use the coordinates
 * of an upright leaf, so Draw turns the canvas before calling them, while Branch needs it
 * unturned.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Silk on ribs of black lacquer. A flowering branch is painted across all its folds.</summary>
sealed class SilkFan(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    /// <summary>
    /// Leaves counts those on each side of the middle one: 2 * 3 + 1 = 7, from -51 to 51 degrees. A
    /// leaf is 42 wide at height 140, about 17 degrees seen from the origin, so neighbours just
    /// meet at the hem. Change Pitch only together with the leaf's outline.
    /// </summary>
    const int Leaves = 3, Pitch = 17;

    static readonly Shades _petal = Shades.Of(Tone.Hex("FFE3E6")), _leaf = Shades.Of(Tone.Hex("F2B84A")), _lacquer = Shades.Of(Tone.Hex("3A1838"));

    public void Draw(SKCanvas c)
    {
        using var leaf = Curve.Closed($"-3,8! 3,8! 21,140! 0,152 -21,140!");
        using var silk = Enumerable.Range(-Leaves, 2 * Leaves + 1).Select(i => leaf.Moved(SKMatrix.CreateRotationDegrees(i * Pitch))).United();
        c.Rim(silk, Colour.Line, 2.4f);
        c.Fill(silk, Colour.Base);
        c.Inside(silk, () =>
        {
            c.Wash(SKBlendMode.SrcOver, default(SKPoint), 154, Colour.Shade, Colour.Shade, Colour.Base, Tone.Hex("F2506A"));
            // the ribs go on to the hem, thin under the silk
            for (var i = -Leaves; i <= Leaves; i++) c.Move(0, 0, () => c.Stroke($"0,60 0,100 0,140", 4, _lacquer.Base, end: .6f), turn: i * Pitch);
            Branch(c);
        });
        for (var i = -Leaves; i <= Leaves; i++)
            c.Move(0, 0, () => c.Inside(leaf, () =>
            {
                Fold(c);
                using var hem = Curve.Closed($"-21,133! 0,145 21,133! 21,154! -21,154!");
                c.Fill(hem, Metal.Base);
                if (Math.Abs(i) < Leaves) return;
                // A positive turn carries a leaf towards negative x: at i = 3, 51 degrees take (0,
                // 140) to about (-109, 88). Its free edge is then the one at negative x, hence the
                // minus.
                var outer = -Math.Sign(i);
                using var side = Curve.Poly(outer * 24, 146, outer * 14.5f, 134, outer * 4, 56, outer * 6, 30);
                c.Fill(side, Metal.Base);
            }), turn: i * Pitch);
        // The ribs need a pass of their own: leaves overlap near the origin, so the next leaf's
        // fold would cover a rib drawn along with its leaf.
        for (var i = -Leaves; i <= Leaves; i++) c.Move(0, 0, () => Rib(c), turn: i * Pitch);
        // closed, the outer ribs go on below the fist
        c.Part($"-8,8! 8,8! 7,-38! -7,-38!", _lacquer, .5f);
        using var pivot = Geo.Disc(0, -38, 10);
        Forge(c, pivot);
    }

    /// <summary>One half of each leaf turns from the light, and the next one throws its shadow into the valley.</summary>
    void Fold(SKCanvas c)
    {
        using var away = Curve.Poly(0, 8, 4, 8, 24, 160, 0, 160);
        c.Shade(away, _petal);
        using var valley = Curve.Poly(2, 8, 4, 8, 24, 160, 17, 160);
        c.Fill(valley, Colour.Line.Fade(.3f));
        c.Stroke($"-1,50 -1,100 -1,146", 1.6f, Tone.White.Fade(.7f), end: .6f);
    }

    static void Rib(SKCanvas c)
    {
        c.Part($"-3,4! 3,4! 4,66! 0,76! -4,66!", _lacquer, 0);
        c.Stroke($"-1.4,14 -1.6,40 -1.8,64", 1.8f, Tone.Hex("F0A0B8"), end: .4f);
    }

    static void Branch(SKCanvas c)
    {
        c.Stroke($"-118,52 -86,86 -40,100 6,112 52,98 100,82", 6, _lacquer.Base, .2f, .3f);
        c.Stroke($"-40,100 -30,122 -12,134", 3.4f, _lacquer.Base, .2f, .3f);
        c.Stroke($"52,98 66,112 72,126", 3.4f, _lacquer.Base, .2f, .3f);
        foreach (var (x, y, turn) in new[] { (-104f, 78f, 20f), (-58, 80, 160), (-22, 88, 190), (24, 92, 170), (34, 126, -20), (92, 66, 150), (104, 96, -50) })
            c.Move(x, y, () => c.Part($"0,-4! 8,8 0,24! -8,8", _leaf, .4f), turn: turn);
        foreach (var (x, y, size, turn) in new[] { (-80f, 96f, 1.1f, 0f), (2, 114, 1.3f, 20), (78, 94, 1.1f, 50), (-36, 126, .6f, 30), (54, 68, .6f, 10) })
            c.Move(x, y, () => Blossom(c), size, turn);
    }

    /// <summary>A camellia, as it is painted on the silk.</summary>
    public static void Blossom(SKCanvas c)
    {
        // Five turns of 72 degrees close the circle. All petals start at the centre, so the heart
        // has to come last to cover the point where they meet.
        for (var i = 0; i < 5; i++)
            c.Move(0, 0, () =>
            {
                using var petal = Curve.Closed($"0,0! 11,8 10,20 2,22! 0,19! -2,22! -10,20 -11,8");
                c.Line(petal, Tone.Hex("B82E56"), 1.6f);
                c.Fill(petal, default, new SKPoint(0, 20), Tone.Hex("FF8EA6"), _petal.Base, Tone.White);
            }, turn: i * 72);
        using var heart = Geo.Disc(0, 0, 4.4f);
        c.Fill(heart, _leaf.Base);
    }
}
