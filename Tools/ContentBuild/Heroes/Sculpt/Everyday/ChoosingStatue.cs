using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Bends down before a machine, one hand on a knee, and has a finger on its button.</summary>
sealed class ChoosingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(30, 10, -6);
    protected override Place Chest => Place.World.Turned(38, 24, 8) with { Origin = Hips.At(2, 29, 7) };
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + new Vector3(29, -5, 14), new(.3f, -1, .1f), new(1, .5f, -.1f), new(-.3f, 1, .5f)).Point();
        body.Arm(-1, body.Shoulder(-1) + new Vector3(6, -44, 18), new(-1, -.2f, .2f), new(.25f, -1, .3f), new(-.5f, .2f, .8f)).Relax(8, 8);
        body.Leg(-1, Hips.Origin + new Vector3(-12, -76, 6), new(-.1f, .2f, 1), new(.2f, 0, 1));
        body.Leg(1, Hips.Origin + new Vector3(16, -78, -8), new(.4f, .1f, 1), new(.6f, 0, 1));
    }
}
