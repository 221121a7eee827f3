using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stands below her own umbrella, and holds out a second one by its shaft.</summary>
sealed class LendingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _steel = Stuff.Of("D4DCF0", Finish.Metal), _wood = Stuff.Of("B8703E", Finish.Leather), _red = Stuff.Of("F0384A", Finish.Silk),
        _green = Stuff.Of("1E9A5A", Finish.Leather);

    protected override Place Hips { get; } = Place.World.Turned(-8, 0, -6);
    protected override Place Chest => Place.World.Turned(4, 4, 6) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var up = new Vector3(.1f, 1, -.12f).Unit();
        var grip = body.Shoulder(1) + new Vector3(7, -10, 22);
        body.Hold(1, grip, up, 1.2f, new(.6f, -1, -.1f));
        clay.Tube(at => at.X < .2f ? _green : _steel, Vector3.UnitZ, [new(grip - up * 12, 1.3f), new(grip + up * 6, 1.2f), new(grip + up * 8, .7f),
            new(grip + up * 54, .7f)], null, 0, 40, 16);

        var lent = body.Shoulder(-1) + new Vector3(-9, -12, 34);
        var way = new Vector3(-.12f, 1, .1f).Unit();
        body.Hold(-1, lent, way, 1.3f, new(-.6f, -1, -.2f));
        Closed(clay, Place.Along(lent - way * 13, way, Vector3.UnitZ));
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + new Vector3(side * 10, -88, 0), new(0, 0, 1), new(side * .2f, 0, 1));
    }

    /// <summary>Its crook is above the place, and its point below.</summary>
    static void Closed(Sculpture clay, Place at)
    {
        clay.Tube(_red, at.Front, [new(at.At(0, 9, 0), 1), new(at.At(0, 7, 0), 2.3f), new(at.At(0, -12, 0), 3.2f), new(at.At(0, -34, 0), 2.4f),
            new(at.At(0, -46, 0), .8f)], (t, turn) => .5f * MathF.Sin(turn * MathF.Tau * 5 + t * 7), 0, 70, 60);
        clay.Tube(_steel, at.Front, [new(at.At(0, -45, 0), .7f), new(at.At(0, -54, 0), .5f)], null, 0, 8, 10);
        clay.Tube(_wood, at.Front, [new(at.At(0, 8, 0), 1.2f), new(at.At(0, 18, 0), 1.3f), new(at.At(1.5f, 23, 0), 1.4f), new(at.At(5.4f, 25, 0), 1.4f),
            new(at.At(8.6f, 22, 0), 1.4f), new(at.At(9.4f, 18, 0), 1.3f)], null, 0, 60, 16);
    }
}
