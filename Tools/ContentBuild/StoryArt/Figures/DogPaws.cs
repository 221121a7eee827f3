/*
 * Paints two paws from one shape: Paw draws round the origin, and Draw puts it in two places
 * through Move.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The dog has put them on the wall, to see what will be thrown.</summary>
static class DogPaws
{
    static readonly Shades _sock = Shades.Of(Tone.Hex("FFE0C0"));

    public static void Draw(SKCanvas c)
    {
        c.Move(586, 716, () => Paw(c), 1, 6);
        c.Move(656, 714, () => Paw(c), 1.04f, -5);
    }

    static void Paw(SKCanvas c)
    {
        using var paw = Curve.Closed("-17,-20 -21,-6 -23,6 -16,13 -7,12 0,15 7,12 16,13 23,6 21,-6 17,-20 0,-25");
        c.Throw(paw, -6, 6, Tone.Hex("8A5A90").Fade(.8f), 3);
        c.Part(paw, _sock, 2.8f, .8f);
        // For x = -7 the line goes from -7,13 by -6.3,6 to -5.6,-1, and 7 mirrors it, so both lean
        // inwards as they rise.
        foreach (var x in new[] { -7, 7 }) c.Stroke($"{x},13 {x * .9f},6 {x * .8f},-1", 3, Tone.Hex("5A2A48"), .2f, .05f);
    }
}
