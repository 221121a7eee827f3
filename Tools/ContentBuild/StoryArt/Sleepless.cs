using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Rings below the eyes of the man who cannot even yawn.</summary>
static class Sleepless
{
    public const string Still = "Yawn";

    /// <summary>In pixels of the still.</summary>
    public static readonly SKPoint[] Rings = [new(598, 315), new(686, 311)];

    static readonly SKColor _ring = Tone.Hex("A87CB4");

    public static void Draw(SKCanvas c, string still)
    {
        if (still != Still) return;
        foreach (var ring in Rings)
            c.Move(ring.X, ring.Y, () =>
            {
                c.Layer(SKBlendMode.Multiply, () => c.Stroke($"-20,-1 -9,6 8,6 20,-2", 10, _ring.Fade(.62f), .5f, .3f), 1.6f);
                c.Stroke($"-16,7 -5,12 8,11 17,5", 1.9f, Tone.Hex("8A4E74").Fade(.8f), .5f, .1f);
            }, 1.31f, -3);
    }
}
