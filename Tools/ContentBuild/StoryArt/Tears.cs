using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>What runs down a cheek on the stills on which somebody weeps.</summary>
static class Tears
{
    static readonly SKColor _water = Tone.Hex("C4ECFF"), _edge = Tone.Hex("4A86C8"), _sore = Tone.Hex("FF8C90");

    /// <summary>The middle of each wet lid, in pixels of the still, how large and how turned the face is there, and how far the tear has run.</summary>
    static readonly (string Still, float X, float Y, float Size, float Turn, float Run)[] _lids =
    [
        ("Twice", 1067, 326, .74f, -4, .6f), ("Twice", 1130, 321, .98f, -2, 1),
        ("Polite", 617, 298, 1.14f, 4, 1), ("Polite", 718, 306, 1.06f, 0, .3f),
    ];

    public static void Draw(SKCanvas c, string still)
    {
        foreach (var (_, x, y, size, turn, run) in _lids.Where(lid => lid.Still == still)) Weep(c, x, y, size, turn, run);
    }

    /// <summary>It wells up along a sore lid, and follows the cheek.</summary>
    /// <param name="run">1 is as far as the corner of the mouth</param>
    public static void Weep(SKCanvas c, float x, float y, float size, float turn, float run) => c.Move(x, y, () =>
    {
        c.Layer(SKBlendMode.Multiply, () => c.Stroke($"-22,-3 -9,5 8,5 22,-4", 9, _sore.Fade(.55f), .3f, .3f), 2.4f);
        using var track = Curve.Closed("-3,1! -4,12 -6,24 -6,37 -6.5,47 -3,53 1.5,52 3,46 0,36 -.5,24 .5,12 4,1!", point => new(point.X, point.Y * run));
        c.Fill(track, _water.Fade(.5f), _water.Fade(.75f), Tone.White.Fade(.95f));
        c.Line(track, _edge.Fade(.5f), 1.2f);
        c.Stroke($"-3.6,{30 * run} -4,{40 * run} -3.4,{46 * run}", 2.4f, Tone.White, .4f, .4f);
        c.Stroke($"-19,-4 -8,1 7,1 19,-5", 2.8f, Tone.White.Fade(.9f), .3f, .3f);
    }, size, turn);
}
