using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The number of a flat, cut into brass that has been polished for years, below the lamp that lights it.</summary>
static class DoorPlate
{
    static readonly SKColor _cut = Tone.Hex("4A2444");

    public static void Draw(SKCanvas c) => c.Move(795, 251, () =>
    {
        using var plate = Geo.Cut(new(-47, -27, 47, 27), 7, 2);
        c.Throw(plate, 4, 8, Tone.Hex("9A78B8"), 4);
        c.Rim(plate, Shades.Brass.Line, 2.6f);
        c.Metal(plate, Shades.Brass);
        c.Trace($"-38,-20! 38,-20!", Tone.White.Fade(.8f), 2);
        foreach (var x in new[] { -39, 39 }) c.Spot(x, 0, 3, 3, _cut, .8f);
        c.Text("203", 0, 3, TextStyle.Title.At(32), Tone.Hex("FFF0B8"), Align.Center);
        c.Text("203", 0, 1, TextStyle.Title.At(32), _cut, Align.Center);
    });
}
