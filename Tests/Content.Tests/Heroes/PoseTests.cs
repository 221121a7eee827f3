/*
 * Puts poses from the sheets onto bare skeletons and checks where the joints end up. Skeleton
 * builds a rig from a hero's Frame, a pose's values are set as parameters on a RigPlayer, and
 * after Solve the places of the nodes are read. Sways is switched off throughout, so that the pose
 * alone decides the result. In these coordinates y grows downwards, so a greater y is nearer the
 * ground.
 */
using System.Numerics;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Assets;
using Pelso.Engine.Rigs;
using SkiaSharp;

namespace Pelso.Content.Tests.Heroes;

public sealed class PoseTests
{
    static readonly LookBook _book = new(Checkout.Find());

    /// <summary>
    /// Both points are measured from the shoulder, outwards and down. A negative number lies across
    /// the body or above the shoulder.
    /// </summary>
    [Theory]
    [InlineData(30, 142, 32, 273)]
    [InlineData(26, 138, -34, 88)]
    [InlineData(98, -70, 112, -198)]
    [InlineData(10, 90, 4, 20)]
    public void Elbows_and_wrists_come_to_lie_where_the_sheet_puts_them(int elbowOut, int elbowDown, int wristOut, int wristDown)
    {
        // Both arms get the same text, and the check multiplies the outward part by the limb's
        // Side: 30 out is x = 30 on one side and x = -30 on the other.
        var arm = $"{elbowOut},{elbowDown} {wristOut},{wristDown}";
        using var folder = new TemporaryFolder();
        folder.Write("poses.tsv", $"pose\tbody\thead\tleftArm\trightArm\tleftLeg\trightLeg\ntest\t0\t0\t{arm}\t{arm}\n");
        var pose = Pose.Read(TextTable.Load(Path.Combine(folder.Path, "poses.tsv")).Rows[0], "");
        using var player = new RigPlayer(Skeleton()) { Sways = false };

        // A pose may hold values for which this skeleton has no parameter; those are skipped. All
        // values must be set before Solve, since the places are read from the solved figure.
        foreach (var (name, value) in pose.Values)
            if (player.Rig.FindParameter(name) is >= 0 and var parameter) player[parameter] = value;
        player.Solve(0);

        Assert.All(Frame.Sides, limb =>
        {
            Assert.InRange(Vector2.Distance(FromShoulder("elbow"), new(limb.Side * elbowOut, elbowDown)), 0, .5f);
            Assert.InRange(Vector2.Distance(FromShoulder("hand"), new(limb.Side * wristOut, wristDown)), 0, .5f);

            // Taking the shoulder's place away leaves the arm alone, wherever the body has put the
            // shoulder.
            Vector2 FromShoulder(string node) => player.Place(player.Rig.FindNode(node + limb.Name)) - player.Place(player.Rig.FindNode("arm" + limb.Name));
        });
    }

    /// <summary>A joint that is asked for more stops short without a word, and the hand misses its place.</summary>
    [Fact]
    public void No_pose_asks_more_of_a_joint_than_it_can_do()
    {
        var joints = Skeleton().Parameters;

        // The limits themselves are allowed, and a joint that a pose does not mention is not
        // judged. An offender is listed with pose and joint.
        Assert.Empty(
            from pose in _book.Poses
            from joint in joints
            where pose.Values.TryGetValue(joint.Name, out var value) && (value < joint.Min || value > joint.Max)
            select $"{pose.Name}: {joint.Name}");
    }

    [Fact]
    public void Feet_stay_where_a_hero_stands_and_as_flat_on_the_ground_whatever_the_body_does()
    {
        // A foot may slide 12 sideways. Its toes may lie 30 * 0.02 = 0.6 above or below the ankle,
        // or differ by as much from the same hero's stand. With a rise of 5 in the stand, 5.5
        // passes and 7 fails. Feet that stand 60 or more above the lower ankle are left out: with
        // that ankle at 900, one at 850 is checked and one at 830 is not.
        const float slip = 12, tilt = .02f, raised = 60;

        Assert.Empty(
            from hero in _book.Heroes
            let rig = Skeleton(hero.Id)
            let stance = Feet(rig, _book.Pose("stand", hero.Id).Values)
            from pose in _book.Poses
            where pose.Planted
            from foot in Feet(rig, _book.Pose(pose.Name, hero.Id).Values).Zip(stance)
            where foot.Second.Ankle.Y > stance.Max(other => other.Ankle.Y) - raised
            where MathF.Abs(foot.First.Ankle.X - foot.Second.Ankle.X) > slip
                || MathF.Min(MathF.Abs(Rise(foot.First)), MathF.Abs(Rise(foot.First) - Rise(foot.Second))) > 30 * tilt
            select $"{hero.Name}, {pose.Name}: {foot.First} and not {foot.Second}");

        static float Rise((Vector2 Ankle, Vector2 Toes) foot) => foot.Toes.Y - foot.Ankle.Y;
    }

    [Fact]
    public void A_foot_that_a_hero_has_set_on_something_stays_there()
    {
        const float slip = 6;
        var heroes = _book.Heroes.Where(hero => _book.Pose("stand", hero.Id).IsPropped).ToArray();

        // Without a propped hero the query below would have nothing to look at and would pass for
        // no reason.
        Assert.NotEmpty(heroes);
        Assert.Empty(
            from hero in heroes
            let rig = Skeleton(hero.Id)
            let before = Raised(rig, hero, "stand")
            from pose in _book.Poses
            where pose.Planted
            where Vector2.Distance(Raised(rig, hero, pose.Name), before) > slip
            select $"{hero.Name}, {pose.Name}");

        // Standing fits the pose to the hero's build before the foot is placed. The index picks
        // the second limb in the order of Frame.Sides.
        static Vector2 Raised(Rig rig, HeroLook hero, string pose) => Feet(rig, _book.Pose(pose, hero.Id).Standing(new Frame(hero.Build)))[1].Ankle;
    }

    /// <summary>
    /// Gives ankle and toes in the order of Frame.Sides. The rig needs the toes nodes that Skeleton
    /// adds to the frame's own joints.
    /// </summary>
    static (Vector2 Ankle, Vector2 Toes)[] Feet(Rig rig, IReadOnlyDictionary<string, float> values)
    {
        using var player = new RigPlayer(rig) { Sways = false };
        foreach (var (name, value) in values)
            if (rig.FindParameter(name) is >= 0 and var parameter) player[parameter] = value;
        player.Solve(0);
        return [.. Frame.Sides.Select(limb => (player.Place(rig.FindNode("foot" + limb.Name)), player.Place(rig.FindNode("toes" + limb.Name))))];
    }

    [Theory]
    [InlineData("cheer")]
    [InlineData("cross")]
    [InlineData("startle")]
    public void A_lantern_hangs_straight_down_however_the_arm_turns(string pose)
    {
        var puppet = new Puppet(1);
        new Frame(_book.Hero(1).Build).AddJoints(puppet);
        // The joints must exist first, as the lantern hangs from handR. The flame sits 100 below
        // the lantern only to show which way that points.
        puppet.Node("lantern", "handR", 0, 0);
        Frame.Plumb(puppet, "lantern", 1, "Arm", "Fore", "Wrist");
        puppet.Node("flame", "lantern", 0, 100);
        puppet.Part("dot", 0, puppet.On("center"), c => c.Spot(0, 0, 20, 20, SKColors.White));
        using var player = new RigPlayer(puppet.Build()) { Sways = false };

        foreach (var (name, value) in _book.Pose(pose, 1).Values)
            if (player.Rig.FindParameter(name) is >= 0 and var parameter) player[parameter] = value;
        player.Solve(0);

        var down = player.Place(player.Rig.FindNode("flame")) - player.Place(player.Rig.FindNode("lantern"));
        // Over a length of 100, a deviation of 1 is a little more than half a degree. The second
        // check rules out a lantern that stands on its head.
        Assert.InRange(MathF.Abs(down.X), 0, 1);
        Assert.True(down.Y > 0);
    }

    [Theory]
    [InlineData("talk", true)]
    [InlineData("think", false)]
    public void A_hand_lets_go_only_when_it_is_needed(string pose, bool holds)
    {
        const int withClipboard = 4;

        Assert.Equal(holds, _book.Pose(pose, withClipboard).Values["HandL"] == (float)HandShape.Carry);
    }

    static Rig Skeleton(int hero = 1)
    {
        var puppet = new Puppet(1);
        new Frame(_book.Hero(hero).Build).AddJoints(puppet);
        // The toes lie 100 outwards from the foot's node and as deep as the ankle is high, which
        // gives Feet a second point to measure the tilt by.
        foreach (var (side, name) in Frame.Sides) puppet.Node("toes" + name, "foot" + name, side * 100, new Frame(_book.Hero(hero).Build).Ankle);
        puppet.Part("dot", 0, puppet.On("center"), c => c.Spot(0, 0, 20, 20, SKColors.White));
        return puppet.Build();
    }
}
