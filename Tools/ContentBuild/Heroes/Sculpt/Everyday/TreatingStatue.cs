using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has found the right pocket, and a sweet in it for us.</summary>
sealed class TreatingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _red = Stuff.Of("FF4A3E", Finish.Crystal), _band = Stuff.Of("FFE0A0", Finish.Crystal);

    protected override Place Hips { get; } = Place.World.Turned(20, 2, 10);
    protected override Place Chest => Place.World.Turned(-12, 8, -12) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var palm = Place.World.Turned(-10, 24) with { Origin = Eyes + new Vector3(17, -33, 38) };
        body.Arm(1, palm.Origin, new(1, -.8f, -.2f), palm.Way(-.42f, .1f, 1), palm.Way(.1f, -1, .1f)).Relax(10, 7);
        Sweet(clay, palm.To(-3.4f, 4.4f, 7).Turned(0, 0, -14));
        body.Arm(-1, Hips.At(-17, 9, 7), new(-1, .1f, -.5f), Hips.Way(.35f, -1, -.2f), Hips.Way(-.7f, .1f, .8f)).Relax(8);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + new Vector3(side * 10, -86, side * 5), Hips.Front, Hips.Front);
    }

    /// <summary>In paper that is twisted at both ends.</summary>
    static void Sweet(Sculpture clay, Place middle)
    {
        clay.Tube(at => at.X is > .44f and < .56f ? _band : _red, middle.Front, [new(middle.At(-3.6f, 0, 0), .9f), new(middle.At(-2.8f, 0, 0), 2.2f),
            new(middle.At(0, 0, 0), 3.1f), new(middle.At(2.8f, 0, 0), 2.2f), new(middle.At(3.6f, 0, 0), .9f)], null, 0, 50, 40);
        foreach (var side in new[] { -1, 1 })
            clay.Tube(_red, middle.Front, [new(middle.At(side * 3.4f, 0, 0), .8f), new(middle.At(side * 5, 0, 0), 2, .7f, .7f),
                new(middle.At(side * 6.8f, 0, 0), 3.1f, .6f, .6f)], (t, turn) => .4f * t * MathF.Sin(turn * 7 * MathF.Tau), 0, 24, 56);
    }
}
