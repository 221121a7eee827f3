using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Walks along the sea with an ice, close to whoever is on his other side.</summary>
sealed class StrollingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _ice = Stuff.Of("7AE0F8", Finish.Leather), _rim = Stuff.Of("C8F6FF", Finish.Leather), _stick = Stuff.Of("F0C890");

    /// <summary>A corner is bitten off.</summary>
    static readonly (float, float)[] _bar = [(-3.2f, -7), (3.2f, -7), (3.8f, -6), (3.8f, 6), (2.6f, 8), (1, 8.8f), (.6f, 6.8f), (-.8f, 6.4f), (-1.6f, 4.8f),
        (-3.8f, 4.2f), (-3.8f, -6)];

    protected override Place Hips { get; } = Place.World.Turned(10, 2, -4);
    protected override Place Chest => Place.World.Turned(18, 6, 9) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var (grip, up) = (Eyes + new Vector3(-6, -41, 31), new Vector3(.26f, 1, .2f).Unit());
        body.Hold(-1, grip, up, 1, new(-1, -.8f, 0));
        clay.Tube(_stick, Vector3.UnitZ, [new(grip - up * 6, 1), new(grip + up * 9, 1)], null, 0, 8, 16);
        clay.Plate(_ => _ice, _rim, Place.Along(grip + up * 12.5f, up, Vector3.UnitZ), _bar, 1.6f, .8f);
        body.Arm(1, body.Shoulder(1) + new Vector3(14, -44, -16), new(1, 0, -.6f), new(.2f, -1, .1f), new(1, .1f, -.2f)).Relax(16);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + new Vector3(side * 9, -86, side * 8), Hips.Front, Hips.Front);
    }
}
