/*
 * Sets the rig's Press parameter to nothing and then to .42, and compares how high the head stands
 * and how far it is from the eyes. The body has to give way while the mask keeps its size.
 */
using System.Numerics;
using Pelso.ContentBuild.Enemies;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;

namespace Pelso.Content.Tests.Enemies;

public sealed class PressedEnemyTests
{
    static readonly LookBook _book = new(Checkout.Find());

    [Theory]
    [InlineData(2001)]
    [InlineData(2002)]
    [InlineData(2003)]
    [InlineData(2004)]
    public void A_heavy_blow_flattens_it_but_not_its_mask(int enemy)
    {
        using var player = new RigPlayer(EnemyRigs.Of(_book, (EnemyKind)enemy, new(0xFFFF4D5E))) { Sways = false };
        var (head, eyes) = (player.Rig.FindNode("head"), player.Rig.FindNode("gaze"));

        var (height, mask) = Measure(0);
        var (pressed, pressedMask) = Measure(.42f);

        // A head at 100 must come down to 75 or lower.
        Assert.InRange(pressed, 0, .75f * height);
        Assert.Equal(mask, pressedMask, .12f * mask);

        (float Height, float Mask) Measure(float press)
        {
            player[player.Rig.FindParameter("Press")] = press;
            // Places follow the parameter only once the rig is solved, so this stands between
            // setting and measuring.
            player.Solve(0);
            return (-player.Place(head).Y, Vector2.Distance(player.Place(head), player.Place(eyes)));
        }
    }
}
