using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Counts the windows over there, and finds one that goes to her heart.</summary>
sealed class PointingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(4, 0, 12);
    protected override Place Chest => Place.World.Turned(26, -2, -8) with { Origin = Hips.At(0, 29, 2) };
    public override float Away => 105;

    /// <summary>Their tips would stick out behind her elbow.</summary>
    public override bool Hides(string part) => part.StartsWith("back", StringComparison.Ordinal);

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + new Vector3(12, 9, 41), new(.6f, -1, .2f), new(.1f, 1, .2f), new(.5f, 0, 1)).Point(6);
        body.Arm(-1, body.Chest.At(-17, -2, 15.5f), new(-1, -1, .1f), new(1, .55f, 0), new(-.5f, -.2f, .9f)).Relax(36, 5);
        body.Stand();
    }
}
