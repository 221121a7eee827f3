using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>What runs down a cheek on the stills on which somebody weeps.</summary>
static class Tears
{
    static readonly SKColor _water = Tone.Hex("C4ECFF"), _edge = Tone.Hex("4A86C8");

    /// <summary>The middle of each wet lid, in pixels of the still, and how large and how turned the face is there.</summary>
    static readonly (string Still, float X, float Y, float Size, float Turn, bool IsRight)[] _lids =
    [
        ("Twice", 1067, 326, .74f, -4, false), ("Twice", 1130, 321, .98f, -2, true),
        ("Polite", 617, 313, 1.14f, 0, false), ("Polite", 717, 319, 1.06f, 0, true),
    ];

    public static void Draw(SKCanvas c, string still)
    {
        foreach (var (_, x, y, size, turn, isRight) in _lids.Where(lid => lid.Still == still)) Weep(c, x, y, size, turn, isRight);
    }

    /// <summary>It wells up along the lid and follows the cheek.</summary>
    /// <param name="isRight">of the picture</param>
    public static void Weep(SKCanvas c, float x, float y, float size, float turn, bool isRight) => c.Move(x, y, () =>
    {
        using var run = Curve.Closed("-8,2! -9,11 -11,22 -11,31 -9,38 -6,40 -2,36 -2,26 -1,13 3,3!");
        c.Fill(run, _water.Fade(.55f), _water.Fade(.8f), Tone.White.Fade(.95f));
        c.Line(run, _edge.Fade(.4f), 1.1f);
        c.Stroke($"-5,5 -6,14 -8,23 -8,32", 2.6f, Tone.White.Fade(.95f), .4f, .4f);
        c.Stroke($"-16,-3 -7,1.6 6,1.6 15,-3", 4.2f, Tone.White, .3f, .2f);
        c.Stroke($"-14,0 -7,3.8 6,3.8 13,-.2", 1.1f, _edge.Fade(.45f), .2f, .2f);
    }, size, turn, isRight);
}
