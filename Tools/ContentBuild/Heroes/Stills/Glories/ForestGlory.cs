/*
 * Paints a wood that opens towards the light on the right. Behind goes from the glowing sky
 * through ever darker trunks to the ground, with leaves between the layers. Trunk shapes each tree
 * from its place, its width and the air before it, and takes its irregularities from Dice, as
 * Dapple does for the spots of sun, so the order of the calls decides which numbers each gets.
 * Upon lights the figure, and Before adds the wind round the arrow and the large leaves nearest to
 * us.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Under old trees; only where the arrow goes it is bright.</summary>
sealed class ForestGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFEFA0"), Tone.Hex("3E78A8"), new(.9f, -.42f));
    public override Statue Statue(Suit suit) => new BowStatue(suit);
    public override Statue OnCard(Suit suit) => new BowStatue(suit, true);
    public override (float X, float Y, float Size)[] Gleams => [(791, 890, 40)];
    public override Flurry Flurry => new(new(900, 330), Flurry.Leaf, ("A8E06A", "1E6A3E"), ("FFD86A", "C8702A"));
    public override float Brush => -24;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "FFF4A8", "FFD060", "E08A3A", "6A3A3A");
        c.Glow(900, 330, 760, Tone.Hex("FFFFD0"));
        // the wood goes on until it is nothing but light
        foreach (var (count, wide, air) in new[] { (6, 13f, .8f), (4, 25, .5f) })
            for (var i = 0; i < count; i++) Trunk(c, 230 + (i + Dice.NextSingle() * .8f) * 780 / count, wide * (.8f + .5f * Dice.NextSingle()), air);
        Foliage(c, new(220, 1050, 1000, 1200), 20, 80, 15, "7A3A2E", "FFD86A");
        c.Glow(860, 420, 620, Tone.Hex("FFF8C0").Fade(.7f));
        foreach (var (x, wide) in new[] { (566f, 40f), (1000, 54) }) Trunk(c, x, wide, .16f);
        Foliage(c, new(360, -60, 1000, 240), 22, 90, 17, "B0602E", "FFF0A0");
        Mass(c, $"-40,-40! 250,-40! 190,240 214,560 170,900 300,1400! -40,1400!", "5A2E3A", "1E1226");
        foreach (var (x, bend) in new[] { (40f, 30f), (96, 20), (150, 14) }) c.Stroke($"{x},-40 {x + bend},420 {x - 10},900 {x + 40},1400", 15,
            Tone.Hex("1E1226").Fade(.6f));
        // A lit edge, which follows the right side of the mass above four to ten units inside it.
        // If that outline changes, this has to follow.
        c.Stroke($"246,-40 186,240 210,560 166,900 290,1400", 9, Tone.Hex("FFD88A").Fade(.9f));
        Near(c, () =>
        {
            Foliage(c, new(-60, -60, 240, 190), 12, 110, 20, "0A2A2C", "3A7A44");
            Foliage(c, new(240, -60, 560, 90), 9, 110, 20, "0A2A2C", "3A7A44");
        }, 2.4f);
        // The stag stands before the beams and the ground are painted, so light falls across it
        // and the ground covers whatever reaches below its edge.
        c.Move(880, 1166, () => Stag.Draw(c, Tone.Hex("FFECA8")), 1.1f);
        Beams(c, new(1080, 160), Tone.Hex("FFFFC8").Fade(.5f), (52, 9), (70, 6), (82, 8), (40, 5));
        Mass(c, $"-40,1400! -40,1190 200,1230 420,1180 700,1240 1000,1170! 1000,1400!", "5A6A3A", "0A2E2A");
        Foliage(c, new(-40, 1260, 1000, 1400), 24, 90, 17, "12302E", "8A8A3A");
    }

    /// <summary>It leans a little, forks above, and stands on roots.</summary>
    /// <param name="air">how much light lies between it and the viewer</param>
    void Trunk(SKCanvas c, float x, float wide, float air)
    {
        // More air makes both colours paler and lifts the foot, as distance does: .8 puts it at
        // 1148, .16 at about 1270.
        var (dark, light, foot) = (Tone.Hex("4A2434").Mix(Tone.Hex("FFC85A"), air), Tone.Hex("D8803A").Mix(Tone.Hex("FFF0A0"), air), 1300 - 190 * air);
        var (top, fork) = (x + (Dice.NextSingle() - .5f) * wide * 5, 140 + Dice.Next(300));
        // The two branches leave the trunk 200 below the fork and end 240 above it. They come
        // first, so that the trunk covers where they start.
        foreach (var side in new[] { -1, 1 })
            c.Stroke($"{At(fork + 200)},{fork + 200} {At(fork) + side * wide * 1.2f},{fork} {At(fork) + side * wide * 4},{fork - 240}", wide * .9f,
                dark.Mix(light, .3f), 0, .3f);
        using var trunk = Curve.Closed($@"{x - wide * 2.6f},{foot}! {x - wide * 1.2f},{foot - wide * 2} {At(760) - wide * .8f},760 {At(400) - wide * .7f},400
            {top - wide * .6f},-40! {top + wide * .6f},-40! {At(400) + wide * .7f},400 {At(760) + wide * .85f},760 {x + wide * 1.3f},{foot - wide * 2}
            {x + wide * 2.8f},{foot}! {x + wide * .6f},{foot - wide * .7f} {x - wide * .8f},{foot - wide * .5f}");
        c.Fill(trunk, new SKPoint(x - wide, 0), new SKPoint(x + wide, 0), dark, dark.Mix(light, .25f), dark.Mix(light, .4f), light);
        c.Inside(trunk, () =>
        {
            // bark is cracked in short pieces
            for (var i = 0; i < 26; i++)
            {
                // A crack may start below the foot of a distant trunk or run over its side, and
                // the clip cuts it off. Those more than .4 of wide to the right lie on the lit
                // side and get a lighter colour.
                var (y, across, tall) = (Dice.Next(1250), (Dice.NextSingle() - .5f) * 1.7f * wide, wide * (1.5f + 3 * Dice.NextSingle()));
                c.Stroke($"{At(y) + across},{y} {At(y) + across + wide * .12f},{y + tall * .5f} {At(y + tall) + across},{y + tall}", wide * .15f,
                    (across > wide * .4f ? light.Mix(dark, .5f) : dark.Mix(Tone.Night, .25f * (1 - air))).Fade(.6f));
            }
        });

        // The middle of the trunk at a height: top at y 0, x at the foot, and a straight line
        // between. With top 500, x 600 and foot 1200, y 600 gives 550. Below the foot it stays at
        // x.
        float At(float y) => top + (x - top) * MathF.Min(1, y / foot);
    }

    /// <summary>The arrow lights her face and the arm that aims it, and her back stays in the shade of the wood.</summary>
    public override void Upon(SKCanvas c)
    {
        Shine(c, new(800, 420), new(40, 1180), "F4FFC4", "06283C");
        Dapple(c);
    }

    /// <summary>Between the leaves above her the sun comes through in spots that run into each other.</summary>
    void Dapple(SKCanvas c)
    {
        foreach (var (x, y, wide) in new[] { (150f, 480f, 34f), (350, 250, 34), (120, 300, 30), (190, 1010, 50), (290, 1040, 40), (90, 1080, 44),
            (250, 1130, 44) })
            for (var i = 0; i < 11; i++)
            {
                // The spots lie on an oval round the centre. For wide 34 it is about 37 by 27, and
                // the spots measure 7 to 18 from their middle, enough for eleven to run together.
                var (turn, size) = (Dice.NextSingle() * MathF.Tau, wide * (.2f + .34f * Dice.NextSingle()));
                c.Spot(x + wide * 1.1f * MathF.Cos(turn), y + wide * .8f * MathF.Sin(turn), size, size * .8f, Tone.Hex("FFF8B0").Fade(.6f), .35f);
            }
    }

    public override void Before(SKCanvas c)
    {
        // the arrow's tip shines on her face and her arm
        c.Layer(SKBlendMode.SoftLight, () => c.Glow(800, 800, 620, Tone.Hex("6AFFA0").Fade(.8f)));
        foreach (var side in new[] { -1, 1 }) Wind(c, side);
        Beams(c, new(1080, 160), Tone.Hex("FFE9A0").Fade(.24f), (50, 8), (74, 5), (36, 5));
        Near(c, () =>
        {
            foreach (var (x, y, size, turn) in new[] { (10f, 1300f, 160f, 40f), (190, 1370, 130, 74), (-10, 90, 210, 150), (930, 1300, 150, -60) })
                c.Move(x, y, () =>
                {
                    // The path is disposed at the end of each pass, so Leaf has to give a new one
                    // every time it is read.
                    using var leaf = Leaf;
                    c.Fill(leaf, Tone.Hex("3AA85A"), Tone.Hex("0E4A34"), Tone.Hex("08241E"));
                    using var half = Curve.Closed($"0,-1! .42,-.3 .3,.5 0,1! .06,.2 .02,-.4");
                    c.Fill(half, Tone.Hex("A8E06A").Fade(.6f), Tone.Hex("1E6A3E").Fade(.5f));
                    foreach (var vein in new[] { -.5f, -.15f, .2f, .5f })
                    {
                        c.Trace($".03,{vein}! .3,{vein - .22f}!", Tone.Hex("D8F4A0").Fade(.5f), .02f);
                        c.Trace($"-.01,{vein}! -.3,{vein - .2f}!", Tone.Hex("5AC070").Fade(.5f), .02f);
                    }
                }, size, turn);
        }, 4.5f);
    }

    /// <summary>It winds round the arrow, ever wider as that comes nearer.</summary>
    static void Wind(SKCanvas c, int side) => Stream(c, string.Join(' ', Enumerable.Range(0, 15).Select(i =>
    {
        // The middle runs along the arrow from (414, 626) to (824, 888), and (-.6, .8) is nearly
        // square to it, so off swings from side to side. The swing grows from 8 to about 56, and
        // six points make about one turn. At i 0 the sine is 0, so both strands start together;
        // the sign of side then keeps them opposite.
        var (far, off) = (i / 14f, side * (8 + i * 3.4f) * MathF.Sin(i * 1.05f));
        // A culture that writes decimals with a comma would break the pairs, in which the comma
        // parts x from y.
        return FormattableString.Invariant($"{414 + 410 * far - .6f * off},{626 + 262 * far + .8f * off}");
    })), Tone.Hex("2AE07A"), 1, 2, 4, 5, 7, 1);
}
