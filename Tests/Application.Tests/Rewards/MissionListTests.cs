/*
 * Checks the mission list in a running game: how its tabs settle after a drag or a turn of the
 * wheel, and which deadlines it and the exchange list show around the change of a week and a
 * month.
 */
using Pelso.Engine.Platform;
using Pelso.Scene.Exchange;
using Pelso.Scene.Mission.MissionList;
using Pelso.Server;

namespace Pelso.Application.Tests.Rewards;

public sealed class MissionListTests
{
    [Fact]
    public void A_drag_and_the_wheel_select_a_tab_and_leave_it_at_the_mark()
    {
        using var game = new PlayedGame(new(FirstPlayer.Experienced));
        game.Play(static async walk =>
        {
            MissionListScene.ToNextScene(1);
            await walk.Scene(SceneType.MissionList);
            await Expect(1, "weeklyObj");
            // Far enough to change the tab, from 1 to 3. The drag of 25 below is too short for
            // that and must spring back to 3.
            await walk.Drag("ウィークリー", new(0, 175));
            await Expect(3, "itemBannerViewList");
            await walk.Drag("イベント", new(0, 25));
            await Expect(3, "itemBannerViewList");
            await walk.Driver.Scroll(Driver.Middle(walk.Driver.Find("イベント")!), -1);
            await Expect(4, "eventObj");
            // Six notches are more than the four tabs left to cross, so the list must also stop at
            // the first one.
            for (var notch = 0; notch < 6; notch++) await walk.Driver.Scroll(Driver.Middle(walk.Driver.Find("mark")!), 1);
            await Expect(0, "dailyObj");

            async Task Expect(int position, string shown)
            {
                // The tab is still moving when the input ends; it is measured only after it has
                // come to rest, and may then be up to 2 off the mark.
                await walk.Wait(1.5);
                Assert.True(walk.IsShown(shown), shown);
                var tab = Walk.All<MissionListLeftView>()[0].TabList[position];
                Assert.Equal(Driver.Middle(walk.Driver.Find("mark")!).Y, Driver.Middle(tab.Object).Y, 2f);
            }
        });
    }

    /// <summary>
    /// 1 June 2026 is a Monday. At 3:00 the old week and month still have until 3:59 that day; at
    /// 10:00 the new ones run to 8 June and 1 July.
    /// </summary>
    [Theory]
    [InlineData("2026-06-01T03:00:00+09:00", "06/01 03:59まで", "6月1日 3:59まで")]
    [InlineData("2026-06-01T10:00:00+09:00", "06/08 03:59まで", "7月1日 3:59まで")]
    public void On_a_Monday_that_is_a_first_the_week_and_the_month_change_at_four(string now, string week, string month)
    {
        using var game = new PlayedGame(new(FirstPlayer.Experienced) { Now = DateTimeOffset.Parse(now) });
        game.Play(async walk =>
        {
            MissionListScene.ToNextScene(1);
            await walk.Scene(SceneType.MissionList);
            Assert.Contains(week, Texts());
            ExchangeListScene.ToNextScene(0);
            await walk.Scene(SceneType.ExchangeList);
            Assert.Contains(month, Texts());
        });

        static List<string> Texts() => Walk.All<Pelso.Engine.Interface.Text>().ConvertAll(static text => text.Value);
    }
}
