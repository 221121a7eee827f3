using System.Numerics;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>Lets a hero of any pose stand upright before us, seen from near the ground: one foot carries the hero, the other comes down on us.</summary>
sealed class Stride(Sculpture clay)
{
    static readonly Place _fromBelow = Place.World.Turned(16, -22, 6);

    static readonly Step _carrying = new(Seen(-.3f, -1, 0), Seen(-.1f, -1, -.12f), Seen(-.6f, -.1f, 1)),
        _raised = new(Seen(.75f, -.75f, .95f), Seen(.12f, -1, -.1f), Seen(.8f, .1f, 1));

    readonly Place _hips = clay.Body!.Hips;

    /// <returns>the place between the feet</returns>
    public Vector3 Take()
    {
        foreach (var form in clay.Forms) form.Turn(_hips.Origin, Upright);
        new MovedLegs(clay, _hips.Origin, Upright).Take(_carrying, _raised, clay.Forms);
        return _hips.Origin + Seen(8, -68, 8);
    }

    /// <summary>How the world's axes lie once the body stands upright.</summary>
    Place Upright => new(default, Seen(_hips.Right.X, _hips.Up.X, _hips.Front.X), Seen(_hips.Right.Y, _hips.Up.Y, _hips.Front.Y),
        Seen(_hips.Right.Z, _hips.Up.Z, _hips.Front.Z));

    static Vector3 Seen(float x, float y, float z) => _fromBelow.Way(x, y, z);
}
