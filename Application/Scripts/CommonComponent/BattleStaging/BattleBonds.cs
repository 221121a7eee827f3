/*
 * Draws arcs of light between pairs of points, each for a second and a half. Join stores a pair
 * with its start time and switches the object on; OnUpdate drops the pairs that have run out and
 * switches the object off once none is left. Draw works out each arc afresh from its age,
 * refilling one mesh for pair after pair.
 */
using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Light that leaps from one hero to another, over their heads, as long as what links them is told.</summary>
public sealed class BattleBonds : WorldDrawn
{
    const float Seconds = 1.5f, Arrival = .3f, Leaving = .35f, Steepness = .28f, Width = 1, Core = .36f, Star = 1.5f;
    const int Steps = 18, BeforeHeroes = 14;

    readonly List<(Vector2 From, Vector2 To, double Start)> _bonds = [];
    StrokeMesh? _mesh;

    public void Join(Vector2 from, Vector2 to)
    {
        _bonds.Add((from, to, Clock.Time));
        SortingOrder = BeforeHeroes;
        Object.SetActive(true);
        World.Touch();
    }

    public void Clear()
    {
        _bonds.Clear();
        Object.SetActive(false);
    }

    protected override void OnUpdate()
    {
        _bonds.RemoveAll(static bond => Clock.Time - bond.Start > Seconds);
        if (_bonds.Count == 0) Object.SetActive(false);
        World.Touch();
    }

    protected override void Draw(Pen pen)
    {
        var mesh = _mesh ??= new(Color);
        foreach (var (from, to, start) in _bonds)
        {
            var time = (float)(Clock.Time - start);
            var come = Math.Clamp(time / Arrival, 0, 1);
            mesh.Clear();
            // Eases out: at .15 s come is .5, and the arc already covers .75 of its way.
            Arc(new(mesh, 1, 0, 1), Down(from), Down(to), come * (2 - come));
            // Full until the last .35 s; at 1.325 s half of it is left.
            mesh.Draw(pen, Math.Clamp((Seconds - time) / Leaving, 0, 1));
        }

        static Vector2 Down(Vector2 place) => place with { Y = -place.Y };
    }

    protected override void OnDestroyed() => _mesh?.Dispose();

    static void Arc(StrokeBrush brush, Vector2 from, Vector2 to, float share)
    {
        var height = MathF.Abs(to.X - from.X) * Steepness;
        Span<Vector2> arc = stackalloc Vector2[Steps + 1];
        for (var i = 0; i <= Steps; i++)
        {
            var t = share * i / Steps;
            // Draw has turned Y over, so subtracting lifts the point. 4t(1 - t) is 1 halfway: ends
            // 10 apart in X give a crest of 2.8.
            arc[i] = Vector2.Lerp(from, to, t) - new Vector2(0, height * 4 * t * (1 - t));
        }
        brush.Line(arc, Width, StrokeTone.Colour);
        brush.Line(arc, Core, StrokeTone.White);
        brush.Star(arc[Steps], Star, 4, .25f, share * 3, StrokeTone.Burst);
        brush.Star(from, Star, 4, .25f, 0, StrokeTone.Burst);
    }
}
