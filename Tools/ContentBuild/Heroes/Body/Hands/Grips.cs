using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>How the right hand of the picture takes hold of a shaft, whatever way that points: wrist and fingers give way until they lie across it.</summary>
static class Grips
{
    /// <summary>Degrees by which each gives way at most.</summary>
    const float Wrist = 48, Fingers = 10;

    const float Upright = 90, Sloping = 75;

    /// <summary>For a shaft that points further inwards, wrist and fingers give way to the other side.</summary>
    const float Turns = -30;

    /// <summary>Between these directions of the shaft, seen from the hand, everything turns evenly.</summary>
    static readonly float[] _stops = [-180, -Upright - Fingers, Fingers - Upright, -Sloping, Turns,
        Turns + .1f, Sloping - Wrist, Sloping, Upright - Fingers, Upright + Fingers, 180];

    /// <param name="sunk">by how much the thing lies deeper in the fist than others, so that the fingers close over it</param>
    public static void Add(Puppet puppet, float sunk)
    {
        puppet.Bend("Blade", "weapon", RigChannel.Angle, [.. _stops.Select(shaft => (shaft, -shaft - OfWrist(shaft)))]);
        var deep = Frame.Down(default, 1, -sunk);
        puppet.Bend("Weapon", "weapon", RigChannel.X, deep.X);
        puppet.Bend("Weapon", "weapon", RigChannel.Y, deep.Y);
        Turn("handR", OfWrist);
        Turn("clenchR", OfFingers);

        void Turn(string node, Func<float, float> degrees)
        {
            puppet.Bend("Blade", node, RigChannel.Angle, [.. _stops.Select(shaft => (shaft, degrees(shaft)))]);
            // an empty hand is straight
            puppet.Bend("Weapon", node, RigChannel.Angle, (0, -degrees(0)), (1, 0));
        }
    }

    static float OfWrist(float shaft) => shaft > Turns ? Math.Clamp(Sloping - shaft, 0, Wrist) : -OfWrist(-shaft);

    static float OfFingers(float shaft) => shaft > Turns ? Math.Clamp(Upright - shaft - OfWrist(shaft), -Fingers, Fingers) : -OfFingers(-shaft);
}
