using Pelso.CommonComponent;
using Pelso.Scene.Item.ItemList;
using Pelso.Server;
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
            var rows = (await APIItemHistory.Request(default)).ItemGetLogInfoList;
            Assert.NotEmpty(rows);
            Assert.All(rows, static row => Assert.NotEmpty(ItemHistoryPanel.GetRouteText(row)));
            Assert.All(rows.Where(static row => row.RewardType != CCommonRewardType.Card),
                static row => Assert.NotEmpty(IconItemView.GetIconPath(row.RewardType, row.OptionId)));
        });
    }
}
