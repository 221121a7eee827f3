namespace Pelso.ContentBuild.Heroes;

/// <summary>The smooth outline of all that is above one half in a field of numbers.</summary>
static class Contour
{
    const float Level = .5f;

    /// <summary>Places along the outline that become one point.</summary>
    const int Coarse = 6;

    static readonly (int X, int Y)[] _corners = [(0, 0), (1, 0), (1, 1), (0, 1)];

    public static SKPath Of(float[] field, int width, Func<float, float, SKPoint> place)
    {
        using var path = new SKPathBuilder();
        foreach (var loop in Loops(field, width))
        {
            if (loop.Count < Coarse * 4) continue;
            List<SKPoint> points = [.. loop.Select(at => place(at.X, at.Y))];
            points = [.. Enumerable.Range(0, points.Count / Coarse).Select(i => Middle(points, i * Coarse))];
            path.MoveTo(Curve.Mix(points[^1], points[0], .5f));
            for (var i = 0; i < points.Count; i++) path.QuadTo(points[i], Curve.Mix(points[i], points[(i + 1) % points.Count], .5f));
            path.Close();
        }
        return path.Detach();
    }

    /// <summary>All closed lines on which the field is one half, step by step.</summary>
    public static IEnumerable<List<SKPoint>> Loops(float[] field, int width)
    {
        // each step leads from where the outline enters a cell to where it leaves that
        var steps = new Dictionary<(int, int), (int, int)>();
        for (var y = 0; y < field.Length / width - 1; y++)
            for (var x = 0; x < width - 1; x++)
            {
                var first = y * width + x;
                var isInside = field[first] > Level;
                if (field[first + 1] > Level == isInside && field[first + width] > Level == isInside && field[first + width + 1] > Level == isInside) continue;
                for (var i = 0; i < 4; i++)
                {
                    if (!(At(i) > Level) || At(i + 1) > Level) continue;
                    var j = i + 1;
                    while (At(j + 1) <= Level) j++;
                    steps[(Corner(i), Corner(i + 1))] = (Corner(j + 1), Corner(j));
                }

                int Corner(int n) => (y + _corners[n % 4].Y) * width + x + _corners[n % 4].X;
                float At(int n) => field[Corner(n)];
            }
        while (steps.Count > 0)
        {
            var (points, at) = (new List<SKPoint>(), steps.Keys.First());
            while (steps.Remove(at, out var next))
            {
                var (a, b) = at;
                var share = (field[a] - Level) / (field[a] - field[b]);
                points.Add(new(a % width + (b % width - a % width) * share, a / width + (b / width - a / width) * share));
                at = next;
            }
            yield return points;
        }
    }

    /// <summary>The steps of the field vanish among neighbours.</summary>
    static SKPoint Middle(List<SKPoint> points, int at)
    {
        var sum = default(SKPoint);
        for (var i = -Coarse; i <= Coarse; i++) sum += points[(at + i + points.Count) % points.Count].Times(Coarse + 1 - Math.Abs(i));
        return sum.Times(1f / (Coarse + 1) / (Coarse + 1));
    }
}
