using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>To where an arm reaches. Both ways run outwards from the body, up, and to the viewer.</summary>
/// <param name="Wrist">from the shoulder</param>
/// <param name="Tip">to where the end of what the hand holds points, or the empty hand</param>
/// <param name="Roll">turns the hand around that way, in degrees</param>
/// <param name="Size">of the hand with what it holds, which grows where it comes at us</param>
/// <param name="Elbow">to where the elbow points, likewise; mostly down</param>
sealed record Reach(Vector3 Wrist, Vector3 Tip, float Roll = 0, float Size = 1, Vector3? Elbow = null)
{
    public static readonly Reach Back = new(new(36, 8, -20), new(1, .5f, -.1f));
}
