/*
 * Closes small holes in a figure. A flood fill gathers connected pixels that are not solid, and
 * only patches of at most the given size are kept. They get dark squares, over which the figure is
 * drawn.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Small gaps between the parts of a figure, through which light or the place behind would shine.</summary>
static class Gaps
{
    /// <param name="most">how many pixels a gap has at most</param>
    public static SKImage Filled(SKImage figure, SKColor dark, int most)
    {
        using var pixels = figure.PeekPixels();
        // Alpha over 128 counts as seen from the start, so solid pixels wall in the fill.
        var (width, seen, gaps) = (pixels.Width, Array.ConvertAll(pixels.GetPixelSpan<uint>().ToArray(), static pixel => pixel >> 24 > 128), new List<int>());
        for (var start = 0; start < seen.Length; start++)
        {
            if (seen[start]) continue;
            List<int> gap = [start];
            seen[start] = true;
            for (var i = 0; i < gap.Count; i++)
                foreach (var next in (int[])[gap[i] - 1, gap[i] + 1, gap[i] - width, gap[i] + width])
                {
                    if (next < 0 || next >= seen.Length || seen[next]) continue;
                    seen[next] = true;
                    gap.Add(next);
                }
            if (gap.Count <= most) gaps.AddRange(gap);
        }
        using var paint = new SKPaint { Color = dark };
        return Picture.Draw(width, pixels.Height, c =>
        {
            // Pixel 25 at width 10 is column 5, row 2: its square spans 4,1 to 7,4, reaching under
            // the soft edges around it.
            foreach (var at in gaps) c.DrawRect(at % width - 1, at / width - 1, 3, 3, paint);
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        });
    }
}
