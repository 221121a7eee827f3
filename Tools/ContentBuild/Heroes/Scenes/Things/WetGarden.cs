/*
 * Paints two separate subjects, a frog and a bed of hydrangeas, each with its own public entry
 * that takes its main colour from the layer. Both work from back to front, so the order of the
 * calls is the order of depth. Frog lets Wet put speckles, gloss and drops on the bare skin before
 * the face is drawn. Hydrangeas lays out leaves with WetLeaf and then covers them with balls built
 * from Floret. Dew serves both, and is told the colour of what it stands on.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What is glad of the rain.</summary>
static class WetGarden
{
    /// <summary>It sits on 0, 0, some 150 high, and listens with its eyes shut.</summary>
    public static void Frog(SKCanvas c, SceneLayer layer)
    {
        var (skin, belly) = (Shades.Of(layer.Or(Tone.Hex("6AD04A"))), Shades.Of(Tone.Hex("F4FAC8")));
        c.Spot(0, 2, 88, 16, Tone.Night.Fade(.5f), .5f);
        // Multiplying x by side mirrors one list of points. The hind legs come before the trunk,
        // which covers their inner ends.
        foreach (var side in new[] { -1, 1 })
        {
            c.Part($"{side * 30},4 {side * 92},6 {side * 96},-26 {side * 70},-52 {side * 34},-40", skin, .8f);
            c.Part($"{side * 44},8 {side * 50},-6 {side * 76},-8 {side * 104},0 {side * 100},10 {side * 70},12", skin, .4f);
        }
        c.Part($"-50,2 -56,-40 -40,-76 40,-76 56,-40 50,2 0,9", skin, 1.2f);
        c.Fill(Curve.Closed("-30,3 -36,-34 -24,-66 24,-66 36,-34 30,3 0,7"), belly.Light, belly.Shade);
        // The forelegs go over the belly, while the bumps of the eyes must precede the head, whose
        // upper edge cuts across their lower part.
        foreach (var side in new[] { -1, 1 })
        {
            c.Part($"{side * 40},-50 {side * 44},-20 {side * 36},2 {side * 40},11 {side * 22},12 {side * 8},8 {side * 18},-4 {side * 24},-26", skin, .6f);
            c.Part($"{side * 16},-120 {side * 20},-148 {side * 44},-156 {side * 64},-140 {side * 62},-112", skin, .8f);
        }
        using var head = Curve.Closed("0,-134 42,-130 76,-108 80,-82 50,-62 0,-58 -50,-62 -80,-82 -76,-108 -42,-130");
        c.Part(head, skin, 2.4f, 1.2f);
        Wet(c, skin);
        var line = skin.Line.Mix(Tone.Ink, .4f);
        foreach (var side in new[] { -1, 1 })
        {
            // the lids hide where they grow out of the head
            c.Spot(side * 41, -128, 18, 14, skin.Light, .6f);
            // The middle point lies lower than both ends, as y grows downwards, so the lid sags
            // into a shut eye.
            c.Stroke($"{side * 26},-130 {side * 40},-122 {side * 56},-131", 5.6f, line, .5f, .3f);
            c.Spot(side * 58, -92, 14, 9, Tone.Hex("FF8A9A").Fade(.85f), .5f);
        }
        c.Stroke($"-44,-96 -24,-82 0,-79 24,-82 44,-96", 5, line, .4f, .3f);
    }

    /// <summary>The skin is speckled, and mirrors the sky; drops stand on it.</summary>
    static void Wet(SKCanvas c, Shades skin)
    {
        // Seven speckles lie on the head and six on the hind legs. They are listed singly, not
        // mirrored, so the two sides differ.
        foreach (var (x, y, size) in new[] { (-30f, -112f, 5f), (-14, -122, 3.4f), (4, -116, 4.6f), (20, -124, 3), (30, -110, 4),
            (-46, -102, 3), (48, -104, 3.4f), (-84, -28, 5), (-76, -42, 3.4f), (-90, -14, 3.4f), (84, -30, 4.6f), (74, -42, 3), (90, -14, 3.6f) })
            c.Spot(x, y, size, size * .7f, skin.Shade.Mix(skin.Line, .3f).Fade(.75f), .6f);
        c.Stroke($"-66,-98 -52,-116 -20,-126", 10, Tone.White.Fade(.85f), .5f, .3f);
        c.Stroke($"2,-128 16,-128 28,-125", 6, Tone.White.Fade(.7f), .5f, .3f);
        foreach (var side in new[] { -1, 1 })
        {
            // Just the centre is mirrored here, not the gloss. It runs from -55 to -35 on one eye
            // and from 27 to 47 on the other, so it starts left of the middle on both, as light
            // from one side would have it.
            c.Stroke($"{side * 41 - 14},-146 {side * 41 - 5},-151 {side * 41 + 6},-151", 5.6f, Tone.White.Fade(.95f), .5f, .4f);
            c.Stroke($"{side * 70 - 16},-38 {side * 70 - 4},-46 {side * 70 + 10},-41", 6, Tone.White.Fade(.8f), .5f, .3f);
            c.Stroke($"{side * 46 - 6},-42 {side * 46 - 8},-28 {side * 46 - 9},-12", 4, Tone.White.Fade(.6f), .4f, .3f);
            // the sky comes back from the leaves below
            c.Stroke($"{side * 92},-24 {side * 93},-10 {side * 84},0", 3.4f, Tone.Hex("BCE8FF").Fade(.8f), .5f, .3f);
        }
        foreach (var (x, y, size) in new[] { (-4f, -104f, 5f), (60, -76, 4), (-64, -74, 3.4f), (-74, -18, 4.6f), (66, -20, 4), (36, -98, 2.8f),
            (12, -92, 2.4f) })
            Dew(c, x, y, size, skin.Line);
    }

    /// <summary>A drop that stands on something.</summary>
    static void Dew(SKCanvas c, float x, float y, float size, SKColor below)
    {
        using var drop = Curve.Oval(x, y, size, size * 1.16f);
        // Shade falls to the lower right and the highlight sits at the upper left. The offsets are
        // shares of size, so a drop scales as a whole: at size 5 the shade is moved by 2 and 4.5.
        c.Spot(x + size * .4f, y + size * .9f, size * 1.3f, size, below.Fade(.6f), .3f);
        c.Fill(drop, below.Fade(.35f), Tone.White.Fade(.75f));
        c.Line(drop, below.Fade(.5f), .8f);
        c.Spot(x - size * .3f, y - size * .4f, size * .4f, size * .4f, Tone.White, .6f);
    }

    /// <summary>Its stalk is at 0, and its tip above that.</summary>
    static void WetLeaf(SKCanvas c, Shades leaf, int seed)
    {
        // The seed decides the dew alone; blade and veins are the same on each leaf.
        var dice = new Random(seed);
        using var blade = Curve.Closed("""
            0,20! 24,10 30,6! 42,-14 44,-20! 49,-38 47,-44! 42,-66 36,-70! 24,-90 6,-104!
            -14,-88 -26,-72! -38,-64 -38,-56! -42,-40 -41,-30! -36,-6 -30,0! -18,12
            """);
        c.Rim(blade, leaf.Line, 2.2f);
        c.Fill(blade, new SKPoint(-44, -60), new SKPoint(48, 0), leaf.Light.Mix(leaf.Base, .35f), leaf.Base, leaf.Shade);
        c.Inside(blade, () =>
        {
            for (var i = 0; i < 6; i++)
                foreach (var side in new[] { -1, 1 })
                {
                    // The veins start at 8, -10 and so on up to -82. On the left they run to -46
                    // although the blade's points go no further than -42, so they need Inside to
                    // end at its edge.
                    var y = 8 - i * 18f;
                    c.Spot(side * 19, y - 16, 16, 6, leaf.Light.Fade(.45f), .2f);
                    c.Stroke($"1,{y} {side * 20},{y - 9} {side * 46},{y - 26}", 3, leaf.Line.Fade(.55f), .1f, .1f);
                }
            c.Stroke($"0,20 3,-40 6,-104", 5, leaf.Light, .1f, .1f);
        });
        for (var i = 0; i < 6; i++) Dew(c, dice.Next(-28, 32), dice.Next(-80, 4), 2.4f + dice.NextSingle() * 3.4f, leaf.Line);
    }

    public static void Hydrangeas(SKCanvas c, SceneLayer layer)
    {
        var own = layer.Or(Tone.Hex("7A8CF0"));
        var leaf = Shades.Of(Tone.Hex("3E9A76"));
        // The leaves stand 48 apart from -360 to 360, in three rows at 30, 56 and 82. The product
        // is taken before the remainder, so the turn jumps about between -50 and 49: leaf 3 gets
        // 111 % 100 - 50 = -39.
        for (var i = 0; i < 16; i++)
            c.Move(-360 + i * 48, 30 + i % 3 * 26, () => WetLeaf(c, leaf, i), 1, -50 + i * 37 % 100);
        foreach (var (ball, (x, y, size)) in new[] { (-250f, 30f, 1.35f), (270, 10, 1.45f), (20, 70, 1.6f) }.Index())
            c.Move(x, y, () =>
            {
                // Balls 0 and 2 lean to pink and ball 1 to light blue, by shares of .1, .5 and .3.
                var tint = own.Mix(ball % 2 == 0 ? Tone.Hex("F08CD0") : Tone.Hex("8CE0F0"), .1f + ball % 3 * .2f);
                // its outermost blossoms are its outline
                for (var i = 62; i <= 90; i++)
                {
                    // A step of 2.4 radians is close to the golden angle, which spreads the
                    // blossoms without visible spokes. The florets below use the same step.
                    var (sin, cos) = MathF.SinCos(i * 2.4f);
                    c.Spot(cos * 74, sin * 74, 11 + i % 3, 11 + i % 3, tint.Mix(Tone.Dusk, .55f), .9f);
                }
                // This disc closes the gaps between florets, where leaves would otherwise show
                // through.
                c.Fill(Geo.Disc(0, 0, 76), tint.Mix(Tone.Dusk, .35f));
                // Counting down paints the rim first, so florets nearer the middle overlap those
                // further out.
                for (var i = 90; i >= 0; i--)
                {
                    var (sin, cos) = MathF.SinCos(i * 2.4f);
                    // The root keeps the florets evenly dense, as area grows with the square of
                    // the distance: number 10 of 90 already lies a third of the way out.
                    var far = MathF.Sqrt(i / 90f);
                    // it is a ball, lit from above
                    var light = Math.Clamp(.4f - .62f * sin * far - .2f * far * far + .13f * (i % 3), 0, .92f);
                    // A positive sin is the lower half. At the very bottom light is clamped to 0
                    // and low to .7; at the top low is 0 and light at least .82.
                    var low = Math.Clamp(sin * far * 1.3f - .1f, 0, .7f);
                    var petals = tint.Mix(Tone.White, light).Mix(Tone.Hex("5A3AB0"), low);
                    // Florets shrink from .78 in the middle to .56 at the rim, as if seen aslant
                    // there.
                    c.Move(cos * far * 76, sin * far * 76, () => Floret(c, petals, tint.Mix(Tone.Hex("4A2A98"), .5f)), .78f - .22f * far, i * 20);
                }
            }, size);
    }

    static void Floret(SKCanvas c, SKColor colour, SKColor below)
    {
        c.Spot(1, 3, 17, 17, below.Fade(.8f), .4f);
        for (var petal = 0; petal < 4; petal++)
            c.Move(0, 0, () =>
            {
                using var leaf = Curve.Closed($"0,0! 10,-7 8,-18 0,-17 -8,-18 -10,-7");
                // The gradient runs from the floret's middle, the default point, to the petal's
                // tip, so the petals are darker where they meet.
                c.Fill(leaf, default, new SKPoint(0, -18), colour.Mix(below, .35f), colour);
            }, turn: petal * 90);
        c.Spot(0, 0, 2.6f, 2.6f, Tone.Hex("FFF4C8"), .9f);
    }
}
