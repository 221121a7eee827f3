/*
 * Scales a rig by redrawing its atlas at another size and multiplying the texture coordinates of
 * the points by the same factor.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

static class RigPieces
{
    /// <summary>The same rig with smaller pictures of its parts.</summary>
    public static Rig Shrunk(this Rig rig, float size)
    {
        // Both stay fractional: a width of 101 at .5 is drawn 50.5 wide in a bitmap of 51.
        var (width, height) = (rig.Atlas.Width * size, rig.Atlas.Height * size);
        return rig with
        {
            Atlas = Picture.Draw((int)MathF.Ceiling(width), (int)MathF.Ceiling(height),
                c => c.DrawImage(rig.Atlas, SKRect.Create(width, height), new SKSamplingOptions(SKFilterMode.Linear))),
            Parts = [.. rig.Parts.Select(part => part with { Points = Array.ConvertAll(part.Points, point => point with { Texture = point.Texture * size }) })],
        };
    }
}
