using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Cloth round a limb, as it comes to rest. It is sewn for a straight one: outside a bend it is taut, and within it buckles into folds.
/// </summary>
sealed class SlackCloth
{
    const int Around = 26, Steps = 150, Passes = 3;

    /// <summary>From thread to thread, in centimetres. Narrower folds cannot form.</summary>
    const float Apart = 1.7f;

    readonly record struct Thread(int A, int B, float Length, float Firm);

    readonly List<Thread> _threads = [];
    readonly Vector3[] _points;
    Vector3[] _aways;
    readonly Bone[] _bones;
    readonly int _joint;

    /// <summary>Where each row is along the limb, from 0 to 1.</summary>
    public float[] Rows { get; }

    /// <param name="front">to where the fronts of its rings look</param>
    /// <param name="bones">two, that meet at the joint</param>
    /// <param name="slack">how much longer it is than the limb</param>
    /// <param name="isFree">whether it can move at a place along the limb; its end is always held</param>
    public SlackCloth(Ring[] rings, Vector3 front, Bone[] bones, float slack, Func<float, bool> isFree)
    {
        _bones = bones;
        Rows = Evenly(rings);
        _points = [.. Rows.SelectMany(t =>
        {
            var (ring, place) = (Sculpture.Between(rings, t), Sculpture.Section(rings, t, front));
            return Enumerable.Range(0, Around).Select(column => Sculpture.On(ring, place, column / (float)Around, 0));
        })];
        _joint = Array.IndexOf(Rows, Rows.MinBy(t => Vector3.Distance(Sculpture.Between(rings, t).At, bones[0].To)));
        Weave(slack);
        bool[] free = [.. Rows.SelectMany((t, row) => Enumerable.Repeat(row > 0 && row + 1 < Rows.Length && isFree(t), Around))];
        Settle(free);
        Calm(free);
        _aways = new Vector3[_points.Length];
        Measure();
    }

    static float[] Evenly(Ring[] rings)
    {
        const int fine = 240;
        var lengths = new float[fine + 1];
        for (var i = 1; i <= fine; i++)
            lengths[i] = lengths[i - 1] + Vector3.Distance(Sculpture.Between(rings, (i - 1f) / fine).At, Sculpture.Between(rings, i / (float)fine).At);
        var count = (int)(lengths[^1] / Apart);
        return [.. Enumerable.Range(0, count + 1).Select(i => i == count ? 1 : Array.FindIndex(lengths, far => far >= lengths[^1] * i / count) / (float)fine)];
    }

    int At(int row, int column) => row * Around + (column + Around) % Around;

    void Weave(float slack)
    {
        // a sleeve is always a little twisted, so that its folds run on aslant
        const float straight = .55f, twist = .04f;
        for (var row = 0; row < Rows.Length; row++)
        {
            var round = Enumerable.Range(0, Around).Average(column => Vector3.Distance(_points[At(row, column)], _points[At(row, column + 1)]));
            var isLast = row + 1 == Rows.Length;
            float[] posed = [.. Enumerable.Range(0, isLast ? 0 : Around).Select(column => Vector3.Distance(_points[At(row, column)], _points[At(row + 1, column)]))];
            for (var column = 0; column < Around; column++)
            {
                _threads.Add(new(At(row, column), At(row, column + 1), round, 1));
                _threads.Add(new(At(row, column), At(row, column + 2), round * 1.97f, .5f));
                if (isLast) continue;
                var high = (posed[column] + (posed.Average() - posed[column]) * straight) * (1 + slack);
                var across = MathF.Sqrt(round * round + high * high);
                _threads.Add(new(At(row, column), At(row + 1, column), high, 1));
                _threads.Add(new(At(row, column), At(row + 1, column + 1), across * (1 - twist), .35f));
                _threads.Add(new(At(row, column + 1), At(row + 1, column), across * (1 + twist), .35f));
                if (row + 2 < Rows.Length) _threads.Add(new(At(row, column), At(row + 2, column), high * 2, .5f));
            }
        }
    }

    void Settle(bool[] isFree)
    {
        const float weight = .02f, slow = .9f;
        var before = _points.ToArray();
        var bend = (_bones[0].Way + _bones[1].Way).Unit();
        for (var step = 0; step < Steps; step++)
        {
            for (var i = 0; i < _points.Length; i++)
            {
                if (!isFree[i]) continue;
                var at = _points[i];
                _points[i] += (at - before[i]) * slow - new Vector3(0, weight, 0);
                before[i] = at;
            }
            for (var pass = 0; pass < Passes; pass++)
            {
                foreach (var thread in _threads)
                {
                    var way = _points[thread.B] - _points[thread.A];
                    var length = way.Length();
                    if (length < 1e-4f) continue;
                    var pull = way * ((length - thread.Length) / length * thread.Firm * .5f);
                    if (isFree[thread.A]) _points[thread.A] += pull;
                    if (isFree[thread.B]) _points[thread.B] -= pull;
                }
                for (var i = 0; i < _points.Length; i++)
                {
                    if (!isFree[i]) continue;
                    foreach (var bone in _bones) _points[i] = bone.Outside(_points[i]);
                    // upper and lower half meet in the crook, but never touch
                    var (row, beyond) = (i / Around, Vector3.Dot(_points[i] - _bones[0].To, bend));
                    var room = MathF.Min(Math.Abs(row - _joint) * Apart * .4f, 1.2f);
                    if (row < _joint && beyond > -room) _points[i] -= bend * (beyond + room);
                    else if (row > _joint && beyond < room) _points[i] -= bend * (beyond - room);
                }
            }
        }
    }

    /// <summary>Takes out what is only as wide as two threads, for a painter leaves it out too.</summary>
    void Calm(bool[] isFree)
    {
        for (var pass = 0; pass < 2; pass++)
        {
            var old = _points.ToArray();
            for (var i = 0; i < old.Length; i++)
                if (isFree[i] && (i / Around, i % Around) is var (row, column))
                    _points[i] = old[i] * .5f + (old[At(row, column - 1)] + old[At(row, column + 1)] + old[i - Around] + old[i + Around]) * .125f;
        }
    }

    /// <summary>How far along the limb a row is, from 0 to 1.</summary>
    public float Mark(float row) => (int)row is var i && i + 1 < Rows.Length ? Rows[i] + (row - i) * (Rows[i + 1] - Rows[i]) : 1;

    /// <param name="row">counted from the first</param>
    /// <param name="turn">around, from 0 to 1</param>
    public Vector3 On(float row, float turn) => Between(_points, row, turn);

    /// <summary>To where the limb itself would look there.</summary>
    public Vector3 Away(float row, float turn) => Between(_aways, row, turn).Unit();

    void Measure()
    {
        for (var row = 0; row < Rows.Length; row++)
        {
            var middle = Enumerable.Range(0, Around).Aggregate(Vector3.Zero, (sum, column) => sum + _points[At(row, column)]) / Around;
            for (var column = 0; column < Around; column++)
            {
                var (i, up, down) = (At(row, column), Math.Max(0, row - 1), Math.Min(Rows.Length - 1, row + 1));
                var around = _points[At(row, column + 1)] - _points[At(row, column - 1)];
                var normal = Vector3.Cross(_points[At(down, column)] - _points[At(up, column)], around).Unit();
                if (Vector3.Dot(normal, _points[i] - middle) < 0) normal = -normal;
                _aways[i] = normal;
            }
        }
        for (var pass = 0; pass < 3; pass++)
            _aways = [.. _aways.Select((way, i) => i / Around is var row && i % Around is var column
                ? (way * 2 + _aways[At(row, column + 1)] + _aways[At(row, column - 1)] + _aways[At(Math.Max(0, row - 1), column)]
                    + _aways[At(Math.Min(Rows.Length - 1, row + 1), column)]).Unit() : way)];
    }

    Vector3 Between(Vector3[] points, float row, float turn)
    {
        var (i, j) = (Math.Min((int)row, Rows.Length - 2), (int)(turn * Around));
        var (f, g) = (row - i, turn * Around - j);
        return Curve(f, Round(i - 1), Round(i), Round(i + 1), Round(i + 2));

        Vector3 Round(int at)
        {
            at = Math.Clamp(at, 0, Rows.Length - 1);
            return Curve(g, points[At(at, j - 1)], points[At(at, j)], points[At(at, j + 1)], points[At(at, j + 2)]);
        }

        static Vector3 Curve(float f, Vector3 p, Vector3 q, Vector3 r, Vector3 s) =>
            q + .5f * f * (r - p + f * (2 * p - 5 * q + 4 * r - s + f * (3 * (q - r) + s - p)));
    }
}
