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
        var bar = Eyes + new Vector3(2, -42, 22);
        clay.As(FigurePart.Ground, () => clay.Tube(at => (at.X * 15 + at.Y * .5f) % 1 < .5f ? _yellow : _black, Vector3.UnitZ,
            [new(bar - way * 110, 2), new(bar + way * 110, 2)], null, 0, 240, 40));
        clay.Tube(_black, Vector3.UnitZ, [new(bar + new Vector3(33, 0, 0), 1.7f), new(bar + new Vector3(33, 3, 0), 1.7f)], null, 0, 6, 20);
        clay.Ball(_lamp, Place.World with { Origin = bar + new Vector3(33, 5, 0) }, 2.6f, 3, 2.6f);
        foreach (var side in new[] { -1, 1 }) body.Hold(side, bar + way * side * 20, way * -side, 2, new(side, .1f, .7f));
        body.Leg(1, Hips.Origin + new Vector3(23, -22, 14), new(1, .8f, .5f), new(.75f, -.6f, .5f));
        body.Leg(-1, Hips.Origin + new Vector3(-17, -70, -26), new(-.1f, 0, 1), new(.2f, -.5f, .8f));
    }
}
