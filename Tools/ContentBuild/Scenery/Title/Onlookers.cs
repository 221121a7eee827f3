/*
 * Paints a row of figures on the caller's canvas. The public Paint sets up the canvas for each
 * entry of All, so that the private one can work in a shared grid, where the outlines fit together
 * whoever wears them. That one lays the parts from legs to hair, and Shape fills each outline and
 * adds its light edge. The order matters: the jacket hides the shoulder joints, and long hair
 * falls over the jacket.
 */
using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Title;

/// <summary>Five heroes on a roof, seen from behind: dark shapes with a warm rim towards the sun.</summary>
static class Onlookers
{
    /// <summary>
    /// Pose of the arm on the right of the grid; the left one hangs down in each figure.
    /// </summary>
    enum Arm { Down, Up, Hip }

    sealed record Onlooker(float X, float Height, string Hair, SKColor HairColor, SKColor Coat, Attr Colour, bool Skirt, Arm Arm, float Lean);

    static readonly SKColor Rim = Tone.Hex("FFC98C");

    // outlines on a grid 200 wide: crown at y 20, shoulders 180, feet 664
    const string Jacket = "M84 176 C60 183 44 192 40 214 L34 352 Q100 374 166 352 L160 214 C156 192 140 183 116 176 Q100 186 84 176Z";
    const string ArmDown = "M48 194 C26 204 16 250 9 300 C4 336 6 360 10 384 L32 386 C36 352 42 320 56 290Z";
    const string ArmUp = "M138 186 C168 190 190 150 206 96 L230 104 C222 168 202 232 158 256Z";
    const string ArmHip = "M136 188 C166 196 192 238 202 274 C204 288 198 300 188 307 L160 328 L148 306 L168 278 C156 258 146 238 140 220Z";
    const string Legs = "M62 420 L98 424 L95 540 L91 636 L93 664 L56 664 L67 630 L62 540Z M102 424 L138 420 L142 540 L138 630 L150 664 L112 664 L111 636 L105 540Z";
    const string Trousers = "M56 340 L144 340 L146 520 L142 640 L152 664 L110 664 L103 470 L97 470 L90 664 L48 664 L60 640 L54 520Z";
    const string Skirt = "M66 336 L134 336 L170 446 L140 452 L124 446 L100 454 L76 446 L60 452 L30 446Z";
    const string Head = "M50 110 C52 150 76 168 100 170 C124 168 148 150 150 110Z";

    const string Spikes = "M96 20 C92 9 80 4 66 8 C72 12 75 16 76 21 C60 15 42 20 31 35 C39 36 44 38 47 42 C33 48 24 62 22 80 C29 76 35 75 40 76 C31 89 28 106 33 124 C38 118 42 116 46 115 C45 128 47 140 52 152 C58 147 62 142 65 137 L135 137 C138 142 142 147 148 152 C153 140 155 128 154 115 C158 116 162 118 167 124 C172 106 169 89 160 76 C165 75 171 76 178 80 C176 62 167 48 153 42 C156 38 161 36 169 35 C158 20 140 15 124 21 C125 15 128 10 134 5 C118 2 103 9 96 20Z";
    const string Wild = "M98 18 C86 4 66 6 54 16 L62 22 C40 26 26 44 24 66 L34 62 C20 84 20 110 26 134 L36 122 C32 146 34 168 42 190 L54 168 C56 184 62 198 70 208 L80 184 L96 206 L110 186 L128 210 L138 176 C144 186 150 192 160 198 C166 170 170 148 166 124 L178 138 C182 108 180 84 166 62 L178 64 C174 44 160 28 140 22 L148 12 C130 4 112 6 98 18Z";
    const string Long = "M100 20 C58 17 34 48 36 92 C38 150 32 230 26 318 C36 326 48 322 56 328 C70 318 82 332 100 330 C118 332 130 318 144 328 C152 322 164 326 174 318 C168 230 162 150 164 92 C166 48 142 17 100 20Z";
    const string Neat = "M100 20 C60 17 36 44 38 84 C36 104 41 124 50 140 C54 136 57 133 59 129 C60 136 62 141 66 146 L134 146 C138 141 140 136 141 129 C143 133 146 136 150 140 C159 124 164 104 162 84 C164 44 140 17 100 20Z";
    const string Cut = "M100 20 C58 17 36 48 38 92 C40 170 38 260 34 364 L166 364 C162 260 160 170 162 92 C164 48 142 17 100 20Z";

    static readonly Onlooker[] All =
    [
        new(404, 250, Neat, Tone.Hex("DCE2F6"), Tone.Hex("F4F6FF"), Attr.Blue, false, Arm.Down, 0),
        new(530, 236, Wild, Tone.Hex("FF4D5E"), Tone.Hex("FFF6EA"), Attr.Red, true, Arm.Hip, 2),
        new(664, 258, Spikes, Tone.Hex("FF8A3C"), Tone.Hex("3A4A94"), Attr.Yellow, false, Arm.Up, -1),
        new(802, 240, Long, Tone.Hex("A9D4F6"), Tone.Hex("FFFFFF"), Attr.Green, true, Arm.Down, 1),
        new(926, 234, Cut, Tone.Hex("5B54C0"), Tone.Hex("C9B6F2"), Attr.Blue, true, Arm.Down, -2),
    ];

    /// <param name="feet">height at which they stand</param>
    public static void Paint(SKCanvas c, float feet)
    {
        // The grid figure measures 644 from crown to feet, so dividing by 640 brings it close to
        // its Height: 250 gives a scale of 0.39.
        foreach (var one in All)
            c.Move(one.X, feet, () =>
            {
                // Canvas calls reach the points in reverse: the grid's (100, 664) goes to the
                // origin first, then comes the mirror, then the lean. Both therefore turn about
                // the feet, and the mirror does not reverse the lean.
                c.RotateDegrees(one.Lean);
                // Shape puts the light on the right of the grid. Turning the figures right of 667
                // moves it to their left, so the light faces the middle from both sides.
                if (one.X > 667) c.Scale(-1, 1);
                c.Translate(-100, -664);
                Paint(c, one);
            }, one.Height / 640);
    }

    static void Paint(SKCanvas c, Onlooker one)
    {
        var coat = one.Coat.Mix(Tone.Night, .78f);
        Shape(c, one.Skirt ? Legs : Trousers, Tone.Night.Mix(Tone.Ink, .3f));
        if (one.Skirt) Shape(c, Skirt, Tone.Dusk.Mix(Tone.Night, .4f));
        Shape(c, ArmDown, coat);
        switch (one.Arm)
        {
            case Arm.Up:
                // The hand goes first, in the rim colour throughout, so that the sleeve overlaps
                // its edge.
                using (var hand = Disc(220, 92, 13)) c.Fill(hand, Rim);
                Shape(c, ArmUp, coat);
                break;
            case Arm.Hip:
                Shape(c, ArmHip, coat);
                break;
            default:
                c.Save();
                // Together with the scale this maps x to 200 - x, a mirror about the grid's middle
                // line at 100, so one outline serves for both arms.
                c.Translate(200, 0);
                c.Scale(-1, 1);
                Shape(c, ArmDown, coat, mirrored: true);
                c.Restore();
                break;
        }
        Shape(c, Jacket, coat);
        using var jacket = Svg(Jacket);
        c.Inside(jacket, () =>
        {
            using var hem = Geo.Round(Box(0, 334, 200, 6), 0);
            c.Fill(hem, one.Colour.Color().Mix(Tone.Night, .3f));
            c.Facets([P(100, 226), P(118, 250), P(100, 296), P(82, 250)], one.Colour.Color().Mix(Tone.Night, .2f), .4f, 1);
        });
        Shape(c, "M88 140 H112 V184 H88Z", Tone.Hex("B98A94").Mix(Tone.Night, .5f));
        var hair = one.HairColor.Mix(Tone.Night, .66f);
        // Seen from behind, the head shows no face, hence the hair's colour for both shapes.
        Shape(c, Head, hair);
        Shape(c, one.Hair, hair);
    }

    /// <summary>A part with its rim light: the stretch that its own copy, moved away from the sun, leaves free.</summary>
    static void Shape(SKCanvas c, string outline, SKColor color, bool mirrored = false)
    {
        using var p = Svg(outline);
        c.Fill(p, color);
        using var b = new SKPathBuilder();
        // The copy goes 7 left and 4 down, so what remains lies on the right and upper edges.
        // Within the mirrored arm left and right are swapped, and +7 there keeps the light on the
        // same side as on the other parts.
        b.AddPath(p, mirrored ? 7 : -7, 4);
        using var moved = b.Detach();
        using var rim = p.Op(moved, SKPathOp.Difference);
        // Op gives null if the operation fails; the part then keeps its fill and goes without a
        // rim.
        if (rim != null) c.Fill(rim, Rim);
    }
}
