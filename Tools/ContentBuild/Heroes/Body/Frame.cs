using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Measures and joints of a body. Origin between the eyes, y down; "L" and "R" are the sides of the picture.
/// Heights from neck to crotch are the same for everybody, legs differ.
/// </summary>
sealed class Frame(Build build)
{
    public const float NeckBase = 150, Armpit = 260, WaistY = 368, HipY = 462, Crotch = 524;
    public const float UpperArm = 146, Forearm = 132;

    static readonly (float Sin, float Cos) Hanging = MathF.SinCos(7 * MathF.PI / 180);

    public Build Build => build;
    public float Neck => build.Neck;
    public float Shoulder => build.Shoulder;
    public float Waist => build.Waist;
    public float Hip => build.Hip;
    public float Knee => Low(826);
    public float Ankle => Low(1078);
    public float Sole => Low(1128);

    public SKPoint ArmJoint(int side) => new(side * (Shoulder - 17), 206);
    public SKPoint Elbow(int side) => Down(ArmJoint(side), side, UpperArm);
    public SKPoint Wrist(int side) => Down(ArmJoint(side), side, UpperArm + Forearm);
    public SKPoint LegJoint(int side) => new(side * Hip * .52f, 492);

    /// <summary>The middle of a leg from top to ankle.</summary>
    public SKPoint[] Leg(int side) =>
        [new(side * Hip * .50f, 478), new(side * Hip * .51f, Low(664)), new(side * Hip * .47f, Knee), new(side * (Hip * .48f + 3), Low(950)), new(side * Hip * .46f, Ankle + 6)];

    public static SKPoint Down(SKPoint from, int side, float length) => new(from.X + side * Hanging.Sin * length, from.Y + Hanging.Cos * length);

    /// <summary>Height of the line from neck to shoulder.</summary>
    public float Slope(float x) => 148 + MathF.Max(0, MathF.Abs(x) - Neck) / (Shoulder - Neck) * 37;

    public float Low(float y) => Crotch + (y - Crotch) * build.Height;

    public void AddJoints(Puppet p)
    {
        foreach (var (name, range) in new[] { ("BodyX", 600f), ("BodyY", 600), ("Lean", 180), ("Hips", 30), ("Chest", 30), ("Neck", 30) }) p.Parameter(name, -range, range);
        p.Parameter("BodyTurn", -1, 1);
        p.Parameter("Breath", -1, 1);
        p.Parameter("Turn", -1, 1);
        p.Parameter("Nod", -1, 1);
        p.Parameter("Tilt", -25, 25);
        p.Node("center", null, 0, HipY);
        p.Bend("BodyX", "center", RigChannel.X, 1);
        p.Bend("BodyY", "center", RigChannel.Y, 1);
        p.Bend("Lean", "center", RigChannel.Angle, 1);
        p.Node("hips", "center", 0, HipY);
        p.Bend("Hips", "hips", RigChannel.Angle, 1);
        p.Node("chest", "hips", 0, WaistY + 8);
        p.Bend("Chest", "chest", RigChannel.Angle, 1);
        p.Bend("Breath", "chest", RigChannel.ScaleY, .010f);
        p.Bend("Breath", "chest", RigChannel.ScaleX, .006f);
        p.Node("neck", "chest", 0, NeckBase + 10);
        p.Bend("Neck", "neck", RigChannel.Angle, 1);
        p.Node("head", "neck", 0, 112);
        p.Bend("Tilt", "head", RigChannel.Angle, 1);
        foreach (var (side, name) in Sides)
        {
            Limb(p, side, "arm" + name, "chest", ArmJoint(side), "elbow" + name, "fore" + name, Elbow(side), "Arm" + name, "Fore" + name);
            var wrist = Wrist(side);
            p.Parameter("Wrist" + name, -180, 180);
            p.Node("hand" + name, "fore" + name, wrist.X, wrist.Y);
            p.Bend("Wrist" + name, "hand" + name, RigChannel.Angle, -side);
            Limb(p, side, "leg" + name, "center", LegJoint(side), "knee" + name, "shin" + name, new(side * Hip * .48f, Knee), "Leg" + name, "Shin" + name);
            p.Parameter("Foot" + name, -90, 90);
            p.Node("foot" + name, "shin" + name, side * Hip * .46f, Ankle);
            p.Bend("Foot" + name, "foot" + name, RigChannel.Angle, -side);
        }
        p.Sway("Breath", 1, 3.6f);
        p.Sway("Nod", .08f, 3.6f, -.06f);
    }

    public static readonly (int Side, string Name)[] Sides = [(-1, "L"), (1, "R")];

    /// <summary>The middle joint takes half of the bend, so that the limb keeps its thickness there.</summary>
    public static void Limb(Puppet p, int side, string upper, string parent, SKPoint joint, string middle, string lower, SKPoint bend, string raise, string flex)
    {
        p.Parameter(raise, -190, 190);
        p.Parameter(flex, -170, 170);
        p.Node(upper, parent, joint.X, joint.Y);
        p.Bend(raise, upper, RigChannel.Angle, -side);
        p.Node(middle, upper, bend.X, bend.Y);
        p.Bend(flex, middle, RigChannel.Angle, -side * .5f);
        p.Node(lower, middle, bend.X, bend.Y);
        p.Bend(flex, lower, RigChannel.Angle, -side * .5f);
    }
}
