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
        ("Twice", 1060, 328, .78f, -4, false), ("Twice", 1135, 329, .95f, -4, true),
        ("Polite", 614, 315, 1.16f, 0, false), ("Polite", 720, 317, 1.06f, 0, true),
    ];

    public static void Draw(SKCanvas c, string still)
    {
        foreach (var (_, x, y, size, turn, isRight) in _lids.Where(lid => lid.Still == still)) Weep(c, x, y, size, turn, isRight);
    }

    /// <summary>It wells up along the lid and follows the cheek.</summary>
    /// <param name="isRight">of the picture</param>
    public static void Weep(SKCanvas c, float x, float y, float size, float turn, bool isRight) => c.Move(x, y, () =>
    {
        using var run = Curve.Closed("-11,1! -12,12 -15,25 -15,37 -12,46 -8,48 -4,43 -4,31 -3,15 1,3!");
        c.Fill(run, _water.Fade(.55f), _water.Fade(.8f), Tone.White.Fade(.95f));
        c.Line(run, _edge.Fade(.4f), 1.1f);
        c.Stroke($"-8,5 -9,16 -12,27 -12,38", 2.6f, Tone.White.Fade(.95f), .4f, .4f);
        c.Stroke($"-20,-4 -9,1.6 7,1.6 19,-4", 4.6f, Tone.White, .3f, .2f);
        c.Stroke($"-18,-.6 -9,4 7,4 17,-.8", 1.1f, _edge.Fade(.45f), .2f, .2f);
    }, size, turn, isRight);
}
