using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>How Gou stands on his deck, and how the gale takes his clothes.</summary>
/// <param name="Floor">of the deck, below the middle of the hips</param>
/// <param name="Left">the ankle on the left;  Right: on the right;  LeftKnee, RightKnee: to where these legs bend</param>
/// <param name="Coat">from where to where it hangs around the hips;  Sash: without one it is out of the way</param>
sealed record AnchorPose(Place Hips, Place Chest, float Away, float Floor, Vector3 Left, Vector3 LeftKnee, Vector3 Right, Vector3 RightKnee,
    (float From, float To, Vector3 Wind) Coat, (float From, float To, Vector3 Wind)? Sash)
{
    const float High = -88, Low = -74;

    /// <summary>How far the eyes are above the chest, and how large he is beside others.</summary>
    public float Neck { get; init; } = 9.5f;
    public float Tall { get; init; } = 1.02f;

    /// <summary>Whether the anchor comes at us, which stands before much of him.</summary>
    public bool Hurls => this == Hurl;

    static readonly Place _upright = Place.World.Turned(-10, 0, 8), _low = Place.World.Turned(-6, -6, 6), _forward = Place.World.Turned(14, -16, -18);

    /// <summary>A hand at his cap and the other on the anchor.</summary>
    public static readonly AnchorPose Salute = new(_upright, Place.World.Turned(-18, -4, -7) with { Origin = _upright.At(0, 31, 0) }, 155, High,
        _upright.At(-34, High + 6, -14), new(-.3f, .2f, 1), _upright.At(34, High + 6, 14), new(.3f, .2f, 1),
        (.37f, 1.13f, new(-14, 4, 0)), (.235f, .345f, new(-13, 4, 6)));

    /// <summary>Low on his legs, the anchor in both hands.</summary>
    public static readonly AnchorPose Haul = new(_low, Place.World.Turned(28, 6, -12) with { Origin = _low.At(-8, 30, 2) }, 155, Low,
        new(-36, Low + 9, -14), new(-.7f, .2f, 1), new(36, Low + 9, 14), new(.7f, .2f, 1), (.37f, 1.13f, new(-14, 4, 0)), null);

    /// <summary>His legs wide apart, he hurls the anchor at the viewer and swings the chain round his head.</summary>
    public static readonly AnchorPose Hurl = new(_forward, Place.World.Turned(-32, 12, 18) with { Origin = _forward.At(-1, 30, 3) }, 140, High,
        new(-22, -54, 24), new(-.5f, 1.6f, .4f), new(37, -71, 4), new(.9f, 1, .8f), (.52f, 1.1f, new(-30, 14, -20)), (.13f, .3f, new(6, 4, 8)))
        { Neck = 11.7f, Tall = .87f };
}
