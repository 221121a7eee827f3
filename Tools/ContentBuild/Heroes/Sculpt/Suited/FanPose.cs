using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>How Utane shows herself. The hand with the fan is placed from its shoulder, the other one from her eyes, feet from between the hips.</summary>
/// <param name="Fan">to where its middle leaf points;  Flat: to where its side looks</param>
/// <param name="Raised">the wrist of the other hand</param>
/// <param name="Hand">to where its fingers and its back point, and how those curl, unless it has caught a rose</param>
/// <param name="Gown">its pieces: from where to where around the hips, how long at both ends, how wide they fly</param>
sealed record FanPose(Place Hips, Place Chest, float Away, Vector3 Grip, Vector3 Fan, Vector3 Flat, Vector3 Raised, Vector3 Elbow,
    (Vector3 Up, Vector3 Back, (float, float, float)[] Curls)? Hand, Vector3 Left, Vector3 Right,
    (float From, float To, float First, float Last, float Flare, Vector3 Wind)[] Gown)
{
    /// <summary>To where the elbow points of the arm with the fan.</summary>
    public Vector3 Pole { get; init; } = new(1, -.7f, -.2f);

    /// <summary>Those of each piece of the gown.</summary>
    public int Folds { get; init; } = 5;

    /// <summary>From her chest up to the nape of her neck.</summary>
    public float Neck { get; init; } = 27;

    static readonly Place _stands = Place.World.Turned(-24, 2, -6), _turns = Place.World.Turned(-38, -8, -6);

    /// <summary>She receives her applause, the gown parted like her curtain.</summary>
    public static readonly FanPose Applause = new(_stands, Place.World.Turned(14, -8, 5) with { Origin = _stands.At(1, 30, 0) }, 155,
        new(15, -21, 26), new(.56f, .82f, .2f), new(-.25f, .1f, 1), new(-23.5f, 14, 6), new(-1, -.3f, .2f), (new(-.3f, .9f, .35f), new(.1f, -.4f, -1),
            [(0, 6, 4), (4, 8, 6), (8, 12, 8), (10, 14, 8)]), _stands.At(-14, -84, 8), new(8, -70, 34),
        [(.2f, .78f, 98, 88, 34, new(-42, 6, 6)), (-.25f, .09f, 92, 92, 34, new(46, 12, -4))]);

    /// <summary>She spins on one foot with her back arched, and opens the fan before the viewer.</summary>
    public static readonly FanPose Spin = new(_turns, Place.World.Turned(-2, -14, 11) with { Origin = _turns.At(-2.5f, 30.5f, -2) }, 115,
        new(6.5f, -13, 17), new(.05f, .98f, .05f), new(-.2f, -.1f, 1), new(-14, 12.4f, 12), new(-1, -.45f, -.95f), null, new(-2, -88, 0), new(20, -76, 8),
        [(.24f, .44f, 50, 40, 50, new(-4, 14, -10)), (-.2f, .1f, 56, 50, 62, new(6, 28, 10))]) { Pole = new(0, -1, -.05f), Folds = 7, Neck = 25.4f };
}
