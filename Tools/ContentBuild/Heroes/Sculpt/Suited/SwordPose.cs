using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>How Sorato moves with his sword. Hands are placed from their shoulders, feet from between the hips.</summary>
/// <param name="Free">the wrist of the hand without the sword;  FreeHand: to where its fingers and its back point, unless it holds a rope</param>
/// <param name="Grip">where the other one holds it;  Elbow: without one the arm bends by itself</param>
/// <param name="Blade">to where it points;  Flat: to where its flat side looks</param>
/// <param name="Kick">the ankle on the left;  Push: on the right;  KickKnee, PushKnee: to where these legs bend</param>
/// <param name="Scarf">the middle and half the width of its end, from the nape on</param>
sealed record SwordPose(Place Hips, Place Chest, Vector3 Free, (Vector3 Up, Vector3 Back)? FreeHand, Vector3 Grip, Vector3? Elbow, Vector3 Blade,
    Vector3 Flat, Vector3 Kick, Vector3 KickKnee, Vector3 Push, Vector3 PushKnee, Ring[] Scarf)
{
    /// <summary>Whether the empty hand is clenched.</summary>
    public bool HasFist { get; init; }

    /// <summary>To where the elbow of that arm points.</summary>
    public Vector3 FreeElbow { get; init; } = new(-.5f, -1, -.2f);

    /// <summary>How much of that glove is light by itself.</summary>
    public float Glow { get; init; } = .7f;

    /// <summary>To where the wind blows the coat.</summary>
    public Vector3 Tail { get; init; } = new(-62, 36, -26);

    static readonly (Vector3, Vector3) _balancing = (new(-.25f, .95f, .25f), new(.2f, .3f, -1));
    static readonly Vector3 _ahead = new(-.4f, 1, .1f);

    static readonly Ring[] _flying =
    [
        new(default, 5), new(new(-18, 7, -12), 9), new(new(-35, 8, -17), 12), new(new(-51, 15, -16), 11.5f), new(new(-67, 26, -13), 8),
        new(new(-82, 30, -10), 1.5f),
    ];

    static readonly Ring[] _trailing =
        [new(default, 5), new(new(-14, 7, -12), 8.5f), new(new(-28, 8, -17), 9.5f), new(new(-43, 15, -18), 7), new(new(-58, 18, -18), 1.5f)];

    /// <summary>On a rope from roof to roof, one boot first.</summary>
    public static readonly SwordPose Leap = new(Place.World.Turned(14, -16, 4), Place.World.Turned(16, 2, 12), new(-18, 45, -2), null,
        new(23, 4, 22), null, new(.02f, .88f, -.42f), new(-.3f, .3f, 1), new(-7, -1, 58), new(-.56f, .8f, 0), new(46, -46, -46), new(.1f, 1, .3f),
        _flying) { FreeElbow = new(-1, 0, .3f), Tail = new(-46, 30, -20) };

    /// <summary>The sword comes at the viewer.</summary>
    public static readonly SwordPose Thrust = new(Place.World.Turned(-8, -4, -8), Place.World.Turned(-26, 10, 6), new(-40, 2, -16), _balancing,
        new(9, -14, 34), new(16, -20, 12), new(.34f, .62f, .7f), new(-.7f, .3f, .5f), new(-24, -74, 20), _ahead, new(24, -56, -46),
        new(.5f, .1f, 1), _flying);

    /// <summary>Upwards with a clenched fist; whoever stands beside him stays in sight.</summary>
    public static readonly SwordPose Rise = new(Place.World.Turned(10, 10, 34), Place.World.Turned(14, 6, 26), new(-14, -12, 38),
        (new(-.2f, .95f, .2f), new(-.35f, .1f, -.9f)), new(22, 16, 12), null, new(.3f, .8f, -.4f), new(-.3f, .2f, 1), new(-40, -60, -20),
        _ahead, new(-10, -70, -46), new(.5f, .1f, 1), _trailing) { HasFist = true, Glow = .6f, Tail = new(-20, 0, -40) };
}
