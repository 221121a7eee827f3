/*
 * Poses a figure that leans forward with its arms round someone else. Both hands are placed from
 * the eyes, and Stand sets the legs.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Rides on a friend's back, with both arms round her.</summary>
sealed class CarriedStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(10, 12, 10);
    protected override Place Chest => Place.World.Turned(30, 20, 16) with { Origin = Hips.At(0, 28, 5) };
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // Just this arm is built with the flag set; it has to be cleared before the other arm and
        // the legs.
        clay.IsBefore = true;
        body.Arm(-1, Eyes + new Vector3(5, -34.2f, 20), new(-.8f, -1, .2f), new(1, .2f, -.1f), new(-.1f, .6f, 1)).Relax(22, 2);
        clay.IsBefore = false;
        body.Arm(1, Eyes + new Vector3(32, -23, 4), new(.6f, -1, -.4f), new(.6f, -.6f, .4f), new(.2f, .4f, 1)).Relax(16, 5);
        body.Stand();
    }
}
