using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A raised arm takes its shoulder along: the line from the neck rises, and cloth is drawn up from the armpit.</summary>
static class ShoulderLift
{
    /// <summary>By how much, and how far towards the neck, at some angles of the arm.</summary>
    static readonly (float Raised, float Up, float In)[] _steps = [(25, 0, 0), (85, 23, 0), (150, 38, 3), (190, 40, 6)];

    public static void AddJoint(Puppet puppet, int side, string name)
    {
        puppet.Bend("Arm" + name, "arm" + name, RigChannel.Y, [.. _steps.Select(step => (step.Raised, -step.Up))]);
        puppet.Bend("Arm" + name, "arm" + name, RigChannel.X, [.. _steps.Select(step => (step.Raised, -side * step.In))]);
    }

    /// <summary>Called when all that is worn on the chest is there.</summary>
    public static void Apply(Puppet puppet, Frame frame)
    {
        foreach (var (side, name) in Frame.Sides)
            puppet.Warp(["chest"], false, "Arm" + name, 26,
                [.. _steps.Select(step => (step.Raised, step.Up == 0 ? null : Raised(frame, side, step.Up, step.In)))]);
    }

    static Func<SKPoint, SKPoint> Raised(Frame frame, int side, float up, float inwards) => place =>
    {
        const float full = 226, still = 330;
        var across = Math.Clamp((place.X * side - frame.Neck * .8f) / (frame.ArmJoint(1).X - frame.Neck * .8f), 0, 1.1f);
        var share = across * MathF.Sqrt(across) * Math.Clamp((still - place.Y) / (still - full), 0, 1);
        // the corner of the cloth lies under the arm that has come up
        var corner = Math.Clamp((across - .8f) / .2f, 0, 1) * .36f;
        return place + new SKPoint(-side * inwards * share, -up * share * (1 - corner));
    };
}
