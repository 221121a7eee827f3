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
    /// <param name="bones">two, that meet at the joint</param>
    /// <param name="slack">how much longer it is than the limb</param>
    /// <param name="isFree">whether it can move at a place along the limb; its end is always held</param>
    public SlackCloth(Ring[] rings, Vector3 front, Bone[] bones, float slack, Func<float, bool> isFree)
    {
        _rows = Evenly(rings);
        Vector3[] points = [.. _rows.SelectMany(t =>
        {
            var (ring, place) = (Sculpture.Between(rings, t), Sculpture.Section(rings, t, front));
            return Enumerable.Range(0, Around).Select(column => Sculpture.On(ring, place, column / (float)Around, 0));
        })];
        var (joint, bend) = (bones[0].To, (bones[0].Way + bones[1].Way).Unit());
        var middle = Array.IndexOf(_rows, _rows.MinBy(t => Vector3.Distance(Sculpture.Between(rings, t).At, joint)));
        // who folds an arm away pulls its sleeve up
        var folded = MathF.Max(0, -Vector3.Dot(bones[0].Way, bones[1].Way));
        _net = new ClothNet(points, Around, [.. _rows.SelectMany((t, row) => Enumerable.Repeat(row > 0 && row + 1 < _rows.Length && isFree(t), Around))])
            .Weave(slack * (1 - folded), .65f - .45f * folded).Settle((row, _, at) =>
            {
                at = row < middle ? bones[0].Outside(at, joint, bend) : bones[1].Outside(at, joint, -bend);
                // upper and lower half meet in the crook, but never touch
                var (beyond, room) = (Vector3.Dot(at - joint, bend), MathF.Min(Math.Abs(row - middle) * Apart * .4f, 1.2f));
                return row < middle && beyond > -room ? at - bend * (beyond + room) : row > middle && beyond < room ? at - bend * (beyond - room) : at;
            });
        _aways = _net.Aways();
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

    /// <param name="row">counted from the first</param>
    /// <param name="turn">around, from 0 to 1</param>
    /// <param name="off">centimetres off the cloth</param>
    public Vector3 On(float row, float turn, float off) => _net.Between(_net.Points, row, turn) + _net.Between(_aways, row, turn).Unit() * off;
}
