using Pelso.Engine.Platform;

namespace Pelso.Playtest.Roads;

static class ListWalk
{
    /// <summary>Turns the wheel over the top-most list of that name until a control in it can be reached, and taps it.</summary>
    public static async Task TapInList(this Walk walk, string list, string control)
    {
        for (var notches = 0; !walk.Driver.FindAll($"{list}/{control}").Exists(walk.Driver.IsReachable); notches++)
        {
            Walk.Expect(notches < 60, $"{control} in {list}");
            await walk.Driver.Scroll(Driver.Middle(walk.Driver.Find(list)!), -1);
        }
        await walk.Tap($"{list}/{control}");
    }
}
