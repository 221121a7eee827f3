using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has leapt back three steps from the water.</summary>
sealed class FleeingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 14);
    static readonly Stuff _sand = Stuff.Of("FFD468", glow: .4f), _wet = Stuff.Of("F0B060", glow: .35f), _print = Stuff.Of("C88444", glow: .3f),
        _foam = Stuff.Of("FFFFFF", glow: .8f), _water = Stuff.Of("6AC8F0", glow: .4f),
        _grain = Stuff.Of("FFE49A", glow: 1), _flying = Stuff.Of("D89A4E", glow: 1);

    protected override Place Hips { get; } = _view.Turned(26, -8, -14);
    protected override Place Chest => _view.Turned(-12, 4, -6) with { Origin = Hips.At(0, 30, -2) };
    protected override Vector3 Wind => new(-12, 5, -6);
    public override float Away => 128;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-15, 30, 20), _view.Way(-.8f, -1, -.2f), _view.Way(-.2f, 1, .2f), _view.Way(.3f, .1f, -1)).Relax(6, 15);
        body.Arm(1, body.Shoulder(1) + _view.Way(18, 22, 26), _view.Way(.8f, -1, -.3f), _view.Way(.2f, 1, .2f), _view.Way(-.2f, .1f, -1)).Relax(6, 15);
        var heel = Hips.Origin + _view.Way(-30, -36, 20);
        body.Leg(-1, heel, _view.Way(-.5f, .7f, 1), _view.Way(-.5f, .5f, .8f));
        clay.As(FigurePart.Ground, () => Spray(clay, heel));
        var toes = Hips.Origin + _view.Way(24, -84, -6);
        body.Leg(1, toes, _view.Way(.3f, .1f, 1), _view.Way(.4f, -.6f, .8f));
        clay.As(FigurePart.Ground, () => Beach(clay, _view with { Origin = toes - _view.Way(0, 16, 0) }));
    }

    /// <summary>Sand flies from under his shoe, to both sides.</summary>
    static void Spray(Sculpture clay, Vector3 from)
    {
        var dice = new Random(8);
        for (var i = 0; i < 90; i++)
        {
            // each grain flies in an arch of its own
            var (side, aside, up, time) = (i % 2 * 2 - 1, 10 + 20 * dice.NextSingle(), 22 + 24 * dice.NextSingle(), dice.NextSingle());
            var at = from + _view.Way(side * (6 + aside * time), up * time - 26 * time * time - 13, 4);
            var size = (.35f + .9f * dice.NextSingle()) * (1.3f - .7f * time);
            clay.Ball(i % 3 == 0 ? _flying : _grain, Place.Along(at, _view.Way(side * aside, up - 52 * time, 0), _view.Front), size, size * 1.7f, size);
        }
    }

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
