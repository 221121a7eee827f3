using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Runs towards us from the water, with both hands in the air.</summary>
sealed class FleeingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-10, 10);
    static readonly Stuff _sand = Shore("FFDC80", .75f), _wet = Shore("F4BC70", .6f), _foam = Shore("FFFFFF", .8f),
        _water = Shore("6AC8F0", .4f);

    /// <summary>Sand and water run into each other without a line.</summary>
    static Stuff Shore(string colour, float glow) => Stuff.Of(colour, glow: glow) with { Kind = "shore" };

    protected override Place Hips { get; } = _view.Turned(-28, 14, 8);
    protected override Place Chest => _view.Turned(4, 20, -15) with { Origin = Hips.At(0, 29, 5) };
    protected override float Hands => 1.1f;
    protected override Vector3 Wind => new(-8, 6, -14);
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + _view.Way(2, 27, 25), _view.Way(-1, -.6f, -.1f), _view.Way(-.2f, 1, .1f), _view.Way(.1f, .1f, -1)).Startle();
        body.Arm(1, body.Shoulder(1) + _view.Way(1, 27, 22), _view.Way(1, -.6f, -.1f), _view.Way(.1f, 1, .15f), _view.Way(-.1f, .15f, -1)).Startle();
        var step = Hips.Origin + _view.Way(-31, -62, 14);
        body.Leg(-1, step, _view.Way(-.55f, .6f, 1), _view.Way(-.85f, .05f, .5f));
        body.Leg(1, Hips.Origin + _view.Way(50, -42, -20), _view.Way(-.2f, -1, .5f), _view.Way(.4f, -1, .1f));
        clay.As(FigurePart.Ground, () => Beach(clay, _view with { Origin = step - _view.Way(0, 10, 0) }));
    }

    /// <summary>The water runs out on it in a white hem.</summary>
    static void Beach(Sculpture clay, Place at) => clay.Sheet(mark => mark.X < .05f ? _foam : mark.X < .1f ? _water : mark.X < .13f ? _foam
        : mark.X < .3f + .04f * MathF.Sin(mark.Y * 23) ? _wet : _sand, (u, v) =>
    {
        var spot = Ground(u, v);
        return at.At(spot.X, 0, spot.Y);
    }, 0, null, 90, 160);

    static Vector2 Ground(float u, float v)
    {
        var edge = -92 + 7 * MathF.Sin(v * 15) + 3 * MathF.Sin(v * 41 + 1) + 90 * (v - .5f);
        return new((v - .5f) * 420, edge + u * (110 - edge));
    }
}
