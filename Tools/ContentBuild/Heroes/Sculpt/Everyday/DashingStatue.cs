/*
 * Throws a figure forward in mid-air, with hips and chest turned against each other and both hands
 * closed. The constructor gives the base class a changed costume, with long jacket sleeves and
 * another shoe colour, so it needs a costume that has a jacket. Wrists are reckoned from the
 * shoulders and ankles from the hips, along the axes of the world.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Dashes at us, with one fist before him and one elbow behind. Bare elbows would be stumps so near to us.</summary>
sealed class DashingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look, wear with { Jacket = wear.Jacket! with { Sleeves = SleeveKind.Long }, ShoeColor = Tone.Hex("FFA824") })
{
    protected override Place Hips { get; } = Place.World.Turned(-24, 16, 28);
    protected override Place Chest => Place.World.Turned(20, 36, 12) with { Origin = Hips.At(0, 29, 9) };
    protected override Vector3 Wind => new(-24, 12, -20);
    protected override float Hands => 1.25f;
    public override Vector3 Eyes => base.Eyes + new Vector3(0, 2.4f, 0);
    public override float Away => 104;
    // The lower ankle is set 60 beneath the hips and this place 80, which leaves 20 between them.
    // It stays level, however the hips tilt.
    public override Place? StandsOn => Place.World with { Origin = Hips.Origin + new Vector3(0, -80, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-10, -3, 27), new(-1, -1.2f, 0), new(.1f, .7f, .9f), new(-.2f, .8f, -.6f)).Fist();
        body.Arm(1, body.Shoulder(1) + new Vector3(25, -25, 10), new(1, 0, -.9f), new(-.35f, -.5f, .85f), new(.3f, .9f, .4f)).Fist();
        body.Leg(1, Hips.Origin + new Vector3(28, -21, 58), new(.4f, 1, .5f), new(.22f, .85f, .45f));
        body.Leg(-1, Hips.Origin + new Vector3(-50, -60, -14), new(-.6f, .5f, .8f), new(-.3f, -.7f, .6f));
    }
}
