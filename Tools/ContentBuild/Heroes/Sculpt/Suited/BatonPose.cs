using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>How Kanata conducts. The hand with the baton is placed from his eyes, the other one from its shoulder, feet from between the hips.</summary>
/// <param name="Sign">the hand with the baton;  Fingers: to where they and its back point when they hold it lightly;  Baton: its way in a fist</param>
/// <param name="Free">the same of the other hand</param>
sealed record BatonPose(Place Hips, Place Chest, float Away, Vector3 Sign, Vector3 SignElbow, (Vector3 Up, Vector3 Back)? Fingers, Vector3 Baton, Vector3 Free,
    Vector3 FreeElbow, (Vector3 Up, Vector3 Back) FreeHand, Vector3 Left, Vector3 Right)
{
    static readonly Place _spins = Place.World.Turned(-28, 0, -12), _leans = Place.World.Turned(-20, -26, 10);

    /// <summary>He spins on tiptoe, and asks us to join in.</summary>
    public static readonly BatonPose Begin = new(_spins, Place.World.Turned(-6, -4, 18) with { Origin = _spins.At(5, 28, 1) }, 120,
        new(-28, 1, 12), new(-1, -.4f, .1f), (new(.2f, 1, .1f), new(.88f, -.2f, -.45f)), default, new(3, -12, 46), new(.6f, -1, 0),
        (new(.5f, .7f, .42f), new(.35f, -.35f, -.6f)), new(-10, -84, 6), new(34, -62, -32));

    /// <summary>He leans far back, and sweeps the baton past the viewer.</summary>
    public static readonly BatonPose Sweep = new(_leans, Place.World.Turned(24, -16, -16) with { Origin = _leans.At(-3, 28, -3) }, 110,
        new(-6, -35, 52), new(-1, -.3f, .1f), null, new(-.5f, .8f, .4f), new(22, 30, 4), new(.6f, -1, -.3f),
        (new(.5f, .8f, .1f), new(-.3f, .4f, -.8f)), new(-16, -84, -4), new(30, -70, 30));
}
