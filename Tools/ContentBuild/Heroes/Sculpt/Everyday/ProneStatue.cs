using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Lies on the floor before us, feet in the air, and wonders about a screw: the robot runs without it.</summary>
sealed class ProneStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-14, 12);
    static readonly Stuff _steel = Stuff.Of("D8E0F4", Finish.Metal), _handle = Stuff.Of("3E6AE8", Finish.Leather),
        _floor = Stuff.Of("E8C08A"), _gap = Stuff.Of("B8865A");

    protected override Place Hips { get; } = _view.Turned(0, 84, 0);
    protected override Place Chest => _view.Turned(4, 56, 5) with { Origin = Hips.At(0, 27, -6) };
    public override Vector3 Eyes => Chest.At(0, 25, 0) + new Vector3(0, 9.5f, 9);
    public override float Away => 115;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var floor = _view with { Origin = Hips.Origin + _view.Way(0, -11, 0) };
        clay.IsBefore = true;
        clay.Robot(floor.To(38, 0, 84).Turned(-24, 0, 3));
        Screwdriver(clay, floor.At(-2, 1.6f, 78), _view.Way(-1, 0, -.35f).Unit());
        // her chin lies on one fist
        body.Arm(1, Eyes + new Vector3(12, -19, 3), _view.Way(.7f, -1, .3f), new(-.15f, 1, .1f), new(.6f, -.1f, .8f)).Fist();
        var screw = body.Arm(-1, body.Shoulder(-1) + _view.Way(-9, 2, 35), _view.Way(-1, -.7f, .1f), new(.2f, 1, .1f), new(-.6f, .3f, -.7f)).Pinch();
        Screw(clay, Place.Along(screw, new(-.3f, 1, 0), Vector3.UnitZ));
        clay.IsBefore = false;
        body.Leg(-1, Hips.Origin + _view.Way(6, 32, -50), _view.Way(-.1f, -1, -.2f), _view.Way(.1f, 1, .5f));
        body.Leg(1, Hips.Origin + _view.Way(-5, 26, -58), _view.Way(.1f, -1, -.2f), _view.Way(.3f, 1, .1f));
        clay.As(FigurePart.Ground, () => clay.Sheet(at => at.Y * 18 % 1 < .04f ? _gap : _floor, (u, v) => floor.At((v - .5f) * 460, 0, -210 + u * 400), 0,
            null, 40, 60));
    }

    static void Screwdriver(Sculpture clay, Vector3 tip, Vector3 way)
    {
        clay.Tube(_steel, Vector3.UnitZ, [new(tip, .5f), new(tip + way * 12, .6f)], null, 0, 8, 16);
        clay.Tube(_handle, Vector3.UnitZ, [new(tip + way * 11.4f, .9f), new(tip + way * 13, 1.5f), new(tip + way * 17, 1.3f), new(tip + way * 23, 1.9f),
            new(tip + way * 24.4f, .8f)], (_, turn) => .12f * MathF.Sin(turn * MathF.Tau * 6), 0, 40, 36);
    }

    static void Screw(Sculpture clay, Place place) => clay.Tube(_steel, place.Front,
        [new(place.At(0, -4.6f, 0), .2f), new(place.At(0, -3, 0), .8f), new(place.At(0, 3.4f, 0), 1), new(place.At(0, 3.8f, 0), 2.2f),
            new(place.At(0, 4.8f, 0), 2.3f), new(place.At(0, 5.4f, 0), 1.4f)], (t, turn) => t < .6f ? .28f * MathF.Sin(t * 90 + turn * MathF.Tau) : 0, 0, 80,
            24);
}
