using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Cloth round a limb, as it comes to rest. It is sewn for a straight one: outside a bend it is taut, and within it buckles into folds.
/// </summary>
sealed class SlackCloth
{
    const int Around = 18;

    /// <summary>From thread to thread, in centimetres. Narrower folds cannot form.</summary>
    const float Apart = 2.5f;

    readonly ClothNet _net;
    readonly Vector3[] _aways;

    /// <summary>Where each row is along the limb, from 0 to 1.</summary>
    readonly float[] _rows;

    public int Rows => _rows.Length;

    /// <param name="front">to where the fronts of its rings look</param>
    /// <param name="joints">where the limb begins, where it bends and where it ends</param>
    /// <param name="slack">how much longer it is than the limb; it is held at the body and at its end</param>
    public SlackCloth(Ring[] rings, Vector3 front, Vector3[] joints, float slack)
    {
        _rows = Evenly(rings);
        var (joint, above, below) = (joints[1], (joints[1] - joints[0]).Unit(), (joints[2] - joints[1]).Unit());
        var bend = (above + below).Unit();
        var middle = Array.IndexOf(_rows, _rows.MinBy(t => Vector3.Distance(Sculpture.Between(rings, t).At, joint)));
        // pulled taut it would cut off the corner, where the bone within holds it out
        var corner = above - below;
        (Vector3 Middle, Vector3 Off, float Least)[] rest = [.. _rows.SelectMany((t, row) =>
        {
            var (ring, place) = (Sculpture.Between(rings, t), Sculpture.Section(rings, t, front));
            // in the crook upper and lower half press into each other, and no further
            const float pressed = .8f;
            var other = row < middle ? bend : row > middle ? -bend : default;
            return Enumerable.Range(0, Around).Select(column =>
            {
                var off = Sculpture.On(ring, place, column / (float)Around, 0) - ring.At;
                var toward = Vector3.Dot(off, other);
                var bone = Vectors.Step(6, 2, Vector3.Distance(ring.At, joint)) * Math.Clamp(Vector3.Dot(off.Unit(), corner), 0, 1);
                return (ring.At, off * (toward > 0 ? Math.Clamp((Vector3.Dot(joint - ring.At, other) + pressed) / toward, .1f, 1) : 1), .8f + .2f * bone);
            });
        })];
        // who folds an arm away pulls its sleeve up
        var folded = MathF.Max(0, -Vector3.Dot(above, below));
        _net = new ClothNet([.. rest.Select(static at => at.Middle + at.Off)], Around,
                [.. _rows.SelectMany((t, row) => Enumerable.Repeat(t > 1f / (rings.Length - 1) && row + 1 < _rows.Length, Around))])
            .Weave(slack * (1 - folded), .65f - .45f * folded).Settle((row, column, at) =>
                Held(rest[row * Around + column], at, (_rows.Length - 1 - row) * Apart));
        _aways = _net.Aways();
    }

    /// <summary>Cloth always goes round the limb: no place of it comes to another side, nor far from where it is sewn to be.</summary>
    /// <param name="left">centimetres from there to its end, over which it never slides: that would tear it at its cuff</param>
    static Vector3 Held((Vector3 Middle, Vector3 Off, float Least) rest, Vector3 at, float left)
    {
        const float most = 1.5f, aside = .7f;
        var (thick, away) = (rest.Off.Length(), rest.Off.Unit());
        var high = Vector3.Dot(at - rest.Middle, away);
        var slid = at - rest.Middle - away * high;
        return rest.Middle + away * Math.Clamp(high, thick * rest.Least, thick * most)
            + slid * MathF.Min(1, MathF.Min(thick * aside, left * .4f) / MathF.Max(slid.Length(), 1e-4f));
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

    /// <summary>How far along the limb a row is, from 0 to 1.</summary>
    public float Mark(float row) => (int)row is var i && i + 1 < _rows.Length ? _rows[i] + (row - i) * (_rows[i + 1] - _rows[i]) : 1;

    /// <summary>The same by the centimetres from there to the end.</summary>
    public float Before(float left) => Mark(MathF.Max(0, _rows.Length - 1 - left / Apart));

    /// <summary>How many centimetres there are from a place along the limb to the end.</summary>
    public float Left(float mark)
    {
        var next = Math.Max(1, Array.FindIndex(_rows, row => row >= mark));
        return (_rows.Length - 1 - next + (_rows[next] - mark) / (_rows[next] - _rows[next - 1])) * Apart;
    }

    /// <param name="row">counted from the first</param>
    /// <param name="turn">around, from 0 to 1</param>
    /// <param name="off">centimetres off the cloth</param>
    public Vector3 On(float row, float turn, float off) => _net.Between(_net.Points, row, turn) + _net.Between(_aways, row, turn).Unit() * off;
}
