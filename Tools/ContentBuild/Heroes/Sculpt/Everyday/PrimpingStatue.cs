using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Puts the last hair of her fringe in its place.</summary>
sealed class PrimpingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _comb = Stuff.Of("7A5CFF", Finish.Leather);

    protected override Place Hips { get; } = Place.World.Turned(-18, 4, -5);
    protected override Place Chest => Place.World.Turned(-30, 12, 8) with { Origin = Hips.At(0, 30, 3) };
    public override float Away => 115;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        var comb = body.Arm(1, Eyes + new Vector3(23, -6, 14), new(1, -.8f, .2f), new(-.5f, 1, 0), new(.6f, .3f, .7f)).Pinch();
        var way = new Vector3(-.9f, .1f, .05f).Unit();
        clay.Plate(_ => _comb, _comb, Place.Along(comb, -way, Vector3.UnitZ), [(-1, -14), (1.2f, -14), (1.2f, 4), (-1, 4)], .5f, .2f);
        for (var i = 0; i < 13; i++) clay.Tube(_comb, Vector3.UnitZ, [new(comb + way * (1 + i), .3f),
            new(comb + way * (1 + i) + new Vector3(-.3f, -4.2f, 0), .2f)], null, 0, 6, 8);
        clay.IsBefore = false;
        body.Arm(-1, Hips.Origin + new Vector3(-21, 10, 6), new(-1, 0, -.4f), new(.5f, -.7f, .4f), new(-.5f, .2f, 1)).Relax(12);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + new Vector3(side * 9, -88, 0), new(0, 0, 1), new(side * .2f, 0, 1));
    }
}
