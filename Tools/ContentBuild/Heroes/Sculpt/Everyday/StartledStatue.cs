/*
 * Poses a figure leaping back, with arms thrown wide and one foot pulled up. Both hands get the
 * same fingers, but reach, height and direction differ from side to side. Each leg has its own
 * target, set from the hips.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Jumps back from the water, which has only touched his toes.</summary>
sealed class StartledStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 8);

    protected override Place Hips { get; } = _view.Turned(22, -12, -8);
    protected override Place Chest => _view.Turned(-10, -6, 10) with { Origin = Hips.At(0, 30, -3) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-37, 22, 14), new(-.3f, -1, -.2f), new(-.45f, 1, .1f), new(.1f, .1f, -1))
            .Pose(17, (4, 8, 6), (2, 6, 4), (4, 8, 6), (8, 12, 8));
        body.Arm(1, body.Shoulder(1) + new Vector3(36, 10, 24), new(.3f, -1, -.2f), new(.4f, 1, .2f), new(0, .1f, -1))
            .Pose(17, (4, 8, 6), (2, 6, 4), (4, 8, 6), (8, 12, 8));
        // This leg ends 34 higher and 28 further forward than the other.
        body.Leg(-1, Hips.Origin + new Vector3(-22, -36, 34), new(-.6f, 1, .5f), new(-.3f, .5f, 1));
        body.Leg(1, Hips.Origin + new Vector3(20, -70, 6), new(.5f, .2f, 1), new(.5f, -.4f, .8f));
    }
}
