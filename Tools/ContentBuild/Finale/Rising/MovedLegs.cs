using System.Numerics;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>To where a leg and its toes point.</summary>
readonly record struct Step(Vector3 Thigh, Vector3 Shin, Vector3 Toes);

/// <summary>Lets the legs of a hero whose whole body has been turned take other steps, with all that is worn on them.</summary>
/// <param name="around">what the body was turned around</param>
/// <param name="turn">how the world's axes lie for it since then</param>
sealed class MovedLegs(Sculpture clay, Vector3 around, Place turn)
{
    /// <summary>What is worn on a leg is nowhere farther away from it, and a shoe from the middle of its sole.</summary>
    const float Worn = 32, Shoe = 23;

    /// <summary>How far the middle of a boot's shaft, and of what closes round the ankle, is from the bone.</summary>
    const float Shaft = 4;

    /// <summary>So far below the hip a leg begins to wear things of its own, and above it belts and robes hang on the trunk.</summary>
    const float Waist = 14;

    readonly Dictionary<int, ArmJoints> _legs = clay.Legs.ToDictionary(static leg => leg.Key,
        leg => new ArmJoints(clay.Body!.Hips.At(leg.Key * 7.5f, -2, 0), leg.Value.Knee, leg.Value.Ankle).Turned(around, turn));

    /// <param name="forms">those that may be worn on a leg</param>
    public void Take(Step left, Step right, IEnumerable<Form> forms)
    {
        var pieces = forms.GroupBy(static form => form.Group)
            .SelectMany(grown => grown.Key == clay.Body!.Group ? grown.Select(static form => new[] { form }) : [grown.ToArray()]);
        foreach (var worn in pieces.ToLookup(Wearer).Where(static worn => worn.Key != 0))
            Move(worn.Key, _legs[worn.Key], worn.Key < 0 ? left : right, worn.SelectMany(static piece => piece));
    }

    /// <returns>the side of the leg on which it is worn; 0 for skirts, the wool along their hems and all else</returns>
    int Wearer(Form[] piece)
    {
        var middle = LungingStatue.Middle([.. piece.SelectMany(static form => form.Points)]);
        return _legs.Where(leg => Vector3.Dot(middle - leg.Value.Shoulder, leg.Value.Upper + leg.Value.Fore) > Waist
                && Array.TrueForAll(piece, form => form.Points.TrueForAll(at => leg.Value.Distance(at) < Worn)))
            .OrderBy(leg => leg.Value.Distance(middle)).Select(static leg => leg.Key).FirstOrDefault();
    }

    void Move(int side, ArmJoints leg, Step step, IEnumerable<Form> worn)
    {
        var knee = leg.Shoulder + step.Thigh.Unit() * StatueBody.Thigh;
        var foot = clay.Feet.MinBy(foot => Vector3.Distance(foot.Origin, clay.Legs[side].Ankle));
        var sole = around + Turned(foot.At(0, -4, 7) - around);
        var moved = new MovedArm(leg, new(leg.Shoulder, knee, knee + step.Shin.Unit() * StatueBody.Shin), Turned(foot.Front), step.Toes);
        foreach (var form in worn)
            if (form.Points.TrueForAll(at => Vector3.Distance(at, sole) < Shoe) && !IsShaft(form)) moved.Carry(form);
            else moved.Move([form]);

        // it would stand out from the shin of a stretched foot
        bool IsShaft(Form form) => Vectors.Distance(LungingStatue.Middle(form.Points), leg.Elbow, leg.Wrist) < Shaft;
    }

    Vector3 Turned(Vector3 way) => turn.Way(way.X, way.Y, way.Z);
}
