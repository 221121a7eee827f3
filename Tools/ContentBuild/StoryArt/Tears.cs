using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>What wells up in eyes and runs down a cheek on the stills on which somebody weeps.</summary>
static class Tears
{
    static readonly SKColor _water = Tone.Hex("D8F2FF"), _edge = Tone.Hex("B05A78"), _depth = Tone.Hex("7CBCF0"), _sore = Tone.Hex("FF7C88");

    /// <summary>
    /// The middle of each wet lid, in pixels of the still, how large and how turned the face is there, how far the tear has run, and how far the cheek
    /// bends it aside.
    /// </summary>
    public static readonly (string Still, float X, float Y, float Size, float Turn, float Run, float Bend)[] Lids =
    [
        ("Twice", 1112, 315, .85f, -2, .6f, -8), ("Twice", 1194, 311, 1.13f, 0, 1, -3),
        ("Polite", 597, 332, 1.33f, 4, 1.02f, -7), ("Polite", 730, 341, 1.24f, 0, .66f, 9),
        ("Beside", 1242, 213, .56f, -14, .8f, 3), ("Week4", 888, 291, .9f, -20, .5f, -3), ("Week4", 974, 262, 1.05f, -18, .95f, 5),
        ("Home", 897, 343, .9f, -16, .5f, -4), ("Home", 980, 318, 1.1f, -14, .9f, 6),
    ];

    public static void Draw(SKCanvas c, string still)
    {
        // whoever fights against tears has a red nose
        if (still == "Polite") c.Spot(664, 375, 25, 18, _sore.Fade(.6f), .1f, SKBlendMode.Multiply);
        foreach (var (_, x, y, size, turn, run, bend) in Lids.Where(lid => lid.Still == still)) Weep(c, x, y, size, turn, run, bend);
    }

    /// <summary>It wells up along a sore lid, and follows the cheek.</summary>
    /// <param name="run">1 is as far as the corner of the mouth</param>
    /// <param name="bend">how far the roundness of the cheek leads it aside</param>
    public static void Weep(SKCanvas c, float x, float y, float size, float turn, float run, float bend) => c.Move(x, y, () =>
    {
        c.Layer(SKBlendMode.Multiply, () => c.Stroke($"-25,-4 -10,6 9,6 25,-5", 13, _sore.Fade(.7f), .3f, .3f), 3);
        using var track = Curve.Closed("-2.4,-1! -1.3,8 -1.2,26 -2,40 -2.9,47 -2.2,52 0,54 2.2,52 2.9,47 2,40 1.2,26 1.3,8 2.4,-1!", Along);
        using var pool = Curve.Closed("-19,-6! -10,-1.5 0,0 10,-1.5 19,-6! 10,2.5 0,5 -10,2.5");
        using var water = track.Op(pool, SKPathOp.Union);
        c.Line(water, _edge.Fade(.3f), 1.2f);
        c.Fill(water, _water.Fade(.3f), _water.Fade(.14f), _water.Fade(.6f));
        c.Inside(track, () => c.Spot(bend * .4f + 2, 53 * run, 5, 5, _depth.Fade(.6f), .3f));
        c.Stroke($"-14,-2.6 -7,.8 0,2 8,.6", 1.8f, Tone.White.Fade(.9f), .6f, .1f);
        // the light lies on one side of what runs down
        var (from, by, to) = (Along(new(-.5f, 12)), Along(new(-1, 28)), Along(new(-1.8f, 45)));
        c.Stroke($"{from.X},{from.Y} {by.X},{by.Y} {to.X},{to.Y}", 1.7f, Tone.White.Fade(.8f), .1f, .7f);

        SKPoint Along(SKPoint point) => new(point.X + bend * MathF.Sin(point.Y / 20), point.Y * run);
    }, size, turn);
}
