/*
 * Draws cats, birds and walkers from fixed paths around (0, 0), the ground under them, with y
 * negative upwards. Each public method wraps its strokes in Stage.Move, which places, scales or
 * mirrors the whole figure. Later shapes cover earlier ones, so the order of calls decides what
 * lies in front. Passer puts a person together from legs or a bicycle, a coat, a head and what the
 * kind carries, and its helpers share its coordinates.
 */
using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Pieces;

/// <summary>Animals and people far away. People go away from us in the colour of the air, so that they never compete with the cast.</summary>
static class Life
{
    public enum Cat
    {
        Sits, Sleeps, Back
    }

    /// <summary>
    /// The tail comes first so that the body hides its root, and the head last so that it lies over
    /// the body. Only the sleeping pose leaves early, with its own body and a head low at the left.
    /// </summary>
    public static void Puss(this Stage s, Cat pose, SKColor fur, bool mirror = false, float size = 1) => s.Move(0, 0, () =>
    {
        if (pose == Cat.Sleeps)
        {
            // The same curve is stroked twice, 8 wide in the edge colour and then 5 wide in the
            // fur, which leaves an outline of 1.5 on either side.
            s.Stroke("M18 -4 C30 -2 26 -12 18 -11", fur.Edge(), 8);
            s.Stroke("M18 -4 C30 -2 26 -12 18 -11", fur, 5);
            s.Part(Svg("M-20 0 C-26 -16 -8 -19 4 -18 C20 -17 26 -6 20 0Z"), fur, 1.4f);
            Head(s, fur, -16, -10, true);
            return;
        }
        s.Stroke("M8 -3 C26 0 28 -14 22 -22", fur.Edge(), 8);
        s.Stroke("M8 -3 C26 0 28 -14 22 -22", fur, 5);
        s.Part(Svg("M-12 0 C-16 -14 -11 -26 0 -27 C11 -26 16 -14 12 0Z"), fur, 1.4f);
        if (pose == Cat.Sits)
        {
            s.Fill(Oval(0, -14, 5.5f, 8), fur.Light());
            s.Stroke("M-4 0 V-8 M4 0 V-8", fur.Shade(2), 1.2f);
        }
        Head(s, fur, 0, -33, false, pose == Cat.Back);
    }, size, mirror: mirror);

    /// <summary>
    /// Coordinates inside are relative to the middle of the head, so one drawing serves the low
    /// head of the sleeper and the upright one at -33.
    /// </summary>
    static void Head(Stage s, SKColor fur, float x, float y, bool asleep, bool back = false) => s.Move(x, y, () =>
    {
        s.Part(Svg("M-10 -2 L-10 -15 L-3 -9 Q0 -10 3 -9 L10 -15 L10 -2 C11 8 -11 8 -10 -2Z"), fur, 1.4f, .2f);
        // Seen from behind, only the outline with its ears remains; inner ears, eyes and nose are
        // left out.
        if (back)
            return;
        s.Fill(Svg("M-8.5 -12 L-8 -7 L-5 -9Z M8.5 -12 L8 -7 L5 -9Z"), Tone.Hex("FFB3C0"));
        if (asleep)
            s.Stroke("M-7 -1 q2 2 4 0 M3 -1 q2 2 4 0", Tone.Night, 1.3f);
        else
        {
            s.Dot(-4.4f, -1.5f, 1.7f, Tone.Night);
            s.Dot(4.4f, -1.5f, 1.7f, Tone.Night);
        }
        s.Fill(Svg("M-1.5 1.6 H1.5 L0 3.2Z"), Tone.Pink);
    });

    public static void Gull(this Stage s, bool mirror = false, float size = 1) => s.Move(0, 0, () =>
    {
        // The legs reach up to -8, behind the body drawn next, and their feet stand on y 0.
        s.Stroke("M-2 0 V-8 M4 0 V-8", Tone.Orange, 2);
        s.Part(Svg("M-26 -14 L-6 -22 C-4 -34 12 -36 12 -24 C16 -12 4 -6 -6 -8Z"), Tone.Paper, 1.3f, 0);
        s.Fill(Svg("M-26 -14 L-6 -20 Q4 -18 2 -12 Q-8 -8 -14 -12Z"), Hue.Steel);
        s.Part(Svg("M11 -28 L20 -25 L11 -23Z"), Tone.Orange, 1, 0);
        s.Dot(7, -28, 1.5f, Tone.Night);
    }, size, mirror: mirror);

    /// <summary>Gulls in the air: two strokes each, in screen units.</summary>
    public static void Gulls(this Stage s, params (float X, float Y, float Size)[] flock)
    {
        // Size scales a path 44 wide, so a gull of size .5 spans 22.
        foreach (var (x, y, u) in flock)
            s.Move(x, y, () => s.Fill(Svg("M-22 -6 Q-10 -14 0 0 Q10 -14 22 -6 Q10 -7 1 5 Q-9 -6 -22 -6Z"), Tone.White), u, -8);
    }

    public static void Duck(this Stage s, SKColor color, bool mirror = false, float size = 1) => s.Move(0, 0, () =>
    {
        s.Part(Svg("M-22 -14 Q-16 -10 -8 -14 Q4 -18 6 -24 C4 -36 20 -36 19 -25 C24 -8 14 0 0 0 C-14 0 -20 -6 -22 -14Z"), color, 1.4f, 0);
        s.Fill(Svg("M-12 -8 Q0 -14 8 -8 Q2 -2 -12 -8Z"), color.Shade(1.5f));
        s.Part(Svg("M18 -27 L28 -24 L18 -22Z"), Tone.Orange, 1, 0);
        s.Dot(13, -28, 1.6f, Tone.Night);
    }, size, mirror: mirror);

    /// <summary>
    /// Passer picks from these by kind % 4, so kinds 1 and 5 wear the same coat; a new colour here
    /// needs that divisor changed too.
    /// </summary>
    static readonly SKColor[] Coats = [Tone.Hex("3E78C8"), Tone.Hex("2F9C98"), Tone.Hex("5A66C4"), Tone.Hex("C8687A")];

    /// <summary>Somebody on the way, from behind and in the middle of a step. Height 165.</summary>
    /// <param name="color">of the distance</param>
    /// <param name="kind">0 carries a bag, 1 walks a dog, 2 and 5 have an umbrella, 3 rides a bicycle</param>
    public static void Passer(this Stage s, SKColor color, int kind = 0, bool mirror = false) => s.Move(0, 0, () =>
    {
        // Coat, skin and hair all take .3 of the distance colour, so the figure keeps one haze. A
        // kind of 4 gets the first coat and carries nothing.
        var (coat, skin, hair) = (Coats[kind % 4].Mix(color, .3f), Tone.Hex("F2C6A4").Mix(color, .3f), Tone.Hex("5B4458").Mix(color, .3f));
        var (cloth, dark) = (color.Shade(), color.Shade(2));
        // Legs or bicycle go down before the coat, whose hem then covers where they begin.
        if (kind == 3) Bicycle(s, cloth, dark);
        else Legs(s, kind == 1 ? skin : cloth, dark);
        if (kind == 1)
        {
            // The skirt starts at -98, above the short jacket's hem at -92, so the jacket drawn
            // later leaves no gap at the waist.
            s.Fill(Svg("M-14 -98 H15 L22 -54 Q11 -49 1 -52 Q-11 -48 -20 -54Z"), Tone.Paper.Mix(color, .35f));
            Dog(s, Tone.Hex("D89A5C").Mix(color, .25f), dark);
        }
        // the arm that swings back, the other one with what it holds
        s.Fill(Svg(kind == 3 ? "M-16 -126 Q-27 -116 -30 -98 L-24 -94 L-13 -108Z" : "M-15 -128 Q-25 -118 -25 -97 L-30 -76 L-23 -74 L-17 -94 L-11 -112Z"),
            coat.Shade());
        // The cyclist gets no hands here, since these sit at the ends of hanging arms, while the
        // cyclist's arms end at the handlebar, near -94.
        if (kind != 3) s.Dot(-27, -73, 4, skin);
        s.Fill(Svg(kind == 3 ? "M18 -126 Q29 -116 32 -98 L26 -94 L15 -108Z" : "M17 -128 Q26 -118 25 -98 L26 -80 H19 L15 -100Z"), coat.Shade(.6f));
        if (kind != 3) s.Dot(23, -78, 4, skin);
        s.Fill(Svg("M-3 -144 H7 V-128 H-3Z"), skin.Shade());
        // The dog walker and the cyclist wear a jacket ending at -92, which leaves skirt or hips
        // in view; the others wear a coat down to about -60.
        var body = Svg(kind is 1 or 3 ? "M-16 -126 Q-8 -135 1 -133 Q11 -135 18 -126 L15 -92 H-14Z"
            : "M-17 -126 Q-8 -136 1 -133 Q11 -136 19 -126 L20 -62 Q12 -59 3 -61 L1 -78 L-1 -61 Q-11 -59 -19 -62Z");
        // The outline goes first and the fill then covers its inner half, leaving a thin rim
        // outside the shape.
        s.Line(body, dark, 1.4f);
        s.Fill(body, coat);
        // The shading overruns the coat, out to x 30 where the coat ends near 20, and relies on
        // Inside to cut it at the outline.
        s.Inside(body, () =>
        {
            s.Fill(Svg("M6 -140 Q13 -120 9 -104 Q14 -84 10 -56 H30 V-140Z"), coat.Shade(1.2f));
            s.Fill(Svg("M-16 -126 Q-11 -132 -5 -133 L-9 -104 L-12 -92 H-20Z"), coat.Mix(Tone.White, .2f));
            // cloth hangs from the shoulders, and is drawn in at the waist
            s.Fill(Svg("M-6 -112 Q-1 -104 -12 -94 Q-4 -100 -6 -112Z M12 -118 Q4 -106 3 -92 Q9 -104 12 -118Z M1 -100 L2 -78 H0Z"), coat.Shade(2));
        });
        s.Fill(Svg("M-7 -134 Q1 -129 9 -134 L10 -129 Q1 -124 -8 -129Z"), coat.Mix(Tone.White, .35f));
        foreach (var x in new[] { -9.5f, 12.5f }) s.Dot(x, -149, 3, skin);
        var head = Svg("M-9 -143 Q-15 -151 -11 -158 L-12 -163 L-7 -164 Q-3 -171 4 -169 Q12 -169 14 -161 Q17 -152 12 -143 L10 -139 L8 -142 "
            + "L5 -137 L2 -141 L-1 -137 L-4 -141 L-7 -138Z");
        s.Line(head, dark, 1.4f);
        s.Fill(head, hair);
        s.Inside(head, () =>
        {
            s.Fill(Svg("M7 -172 Q14 -156 6 -134 H20 V-172Z"), hair.Shade(1.4f));
            s.Fill(Svg("M-9 -156 Q-2 -164 7 -161 L4 -157 L1 -159 L-2 -154 L-4 -157 L-8 -151Z"), hair.Mix(Tone.White, .35f));
        });
        if (kind == 1) s.Fill(Svg("M-2 -164 Q8 -166 9 -152 Q11 -134 4 -116 Q-2 -134 -3 -150Z"), hair.Mix(Tone.Hex("B07A5A"), .4f));
        if (kind == 0)
        {
            // The handle starts beside the hand at (23, -78); the bag hangs below it from -76 to
            // -56.
            s.Stroke("M19 -78 Q24 -86 29 -78", dark, 2.4f);
            s.Fill(Round(Box(11, -76, 26, 20), 3), Tone.Hex("9A6238").Mix(color, .3f));
        }
        // From here on only the umbrella is drawn, after the head so that it covers the hair.
        if (kind is not (2 or 5)) return;
        // The shaft runs from -182 down to -76, through the hand at (23, -78), and the canopy from
        // -30 to 74 is centred on the same x of about 22.
        s.Rect(22, -182, 2.4f, 106, dark);
        s.Fill(Svg("M-30 -166 C-24 -206 68 -206 74 -166 Q64 -174 56 -166 Q48 -174 39 -166 Q31 -174 22 -166 Q13 -174 5 -166 Q-4 -174 -12 -166 "
                + "Q-21 -174 -30 -166Z"),
            kind == 5 ? Tone.Yellow : Tone.Hex("FF8FB0"));
    }, mirror: mirror);

    /// <summary>One stands; of the other one sees the sole.</summary>
    static void Legs(Stage s, SKColor leg, SKColor shoe)
    {
        // This leg is the lifted one: it is darker and its shoe ends above the ground, while the
        // other shoe reaches y 0.
        s.Fill(Svg("M-15 -72 L-14 -40 Q-16 -26 -12 -14 H-4 Q-1 -28 -2 -42 L1 -72Z"), leg.Shade());
        s.Fill(Svg("M-13 -19 Q-8 -23 -3 -19 L-3 -7 Q-8 -1 -13 -7Z"), shoe);
        s.Fill(Svg("M0 -72 L3 -40 Q1 -24 4 -4 H12 Q15 -26 13 -42 L16 -72Z"), leg);
        s.Fill(Svg("M3 -9 H13 L14 0 H2Z"), shoe);
    }

    static void Bicycle(Stage s, SKColor leg, SKColor frame)
    {
        // From behind, the wheel is a narrow oval, 9.2 wide and 52 high.
        s.Fill(Oval(1, -25, 4.6f, 26), frame);
        s.Fill(Svg("M-3 -44 Q1 -56 6 -44 L5 -26 H-2Z"), Tone.Red);
        s.Stroke("M-31 -94 H33 M1 -50 V-72", frame, 3);
        s.Fill(Svg("M-15 -92 L-19 -58 L-15 -36 H-7 L-8 -60 L1 -76Z"), leg.Shade());
        s.Fill(Svg("M17 -92 L20 -50 L16 -14 H9 L9 -50 L1 -76Z"), leg);
        s.Fill(Svg("M-16 -38 H-5 V-30 H-16Z M8 -15 H18 V-7 H8Z"), frame);
        // The hips come last to hide the tops of both legs and of the seat post; they start at
        // -96, so the jacket ending at -92 overlaps them.
        s.Fill(Svg("M-13 -96 H15 Q17 -80 1 -74 Q-15 -80 -13 -96Z"), leg);
    }

    /// <summary>It trots ahead on its lead.</summary>
    static void Dog(Stage s, SKColor fur, SKColor lead)
    {
        // The lead starts at the walker's hand, (23, -78), and must move with it; the hand is
        // painted later, over its end.
        s.Stroke("M23 -78 Q36 -42 59 -30", lead, 1.6f);
        s.Stroke("M37 -24 Q28 -30 31 -40", fur, 4.5f);
        s.Fill(Svg("M34 -27 Q46 -32 57 -29 L61 -40 L66 -37 L71 -42 L72 -34 L80 -29 L78 -24 L69 -23 L66 -16 L68 0 H63 L59 -13 L47 -13 L43 0 H38 L39 -12 "
            + "Q33 -18 34 -27Z"), fur);
    }
}
