using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Whoever comes to the counter with a worry is first of all given something hot.</summary>
static class GuestTea
{
    public static void Draw(SKCanvas c, float x, float y)
    {
        c.Ground(x + 14, y + 28, 76, 14, Tone.Hex("6A3A68"));
        TeaCup.Draw(c, x, y, 1.25f, Tone.Hex("2E9C80"));
        c.Layer(SKBlendMode.Screen, () =>
        {
            foreach (var (off, high) in new[] { (-14, 120), (8, 160) })
                c.Stroke($"{x + off},{y - 74} {x + off - 16},{y - 74 - high * .35f} {x + off + 12},{y - 74 - high * .7f} {x + off - 4},{y - 74 - high}",
                    16, Tone.White.Fade(.5f), .4f, .1f);
        }, 5);
    }
}
