using System.Numerics;

namespace Pelso.Engine.Animation;

/// <summary>A smooth way through points, measured so that it can be walked at an even speed.</summary>
public sealed class Route
{
    const int StepsBetweenPoints = 16;

    readonly Curve _byLength;

    public Route(params IReadOnlyList<Vector3> points)
    {
        var last = points[0];
        List<Key> keys = [new(0, new(last, 0), Ease.Linear)];
        for (var step = 1; step <= (points.Count - 1) * StepsBetweenPoints; step++)
        {
            var next = Between(points, step / StepsBetweenPoints, step % StepsBetweenPoints / (float)StepsBetweenPoints);
            keys.Add(new(Length += Vector3.Distance(last, next), new(next, 0), Ease.Linear));
            last = next;
        }
        _byLength = new([.. keys]);
    }

    public float Length { get; }

    /// <param name="share">of the length; an ease that overshoots stays at the ends</param>
    public Vector3 At(float share) => _byLength.At(share * Length).AsVector3();

    static Vector3 Between(IReadOnlyList<Vector3> points, int from, float t)
    {
        var (a, b, c, d) = (Point(from - 1), Point(from), Point(from + 1), Point(from + 2));
        return b + .5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));

        Vector3 Point(int index) => points[Math.Clamp(index, 0, points.Count - 1)];
    }
}
