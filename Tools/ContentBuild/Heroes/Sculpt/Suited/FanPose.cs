using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>How Utane shows herself. The hand with the fan is placed from its shoulder, the other one from her eyes, feet from between the hips.</summary>
/// <param name="Fan">to where its middle leaf points;  Flat: to where its side looks</param>
/// <param name="Raised">the wrist of the other hand;  Hand: to where its fingers and its back point</param>
/// <param name="Gown">its pieces: from where to where around the hips, how long at both ends, how wide they fly</param>
sealed record FanPose(Place Hips, Place Chest, float Away, Vector3 Grip, Vector3 Fan, Vector3 Flat, Vector3 Raised, Vector3 Elbow,
    (Vector3 Up, Vector3 Back) Hand, (float, float, float)[] Curls, Vector3 Left, Vector3 Right,
    (float From, float To, float First, float Last, float Flare, Vector3 Wind)[] Gown)
{
    /// <summary>To where the elbow points of the arm with the fan.</summary>
    public Vector3 Pole { get; init; } = new(1, -.7f, -.2f);

    /// <summary>Those of each piece of the gown.</summary>
    public int Folds { get; init; } = 5;

    static readonly Place _stands = Place.World.Turned(-24, 2, -6), _steps = Place.World.Turned(-20, 4, -9);

    /// <summary>She receives her applause, the gown parted like her curtain.</summary>
    public static readonly FanPose Applause = new(_stands, Place.World.Turned(14, -8, 5) with { Origin = _stands.At(1, 30, 0) }, 155,
        new(15, -21, 26), new(.56f, .82f, .2f), new(-.25f, .1f, 1), new(-23.5f, 14, 6), new(-1, -.3f, .2f), (new(-.3f, .9f, .35f), new(.1f, -.4f, -1)),
        [(0, 6, 4), (4, 8, 6), (8, 12, 8), (10, 14, 8)], _stands.At(-14, -84, 8), new(8, -70, 34),
        [(.2f, .78f, 98, 88, 34, new(-42, 6, 6)), (-.25f, .09f, 92, 92, 34, new(46, 12, -4))]);

    /// <summary>She dances with a long step, lifts the gown out of its way, and holds the fan high.</summary>
    public static readonly FanPose Dance = new(_steps, Place.World.Turned(8, -12, 10) with { Origin = _steps.At(2.5f, 30.5f, -2) }, 115,
        new(19, 33, 12), new(-.1f, 1, .1f), new(-.1f, -.1f, 1), new(-29, -61, 24), new(-1, .1f, -.5f), (new(-.3f, -.95f, .1f), new(-.5f, .2f, .8f)),
        [(62, 84, 50), (66, 88, 50), (70, 90, 50), (74, 92, 50)], _steps.At(-28, -42, 12), _steps.At(40, -64, -16),
        [(.36f, .66f, 66, 70, 50, new(-30, 20, -10)), (-.34f, .25f, 60, 47, 44, new(24, 20, 4))]) { Pole = new(1, -.3f, .1f), Folds = 8 };
}
