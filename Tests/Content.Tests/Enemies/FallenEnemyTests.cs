/*
 * Plays standing, falling and standing again on one rig and compares the heights. Because the
 * player is kept throughout, the last step shows that the fall leaves nothing behind.
 */
using Pelso.ContentBuild.Enemies;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;

namespace Pelso.Content.Tests.Enemies;

public sealed class FallenEnemyTests
{
    static readonly LookBook _book = new(Checkout.Find());

    [Theory]
    [InlineData(2001)]
    [InlineData(2002)]
    [InlineData(2003)]
    [InlineData(2004)]
    public void Whoever_is_thrown_to_the_ground_lies_low_and_can_stand_up_again(int enemy)
    {
        using var player = new RigPlayer(EnemyRigs.Of(_book, (EnemyKind)enemy, new(0xFFFF4D5E))) { Sways = false };

        var standing = HeightAfter("01_Btlmtn_001_Idol");
        var fallen = HeightAfter(EnemyRigs.Fallen);

        // Lying must take off at least a fifth of the height, and the second standing may miss the
        // first by 2 percent.
        Assert.InRange(fallen, 0, .8f * standing);
        Assert.Equal(standing, HeightAfter("01_Btlmtn_001_Idol"), .02f * standing);

        float HeightAfter(string motion)
        {
            // Checked, since a motion that is not found would leave the former pose to be
            // measured.
            Assert.NotNull(player.Play(0, motion + Motions.Inverted, false));
            player.Advance(3);
            player.Solve(0);
            // Up is negative, hence the sign.
            return -player.Bounds.Top;
        }
    }
}
