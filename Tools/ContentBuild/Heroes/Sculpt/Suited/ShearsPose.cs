using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>How Shion moves in the water. Hands are placed from their shoulders, feet from between the hips.</summary>
/// <param name="Free">the wrist of the empty hand;  Hand: to where its fingers and its back point</param>
/// <param name="Shaft">to where the shears point;  Flat: to where their side looks;  Open: by how much each blade is turned out</param>
/// <param name="Gown">how long and how wide it is, and how the water takes it;  Flounce: the same of what lies on it, whose length stays</param>
/// <param name="Side">of the shears: 1 is the right of the picture</param>
sealed record ShearsPose(int Side, Place Hips, Place Chest, float Away, Vector3 Free, Vector3 FreeElbow, (Vector3 Up, Vector3 Back) Hand, Vector3 Grip,
    Vector3 Elbow, Vector3 Shaft, Vector3 Flat, float Open, Vector3 Left, Vector3 Right, (float Long, float Flare, Vector3 Wind) Gown,
    (float Flare, Vector3 Wind) Flounce)
{
    static readonly Place _floats = Place.World.Turned(24, -4, 8), _swims = Place.World.Turned(-14, 8, -16);

    /// <summary>She calls the water with an open hand, the shears raised.</summary>
    public static readonly ShearsPose Call = new(1, _floats, Place.World.Turned(-10, -8, -8) with { Origin = _floats.At(-1, 30, 1) }, 155,
        new(-19, -1, 33), new(-.35f, -1, -.1f), (new(-.55f, 1, .25f), new(.25f, .3f, -1)), new(8, -6, 30), new(.8f, -1, -.1f), new(.1f, 1, .1f),
        new(-.2f, 0, 1), 9, new(-28, -84, -14), new(-14, -78, -34), (88, 32, new(-40, 14, -2)), (15, new(-9, 5, 3)));

    /// <summary>Among others, where an open hand before her would seem to be somebody else's.</summary>
    public static readonly ShearsPose Stand = Call with
    {
        Free = new(-17, -29, 14), FreeElbow = new(-1, -.2f, -.3f), Hand = (new(-.5f, -1, .3f), new(-.5f, .3f, 1)),
    };

    /// <summary>She swims at the viewer, the shears first.</summary>
    public static readonly ShearsPose Swim = new(-1, _swims, Place.World.Turned(12, 4, -24) with { Origin = _swims.At(-2, 30, 3) }, 150,
        new(8, 3, 19), new(.4f, -1, .5f), (new(.2f, .97f, .15f), new(.2f, .1f, -1)), new(-17, -3, 17),
        new(-.3f, -1, 0), new(-.12f, .9f, .4f), new(.4f, .1f, .9f), 11, new(50, -70, -24), new(56, -74, -34), (92, 24, new(96, -12, -24)),
        (15, new(12, 6, 0)));
}
