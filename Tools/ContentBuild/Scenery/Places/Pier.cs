/*
 * Paints a pier running out to sea, with a lighthouse near its far end and five rows of folding
 * chairs with fishing rods. The pier is built from flat faces, after which Lighthouse and Waiting
 * add the upright things. Waiting works in two systems: the chair in a callback around its foot,
 * rod and float directly in screen units, scaled by depth. Dark and LampsOn decide which glows are
 * added.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>Chairs, rods without hooks, a thermos. A gull has taken the third chair and waits with the others.</summary>
static class Pier
{
    public static void Paint(Stage s)
    {
        s.Sky(seed: 30, tower: 250, tall: .28f, valley: .9f, sun: 830);
        s.Sea(glow: 830);
        s.Gulls((980, 110, 1), (1060, 150, .7f), (420, 100, .8f));
        var stone = Tone.Hex("DAD8EC");
        // The face starts at the far left corner; its x runs to the right and its y towards the
        // viewer, 2690 from z = 3000 to 310. The two side walls cover the same stretch from
        // opposite ends.
        s.Face(new(-170, 0, 3000), new(1, 0, 0), new(0, 0, -1), () =>
        {
            s.Wash(0, 0, 340, 2690, stone, Tone.Hex("F5EFF4"));
            s.Paving(340, 2690, 85, 60, Tone.Dusk.Fade(.2f), 2);
            s.Rect(0, 0, 22, 2690, Tone.White);
            s.Rect(318, 0, 22, 2690, Tone.White);
        });
        s.Face(new(170, 0, 3000), new(0, 0, -1), new(0, -1, 0), () => s.Wash(0, 0, 2690, 60, stone.Shade(2), Tone.Dusk));
        s.Face(new(-170, 0, 310), new(0, 0, 1), new(0, -1, 0), () => s.Wash(0, 0, 2690, 60, stone.Shade(2), Tone.Dusk));
        Lighthouse(s);
        s.Front(-152, 0, 900, () =>
        {
            s.Panel(-4, -262, 8, 262, Hue.Steel, 2, 1.6f);
            s.Board(-96, -310, 192, 48, "待ちぼうけ堤防", Tone.Green);
        });
        // Counts down so that the far rows are painted first. The left chairs get n = 0 to 4 and
        // the right ones 5 to 9, so the front pair is 0 and 5, the two numbers Waiting treats
        // specially.
        for (var i = 4; i >= 0; i--)
        {
            float z = 640 + i * 260;
            Waiting(s, -100, z + 60, false, i);
            Waiting(s, 100, z, true, i + 5);
        }
        foreach (var z in new[] { 1700f, 1100, 680 }) s.Pool(0, z, 260, Hue.Warm.Fade(s.Dark ? .4f : 0));
        s.Unsaid(0, 560, Attr.Green);
    }

    static void Lighthouse(Stage s)
    {
        s.Front(0, 0, 2500, () =>
        {
            s.Part(Poly(0, P(-70, 0), P(-46, -430), P(46, -430), P(70, 0)), Tone.Paper, 3, .3f);
            // The tower narrows by about 4 on each side for every 70 of height, hence 66 to 62 in
            // a band and 8 less for the next.
            for (var i = 0; i < 3; i++)
                s.Fill(Poly(0, P(-66 + i * 8, -70 - i * 140), P(66 - i * 8, -70 - i * 140), P(62 - i * 8, -140 - i * 140), P(-62 + i * 8, -140 - i * 140)),
                    Tone.Green);
            s.Panel(-60, -446, 120, 18, Tone.Green, 3, 3);
            s.Lit(() => s.Panel(-34, -506, 68, 60, Hue.Warm, 3, 3));
            s.Part(Poly(3, P(-48, -506), P(0, -556), P(48, -506)), Tone.Green, 3);
        });
        // These corners are fixed screen points, not worked out from the tower's place, so moving
        // the tower means changing them by hand.
        if (s.LampsOn)
            s.Beam(Hue.Warm.Fade(.75f), P(667, 176), P(667, 186), P(-40, 120), P(-40, 20));
        s.Shine(0, 470, 2500, 420, Hue.Warm, 1.2f);
    }

    static void Waiting(Stage s, float x, float z, bool right, int n)
    {
        // The table gives the two chairs of a row different colours: n = 0 takes 3 and n = 5 takes
        // 5. Hue.Candy needs at least eight entries, and n must not be negative.
        var color = Hue.Candy[new[] { 3, 0, 1, 2, 7, 5, 6, 3, 1, 0 }[n % 10]];
        float k = Stage.Scale(z);
        var foot = s.At(x + (right ? 26 : -26), 52, z);
        int side = right ? 1 : -1;
        s.Shadow(x, z + 6, 36, 20);
        s.Front(x, 0, z, () => s.Move(0, 0, () =>
        {
            s.Stroke("M-20 0 L18 -46 M20 0 L-16 -46 M-19 -42 L-25 -88", Hue.Steel.Edge(), 6);
            s.Stroke("M-20 0 L18 -46 M20 0 L-16 -46 M-19 -42 L-25 -88", Hue.Steel, 3.6f);
            s.Panel(-22, -50, 44, 8, color, 3, 1.5f);
            s.Part(Poly(3, P(-31, -90), P(-20, -92), P(-14, -62), P(-25, -60)), color, 1.5f);
            if (n == 5)
                s.Move(2, -50, () => s.Gull(size: 1.25f));
            if (n == 0)
            {
                s.Panel(-6, -78, 15, 28, Tone.Green, 4, 1.4f);
                s.Panel(-4, -86, 11, 9, Tone.Paper, 2, 1.4f);
            }
        }, mirror: right));
        // rod and line, in screen units; the line ends above the water in a loop
        string rod = $"M{foot.X} {foot.Y} Q{foot.X + side * 120 * k} {foot.Y - 150 * k} {foot.X + side * 250 * k} {foot.Y - 150 * k}";
        s.Stroke(rod, Hue.Walnut.Edge(), 5 * k);
        s.Stroke(rod, Hue.Wood, 3 * k);
        // The added .3 keeps distant lines from getting too thin. The line ends 10 * k above the
        // foot, exactly the top of the float: its middle is at 4 * k and its radius is 6 * k.
        s.Stroke($"M{foot.X + side * 250 * k} {foot.Y - 150 * k} v{140 * k}", Tone.White.Fade(.9f), 1.1f * k + .3f);
        var end = P(foot.X + side * 250 * k, foot.Y - 4 * k);
        void Float()
        {
            s.Dot(end.X, end.Y, 6 * k, Tone.Red);
            s.Dot(end.X, end.Y + 2 * k, 4.4f * k, Tone.White);
        }
        s.Shining(Float);
        if (s.Dark)
            s.Spot(end, 40 * k, Tone.Red.Fade(.7f));
    }
}
