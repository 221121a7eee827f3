using System.Numerics;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// Lets a hero of any pose stand upright before us, seen from near the ground: one foot carries the hero, the other comes down on us, each in their own way.
/// </summary>
sealed class Stride(Sculpture clay, int hero)
{
    static readonly Place _fromBelow = Place.World.Turned(16, -22, 6);

    static readonly Step _flat = new(Seen(-.3f, -1, 0), Seen(-.1f, -1, -.12f), Seen(-.6f, -.1f, 1)),
        _onTiptoe = new(Seen(-.22f, -1, 0), Seen(-.12f, -1, 0), Seen(-.45f, -1, .55f)),
        _stamping = new(Seen(.75f, -.75f, .95f), Seen(.12f, -1, -.1f), Seen(.8f, .1f, 1)),
        _alighting = new(Seen(.5f, -.8f, .8f), Seen(-.5f, -1, -.5f), Seen(-.1f, -1, .25f)),
        _hopping = new(Seen(.8f, -.7f, .5f), Seen(.75f, -.6f, -.7f), Seen(.7f, -.9f, .3f));

    readonly Place _hips = clay.Body!.Hips;

    /// <returns>the place between the feet</returns>
    public Vector3 Take()
    {
        var isLight = hero is 3 or 5 or 6 or 10 or 13;
        foreach (var form in clay.Forms) form.Turn(_hips.Origin, Upright);
        var raised = isLight ? _alighting : hero is 4 or 12 or 14 or 17 ? _hopping : _stamping;
        new MovedLegs(clay, _hips.Origin, Upright).Take(isLight ? _onTiptoe : _flat, raised, clay.Forms);
        return _hips.Origin + Seen(8, isLight ? -82 : -70, 8);
    }

    /// <summary>How the world's axes lie once the body stands upright.</summary>
    Place Upright => new(default, Seen(_hips.Right.X, _hips.Up.X, _hips.Front.X), Seen(_hips.Right.Y, _hips.Up.Y, _hips.Front.Y),
        Seen(_hips.Right.Z, _hips.Up.Z, _hips.Front.Z));

    static Vector3 Seen(float x, float y, float z) => _fromBelow.Way(x, y, z);
}
