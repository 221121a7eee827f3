using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Waits at a barrier, and runs on the spot meanwhile.</summary>
sealed class WaitingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _yellow = Stuff.Of("FFC02A", Finish.Leather), _black = Stuff.Of("2E2A58", Finish.Leather),
        _lamp = Stuff.Of("F0283A", Finish.Leather, .4f);

    protected override Place Hips { get; } = Place.World.Turned(42, 8, 10);
    protected override Place Chest => Place.World.Turned(22, 34, 20) with { Origin = Hips.At(0, 29, 6) };
    public override float Away => 115;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var way = new Vector3(1, .06f, 0).Unit();
        var bar = Eyes + new Vector3(0, -43, 40);
        clay.As(FigurePart.Ground, () => clay.Tube(at => (at.X * 15 + at.Y * .5f) % 1 < .5f ? _yellow : _black, Vector3.UnitZ,
            [new(bar - way * 110, 2), new(bar + way * 110, 2)], null, 0, 240, 40));
        clay.Tube(_black, Vector3.UnitZ, [new(bar + new Vector3(23, 0, 0), 1.7f), new(bar + new Vector3(23, 3, 0), 1.7f)], null, 0, 6, 20);
        clay.Ball(_lamp, Place.World with { Origin = bar + new Vector3(23, 5, 0) }, 2.6f, 3, 2.6f);
        body.Arm(-1, body.Shoulder(-1) + new Vector3(7, -2, 36), new(-.8f, -1, .1f), new(.3f, .9f, .3f), new(-.6f, .1f, .8f)).Fist();
        body.Arm(1, body.Shoulder(1) + new Vector3(20, 4, 20), new(.6f, -1, -.4f), new(.3f, .6f, .7f), new(.8f, .2f, -.4f)).Fist();
        body.Leg(1, Hips.Origin + new Vector3(23, -22, 14), new(1, .8f, .5f), new(.75f, -.6f, .5f));
        body.Leg(-1, Hips.Origin + new Vector3(-17, -70, -26), new(-.1f, 0, 1), new(.2f, -.5f, .8f));
    }
}
