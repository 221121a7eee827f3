using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Lies on the floor before us, feet in the air, and wonders about two screws.</summary>
sealed class ProneStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-22, 14);
    static readonly Stuff _steel = Stuff.Of("D8E0F4", Finish.Metal), _floor = Stuff.Of("E8C08A"), _gap = Stuff.Of("B8865A");

    protected override Place Hips { get; } = _view.Turned(0, 84, 0);
    protected override Place Chest => _view.Turned(4, 44, 4) with { Origin = Hips.At(0, 27, -6) };
    public override Vector3 Eyes => Chest.At(0, 25, 0) + new Vector3(0, 9.5f, 9);

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var floor = _view with { Origin = Hips.Origin + _view.Way(0, -11, 0) };
        clay.IsBefore = true;
        body.Arm(-1, Eyes + new Vector3(-11, -22, 5), _view.Way(-.8f, -1, .4f), new(.15f, 1, .1f), new(-.6f, -.1f, .8f)).Pose(4, (60, 70, 30), (62, 74, 34),
            (66, 78, 36));
        var wrist = Eyes + new Vector3(24, -22, 17);
        body.Arm(1, wrist, _view.Way(.8f, -1, .2f), new(-.2f, 1, .15f), new(.6f, 0, .7f)).Pose(4, (34, 30, 16), (40, 36, 18), (70, 80, 40), (76, 84, 40));
        foreach (var (x, turn) in new[] { (-6.5f, -16f), (1, 14) })
            Screw(clay, (Place.World with { Origin = wrist + new Vector3(x, 15, 5) }).Turned(0, 0, turn));
        clay.IsBefore = false;
        body.Leg(-1, Hips.Origin + _view.Way(-12, 34, -44), _view.Way(-.1f, -1, -.2f), _view.Way(.1f, 1, .5f));
        body.Leg(1, Hips.Origin + _view.Way(14, 24, -56), _view.Way(.1f, -1, -.2f), _view.Way(.3f, 1, .1f));
        clay.As(FigurePart.Ground, () => clay.Sheet(at => at.Y * 18 % 1 < .04f ? _gap : _floor, (u, v) => floor.At((v - .5f) * 460, 0, -210 + u * 400), 0,
            null, 40, 60));
    }

    static void Screw(Sculpture clay, Place place) => clay.Tube(_steel, place.Front,
        [new(place.At(0, -4, 0), .2f), new(place.At(0, -2.6f, 0), .8f), new(place.At(0, 5, 0), 1), new(place.At(0, 5.5f, 0), 2.5f),
            new(place.At(0, 6.6f, 0), 2.6f), new(place.At(0, 7.4f, 0), 1.6f)], (t, turn) => t < .6f ? .28f * MathF.Sin(t * 90 + turn * MathF.Tau) : 0, 0, 80,
            24);
}
