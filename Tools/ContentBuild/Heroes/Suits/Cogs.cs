/*
 * Shape builds the toothed outline as one closed polygon; Draw lends it to a painter, and Pierced
 * cuts a round hole in it.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>Toothed wheels round 0,0.</summary>
static class Cogs
{
    public static void Draw(float radius, int teeth, Action<SKPath> paint, Action hub)
    {
        // Disposed on return, so paint must not keep the path; hub comes second, to lie on top.
        using var wheel = Shape(radius, teeth);
        paint(wheel);
        hub();
    }

    /// <summary>
    /// The caller owns the returned path and disposes it.
    /// </summary>
    public static SKPath Pierced(float radius, int teeth, float hole)
    {
        using var wheel = Shape(radius, teeth);
        using var axle = Geo.Disc(0, 0, hole);
        return wheel.Op(axle, SKPathOp.Difference) ?? throw new InvalidOperationException("a cog without a rim");
    }

    public static SKPath Shape(float radius, int teeth)
    {
        using var b = new SKPathBuilder();
        b.AddPoly([.. Enumerable.Range(0, teeth * 4).Select(i =>
        {
            // Four points make a tooth: shifts of .12 narrow the tip to .76 of a step and widen
            // the gap's floor to 1.24.
            var (sin, cos) = MathF.SinCos((i + (i % 4 is 1 or 3 ? -.12f : .12f) * (i % 4 < 2 ? 1 : -1)) * MathF.Tau / (teeth * 4));
            var r = i % 4 < 2 ? radius : radius * .82f;
            return new SKPoint(sin * r, -cos * r);
        })], true);
        return b.Detach();
    }
}
