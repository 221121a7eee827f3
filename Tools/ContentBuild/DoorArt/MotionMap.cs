using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>How a painted hero comes alive: green is what the wind moves, and red and blue tell how far a place is from the mouth. Shaders read it.</summary>
static class MotionMap
{
    /// <summary>So far from the mouth, beside the picture's height, red and blue are at their ends.</summary>
    const float Reach = .05f;

    /// <summary>So far from a hand or a boot cloth is at rest, beside the picture's height: what swings farther would drag it along.</summary>
    const float Still = .014f;

    /// <summary>So far beyond its outline cloth may swing, beside the picture's height: farther out it would be cut off.</summary>
    const float Swing = .03f;

    /// <param name="loose">the outline of what hangs</param>
    /// <param name="all">that of the whole hero</param>
    /// <param name="scale">of the outline, beside the full picture of a card</param>
    public static void Paint(SKCanvas c, SKImage loose, SKImage all, SKPoint face, SKPoint mouth, float scale)
    {
        c.Clear(SKColors.Black);
        // what hangs moves more the farther it is from the head
        c.Layer(SKBlendMode.Plus, () =>
        {
            c.Layer(SKBlendMode.SrcOver, () =>
            {
                c.Silhouette(loose, SKColors.Lime, loose.Height * Swing);
                c.Silhouette(loose, SKColors.Lime, 0);
            }, 12 * scale);
            c.Wash(SKBlendMode.DstIn, face, 560 * scale, Tone.White.Fade(0), Tone.White.Fade(.3f), Tone.White.Fade(.7f), Tone.White);
            var still = loose.Height * Still;
            using var firm = Picture.Draw(all.Width, all.Height, body =>
            {
                body.DrawImage(all, 0, 0, SKSamplingOptions.Default);
                body.Layer(SKBlendMode.DstOut, () => body.Silhouette(loose, Tone.White, 1));
            });
            c.Layer(SKBlendMode.DstOut, () => c.Silhouette(firm, Tone.White, still), still / 2);
        });
        var reach = loose.Height * Reach;
        c.Wash(SKBlendMode.Plus, mouth - new SKPoint(reach, 0), mouth + new SKPoint(reach, 0), SKColors.Black, SKColors.Red);
        c.Wash(SKBlendMode.Plus, mouth - new SKPoint(0, reach), mouth + new SKPoint(0, reach), SKColors.Black, SKColors.Blue);
    }
}
