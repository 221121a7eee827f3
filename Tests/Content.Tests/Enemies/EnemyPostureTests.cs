/*
 * Poses each enemy's rig and measures it, once thrown to the ground and once under a heavy blow.
 * Both tests get their rig from Player, set parameters or play a motion, and call Solve before
 * they read any place. Heights are relative to the enemy's own, so the limits hold for large and
 * small ones.
 */
using System.Numerics;
using Pelso.ContentBuild.Enemies;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;

namespace Pelso.Content.Tests.Enemies;

public sealed class EnemyPostureTests
{
    static readonly LookBook _book = new(Checkout.Find());

    public static TheoryData<int> Enemies => [2001, 2002, 2003, 2004];

    [Theory]
    [MemberData(nameof(Enemies))]
    public void Whoever_is_thrown_to_the_ground_lies_low_and_can_stand_up_again(int enemy)
    {
        using var player = Player(enemy);

        var standing = HeightAfter("01_Btlmtn_001_Idol");
        // Played on the same player, so the third measurement has to come out of the lying pose.
        var fallen = HeightAfter(EnemyRigs.Fallen);

        Assert.InRange(fallen, 0, .8f * standing);
        // For a standing height of 100, lying may reach 80 and standing up again must end between
        // 98 and 102.
        Assert.Equal(standing, HeightAfter("01_Btlmtn_001_Idol"), .02f * standing);

        float HeightAfter(string motion)
        {
            // Null would mean that the rig lacks the motion, and the pose before it would be
            // measured instead.
            Assert.NotNull(player.Play(0, motion + Motions.Inverted, false));
            player.Advance(3);
            player.Solve(0);
            // Y grows downwards, so the top is negative and its opposite is the height above the
            // origin.
            return -player.Bounds.Top;
        }
    }

    [Theory]
    [MemberData(nameof(Enemies))]
    public void A_heavy_blow_flattens_it_but_not_its_mask(int enemy)
    {
        using var player = Player(enemy);
        var (head, eyes) = (player.Rig.FindNode("head"), player.Rig.FindNode("gaze"));

        var (height, mask) = Measure(0);
        // Under the press the head must sink to three quarters of its height or less, while the
        // distance from head to eyes may change by 12 percent at most.
        var (pressed, pressedMask) = Measure(.42f);

        Assert.InRange(pressed, 0, .75f * height);
        Assert.Equal(mask, pressedMask, .12f * mask);

        (float Height, float Mask) Measure(float press)
        {
            player[player.Rig.FindParameter("Press")] = press;
            player.Solve(0);
            return (-player.Place(head).Y, Vector2.Distance(player.Place(head), player.Place(eyes)));
        }
    }

    /// <summary>
    /// Swaying is off, so that two measurements differ by the pose alone.
    /// </summary>
    static RigPlayer Player(int enemy) => new(EnemyRigs.Of(_book, (EnemyKind)enemy, new(0xFFFF4D5E))) { Sways = false };
}
