using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>
/// Light of several heroes, each in their own colour, flies in a bow to one place, and all of it meets in one star: the blow of those who are linked,
/// or what the others give to the one who strikes last.
/// </summary>
public sealed class BattleBeam() : BriefStroke(arrival: .08f, stays: .42f, seconds: .68f)
{
    const int OverFighters = 17, BehindReceiver = 8, Steps = 28;

    /// <summary>A bow where it begins and where it strikes, and how high the first one rises, over whoever stands before the enemy; each further
    /// one goes higher.</summary>
    const float Narrow = .3f, Wide = 1.3f, Height = 5.6f, Higher = .9f;

    /// <summary>How high and how wide the bows of a gift are.</summary>
    const float Swung = 1.3f, Given = 2.3f;

    const float Star = 7, Pace = .7f;

    /// <summary>To receive it takes longer than a blow, and the star must be seen around the receiver.</summary>
    const float Lasting = 2, Around = 1.7f;

    readonly List<(HeroStroke Stroke, Vector2 From)> _bows = [];
    Vector2 _target;
    HeroStroke? _receiver;
    StrokeMesh? _mesh;

    /// <param name="bows">from whom they come, in units of the figures</param>
    /// <param name="receiver">a hero before whose body it must not lie, and whose colour the star has</param>
    public void Play(IEnumerable<(HeroStroke Stroke, Vector2 From)> bows, Vector2 target, HeroStroke? receiver = null)
    {
        _bows.Clear();
        _bows.AddRange(bows);
        _target = Down(target);
        _receiver = receiver;
        if (receiver == null) Play(OverFighters, 1);
        else Play(BehindReceiver, 1, Lasting);
    }

    protected override void Draw(Pen pen, float came, float gone)
    {
        var left = 1 - gone;
        foreach (var (i, (stroke, from)) in _bows.Index())
        {
            stroke.Mesh.Clear();
            Bow(new(stroke.Mesh, 1, 0, 1), Down(from), _receiver == null ? Height + i * Higher : Swung, came, gone);
            stroke.Mesh.Draw(pen, left);
        }
        var mesh = _receiver?.Mesh ?? (_mesh ??= new(Color));
        mesh.Clear();
        var (brush, turn) = (new StrokeBrush(mesh, 1, 0, 1), (float)(Clock.UnscaledTime % 60) * Pace);
        var size = Star * (_receiver == null ? 1 : Around) * came * left;
        brush.Star(_target, size, 8, .3f, turn, StrokeTone.Light);
        brush.Star(_target, size * .8f, 8, .32f, turn, StrokeTone.White);
        brush.Disc(_target, size * .36f, StrokeTone.White);
        mesh.Draw(pen, MathF.Min(1, 2 * left));
    }

    protected override void OnDestroyed() => _mesh?.Dispose();

    static Vector2 Down(Vector2 place) => place with { Y = -place.Y };

    /// <summary>Its head is there first, and at last its end arrives.</summary>
    void Bow(StrokeBrush brush, Vector2 from, float height, float came, float gone)
    {
        Span<Vector2> middle = stackalloc Vector2[Steps], upper = stackalloc Vector2[Steps], lower = stackalloc Vector2[Steps];
        var way = Vector2.Normalize(_target - from);
        var across = new Vector2(-way.Y, way.X);
        for (var i = 0; i < Steps; i++)
        {
            var share = float.Lerp(gone * gone, came, i / (Steps - 1f));
            middle[i] = Vector2.Lerp(from, _target, share) - new Vector2(0, height * 4 * share * (1 - share));
            var half = across * ((_receiver == null ? float.Lerp(Narrow, Wide, share) : Given) / 2);
            (upper[i], lower[i]) = (middle[i] - half, middle[i] + half);
        }
        brush.Band(upper, lower, StrokeTone.Colour);
        brush.Line(middle, Narrow, StrokeTone.White);
    }
}
