namespace Pelso.ContentBuild.Heroes;

/// <summary>A broad lock that lies on the back of a head and follows its form.</summary>
/// <param name="at">a place on it: from 0 at its root to 1 at its end, and from -1 to 1 across</param>
sealed class Tress(Func<float, float, SKPoint> at)
{
    const int Steps = 44;

    public SKPoint At(float t, float u) => at(t, u);

    public SKPath Outline => Slice(0, 1, _ => -1, _ => 1);

    /// <summary>The part between two lengths and two edges; the edges go by the way along.</summary>
    public SKPath Slice(float from, float to, Func<float, float> left, Func<float, float> right)
    {
        var p = new SKPoint[2 * Steps + 2];
        for (var i = 0; i <= Steps; i++)
        {
            var t = from + (to - from) * i / Steps;
            p[i] = at(t, left(t));
            p[2 * Steps + 1 - i] = at(t, right(t));
        }
        using var builder = new SKPathBuilder();
        builder.AddPoly(p, true);
        return builder.Detach();
    }

    /// <summary>A line with the hair that swells from nothing.</summary>
    public SKPath Line(float from, float to, float u, float width, float end = .4f) =>
        new Ribbon([.. Enumerable.Range(0, 9).Select(i => at(from + (to - from) * i / 8, u))],
            t => width / 2 * MathF.Min(1, t * 2.2f) * (1 - (1 - end) * MathF.Max(0, (t - .6f) / .4f))).Outline;
}
