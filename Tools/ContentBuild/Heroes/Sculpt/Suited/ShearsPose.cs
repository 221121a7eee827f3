using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>How Shion moves in the water. Hands are placed from their shoulders, feet from between the hips.</summary>
/// <param name="Free">the wrist of the empty hand;  Hand: to where its fingers and its back point</param>
/// <param name="Shaft">to where the shears point;  Flat: to where their side looks;  Open: by how much each blade is turned out</param>
/// <param name="Gown">how long and how wide it is, and how the water takes it;  Flounce: the same of what lies on it, whose length stays</param>
sealed record ShearsPose(Place Hips, Place Chest, float Away, Vector3 Free, Vector3 FreeElbow, (Vector3 Up, Vector3 Back) Hand, Vector3 Grip,
    Vector3 Elbow, Vector3 Shaft, Vector3 Flat, float Open, Vector3 Left, Vector3 Right, (float Long, float Flare, Vector3 Wind) Gown,
    (float Flare, Vector3 Wind) Flounce)
{
    static readonly Place _floats = Place.World.Turned(24, -4, 8), _swims = Place.World.Turned(-14, 8, -16);

    /// <summary>She calls the water with an open hand, the shears raised.</summary>
    public static readonly ShearsPose Call = new(_floats, Place.World.Turned(-10, -8, -8) with { Origin = _floats.At(-1, 30, 1) }, 155,
        new(-19, -1, 33), new(-.35f, -1, -.1f), (new(-.55f, 1, .25f), new(.25f, .3f, -1)), new(8, -6, 30), new(.8f, -1, -.1f), new(.1f, 1, .1f),
        new(-.2f, 0, 1), 9, new(-28, -84, -14), new(-14, -78, -34), (88, 32, new(-40, 14, -2)), (15, new(-9, 5, 3)));

    /// <summary>Among others, where an open hand before her would seem to be somebody else's.</summary>
    public static readonly ShearsPose Stand = Call with
    {
        Free = new(-17, -29, 14), FreeElbow = new(-1, -.2f, -.3f), Hand = (new(-.5f, -1, .3f), new(-.5f, .3f, 1)),
    };

    /// <summary>She swims at the viewer, and opens the shears with both hands.</summary>
    public static readonly ShearsPose Swim = Call with
    {
        Hips = _swims, Chest = Place.World.Turned(8, 2, -12) with { Origin = _swims.At(-1, 30, 3) }, Away = 150, Open = 34,
        Left = new(50, -70, -24), Right = new(56, -74, -34), Gown = (92, 24, new(96, -12, -24)), Flounce = (15, new(12, 6, 0)),
    };
}
