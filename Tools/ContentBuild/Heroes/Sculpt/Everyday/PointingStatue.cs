using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Points out a window over there.</summary>
sealed class PointingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(4, 4, 8);
    protected override Place Chest => Place.World.Turned(8, 8, 4) with { Origin = Hips.At(0, 29, 2) };
    public override float Away => 125;

    /// <summary>Their tips would stick out behind her elbow.</summary>
    public override bool Hides(string part) => part.StartsWith("back", StringComparison.Ordinal);

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + new Vector3(16, 16, 34), new(.35f, -1, .2f), new(.62f, 1, .13f), new(.45f, -.1f, -1)).Point();
        body.Hang(-1);
        body.Stand();
    }
}
