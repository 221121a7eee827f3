using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>So near to us the windows that eyes mirror would hide half of their pupils. In pixels of their still.</summary>
static class MirroredWindows
{
    public static void Draw(SKCanvas c)
    {
        foreach (var (x, y) in new[] { (593.4f, 309f), (711.8f, 315.6f) })
        {
            using var old = Curve.Oval(x, y, 8.4f, 13.2f);
            c.Fill(old, new SKPoint(0, y - 13), new SKPoint(0, y + 13), Tone.Hex("D02038"), Tone.Hex("F42E1C"), Tone.Hex("F4481C"));
            c.Spot(x - 1, y - 4, 6.2f, 8, Tone.White, .85f);
        }
    }
}
