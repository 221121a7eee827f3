using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>How Touya wields his ruler.</summary>
/// <param name="Grip">where the hand holds it, from the shoulder;  Hilt: so far along the blade from there</param>
/// <param name="Blade">to where it points</param>
sealed record RulerPose(Place Hips, Place Chest, Vector3 Grip, Vector3 Elbow, Vector3 Blade, float Hilt)
{
    static readonly Place _stands = Place.World.Turned(-24, 12, -4), _lunges = Place.World.Turned(-14, 4, 6);

    static readonly Place _ahead = Place.World.Turned(-26, 16, -16) with { Origin = _stands.At(-1, 29, 5) };

    public static readonly RulerPose Draw = new(_stands, _ahead, new(17, -25, 31), new(1, -.3f, -.5f), new(-.78f, -.36f, .42f), 5.4f);

    /// <summary>His elbow is out, for a blow.</summary>
    public static readonly RulerPose Strike = new(_stands, _ahead, new(17, -15, 30), new(1, -.5f, -.45f), new(-.76f, -.37f, .54f), 1);

    /// <summary>He steps in, and the point comes close to the viewer.</summary>
    public static readonly RulerPose Cut = new(_lunges, Place.World.Turned(-14, 14, -10) with { Origin = _lunges.At(-1, 30, 4) }, new(16.8f, -27.7f, 17.8f),
        new(1, .2f, -.4f), new(-.67f, -.17f, .58f), 7.5f);
}
