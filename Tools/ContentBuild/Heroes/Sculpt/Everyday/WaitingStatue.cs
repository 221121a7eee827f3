using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Waits at a barrier with both hands on its bar, and would rather jump over it.</summary>
sealed class WaitingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _yellow = Stuff.Of("FFC02A", Finish.Leather), _black = Stuff.Of("2E2A58", Finish.Leather),
        _lamp = Stuff.Of("F0283A", Finish.Leather, .4f);

    protected override Place Hips { get; } = Place.World.Turned(-16, 8, 9);
    protected override Place Chest => Place.World.Turned(-2, 22, -12) with { Origin = Hips.At(0, 29, 5) };
    public override float Away => 115;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var way = new Vector3(1, .06f, 0).Unit();
        var bar = Eyes + new Vector3(0, -49, 22);
        clay.As(FigurePart.Ground, () => clay.Tube(at => (at.X * 15 + at.Y * .5f) % 1 < .5f ? _yellow : _black, Vector3.UnitZ,
            [new(bar - way * 110, 2), new(bar + way * 110, 2)], null, 0, 240, 40));
        clay.Ball(_lamp, Place.World with { Origin = bar + new Vector3(-8, -5, 0) }, 2.6f, 3, 2.6f);
        foreach (var side in new[] { -1, 1 }) body.Hold(side, bar + way * (side * 22 + 1), way * -side, 2, new(side, -.2f, -.5f));
        body.Stand();
    }
}
