using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A flash that is thickest soon after it has left its source, and runs out in a point.</summary>
static class Bolt
{
    public static SKPath Between(float half, params SKPoint[] bends)
    {
        var sides = new List<SKPoint>();
        foreach (var side in new[] { 1, -1 })
        {
            var edge = bends.Select((bend, i) =>
            {
                var way = (bends[Math.Min(i + 1, bends.Length - 1)] - bends[Math.Max(i - 1, 0)]).Unit();
                return bend + new SKPoint(-way.Y, way.X).Times(side * half * (i == 0 ? .3f : 1 - (float)i / (bends.Length - 1)));
            });
            sides.AddRange(side > 0 ? edge : edge.Reverse());
        }
        using var b = new SKPathBuilder();
        b.AddPoly([.. sides], true);
        return b.Detach();
    }
}
