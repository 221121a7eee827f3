using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Hangs over a barrier, and has it in both fists.</summary>
sealed class WaitingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _yellow = Stuff.Of("FFC02A", Finish.Leather), _black = Stuff.Of("2E2A58", Finish.Leather);

    protected override Place Hips { get; } = Place.World.Turned(20, 16, 6);
    protected override Place Chest => Place.World.Turned(8, 30, 8) with { Origin = Hips.At(0, 29, 6) };
    protected override float Hands => 1.1f;
    public override float Away => 115;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var way = new Vector3(1, .1f, 0).Unit();
        var bar = Eyes + new Vector3(0, -19, 23);
        clay.IsBefore = true;
        clay.Tube(at => (at.X * 15 + at.Y * .5f) % 1 < .5f ? _yellow : _black, Vector3.UnitZ,
            [new(bar - way * 110, 3), new(bar + way * 110, 3)], null, 0, 240, 40);
        foreach (var side in new[] { -1, 1 }) body.Hold(side, bar + way * side * 18, way * -side, 3, new(side * .5f, -1, -.3f));
        clay.IsBefore = false;
        body.Stand();
    }
}
