using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Measures and joints of a body. Origin between the eyes, y down; "L" and "R" are the sides of the picture.
/// Heights from neck to crotch are the same for everybody, legs differ.
/// </summary>
/// <param name="stance">the hero's own, if clothes are to fall by it</param>
sealed class Frame(Build build, Stance? stance = null)
{
    public const float NeckBase = 150, WaistY = 368, HipY = 462, Crotch = 524;
    public const float UpperArm = 146, Forearm = 132;

    /// <summary>How much an arm that comes towards the viewer has grown at the elbow, as a share of what it grows up to the hand.</summary>
    public const float Widening = .6f;

    /// <summary>How much a leg that comes towards the viewer grows at the knee, and once more at the ankle.</summary>
    public const float Nearing = .4f;

    /// <summary>Degrees by which the resting arms stand off.</summary>
    public const float Hanging = 7;

    /// <summary>A chest that turns by 1 looks 20 degrees aside; one that is wrung against the hips does so by this.</summary>
    const float Twisted = 2;

    /// <summary>Where the form of what turns with the chest is given.</summary>
    public static readonly float[] Turns = [-Twisted, -1, 0, 1, Twisted];

    static readonly (float Sin, float Cos) Arm = MathF.SinCos(Hanging * MathF.PI / 180);

    public Build Build => build;
    public Stance Stance { get; } = stance ?? Stance.Usual;
    public int Free => Stance.Free;

    public bool PointsOutwards(int side) => Stance.IsAstride || side == Free;

    /// <summary>Under a head of full size, which hides what is narrow.</summary>
    public bool IsSmall => build.Head == 1;

    public float Neck => build.Neck;

    /// <summary>How far a head sits in the shoulders: the larger it is, the shorter is the neck.</summary>
    public float Sunk => MathF.Max(14, 7 + Math.Clamp(build.Head - .835f, 0, .05f) * 420 * build.Sunk);

    public float Shoulder => build.Shoulder;
    public float Chest => build.Chest;
    public float Waist => build.Waist;
    public float Hip => build.Hip;
    public float Knee => Low(826);
    public float Ankle => Low(1078);
    public float LegLength => Ankle - LegJoint(1).Y;
    public float Foot => 1.32f + (build.Leg - 42) * .012f;
    public float Sole => Ankle + Shoes.Height * Foot;

    /// <summary>Strong arms hang lower, so that their shoulders do not rise above the line from the neck.</summary>
    public SKPoint ArmJoint(int side) => new(side * (Shoulder - 19), MathF.Max(202, 180 + build.Arm * .92f));
    public SKPoint Elbow(int side) => Down(ArmJoint(side), side, UpperArm);
    public SKPoint Wrist(int side) => Down(ArmJoint(side), side, UpperArm + Forearm);
    public SKPoint LegJoint(int side) => new(side * Hip * .5f, 492);

    public SKPoint KneeJoint(int side) => new(side * Hip * .46f, Knee);
    public SKPoint AnkleJoint(int side) => new(side * Hip * .46f, Ankle);

    /// <summary>The middle of a leg from top to ankle.</summary>
    public SKPoint[] Leg(int side) =>
        [new(side * Hip * .50f, 478), new(side * Hip * .53f, Low(656)), new(side * Hip * .46f, Knee), new(side * (Hip * .48f + 5), Low(950)),
            new(side * Hip * .46f, Ankle + 6)];

    public static SKPoint Down(SKPoint from, int side, float length) => new(from.X + side * Arm.Sin * length, from.Y + Arm.Cos * length);

    /// <summary>How far down the resting arm a place lies.</summary>
    public static float DownArm(SKPoint from, int side, SKPoint place) => (place.X - from.X) * side * Arm.Sin + (place.Y - from.Y) * Arm.Cos;

    /// <summary>Paints at a joint of a resting arm, with y along it and x away from the body.</summary>
    public static void OnArm(SKCanvas c, int side, SKPoint joint, Action paint) =>
        c.Move(joint.X, joint.Y, () => c.Move(0, 0, paint, turn: -Hanging), mirror: side < 0);

    /// <summary>Height of the line from neck to shoulder.</summary>
    public float Slope(float x) => 142 + MathF.Pow(MathF.Max(0, MathF.Abs(x) - Neck) / (Shoulder - Neck), .85f) * 42;

    public float Low(float y) => Crotch + (y - Crotch) * build.Height;

    /// <param name="ground">the node on which the body stands, if it is not the only one in the picture</param>
    public void AddJoints(Puppet p, string? ground = null)
    {
        foreach (var (name, range) in new[] { ("BodyX", 600f), ("BodyY", 600), ("Lean", 180), ("Hips", 30), ("Chest", 30), ("Neck", 30) })
            p.Parameter(name, -range, range);
        p.Parameter("BodyTurn", -Twisted, Twisted);
        p.Parameter("HipTurn", -1, 1);
        p.Parameter("Breath", -1, 1);
        p.Parameter("Turn", -HeadTurn.Most, HeadTurn.Most);
        p.Parameter("Nod", -1, 1);
        p.Parameter("Tilt", -25, 25);
        p.Node("center", ground, 0, HipY);
        p.Bend("BodyX", ground ?? "center", RigChannel.X, 1);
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
        foreach (var (channel, amount) in new[] { (RigChannel.ScaleX, build.Head * build.Face - 1), (RigChannel.ScaleY, build.Head - 1), (RigChannel.Y, Sunk) })
            p.Bend("Tilt", "head", channel, (-25, amount), (25, amount));
        foreach (var (side, name) in Sides)
        {
            AddArm(p, side, name);
            AddLeg(p, side, name);
        }
        p.Sleeves = ArmJoint(1).X - build.Arm;
        p.Sway("Breath", 1, 3.6f);
        p.Sway("Nod", .08f, 3.6f, -.06f);
    }

    /// <summary>How far a shoulder moves to the right when the body turns aside: the one that goes away from us comes closer to the neck.</summary>
    public float Narrowing(int side, float turn) =>
        side * Shoulder * (side * turn > 0 ? MathF.Abs(turn) > 1 ? .46f : .27f : MathF.Abs(turn) > 1 ? .06f : -.04f);

    /// <summary>The same to the left for a hip, which is rounder.</summary>
    public float HipNarrowing(int side, float turn) => side * Hip * (side * turn > 0 ? .2f : -.05f) * MathF.Abs(turn);

    /// <summary>A limb that points at the viewer is shorter, and the hand at its end larger.</summary>
    void AddArm(Puppet p, int side, string name)
    {
        var (joint, elbow, wrist) = (ArmJoint(side), Elbow(side), Wrist(side));
        Turning("arm", "chest", joint, "Arm");
        ShoulderLift.AddJoint(p, side, name);
        p.Bend("BodyTurn", "arm" + name, RigChannel.X, [.. Turns.Select(turn => (turn, turn == 0 ? 0 : -Narrowing(side, turn)))]);
        // what turns away from us looks smaller
        foreach (var channel in new[] { RigChannel.ScaleX, RigChannel.ScaleY })
            p.Bend("BodyTurn", "arm" + name, channel, [.. Turns.Select(turn => (turn, MathF.Abs(turn) * (side * turn > 0 ? -.06f : .05f)))]);
        Sliding("elbow", "arm", elbow, "ShortArm", UpperArm);
        Turning("fore", "elbow" + name, elbow, "Fore");
        Sliding("cuff", "fore", wrist, "ShortFore", Forearm);
        p.Parameter("Near" + name, 0, 1.5f);
        foreach (var channel in new[] { RigChannel.ScaleX, RigChannel.ScaleY })
        {
            p.Bend("Near" + name, "elbow" + name, channel, Widening);
            p.Bend("Near" + name, "cuff" + name, channel, [.. new[] { 0, .3f, .6f, 1, 1.5f }.Select(near => (near, (1 + near) / (1 + Widening * near) - 1))]);
        }
        Turning("hand", "cuff" + name, wrist, "Wrist");

        void Turning(string node, string parent, SKPoint at, string parameter)
        {
            p.Parameter(parameter + name, -190, 190);
            p.Node(node + name, parent, at.X, at.Y);
            p.Bend(parameter + name, node + name, RigChannel.Angle, -side);
        }

        void Sliding(string node, string parent, SKPoint at, string parameter, float length)
        {
            p.Parameter(parameter + name, -.2f, .7f);
            p.Node(node + name, parent + name, at.X, at.Y);
            p.Bend(parameter + name, node + name, RigChannel.X, -side * Arm.Sin * length);
            p.Bend(parameter + name, node + name, RigChannel.Y, -Arm.Cos * length);
        }
    }

    /// <summary>The knee takes half of the bend, so that the leg keeps its thickness there. Thigh and shin grow shorter as arms do.</summary>
    void AddLeg(Puppet p, int side, string name)
    {
        var (joint, knee, ankle) = (LegJoint(side), KneeJoint(side), AnkleJoint(side));
        Turning("leg", "hips", joint, "Leg", 190);
        p.Bend("Hips", "leg" + name, RigChannel.Angle, -1);
        p.Bend("HipTurn", "leg" + name, RigChannel.X, (-1, -HipNarrowing(side, -1)), (0, 0), (1, -HipNarrowing(side, 1)));
        Sliding("thigh", "leg", knee, "ShortLeg", joint - knee);
        p.Parameter("Shin" + name, -170, 170);
        foreach (var (node, parent) in new[] { ("knee", "thigh"), ("shin", "knee") })
        {
            p.Node(node + name, parent + name, knee.X, knee.Y);
            p.Bend("Shin" + name, node + name, RigChannel.Angle, -side * .5f);
        }
        Sliding("ankle", "shin", ankle, "ShortShin", knee - ankle);
        Turning("foot", "ankle" + name, ankle, "Foot", 120);
        p.Parameter("NearLeg" + name, -1, 1.5f);
        foreach (var node in new[] { "thigh", "ankle" })
            foreach (var channel in new[] { RigChannel.ScaleX, RigChannel.ScaleY }) p.Bend("NearLeg" + name, node + name, channel, Nearing);

        void Turning(string node, string parent, SKPoint at, string parameter, float most)
        {
            p.Parameter(parameter + name, -most, most);
            p.Node(node + name, parent, at.X, at.Y);
            p.Bend(parameter + name, node + name, RigChannel.Angle, -side);
        }

        void Sliding(string node, string parent, SKPoint at, string parameter, SKPoint way)
        {
            p.Parameter(parameter + name, -.2f, .9f);
            p.Node(node + name, parent + name, at.X, at.Y);
            p.Bend(parameter + name, node + name, RigChannel.X, way.X);
            p.Bend(parameter + name, node + name, RigChannel.Y, way.Y);
        }
    }

    /// <summary>Cloth that hangs free falls to the side of the leg without weight.</summary>
    public void Swing(Puppet p, string node, float degrees) => p.Bend("Lean", node, RigChannel.Angle, (-180, -Free * degrees), (180, -Free * degrees));

    /// <summary>What hangs from an arm hangs straight down, however that turns.</summary>
    /// <param name="joints">of the arm above the node</param>
    public static void Plumb(Puppet p, string node, int side, params string[] joints)
    {
        foreach (var trunk in new[] { "Lean", "Hips", "Chest" }) p.Bend(trunk, node, RigChannel.Angle, -1);
        foreach (var joint in joints) p.Bend(joint + (side < 0 ? "L" : "R"), node, RigChannel.Angle, side);
    }

    public static readonly (int Side, string Name)[] Sides = [(-1, "L"), (1, "R")];
}
