using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Runs towards us from the water, with both hands in the air.</summary>
sealed class FleeingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-10, 10);
    static readonly Stuff _sand = Stuff.Of("FFDC80", glow: .75f), _wet = Stuff.Of("F4BC70", glow: .6f), _print = Stuff.Of("D89450", glow: .5f),
        _foam = Stuff.Of("FFFFFF", glow: .8f), _water = Stuff.Of("6AC8F0", glow: .4f),
        _dust = Stuff.Of("FFF0CC", glow: 1) with { Kind = "dust" }, _shade = Stuff.Of("F0C48C", glow: 1) with { Kind = "dust" };

    protected override Place Hips { get; } = _view.Turned(-16, 10, 8);
    protected override Place Chest => _view.Turned(14, 18, -10) with { Origin = Hips.At(0, 29, 5) };
    protected override Vector3 Wind => new(-8, 6, -14);
    public override float Away => 118;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-19, 21, 22), _view.Way(-.8f, -1, -.1f), _view.Way(-.2f, 1, .1f), _view.Way(.1f, .1f, -1)).Relax(6, 15);
        body.Arm(1, body.Shoulder(1) + _view.Way(17, 27, 12), _view.Way(.8f, -1, -.1f), _view.Way(.25f, 1, .1f), _view.Way(-.1f, .1f, -1)).Relax(6, 15);
        var step = Hips.Origin + _view.Way(12, -36, 32);
        body.Leg(1, step, _view.Way(.3f, .8f, 1), _view.Way(.1f, .2f, 1));
        var toes = Hips.Origin + _view.Way(-23, -55, -24);
        body.Leg(-1, toes, _view.Way(-.2f, .2f, 1), _view.Way(-.1f, -1, .3f));
        clay.As(FigurePart.Ground, () =>
        {
            Dust(clay, step - _view.Way(0, 15, -6));
            Beach(clay, _view with { Origin = toes - _view.Way(0, 14, 0) });
        });
    }

    /// <summary>Dust rises in puffs on both sides of his shoe, and clods fly.</summary>
    static void Dust(Sculpture clay, Vector3 from)
    {
        var dice = new Random(8);
        foreach (var side in new[] { -1, 1 })
        {
            foreach (var (far, high, size) in new[] { (35f, 3f, 4.2f), (25, 7, 6.6f), (11, 10, 9) })
                clay.Plate(at => at.Y < .3f * at.X * side - .2f * size ? _shade : _dust, _dust,
                    (_view with { Origin = from + _view.Way(side * far, high, -far * .2f - 6) }).Turned(0, 0, side * far), Puff(size), .4f, .1f, 0, false);
            for (var i = 0; i < 4; i++)
            {
                var clod = .6f + 1.1f * dice.NextSingle();
                clay.Ball(_print, _view with { Origin = from
                    + _view.Way(side * (22 + 20 * dice.NextSingle()), 14 + 8 * dice.NextSingle(), -2) }, clod * 1.3f, clod, clod);
            }
        }
    }

    /// <summary>Round, with five lobes.</summary>
    static (float, float)[] Puff(float size) => [.. Enumerable.Range(0, 60).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 60);
        var far = size * (.82f + .24f * MathF.Abs(MathF.Sin(i * MathF.PI / 12)));
        return (far * cos * 1.15f, far * sin);
    })];

    /// <summary>The water runs out on it in a white hem.</summary>
    static void Beach(Sculpture clay, Place at) => clay.Sheet(mark => mark.X < .05f ? _foam : mark.X < .1f ? _water : mark.X < .13f ? _foam
        : IsTrodden(Ground(mark.X, mark.Y)) ? _print : mark.X < .3f + .04f * MathF.Sin(mark.Y * 23) ? _wet : _sand, (u, v) =>
    {
        var spot = Ground(u, v);
        return at.At(spot.X, 0, spot.Y);
    }, 0, null, 90, 160);

    static Vector2 Ground(float u, float v)
    {
        var edge = -92 + 7 * MathF.Sin(v * 15) + 3 * MathF.Sin(v * 41 + 1) + 90 * (v - .5f);
        return new((v - .5f) * 420, edge + u * (110 - edge));
    }

    /// <summary>Where his shoes have left their soles in the sand.</summary>
    static bool IsTrodden(Vector2 spot)
    {
        for (var step = 0; step < 3; step++)
        {
            var off = spot - new Vector2(20 + step * 23, 2 - step * 24 + step % 2 * 12);
            var (along, across) = (off.Y * .77f - off.X * .64f, off.X * .77f + off.Y * .64f);
            if (IsWithin(along - 6, across, 9, 5.4f) || IsWithin(along + 9, across, 6, 4.4f) || MathF.Abs(along) < 9 && MathF.Abs(across) < 3.4f) return true;
        }
        return false;
    }

    static bool IsWithin(float x, float y, float wide, float high) => x * x / (wide * wide) + y * y / (high * high) < 1;
}
