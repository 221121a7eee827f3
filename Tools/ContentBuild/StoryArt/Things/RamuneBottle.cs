/*
 * Paints a glass bottle layer upon layer: light on the ground, outline, glass, what is in it, the
 * marble, the gleams and at last the cap. Draw places and scales the whole, and Standing calls
 * Inside and Marble in the midst of its own strokes, since later ones cover earlier ones. Heights
 * are counted from the foot and grow more negative towards the cap.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Lemonade in thick glass, with a marble in its neck. Who plays has forgotten to drink.</summary>
static class RamuneBottle
{
    static readonly Shades _glass = Shades.Of(Tone.Hex("8CE4F0")), _cap = Shades.Of(Tone.Hex("FF6C9C"));

    public static void Draw(SKCanvas c) => c.Move(108, 716, () => Standing(c), 1.08f);

    /// <summary>The middle of its foot is at 0.</summary>
    static void Standing(SKCanvas c)
    {
        c.Ground(12, 2, 50, 12, Tone.Hex("1C1070"));
        // light that has gone through it lies on the machine
        c.Layer(SKBlendMode.Screen, () => c.Spot(34, 8, 34, 8, _glass.Base.Fade(.7f), .3f), 2);
        using var bottle = Curve.Closed("-28,-5 -30,-20 -30,-78 -24,-92 -16,-100 -22,-110 -23,-126 -14,-142 -12,-160! 12,-160! 14,-142 23,-126 22,-110 "
            + "16,-100 24,-92 30,-78 30,-20 28,-5 19,5 0,9 -19,5");
        c.Line(bottle, _glass.Line.Mix(Tone.Ink, .4f), 4);
        c.Fill(bottle, new SKPoint(-30, 0), new SKPoint(30, 0),
            Tone.Hex("3AA0D0"), Tone.Hex("C8FAFF"), Tone.Hex("7AD8EC"), Tone.Hex("A8F0FA"), Tone.Hex("3C8CD0"));
        c.Inside(bottle, () => Inside(c));
        Marble(c);
        c.Stroke($"-20,-82 -22,-50 -20,-12", 7, Tone.White.Fade(.95f), .4f, .3f);
        c.Stroke($"-16,-128 -17,-120 -15,-110", 4, Tone.White, .5f, .3f);
        c.Stroke($"24,-74 25,-40 23,-10", 3, Tone.Hex("FFA8E0"), .5f, .3f);
        using var rim = Geo.Round(new(-16, -174, 16, -156), 5);
        c.Part(rim, _cap, 3, .5f);
        for (var x = -10; x <= 10; x += 5) c.Trace($"{x},-170! {x},-160!", _cap.Shade, 1.6f);
    }

    static void Inside(SKCanvas c)
    {
        // Wider than the glass, 40 against 30 to each side, so it needs the clip set by Standing.
        // Its surface sags from -70 at the edge to -66 in the middle.
        using var lemonade = Geo.Svg("M-40 -70 Q0 -62 40 -70 V10 H-40Z");
        c.Fill(lemonade, Tone.White.Fade(.5f), Tone.Hex("5AC0F0").Fade(.45f));
        c.Trace($"-30,-70 0,-65 30,-70", Tone.White.Fade(.9f), 2);
        // The fixed seed gives the same bubbles in each build. Three numbers go into a bubble, so
        // one more call would shift all that follow.
        var dice = new Random(3);
        for (var i = 0; i < 22; i++)
        {
            using var bubble = Geo.Disc(dice.Next(-22, 24), dice.Next(-62, -4), 1 + dice.NextSingle() * 1.8f);
            c.Line(bubble, Tone.White.Fade(.9f), 1);
        }
        // the bottom is the thickest
        c.Stroke($"-26,-4 0,3 26,-4", 6, Tone.Hex("2C78C0").Fade(.7f), .5f, .4f);
    }

    static void Marble(SKCanvas c)
    {
        using var marble = Geo.Disc(2, -114, 11);
        c.Line(marble, Tone.Hex("2468A8"), 2.4f);
        c.Fill(marble, Tone.White, Tone.Hex("6AC8F4"), Tone.Hex("3478D0"));
        c.Spot(-2, -118, 3.4f, 3, Tone.White, .7f);
    }
}
