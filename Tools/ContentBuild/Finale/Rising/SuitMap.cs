using System.Numerics;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// Tells where pieces of a suit come, and when: blue is the whole figure, green such a piece, and red when it comes. Made smaller, it has soft edges, across
/// which each colour's share of the next one stays true.
/// </summary>
static class SuitMap
{
    /// <param name="order">when a place comes, up to 1; 0 has always been there</param>
    public static void Draw(SKCanvas c, SculptPainter painter, Func<Form, Vector3, float> order, SKRect place)
    {
        using var shape = painter.Shape(FigurePart.All);
        using var pieces = painter.Map((form, at) => order(form, at) > 0 ? 1 : 0);
        using var times = painter.Map(order);
        c.Save();
        c.ClipRect(place);
        c.Clear(SKColors.Black);
        foreach (var (picture, color, mode) in new[]
            { (shape, SKColors.Blue, SKBlendMode.SrcIn), (pieces, SKColors.Lime, SKBlendMode.Modulate), (times, SKColors.Red, SKBlendMode.Modulate) })
        {
            using var tint = SKColorFilter.CreateBlendMode(color, mode);
            using var paint = new SKPaint { ColorFilter = tint, BlendMode = SKBlendMode.Plus };
            c.DrawImage(picture, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
        }
        c.Restore();
    }
}
