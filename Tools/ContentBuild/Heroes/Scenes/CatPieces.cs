/*
 * Draws a cat in one of several poses, chosen by the words of a scene layer. Cat takes the fur's
 * shades from the layer and hands them to one method for each pose; these paint from back to
 * front, with the head last where there is one. CatHead supplies each head that is seen from the
 * front, and Tail, Paw and Foreleg the parts that poses share. A held cat is made of two layers:
 * one with "held" alone gives the body, one with "face" as well gives forelegs, breast and head,
 * so that an arm can lie between them.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Cats, each busy with something of its own. They face to the right, stand on 0, 0 and are some 220 high.</summary>
static class CatPieces
{
    /// <summary>
    /// Scene layers find the drawing by this key; their words then choose the pose.
    /// </summary>
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new() { ["cat"] = Cat };

    /// <summary>
    /// It "sleeps", "stretches", "drapes" itself over a shoulder at 0, is seen from "back" or is "unamused"; else it looks up,
    /// or down if it is "hungry", or its "face" alone does, or its "paws" alone hang over an edge at 0. Of one that is "held" breast and forepaws go with the
    /// face, for they lie on the arm. One that is "sleek" has no tufts on its cheeks.
    /// </summary>
    static void Cat(SKCanvas c, SceneLayer layer)
    {
        var fur = Shades.Of(layer.Or(Tone.Hex("F0B070")));
        // The first word that matches decides, so the order of the tests is the order of
        // precedence: a layer with "sleeps" and "held" draws the curled cat. "face" must come
        // before "held", or the face of a held cat would never be reached.
        if (layer.Has("sleeps")) Curled(c, fur);
        else if (layer.Has("stretches")) Stretching(c, fur);
        else if (layer.Has("drapes")) Draped(c, fur);
        else if (layer.Has("back")) FromBehind(c, fur);
        else if (layer.Has("unamused")) Sitting(c, fur, () => CatHead.Draw(c, fur, 8, -160, -4, -.5f, 0, CatEyes.Half));
        else if (layer.Has("face"))
        {
            if (layer.Has("held"))
            {
                // The forelegs come first and the breast is laid over their faded tops.
                foreach (var side in new[] { -1, 1 }) Foreleg(c, fur, side);
                using var breast = Curve.Closed("""
                    -34,-124! 36,-124! 42,-104 36,-88! 31,-86 23,-72! 18,-72 11,-56! 3,-61 -3,-50! -8,-62 -15,-70! -20,-74 -27,-86! -34,-98
                    """);
                c.Part(breast, Shades.Of(Tone.Paper.Mix(fur.Light, .2f)), 1.8f, .5f);
            }
            Look();
        }
        else if (layer.Has("held")) Held(c, fur);
        else if (layer.Has("paws"))
            foreach (var side in new[] { -1, 1 }) Paw(c, fur, side * 46, 0, 26, .6f, side * -6);
        else Sitting(c, fur, Look);

        // Used by the sitting cat and by the face alone, so that a head drawn on its own layer
        // lies exactly where the sitting cat has it. Only the head that looks up can be sleek.
        void Look()
        {
            if (layer.Has("hungry")) CatHead.Draw(c, fur, 8, -158, 4, -.1f, .3f, CatEyes.Open);
            else CatHead.Draw(c, fur, 12, -162, 9, .6f, -.8f, CatEyes.Open, layer.Has("sleek"));
        }
    }

    /// <summary>Of its stripes.</summary>
    public static SKColor Mark(Shades fur) => fur.Shade.Mix(fur.Line, .17f);

    static void Curled(SKCanvas c, Shades fur)
    {
        c.Spot(4, 6, 156, 20, Tone.Night.Fade(.5f), .5f);
        using var body = Curve.Closed("""
            -92,6 -112,-24 -98,-62 -58,-92 -6,-110 52,-108 100,-82 126,-40 120,-4 70,11 -30,11
            """);
        c.Part(body, fur, 2.4f, 1.5f);
        // Stripes start above the back and are cut off by the body's outline, so their ends need
        // not follow it.
        c.Inside(body, () =>
        {
            c.Spot(30, -88, 92, 24, fur.Light.Thin(.55f), .2f);
            Stripe($"-26,-112 -14,-88 -18,-64");
            Stripe($"6,-118 20,-90 14,-62");
            Stripe($"40,-118 54,-92 46,-68");
            Stripe($"74,-108 84,-86 72,-66");
            Stripe($"106,-84 104,-68 92,-56");
            c.Spot(84, -6, 46, 34, fur.Shade.Thin(.6f), .3f);
        });
        // the haunch lies over the belly
        c.Stroke($"22,-36 44,-66 82,-62 106,-34", 4.4f, fur.Line, .3f, .1f);
        // the tail lies round it, up to the paws
        Tail(c, fur, Curve.Points("118,-46 124,-12 98,8 54,13 12,12 -26,4"), 2, 11, 13, 13, 11);
        // Paw and head come after the body: the head rests on both and hides where they meet.
        using var paw = Curve.Closed("-116,8 -122,-6 -100,-16 -62,-14 -48,-2 -54,9");
        c.Part(paw, fur, 2, .4f);
        // The head hangs forward by 13 degrees to the left and faces the same way, towards the
        // paw.
        CatHead.Draw(c, fur, -74, -42, -13, -.5f, .35f, CatEyes.Shut);

        void Stripe(FormattableString way) => c.Stroke(way, 12, Mark(fur), .25f, .05f);
    }

    /// <summary>
    /// The pose of the head is left to the caller as an action. It runs last, because the head must
    /// cover the open top of the body and the upper end of the breast.
    /// </summary>
    static void Sitting(SKCanvas c, Shades fur, Action head)
    {
        c.Spot(-4, 4, 112, 17, Tone.Night.Fade(.5f), .5f);
        // The tail is drawn before the body, which hides its root.
        Tail(c, fur, Curve.Points("-52,-12 -98,2 -128,-26 -118,-68 -134,-98"), 12, 15, 15, 14, 12);
        using var body = Curve.Closed("-48,4 -78,-12 -82,-54 -62,-104 -30,-146! 44,-146! 54,-112! 62,-108! 54,-82 50,-30 48,4 0,8");
        c.Part(body, fur, 2.4f, 1.5f);
        c.Inside(body, () =>
        {
            // The stripes follow the back, which widens downwards: at y = -118 one starts at x =
            // -68.4, at -70 it starts at -78.
            foreach (var y in new[] { -118, -94, -70 })
                c.Stroke($"{-92 - y * .2f},{y + 6} {-58 - y * .1f},{y - 8} {-34},{y + 6}", 11, Mark(fur), .25f, .05f);
            // the head's shadow
            c.Spot(6, -136, 66, 26, fur.Shade.Mix(fur.Line, .25f).Thin(.85f), .5f);
        });
        // It is filled without an outline, so that the pale fur passes into the coat.
        using var breast = Curve.Closed("0,-132! 50,-132! 55,-108 48,-90! 48,-80 38,-70! 36,-60 26,-50! 20,-62 10,-70! 8,-80 -1,-89! 2,-102 -4,-114");
        c.Fill(breast, Tone.Paper.Mix(fur.Light, .15f), Tone.Paper.Mix(fur.Shade, .3f));
        // one foreleg stands behind the other
        Leg(38, .3f);
        // The haunch is drawn between the two forelegs: it lies over the one at 38, and the one at
        // 14 may lie over it.
        using var haunch = Curve.Closed("-46,5 -72,-10 -74,-44 -48,-66 -16,-58 0,-30 -6,4");
        c.Part(haunch, fur, 2, .9f);
        using var foot = Curve.Closed("-40,7 -42,-6 -20,-14 4,-10 12,0 6,8");
        c.Part(foot, fur, 2, .4f);
        Leg(14, .6f);
        head();

        void Leg(float x, float depth)
        {
            // All points are relative to x, so both forelegs have the same shape and differ only
            // in place and depth.
            using var leg = Curve.Closed($"""
                {x - 12},-82! {x - 11},-40 {x - 12},-12 {x - 14},4 {x},8 {x + 17},5 {x + 16},-8 {x + 10},-18 {x + 11},-46 {x + 13},-82!
                """);
            // it grows out of the breast without a border
            c.Layer(SKBlendMode.SrcOver, () =>
            {
                c.Part(leg, fur, 2, depth);
                // DstIn multiplies what is already drawn by the alpha of the wash: nothing of the
                // leg is left above -78, half at -56 and all of it from -34 down. The layer is
                // needed because the wash would otherwise fade the body and the background as
                // well.
                c.Wash(SKBlendMode.DstIn, new SKPoint(x, -78), new SKPoint(x, -34), Tone.White.Fade(0), Tone.White);
            });
            // The pale foot and the toes lie below the fade and are drawn straight onto the
            // canvas.
            c.Spot(x + 1, 1, 14, 8, Tone.Paper, .75f);
            foreach (var toe in new[] { -3, 6 }) c.Trace($"{x + toe},-1! {x + toe},6!", fur.Line, 2);
        }
    }

    /// <summary>It lies on a slope; its legs and head are upright nevertheless.</summary>
    static void Draped(SKCanvas c, Shades fur)
    {
        // In degrees. The body is drawn level here, while the paws turn by the whole slope and the
        // head by 6 less; they come out upright once the cat lies tilted the other way.
        const float slope = 26;
        // Multiply darkens what lies beneath the cat instead of covering it, so the pattern of the
        // cloth or skin still shows.
        c.Spot(-10, 26, 150, 62, Tone.Hex("5A4A9A").Fade(.8f), .5f, SKBlendMode.Multiply);
        Tail(c, fur, Curve.Points("-96,-30 -130,-12 -132,34 -104,70 -108,104"), 12, 14, 14, 13, 11);
        // This paw goes before the body, which covers its upper end; the two further on come after
        // it and hang down in front.
        Paw(c, fur, -80, -12, 36, .6f, slope);
        using var body = Curve.Closed("-112,10 -124,-26 -104,-62 -60,-80 -6,-82 50,-72 78,-40 70,2 20,14 -50,12");
        c.Part(body, fur, 2.4f, 1.4f);
        c.Inside(body, () =>
        {
            foreach (var x in new[] { -96, -66, -36, -6 }) c.Stroke($"{x},-88 {x + 10},-58 {x + 2},-30", 12, Mark(fur), .25f, .05f);
            c.Spot(40, -10, 66, 36, fur.Shade.Mix(fur.Line, .25f).Thin(.85f), .5f);
        });
        Paw(c, fur, 16, -12, 50, .5f, slope);
        Paw(c, fur, 62, -12, 58, .5f, slope);
        // The head comes last and covers the upper end of the paw at 62.
        CatHead.Draw(c, fur, 46, -48, slope - 6, .3f, .2f, CatEyes.Glad);
    }

    /// <summary>That of a cat which is held: it comes out of the breast without a border, and hangs over the arm.</summary>
    static void Foreleg(SKCanvas c, Shades fur, int side) => c.Move(side * 27 - 1, -112, () =>
    {
        // Drawn round its own root at 0, 0; the move puts that at x = -28 or 26 and the turn of 9
        // degrees mirrors with the side.
        using var leg = Curve.Closed("-19,0! -15,26 -13,46 -17,60 -11,71 2,73 14,70 18,60 13,46 15,26 19,0!");
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.Part(leg, fur, 2.2f, .6f);
            // The upper 14 units fade in, just the stretch that lies under the breast. As in
            // Sitting, the layer keeps the fade from what was drawn before.
            c.Wash(SKBlendMode.DstIn, new SKPoint(0, 0), new SKPoint(0, 14), Tone.White.Fade(0), Tone.White);
        });
        c.Spot(0, 64, 15, 9, Tone.Paper, .75f);
        foreach (var toe in new[] { -5, 5 }) c.Trace($"{toe},63! {toe},71!", fur.Line, 2);
    }, turn: side * 9);

    /// <summary>A foreleg that hangs down from a place.</summary>
    static void Paw(SKCanvas c, Shades fur, float x, float y, float down, float depth, float turn) => c.Move(x, y, () =>
    {
        // The length follows from the argument: with 26 the leg narrows at 13, is widest at 20 and
        // ends at 34. It starts 6 above its place, so that its upper end can be hidden behind an
        // edge.
        using var leg = Curve.Closed($"""
            -14,-6 -13,{down * .5f} -16,{down - 6} -6,{down + 8} 10,{down + 7} 17,{down - 6} 13,{down * .5f} 15,-6
            """);
        c.Throw(leg, 2, 8);
        c.Part(leg, fur, 2.2f, depth);
        c.Spot(0, down, 14, 9, Tone.Paper, .75f);
        foreach (var toe in new[] { -5, 5 }) c.Trace($"{toe},{down}! {toe},{down + 7}!", fur.Line, 2);
    }, turn: turn);

    /// <summary>Sits in somebody's arm, round and soft.</summary>
    static void Held(SKCanvas c, Shades fur)
    {
        // Neither head nor forelegs are drawn here; they come from the layer that has "face" too.
        Tail(c, fur, Curve.Points("-52,-20 -98,-12 -124,-44 -112,-84 -128,-112"), 12, 15, 15, 14, 12);
        using var body = Curve.Closed("-40,8 -78,-14 -86,-60 -70,-108 -36,-140 44,-140 72,-108 84,-60 76,-14 40,8 0,11");
        c.Part(body, fur, 2.4f, 1.5f);
        c.Inside(body, () =>
        {
            // Seen from the front, the cat has the same stripes on both flanks; their outer ends
            // lie beyond the body and are clipped.
            foreach (var side in new[] { -1, 1 })
                foreach (var y in new[] { -112, -88, -64 })
                    c.Stroke($"{side * 94},{y + 8} {side * 66},{y - 6} {side * 46},{y + 6}", 11, Mark(fur), .25f, .05f);
            c.Spot(2, -72, 40, 56, Tone.Paper.Mix(fur.Light, .15f), .8f);
            // the head's shadow
            c.Spot(6, -132, 66, 30, fur.Shade.Mix(fur.Line, .25f).Thin(.85f), .5f);
        });
    }

    /// <summary>Near to us, with the light that it looks at round its edges.</summary>
    static void FromBehind(SKCanvas c, Shades fur)
    {
        var glow = Tone.Hex("FFD08A");
        c.Spot(4, 4, 112, 17, Tone.Night.Fade(.5f), .5f);
        Tail(c, fur, Curve.Points("8,-16 62,4 112,-10 122,-52 108,-84"), 13, 16, 16, 15, 12);
        using var back = Curve.Closed("-50,5 -82,-14 -84,-54 -66,-104 -44,-138 0,-150 44,-138 66,-104 84,-54 82,-14 50,5 0,9");
        // The back comes before the head, whose lower edge then fades over it.
        Coat(back, () =>
        {
            c.Stroke($"0,-150 4,-90 0,-30", 15, Mark(fur), .4f);
            foreach (var side in new[] { -1, 1 })
                foreach (var y in new[] { -112, -84, -56 })
                    c.Stroke($"{side * 88},{y + 18} {side * 54},{y} {side * 20},{y + 8}", 13, Mark(fur), .25f, .05f);
            // the neck lies in the head's shadow
            c.Spot(0, -118, 70, 26, fur.Shade.Mix(fur.Line, .25f).Thin(.8f), .3f);
        });
        // Ears and skull share this origin and the turn of 5 degrees, so the head can be moved as
        // a whole.
        c.Move(0, -162, () =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                // The ears precede the skull, which hides their roots, and stay outside its layer,
                // so the fade at the neck does not touch them.
                using var ear = Curve.Closed($"{side * 57},-8! {side * 62},-50 {side * 52},-86 {side * 42},-83 {side * 20},-58 {side * 10},-38!");
                Coat(ear, () => c.Spot(side * 40, -38, 22, 30, fur.Shade.Thin(.7f), .3f));
            }
            using var skull = Curve.Closed("0,-49 36,-43 59,-18 66,8 58,30 34,44 0,49 -34,44 -58,30 -66,8 -59,-18 -36,-43");
            // it grows out of the neck without a border
            c.Layer(SKBlendMode.SrcOver, () =>
            {
                Coat(skull, () =>
                {
                    foreach (var x in new[] { -22, 0, 22 }) c.Stroke($"{x},-54 {x * .9f},-22 {x * .5f},14", 11, Mark(fur), .3f);
                });
                // Here the fade runs downwards: the skull is whole down to 22 and gone at 50, just
                // below its lowest point at 49, so its lower outline vanishes into the neck.
                c.Wash(SKBlendMode.DstIn, new SKPoint(0, 22), new SKPoint(0, 50), Tone.White, Tone.White.Fade(0));
            });
        }, turn: 5);

        // Back, ears and skull go through this, so the light is alike on each. The marks are
        // clipped to the shape, and the crescents come after them because the light lies on top of
        // the stripes.
        void Coat(SKPath coat, Action marks)
        {
            c.Part(coat, fur, 2.2f, 1);
            c.Inside(coat, marks);
            // Two rims make the light soft: a wide one at half strength, then a narrow one at full
            // strength over it.
            c.Crescent(coat, new(0, 9), glow.Fade(.5f));
            c.Crescent(coat, new(0, 4), glow);
        }
    }

    /// <summary>Forepaws far out, the hind part high up.</summary>
    static void Stretching(SKCanvas c, Shades fur)
    {
        Tail(c, fur, Curve.Points("-84,-112 -124,-140 -122,-190 -88,-214 -74,-196"), 14, 15, 14, 13, 11);
        // The far hind leg uses the darker shades and comes first, so that the near one overlaps
        // it; the body then covers the upper ends of both.
        foreach (var (x, tone) in new[] { (-58f, fur.Far), (-86f, fur) })
        {
            using var leg = Curve.Closed($"""
                {x - 22},-84 {x - 6},-46 {x - 18},-24 {x - 12},4 {x + 22},6 {x + 24},-6 {x + 6},-12 {x + 14},-40 {x + 34},-70 {x + 10},-100
                """);
            c.Part(leg, tone, 2.4f, .8f);
        }
        // The far foreleg is drawn before the body and the near one after it, which puts the chest
        // between them.
        using var farther = Curve.Closed("60,-34 96,-16 136,-14 146,-2 140,6 96,6 50,-6");
        c.Part(farther, fur.Far, 2.4f, .4f);
        using var body = Curve.Closed("-108,-92 -92,-124 -56,-132 -14,-108 34,-76! 42,-80! 78,-66 86,-34 62,-12 26,-16 -14,-40 -50,-56 -92,-58");
        c.Part(body, fur, 2.4f, 1.3f);
        c.Inside(body, () =>
        {
            // Each stripe starts at its own height, because the back slopes from the raised hind
            // part down to the shoulders.
            foreach (var (x, y) in new[] { (-78, -132), (-46, -134), (-14, -114), (16, -94) })
                c.Stroke($"{x},{y} {x + 2},{y + 26} {x - 10},{y + 48}", 11, Mark(fur), .25f, .05f);
        });
        using var nearer = Curve.Closed("36,-42 72,-18 114,-10 124,0 118,9 70,9 24,-8");
        c.Part(nearer, fur, 2.4f, .5f);
        c.Spot(112, 0, 13, 8, Tone.Paper, .75f);
        // The head lies low over the shoulders and covers the root of the near foreleg.
        CatHead.Draw(c, fur, 76, -72, 12, .6f, -.2f, CatEyes.Glad);
    }

    /// <summary>Round at its tip.</summary>
    static void Tail(SKCanvas c, Shades fur, SKPoint[] way, params float[] widths)
    {
        // The widths run from root to tip. At least one is needed, since the last also sets the
        // radius of the tip.
        var ribbon = new Ribbon(way, Ribbon.Widths(widths));
        using var band = ribbon.Outline;
        using var tip = Geo.Disc(ribbon.End.X, ribbon.End.Y, widths[^1]);
        // Band and disc are joined before painting, so that one outline runs round the tip and no
        // line separates the two.
        using var tail = band.Op(tip, SKPathOp.Union);
        c.Throw(tail, 1, 5);
        c.Part(tail, fur, 2.2f, .7f);
        c.Inside(tail, () =>
        {
            // The rings begin at .34, .51, .68 and .85 of the way and are .06 long, so the root,
            // which the body mostly hides, and the tip stay plain.
            for (var i = 2; i < 6; i++)
            {
                using var ring = ribbon.Slice(i * .17f, i * .17f + .06f, static _ => -1, static _ => .5f);
                c.Fill(ring, Mark(fur));
            }
        });
    }
}
