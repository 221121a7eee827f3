using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>How a hero comes at the viewer: the statue of the card leans in, and moves its arms. One that is not told stays as it is.</summary>
/// <param name="Lean">how the world's axes lie for the body, which turns around the face</param>
/// <param name="Side">of the weapon: 1 is the right of the picture</param>
/// <param name="IsPassed">into the other hand, with all that is worn on the arms, for the head not to hide the arm that raises it</param>
/// <param name="IsJoined">both hands hold the weapon</param>
/// <param name="Bow">how far the body is bent like a bow, in degrees; above 0 hips and legs swing to the left</param>
/// <param name="IsBroad">the hand turns until one sees the broad side of what it holds</param>
sealed record Lunge(Place Lean, Reach? Strike = null, Reach? Free = null, int Side = 1, bool IsJoined = false, float Bow = 0, bool IsBroad = false,
    bool IsPassed = false)
{
    static readonly Place _in = Place.World.Turned(-14, 10, 4);

    /// <summary>Those who are missing have a pose of their own.</summary>
    public static Lunge? Of(int hero) => hero switch
    {
        // the shears, open
        3 => new(_in, new(new(8, -16, 26), new(.42f, .9f, .12f)), new(new(30, 2, 12), new(.35f, 1, .35f))),
        // the ruler's flat side, so that one can read it
        4 => new(Place.World.Turned(-24, 8, 8), new(new(2, -22, 38), new(.5f, -.25f, .6f), 90), Reach.Back),
        // the moon, before her
        5 => new(_in, new(new(24, -8, 28), new(.05f, .92f, .4f)), new(new(40, -2, 16), new(1, .3f, .3f), 70)),
        // her arrow
        6 => new(Place.World.Turned(-16)),
        // the anchor, hauled in with both hands
        8 => new(_in),
        // out of the crouch, the claws first
        9 => new(Place.World.Turned(-10, -10, 4), new(new(18, -4, 44), new(.3f, .5f, .8f))),
        // the heart, large
        10 => new(_in, new(new(12, 4, 38), new(.15f, .45f, .88f), -50), Reach.Back),
        11 => new(Place.World.Turned(-10, 10, -4), new(new(20, -2, 34), new(.35f, .8f, .5f)), Reach.Back),
        // the baton cuts the music off
        12 => new(Place.World.Turned(14, 10, 4), new(new(-8, -17, 38), new(-.85f, .3f, .5f)), Reach.Back, -1),
        // the fan, spread
        13 => new(Place.World.Turned(-6, 6, 4), new(new(14, -4, 38), new(.2f, .85f, .45f)), Reach.Back),
        15 => new(_in, new(new(-2, -14, 30), new(.42f, .66f, .62f)), IsJoined: true),
        // the lantern; the far end of its pole is the longer one
        16 => new(_in, new(new(14, -2, 40), new(-.25f, -.6f, -.75f)), Reach.Back),
        _ => null,
    };

    int Hand => IsPassed ? -Side : Side;

    /// <summary>The same with body and arms turned in the plane of the picture, in degrees; above 0 the right of it sinks.</summary>
    public Lunge Tilted(float degrees)
    {
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -degrees * MathF.PI / 180);
        var lean = new Place(Lean.Origin, Turned(Lean.Right), Turned(Lean.Up), Turned(Lean.Front));
        return this with { Lean = lean, Strike = Arm(Strike, Hand), Free = Arm(Free, -Hand) };

        Vector3 Turned(Vector3 way) => Vector3.Transform(way, turn);

        // what an arm is told runs outwards
        Reach? Arm(Reach? reach, int side) => reach == null ? null : reach with { Wrist = Outwards(reach.Wrist, side), Tip = Outwards(reach.Tip, side) };

        Vector3 Outwards(Vector3 way, int side) => Turned(way * new Vector3(side, 1, 1)) * new Vector3(side, 1, 1);
    }
}
