using System.Numerics;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>Lets a hero of any pose stand upright before us, seen from near the ground: one foot carries the hero, the other comes down on us.</summary>
sealed class Stride(Sculpture clay)
{
    /// <summary>What is worn on a leg is nowhere farther away from it, and a shoe from the middle of its sole.</summary>
    const float Worn = 32, Shoe = 23;

    static readonly Place _fromBelow = Place.World.Turned(16, -22, 6);

    /// <summary>Where thigh, shin and toes of the left leg point, and of the right one.</summary>
    static readonly (Vector3 Thigh, Vector3 Shin, Vector3 Toes)
        _carrying = (Seen(-.3f, -1, 0), Seen(-.1f, -1, -.12f), Seen(-.6f, -.1f, 1)),
        _raised = (Seen(.75f, -.75f, .95f), Seen(.12f, -1, -.1f), Seen(.8f, .1f, 1));

    readonly Place _hips = clay.Body!.Hips;

    /// <returns>the place between the feet</returns>
    public Vector3 Take()
    {
        foreach (var form in clay.Forms) form.Turn(_hips.Origin, Upright);
        var legs = clay.Legs.ToDictionary(static leg => leg.Key,
            leg => new ArmJoints(_hips.At(leg.Key * 7.5f, -2, 0), leg.Value.Knee, leg.Value.Ankle).Turned(_hips.Origin, Upright));
        foreach (var worn in clay.Forms.ToLookup(form => Wearer(form, legs)).Where(static worn => worn.Key != 0)) Move(worn.Key, legs[worn.Key], worn);
        return _hips.Origin + Seen(8, -68, 8);
    }

    /// <summary>How the world's axes lie once the body stands upright.</summary>
    Place Upright => new(default, Seen(_hips.Right.X, _hips.Up.X, _hips.Front.X), Seen(_hips.Right.Y, _hips.Up.Y, _hips.Front.Y),
        Seen(_hips.Right.Z, _hips.Up.Z, _hips.Front.Z));

    /// <returns>the side of the leg on which it is worn; 0 for skirts and all else</returns>
    static int Wearer(Form form, Dictionary<int, ArmJoints> legs) => legs.Where(leg => form.Points.TrueForAll(at => leg.Value.Distance(at) < Worn))
        .OrderBy(leg => leg.Value.Distance(LungingStatue.Middle(form.Points))).Select(static leg => leg.Key).FirstOrDefault();

    void Move(int side, ArmJoints leg, IEnumerable<Form> worn)
    {
        var (thigh, shin, toes) = side < 0 ? _carrying : _raised;
        var knee = leg.Shoulder + thigh.Unit() * StatueBody.Thigh;
        var foot = clay.Feet.MinBy(foot => Vector3.Distance(foot.Origin, clay.Legs[side].Ankle));
        var (sole, front) = (foot.At(0, -4, 7) - _hips.Origin, Upright.Way(foot.Front.X, foot.Front.Y, foot.Front.Z));
        sole = _hips.Origin + Upright.Way(sole.X, sole.Y, sole.Z);
        var moved = new MovedArm(leg, new(leg.Shoulder, knee, knee + shin.Unit() * StatueBody.Shin), front, toes);
        foreach (var form in worn)
            if (form.Points.TrueForAll(at => Vector3.Distance(at, sole) < Shoe)) moved.Carry(form);
            else moved.Move([form]);
    }

    static Vector3 Seen(float x, float y, float z) => _fromBelow.Way(x, y, z);
}
