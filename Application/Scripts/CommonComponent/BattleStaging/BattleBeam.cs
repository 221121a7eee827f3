using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>The blow of heroes who are linked: a thread of light from each runs to one place, and from there all of it bursts into the enemy.</summary>
public sealed class BattleBeam() : BriefStroke(arrival: .09f, stays: .4f, seconds: .68f)
{
    const int OverFighters = 13, Steps = 36;

    /// <summary>Half the beam where it begins and where it strikes, the ball of light, and how far the threads wind round.</summary>
    const float Narrow = 1, Wide = 3.3f, Ball = 3.4f, Winding = .8f, Turns = 8, Thread = .55f, Pace = 14;

    /// <summary>It lies in layers, as shares of its width.</summary>
    static readonly (float Share, StrokeTone Tone)[] _shells =
        [(1.3f, StrokeTone.Colour), (1, StrokeTone.Colour), (.8f, StrokeTone.Light), (.6f, StrokeTone.White), (.5f, StrokeTone.White)];

    readonly List<(HeroStroke Stroke, Vector2 From)> _threads = [];
    Vector2 _focus, _target;
    StrokeMesh? _mesh;

    /// <param name="threads">from whom they come, in units of the figures</param>
    public void Play(IEnumerable<(HeroStroke Stroke, Vector2 From)> threads, Vector2 focus, Vector2 target)
    {
        _threads.Clear();
        _threads.AddRange(threads);
        (_focus, _target) = (focus, target);
        Play(OverFighters, 1);
    }

    protected override void Draw(Pen pen, float came, float gone)
    {
        var (focus, target) = (Down(_focus), Vector2.Lerp(Down(_focus), Down(_target), came));
        var (left, turn) = (1 - gone, (float)(Clock.UnscaledTime % 60) * Pace);
        var mesh = _mesh ??= new(Color);
        mesh.Clear();
        var brush = new StrokeBrush(mesh, 1, 0, 1);
        foreach (var (share, tone) in _shells) Beam(brush, focus, target, share * left, tone);
        brush.Star(target, 7 * came * left, 9, .42f, turn * .1f, StrokeTone.Burst);
        brush.Disc(focus, Ball * left, StrokeTone.Burst);
        mesh.Draw(pen, MathF.Min(1, 2 * left));
        foreach (var (i, (stroke, from)) in _threads.Index())
        {
            stroke.Mesh.Clear();
            Wind(new(stroke.Mesh, 1, 0, 1), Down(from), focus, target, i * MathF.Tau / _threads.Count - turn, left);
            stroke.Mesh.Draw(pen, left);
        }
    }

    protected override void OnDestroyed() => _mesh?.Dispose();

    static Vector2 Down(Vector2 place) => place with { Y = -place.Y };

    static void Beam(StrokeBrush brush, Vector2 from, Vector2 to, float width, StrokeTone tone)
    {
        var side = Across(from, to) * width;
        brush.Band([from + side * Narrow, to + side * Wide], [from - side * Narrow, to - side * Wide], tone);
    }

    /// <summary>First to the ball of light, and then round the beam.</summary>
    static void Wind(StrokeBrush brush, Vector2 from, Vector2 focus, Vector2 target, float phase, float left)
    {
        Span<Vector2> thread = stackalloc Vector2[2 * Steps];
        var side = Across(focus, target);
        for (var i = 0; i < Steps; i++)
        {
            var share = i / (Steps - 1f);
            thread[i] = Vector2.Lerp(from, focus, share) - new Vector2(0, 6 * share * (1 - share));
            var aside = MathF.Sin(phase + share * Turns) * float.Lerp(Narrow, Wide, share) * Winding * share;
            thread[Steps + i] = Vector2.Lerp(focus, target, share) + side * aside;
        }
        brush.Line(thread, Thread * left, StrokeTone.Colour);
        brush.Line(thread, Thread * .4f * left, StrokeTone.White);
    }

    static Vector2 Across(Vector2 from, Vector2 to)
    {
        var way = to - from;
        return way.LengthSquared() < .01f ? Vector2.UnitY : Vector2.Normalize(new Vector2(-way.Y, way.X));
    }
}
