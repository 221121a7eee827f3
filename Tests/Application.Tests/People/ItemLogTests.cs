/*
 * Checks the item log from two sides: the rows as the server returns them, for players who already
 * have a history, and one fresh row as the item screen draws it. The first test calls the text and
 * icon helpers on the rows directly; the second goes through the log dialog.
 */
using Pelso.CommonComponent;
using Pelso.Scene.Item.ItemList;
using Pelso.Server;
using Pelso.Server.Books;
using Pelso.SystemManager.HttpRequest.Item;

namespace Pelso.Application.Tests.People;

public class ItemLogTests
{
    [Theory, InlineData(FirstPlayer.Experienced), InlineData(FirstPlayer.Hoarder)]
    public void Every_row_of_the_log_has_a_picture_and_tells_its_way(FirstPlayer player)
    {
        using var game = new PlayedGame(new() { Player = player });
        game.Play(static async _ =>
        {
            // An empty log would pass the checks on each row, so it is ruled out first.
            var rows = (await APIItemHistory.Request(default)).ItemGetLogInfoList;
            Assert.NotEmpty(rows);
            Assert.All(rows, static row => Assert.NotEmpty(ItemHistoryPanel.GetRouteText(row)));
            // Cards are left out of the icon check; their route text is still tested above.
            Assert.All(rows.Where(static row => row.RewardType != CCommonRewardType.Card),
                static row => Assert.NotEmpty(IconItemView.GetIconPath(row.RewardType, row.OptionId)));
        });
    }

    [Fact]
    public void A_row_names_its_gacha_and_tells_the_hour_of_a_24_hour_clock()
    {
        // An hour past noon tells the clocks apart: 13:07 would read 01:07 on a twelve-hour one.
        using var game = new PlayedGame(new() { Now = Setup.At(2026, 6, 10, 13, 7) });
        game.Play(static async walk =>
        {
            // OptionId 2 is what the row must turn into the name under GashaName2.
            walk.Game.Arrange(static visit => visit.Give(new Source(CAllItemGetRouteType.Gasha, OptionId: 2), Reward.Item(1, 1)));
            ItemListScene.ToNextScene();
            await walk.Scene(SceneType.ItemList);
            await walk.Tap("getLogItemButton");
            await walk.Stop("log", "2026/06/10 13:07");
            Assert.True(walk.IsShown($"{StringCategory.GashaName.Text("GashaName2")}で出ました"));
        });
    }
}
