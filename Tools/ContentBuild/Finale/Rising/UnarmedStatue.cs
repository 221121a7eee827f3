using System.Numerics;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>A hero who has not yet drawn the weapon.</summary>
sealed class UnarmedStatue(Statue statue) : ChangedStatue(statue)
{
    /// <summary>Nothing that guards a shoulder reaches farther.</summary>
    const float Guard = 15;

    const int Handlebar = 3;

    public override void Build(Sculpture clay)
    {
        base.Build(clay);
        clay.Forms.RemoveAll(static form => form.Part == FigurePart.Weapon);
        // there is no hand beneath her claw
        if (Original is ClawStatue) Clench(clay, clay.Arms[1]);
        // quiver, leaves and a guarded shoulder stay where they are, or the arm would tear them
        if (Original is BowStatue) clay.Pride.UnionWith(clay.Forms.Where(static form => form.Part == FigurePart.Loose));
        if (Original is WrenchStatue) clay.Pride.UnionWith(clay.Forms.Where(form => IsGuard(clay, form)));
        // without the rocket its handlebar would float; it is built before all that is worn
        if (Original is RocketStatue) clay.Forms.RemoveAll(clay.Forms.Where(form => form.Group != clay.Body!.Group).Take(Handlebar).ToHashSet().Contains);
    }

    static void Clench(Sculpture clay, ArmJoints arm)
    {
        var glove = Stuff.Of("FFF2DE", glow: .7f) with { IsGlove = true };
        new StatueHand(clay, glove, Place.Along(arm.Wrist, arm.Fore, new(.8f, .3f, .5f)), 1, 1.15f).Fist();
    }

    static bool IsGuard(Sculpture clay, Form form) =>
        form.Group != clay.Body!.Group && form.Points.TrueForAll(at => Vector3.Distance(at, clay.Arms[-1].Shoulder) < Guard);
}
