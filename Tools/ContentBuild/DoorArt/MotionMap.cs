using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>How a painted hero comes alive: red is what is near, green what the wind moves, and blue what flashes. Shaders read it.</summary>
static class MotionMap
{
    /// <param name="shape">the outline of a part of the hero</param>
    /// <param name="face">where it is on that outline</param>
    /// <param name="scale">of the outline, beside the full picture of a card</param>
    public static void Paint(SKCanvas c, Func<FigurePart, SKImage> shape, SKPoint face, float scale)
    {
        c.Clear(SKColors.Black);
        Add(FigurePart.All, SKColors.Red, 14);
        // what hangs moves more the farther it is from the head
        c.Layer(SKBlendMode.Plus, () =>
        {
            Add(FigurePart.Loose, SKColors.Lime, 12);
            c.Wash(SKBlendMode.DstIn, face, 560 * scale, Tone.White.Fade(0), Tone.White.Fade(0), Tone.White.Fade(.5f), Tone.White);
        });
        Add(FigurePart.Weapon, SKColors.Blue, 2);

        void Add(FigurePart part, SKColor channel, float soft)
        {
            using var outline = shape(part);
            c.Layer(SKBlendMode.Plus, () => c.Silhouette(outline, channel, 0), soft * scale);
        }
    }
}
