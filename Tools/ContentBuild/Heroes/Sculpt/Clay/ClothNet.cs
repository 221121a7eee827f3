using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Threads of cloth that runs round something, which come to rest where gravity, what is within and their own length let them.</summary>
/// <param name="points">of each row from the first column to the last, next to which the first one lies again</param>
/// <param name="isFree">which of them are held by nothing</param>
sealed class ClothNet(Vector3[] points, int columns, bool[] isFree)
{
    readonly record struct Thread(int A, int B, float Length, float Firm);

    readonly List<Thread> _threads = [];
    readonly int _rows = points.Length / columns;

    public Vector3[] Points => points;

    int At(int row, int column) => row * columns + (column + columns) % columns;

    /// <param name="slack">how much longer it is than what it covers</param>
    /// <param name="straight">1 is sewn for something straight, 0 for what it covers as that is bent</param>
    public ClothNet Weave(float slack, float straight)
    {
        // cloth is always a little twisted, so that its folds run on aslant
        const float twist = .04f;
        for (var row = 0; row < _rows; row++)
        {
            var round = Enumerable.Range(0, columns).Average(column => Vector3.Distance(points[At(row, column)], points[At(row, column + 1)]));
            var isLast = row + 1 == _rows;
            float[] posed = [.. Enumerable.Range(0, isLast ? 0 : columns)
                .Select(column => Vector3.Distance(points[At(row, column)], points[At(row + 1, column)]))];
            var mean = isLast ? 0 : posed.Average();
            for (var column = 0; column < columns; column++)
            {
                var beside = Vector3.Distance(points[At(row, column)], points[At(row, column + 1)]) * .5f + round * .5f;
                _threads.Add(new(At(row, column), At(row, column + 1), beside, 1));
                _threads.Add(new(At(row, column), At(row, column + 2), beside * 1.97f, .5f));
                if (isLast) continue;
                var high = (posed[column] + (mean - posed[column]) * straight) * (1 + slack);
                var across = MathF.Sqrt(beside * beside + high * high);
                _threads.Add(new(At(row, column), At(row + 1, column), high, 1));
                _threads.Add(new(At(row, column), At(row + 1, column + 1), across * (1 - twist), .35f));
                _threads.Add(new(At(row, column + 1), At(row + 1, column), across * (1 + twist), .35f));
                if (row + 2 < _rows) _threads.Add(new(At(row, column), At(row + 2, column), high * 2, .5f));
            }
        }
        return this;
    }

    /// <param name="outside">the nearest place that a point may take, by its row and column</param>
    public ClothNet Settle(Func<int, int, Vector3, Vector3> outside)
    {
        const int steps = 150, passes = 3;
        const float weight = .02f, slow = .9f;
        var before = points.ToArray();
        Thread[] threads = [.. _threads.Where(thread => isFree[thread.A] || isFree[thread.B])];
        for (var step = 0; step < steps; step++)
        {
            for (var i = 0; i < points.Length; i++)
            {
                if (!isFree[i]) continue;
                var at = points[i];
                points[i] += (at - before[i]) * slow - new Vector3(0, weight, 0);
                before[i] = at;
            }
            for (var pass = 0; pass < passes; pass++)
            {
                foreach (ref readonly var thread in threads.AsSpan()) Pull(thread);
                for (var i = 0; i < points.Length; i++)
                    if (isFree[i]) points[i] = outside(i / columns, i % columns, points[i]);
            }
        }
        Calm();
        for (var i = 0; i < points.Length; i++)
            if (isFree[i]) points[i] = outside(i / columns, i % columns, points[i]);
        return this;
    }

    void Pull(in Thread thread)
    {
        var way = points[thread.B] - points[thread.A];
        var length = way.Length();
        if (length < 1e-4f) return;
        var pull = way * ((length - thread.Length) / length * thread.Firm * .5f);
        if (isFree[thread.A]) points[thread.A] += pull;
        if (isFree[thread.B]) points[thread.B] -= pull;
    }

    /// <summary>Takes out what is only as wide as two threads, for a painter leaves it out too.</summary>
    void Calm()
    {
        for (var pass = 0; pass < 2; pass++)
        {
            var old = points.ToArray();
            for (var i = 0; i < old.Length; i++)
                if (isFree[i]) points[i] = old[i] * .5f + Beside(old, i / columns, i % columns) * .125f;
        }
    }

    /// <summary>The sum of the four neighbours.</summary>
    Vector3 Beside(Vector3[] values, int row, int column) => values[At(row, column - 1)] + values[At(row, column + 1)]
        + values[At(Math.Max(0, row - 1), column)] + values[At(Math.Min(_rows - 1, row + 1), column)];

    /// <summary>To where the cloth looks at each point, as if it had no folds.</summary>
    public Vector3[] Aways()
    {
        const int even = 3;
        Vector3[] ways = [.. Enumerable.Range(0, points.Length).Select(i =>
        {
            var (row, column) = (i / columns, i % columns);
            return Vector3.Cross(points[At(row, column + 1)] - points[At(row, column - 1)],
                points[At(Math.Min(_rows - 1, row + 1), column)] - points[At(Math.Max(0, row - 1), column)]).Unit();
        })];
        for (var pass = 0; pass < even; pass++)
            ways = [.. ways.Select((way, i) => (way * 2 + Beside(ways, i / columns, i % columns)).Unit())];
        return ways;
    }

    /// <summary>Runs smoothly through values of the points.</summary>
    /// <param name="row">counted from the first</param>
    /// <param name="turn">around, from 0 to 1</param>
    public Vector3 Between(Vector3[] values, float row, float turn)
    {
        row = Math.Clamp(row, 0, _rows - 1);
        turn -= MathF.Floor(turn);
        var (i, j) = (Math.Min((int)row, _rows - 2), (int)(turn * columns));
        var (f, g) = (row - i, turn * columns - j);
        return Curve(f, Round(i - 1), Round(i), Round(i + 1), Round(i + 2));

        Vector3 Round(int at)
        {
            at = Math.Clamp(at, 0, _rows - 1);
            return Curve(g, values[At(at, j - 1)], values[At(at, j)], values[At(at, j + 1)], values[At(at, j + 2)]);
        }

        static Vector3 Curve(float f, Vector3 p, Vector3 q, Vector3 r, Vector3 s) =>
            q + .5f * f * (r - p + f * (2 * p - 5 * q + 4 * r - s + f * (3 * (q - r) + s - p)));
    }
}
