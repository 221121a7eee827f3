/*
 * Checks the movements that AdvTweenPlayer reads from a type and a string of arguments. OnObject
 * gives each test an object at Start on a story stage; Play hands the player its orders with Init
 * and then starts them. The tests look at the position and at the number of times the end is
 * reported while time passes.
 */
using System.Numerics;
using Pelso.Scene.Adv;

namespace Pelso.Application.Tests.Story;

public sealed class TweenTests
{
    static readonly Vector3 Start = new(100, 50, 0);

    /// <summary>
    /// With a speed the time is ignored: 400 units at 100 a second take 4 seconds, not 9. A delay
    /// comes on top, so 3 and 1 make 4, and halfway nothing has moved. Arguments that cannot be
    /// read leave the object in place but still end within about a second.
    /// </summary>
    [Theory]
    [InlineData("MoveTo", "x=300 time=2", 2, 200, 50, 300, 50)]
    [InlineData("MoveFrom", "y=250 time=2", 2, 100, 150, 100, 50)]
    [InlineData("MoveTo", "x=500 speed=100 time=9", 4, 300, 50, 500, 50)]
    [InlineData("MoveTo", "x=300 time=1 delay=3", 4, 100, 50, 300, 50)]
    [InlineData("MoveTo", "path=[0,0,0],[200,200,0],[400,0,0] time=2", 2, 200, 200, 400, 0)]
    [InlineData("MoveTo", "x=300 time", 1, 100, 50, 100, 50)]
    [InlineData("MoveTo", "x=far time=3", 1, 100, 50, 100, 50)]
    public void A_move_takes_its_way_and_its_time_and_one_that_cannot_be_read_still_ends(
        string type, string arguments, double seconds, float halfX, float halfY, float endX, float endY) => OnObject(async (player, walk) =>
    {
        var ends = 0;
        Play(player, type, arguments, () => ends++);
        await walk.Wait(seconds / 2);
        // Frames do not fall exactly on the half, so 15 units of difference are allowed.
        Assert.InRange(Vector3.Distance(new(halfX, halfY, 0), player.Transform.LocalPosition), 0, 15);
        // Looks 0.2 seconds before the end and then 0.2 after it, so the end may come neither
        // early nor late.
        await walk.Wait(seconds / 2 - .2);
        Assert.Equal(0, ends);
        await walk.Wait(.4);
        Assert.Equal((1, new(endX, endY, 0)), (ends, player.Transform.LocalPosition));
    });

    [Fact]
    public void A_shake_returns_beside_a_turn_and_a_stop_leaves_the_object_where_it_is() => OnObject(async (player, walk) =>
    {
        // Both run on one player at the same time; the second must not replace the first.
        Play(player, "ShakePosition", "x=40 time=1");
        Play(player, "RotateTo", "z=30 time=1");
        await walk.Wait(.3);
        Assert.NotEqual(Start, player.Transform.LocalPosition);
        await walk.Wait(1);
        Assert.Equal(Start, player.Transform.LocalPosition);
        Assert.Equal(30, player.Transform.LocalAngles.Z, 2f);

        var ends = 0;
        Play(player, "MoveTo", "x=900 time=2");
        await walk.Wait(1);
        // After one of two seconds the object is on its way. Two more would bring it to 900 if the
        // stop did not hold.
        var reached = player.Transform.LocalPosition;
        Play(player, "Stop", "", () => ends++);
        await walk.Wait(2);
        Assert.Equal((1, reached), (ends, player.Transform.LocalPosition));
    });

    static void Play(AdvTweenPlayer player, string type, string arguments, Action? end = null)
    {
        // "linear" makes half the time half the way, on which the expected middle points rest.
        player.Init(new(type, arguments, "linear"), end);
        player.Play();
    }

    static void OnObject(Func<AdvTweenPlayer, Walk, Task> test) => Rows.OnStage(false, (_, walk) =>
    {
        var player = new SceneObject("tweened").Add<AdvTweenPlayer>();
        player.Transform.LocalPosition = Start;
        return test(player, walk);
    });
}
