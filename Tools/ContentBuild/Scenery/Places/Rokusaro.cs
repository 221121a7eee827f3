/*
 * Paints a crossing where six streets meet, on the Stage that Paint is given. Paint sets the
 * order, and later strokes cover earlier ones: sky and ground, then the crossing, the light trails
 * after dark, the two farther shop fronts, the round house, the two nearer fronts, and at last the
 * signals and the passers-by. The helpers keep no state of their own and depend on the Stage for
 * light, lamps and dice. Time of day enters through s.Dark, s.LampsOn and s.Light.Hour.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>Six streets meet, all stripes open like a fan, and the great screen waits for somebody to pick up.</summary>
static class Rokusaro
{
    public static void Paint(Stage s)
    {
        s.Sky(seed: 17, tower: 240, tall: .8f);
        s.Ground(Tone.Hex("8E93C4"), Tone.Hex("A9ACD8"));
        s.Level(0, 0, 1240, () =>
        {
            // One fan of nine stripes is turned about the centre for each street. Its stripes
            // widen outwards: for j = 4 the stripe covers x 125 to 147 at distance 300, and 228 to
            // 268 at distance 820. They start at 300, so the round island of radius 230 stays
            // clear of them.
            for (var i = 0; i < 6; i++)
                s.Move(0, 0, () =>
                {
                    for (var j = -4; j < 5; j++)
                        s.Fill(Poly(0, P(j * 34 - 11, 300), P(j * 34 + 11, 300), P(j * 62 + 20, 820), P(j * 62 - 20, 820)), Tone.White);
                }, turn: new[] { 0f, 62, -62, 122, -122, 180 }[i]);
            s.Fill(Oval(0, 0, 230, 230), Tone.Hex("FFD35C"));
            s.Line(Oval(0, 0, 190, 190), Tone.White, 16);
        });
        if (s.Dark)
            Taxis(s);
        Glass(s, -1180, 1500, 640, 900, Tone.Hex("7CC4F4"), "鏡");
        Glass(s, 560, 1500, 700, 900, Tone.Hex("F7A6C8"), "服");
        Corner(s);
        Glass(s, -1240, 860, 700, 1100, Tone.Hex("9A8CF0"), "靴");
        Glass(s, 520, 860, 700, 1100, Tone.Hex("58CFC4"), "髪");
        Lights(s, -330, 900);
        Lights(s, 330, 900);
        foreach (var (x, z, n) in new[] { (-420f, 1560f, 2), (390f, 1500f, 2), (-300f, 1240f, 5), (330f, 1190f, 1), (-350f, 1900f, 0) })
        {
            s.Shadow(x, z, 30);
            s.Front(x, 0, z, () => s.Passer(Tone.Hex("6A66B8"), n, x > 0));
        }
        s.Unsaid(-70, 620, Attr.Yellow);
    }

    /// <summary>What taxis leave behind when they are photographed slowly.</summary>
    static void Taxis(Stage s) => s.Lit(() =>
    {
        // These curves are given in picture coordinates, not in places on the ground. The four
        // lines lie 15 apart at the edge of the picture and only 2 apart where they end, which
        // gives them depth: on the left, i = 3 runs from y 645 to y 452.
        for (var i = 0; i < 4; i++)
        {
            var left = $"M-20 {600 + i * 15} C260 {590 + i * 12} 430 {500 + i * 4} 520 {446 + i * 2}";
            var right = $"M1354 {590 + i * 15} C1080 {580 + i * 12} 900 {500 + i * 4} 812 {446 + i * 2}";
            s.Stroke(left, Tone.Hex("FFE9A8").Fade(.22f), 14);
            s.Stroke(left, Tone.Hex("FFF3C8"), 3);
            s.Stroke(right, Tone.Red.Fade(.25f), 14);
            s.Stroke(right, Tone.Hex("FF7C86"), 3);
        }
    });

    static void Glass(Stage s, float x, float z, float w, float h, SKColor color, string sign)
    {
        // Shared by the front and the side wall, which differ only in width. The side is 400 wide
        // because the block is 400 deep, so the two numbers must change together.
        void Panes(float wide)
        {
            s.Wash(0, 0, wide, h, color.Mix(Tone.White, .35f), color);
            // Slanting gleams 70 wide, whose top lies h * .4 to the right of their foot. Starting
            // at -h * .4 puts the first top at the left corner: with h = 900 it spans 0 to 70
            // above and -360 to -290 below. The clip cuts off what falls outside the wall.
            for (float i = -h * .4f; i < wide; i += 190)
                s.Inside(Round(Box(0, 0, wide, h), 0),
                    () => s.Fill(Poly(0, P(i + h * .4f, 0), P(i + h * .4f + 70, 0), P(i + 70, h), P(i, h)), Tone.White.Fade(.3f)));
            s.Tiles(wide, h, 74, 110, Tone.White.Fade(.75f), 5);
            // Lights up to 26 panes of the 74 by 110 grid. A wall 640 wide and 900 high offers 8
            // columns and 8 rows, and 4 + 66 + 4 keeps the light inside its cell. The dice may hit
            // a cell twice, which makes it brighter. With the lamps off the loop does not run and
            // takes nothing from s.Dice.
            for (var i = 0; i < 26 && s.LampsOn; i++)
                s.Lit(() => s.Rect(4 + 74 * s.Dice.Next((int)(wide / 74)), 4 + 110 * s.Dice.Next((int)(h / 110)), 66, 102, Hue.Warm.Fade(.75f)));
        }
        s.Block(x, 0, z, w, h, 400, color, () =>
        {
            Panes(w);
            s.Wash(0, h - 130, w, 130, color.Shade(2), color.Mix(Tone.Dusk, .6f));
            s.Board(w * .2f, h - 190, w * .6f, 62, sign + "の店", color.Shade(1.5f));
        }, side: () => Panes(400));
    }

    /// <summary>Round house in the middle with the great screen: a call that nobody takes.</summary>
    static void Corner(Stage s) => s.Front(0, 0, 1640, () =>
    {
        s.Part(Svg("M-260 10 V-570 Q-260 -630 -200 -630 H200 Q260 -630 260 -570 V10Z"), Tone.Hex("F4F0FF"), 4, .2f);
        for (var i = 0; i < 4; i++)
            s.Rect(-260, -150 + i * 34, 520, 14, Hue.Sky);
        s.Panel(-290, -560, 580, 340, Tone.Night, 16, 5, 0);
        s.Lit(() =>
        {
            // The picture keeps 16 free on all sides of the panel, 580 - 32 by 340 - 32. The clip
            // below uses the same box, so a change of size concerns all three.
            s.Wash(-274, -544, 548, 308, Tone.Hex("FFD84D"), Tone.Hex("FF9A4C"));
            s.Inside(Round(Box(-274, -544, 548, 308), 4), () =>
            {
                // From large to small, radii 234 to 96, so the thin white layers add up towards
                // the middle. The largest would reach x -354, far past the screen's edge at -274,
                // hence the clip.
                for (var i = 4; i > 0; i--)
                    s.Dot(-120, -392, 50 + i * 46, Tone.White.Fade(.16f));
                s.Dot(-120, -392, 66, Tone.Green);
                s.Move(-120, -392, () => s.Stroke("M-26 -20 Q-28 20 20 27 M-28 -18 l12 -4 M20 29 l6 -12", Tone.White, 17));
            });
            s.Text("よびだし中", 122, -424, 56, Tone.White, 260, Tone.Orange.Edge(), .16f);
            s.Text("だれに話す？", 122, -352, 36, Tone.Night, 250);
        });
        s.Board(-200, -208, 400, 66, "六差路", Tone.Pink);
    });

    /// <summary>One mast for six streets. In the evening all six are red at once.</summary>
    static void Lights(Stage s, float x, float z)
    {
        s.Shadow(x, z, 26);
        s.Front(x, 0, z, () =>
        {
            s.Panel(-5, -330, 10, 330, Hue.Iron, 2, 2);
            // The heads spread from the top of the mast at -100, -60, -20, 20, 60 and 100 degrees,
            // evenly to both sides.
            for (var i = 0; i < 6; i++)
                s.Move(0, -330, () =>
                {
                    s.Stroke("M0 0 V-46", Hue.Iron, 6);
                    s.Panel(-15, -96, 30, 54, Tone.Night, 6, 2);
                    // By day heads 0 and 3 are red and the other four green. At any other hour the
                    // first condition alone makes them red, and the glow after the loop tests the
                    // same condition, so keep the two alike.
                    bool red = s.Light.Hour != Hour.Day || i % 3 == 0;
                    s.Lit(() =>
                    {
                        s.Dot(0, -82, 9.5f, red ? Tone.Red : Tone.Dusk);
                        s.Dot(0, -57, 9.5f, red ? Tone.Dusk : Tone.Mint);
                    });
                }, turn: -100 + i * 40);
        });
        if (s.Light.Hour != Hour.Day)
            s.Shine(x, 340, z, 130, Tone.Red, .8f);
    }
}
