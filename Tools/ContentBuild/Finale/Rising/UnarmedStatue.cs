using System.Numerics;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>A hero who has not yet drawn the weapon, and of whom one knows which pieces of the suit come last.</summary>
sealed class UnarmedStatue(Statue statue) : Statue
{
    /// <summary>How far the middle of a piece may be from the arm that wears it.</summary>
    const float Worn = 10;

    /// <summary>From the wrist to the fingertips.</summary>
    const float Hand = 16;

    /// <summary>Nothing that guards a shoulder reaches farther.</summary>
    const float Guard = 15;

    const int Handlebar = 3;

    readonly Dictionary<Form, ArmJoints> _late = [];

    public override Vector3 Eyes => statue.Eyes;
    public override float Away => statue.Away;
    public override float Tall => statue.Tall;

    public override void Build(Sculpture clay)
    {
        statue.Build(clay);
        clay.Forms.RemoveAll(static form => form.Part == FigurePart.Weapon);
        // there is no hand beneath her claw
        if (statue is ClawStatue) Clench(clay, clay.Arms[1]);
        // quiver, leaves and a guarded shoulder stay where they are, or the arm would tear them
        if (statue is BowStatue) clay.Pride.UnionWith(clay.Forms.Where(static form => form.Part == FigurePart.Loose));
        if (statue is WrenchStatue) clay.Pride.UnionWith(clay.Forms.Where(form => IsGuard(clay, form)));
        // without the rocket its handlebar would float; it is built before all that is worn
        if (statue is RocketStatue) clay.Forms.RemoveAll(clay.Forms.Where(form => form.Group != clay.Body!.Group).Take(Handlebar).ToHashSet().Contains);
        foreach (var form in clay.Forms)
        {
            var middle = LungingStatue.Middle(form.Points);
            if (clay.Arms.Values.Where(arm => arm.Distance(middle) < Worn).Select(static arm => (ArmJoints?)arm).FirstOrDefault() is { } arm) _late[form] = arm;
        }
    }

    static void Clench(Sculpture clay, ArmJoints arm)
    {
        var glove = Stuff.Of("FFF2DE", glow: .7f) with { IsGlove = true };
        new StatueHand(clay, glove, Place.Along(arm.Wrist, arm.Fore, new(.8f, .3f, .5f)), 1, 1.15f).Fist();
    }

    static bool IsGuard(Sculpture clay, Form form) =>
        form.Group != clay.Body!.Group && form.Points.TrueForAll(at => Vector3.Distance(at, clay.Arms[-1].Shoulder) < Guard);

    /// <summary>
    /// When a place of the suit closes: what is worn on an arm from the fingers to the shoulder, and the rest is there already.
    /// </summary>
    public float Order(Form form, Vector3 place)
    {
        if (!_late.TryGetValue(form, out var arm)) return 0;
        var (fore, upper) = (Vector3.Distance(arm.Elbow, arm.Wrist), Vector3.Distance(arm.Shoulder, arm.Elbow));
        var isFore = Vectors.Distance(place, arm.Elbow, arm.Wrist + arm.Fore * Hand) < Vectors.Distance(place, arm.Shoulder, arm.Elbow);
        var far = isFore ? Hand + Vector3.Dot(arm.Wrist - place, arm.Fore) : Hand + fore + Vector3.Dot(arm.Elbow - place, arm.Upper);
        return .1f + .75f * Math.Clamp(far / (Hand + fore + upper), 0, 1);
    }
}
