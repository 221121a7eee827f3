using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Crouches among cats, and holds up what the meeting is about.</summary>
sealed class ChairingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-6, 12);
    static readonly Stuff _back = Stuff.Of("4E8AD0", Finish.Leather), _belly = Stuff.Of("D4E6FF", Finish.Leather), _fin = Stuff.Of("3A6AB0", Finish.Leather),
        _eye = Stuff.Of("221F3E", Finish.Leather);

    protected override Place Hips { get; } = _view.Turned(6, 6, 4);
    protected override Place Chest => _view.Turned(-4, 18, -6) with { Origin = Hips.At(0, 29, 5) };
    protected override bool IsSeated => true;
    public override float Away => 122;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Leg(1, Hips.Origin + _view.Way(15, -26, 16), _view.Way(.8f, 1, .9f), _view.Way(.4f, 0, 1));
        var knee = body.Leg(-1, Hips.Origin + _view.Way(-15, -26, 16), _view.Way(-.8f, 1, .9f), _view.Way(-.4f, 0, 1));
        body.Arm(-1, knee + _view.Way(9, 5, 10), _view.Way(-1, .1f, -.5f), _view.Way(.7f, -.7f, .3f), _view.Way(.1f, .5f, 1)).Relax(22, 5);
        clay.IsBefore = true;
        Fish(clay, body.Pinch(1, Eyes + new Vector3(24, 0, 18), new(1, -1, -.1f), new(-.3f, 1, .1f), new(.5f, .1f, .8f)));
        clay.IsBefore = false;
    }

    /// <param name="tail">by which it hangs</param>
    static void Fish(Sculpture clay, Vector3 tail)
    {
        var at = Place.World.Turned(10, 0, 6) with { Origin = tail };
        clay.Tube(mark => mark.X is > .74f and < .77f ? _fin : mark.Y is > .27f and < .8f ? _back : _belly, at.Front,
            [new(at.At(0, -1, 0), 1, .7f, .7f), new(at.At(0, -4, 0), 1.5f, .9f, .9f), new(at.At(0, -11, 0), 4.8f, 1.9f, 1.9f),
                new(at.At(0, -18, 0), 5.4f, 2.1f, 2.1f), new(at.At(0, -24, 0), 3.2f, 1.6f, 1.6f), new(at.At(0, -27.4f, 0), .5f)], null, 0, 70, 48);
        clay.Plate(_ => _fin, _fin, at, [(0, -2), (2, 1), (5, 5), (1, 3.4f), (0, 3), (-1, 3.4f), (-5, 5), (-2, 1)], .5f, .3f);
        clay.Ball(_eye, at.To(.6f, -23.4f, 1.7f), 1, 1, .4f);
    }
}
