using System.Globalization;
using Pelso.SystemManager.HttpRequest.Item;
using static Pelso.Definitions.CAllItemGetRouteType;

namespace Pelso.Scene.Item.ItemList;

/// <summary>One thing that was received, with its way and its date.</summary>
public sealed class ItemHistoryPanel : Component
{
    [Field] IconItemView _itemView = null!;
    [Field] CardIcon01View _cardIcon01View = null!;
    [Field] Text _name = null!;
    [Field] Text _detail = null!;
    [Field] Text _date = null!;

    readonly LatestLoad _picture = new();

    public static string GetRouteText(APIItemHistory.ItemGetLogInfo row)
    {
        static string Line(int number, object? value = null) => StringCategory.ItemAcquisitionHistoryDetail.Text($"ItemAcquisitionHistoryDetail{number}", value);
        string GashaName() => StringCategory.GashaName.Text($"GashaName{row.RouteOptionId}");

        return row.RouteType switch
        {
            ResearchDrop => Line(1),
            ResearchRentalSelf => Line(18, row.RouteOptionId),
            ResearchRentalFriend => Line(17),
            BattleDrop => Line(2),
            BattleFirstWin => Line(3),
            GashaBonus => Line(5, GashaName()),
            CAllItemGetRouteType.Gasha => Line(6, GashaName()),
            GashaPt => Line(20, GashaName()),
            ChaostoneSell => Line(7),
            LoginBonusNormal => Line(8, row.RouteOptionId),
            LoginBonusLimited => Line(9, StringManager.GetString(row.RouteOptionId)),
            LoginBonusTotal => Line(10, row.RouteOptionId),
            LoginBonusBirthday => Line(19),
            CAllItemGetRouteType.Exchange => Line(11, StringManager.GetString(row.RouteOptionId)),
            MissionDaily => Line(21),
            MissionWeekly => Line(22),
            MissionStandard => Line(23),
            MissionEvent => Line(24),
            MissionBeginner => Line(25),
            CAllItemGetRouteType.PresentBox => Line(14, Text.Literal(row.RouteMessage)),
            DiamondShop => Line(15, Text.Literal(row.RouteMessage)),
            StoryMain => Line(26),
            CAllItemGetRouteType.DearnessStory => Line(27),
            CAllItemGetRouteType.ClassStory => Line(28),
            CAllItemGetRouteType.EventStory => Line(29),
            EventPt => Line(16, row.RouteOptionId),
            DearnessLv => Line(13),
            ClassLv => Line(30),
            _ => "",
        };
    }

    public Task SetPanel(APIItemHistory.ItemGetLogInfo row, CancellationToken cancellationToken)
    {
        var isCard = row.RewardType == CCommonRewardType.Card;
        var card = isCard ? DomainModelManager.GetCardModel(row.OptionId) : null;
        _itemView.Object.SetActive(!isCard);
        _cardIcon01View.Object.SetActive(card != null);
        _detail.Value = GetRouteText(row);
        _date.Value = row.InsDate.ToString("yyyy/MM/dd HH:mm", CultureInfo.InvariantCulture);
        if (isCard)
        {
            _name.Value = card == null ? "" : StringCategory.UICommonDialog.Text("CardName", card.CardName, card.CharaModel.CharaName);
            return card == null ? Task.CompletedTask : _cardIcon01View.SetCardModel(card, cancellationToken);
        }
        _name.Value = IconItemView.GetRewradName(row.RewardType, row.OptionId);
        _itemView.SetItemNum(row.Num);
        return _picture.Show(this, IconItemView.GetIconPath(row.RewardType, row.OptionId), _itemView.SetItemSprite, cancellationToken);
    }
}
