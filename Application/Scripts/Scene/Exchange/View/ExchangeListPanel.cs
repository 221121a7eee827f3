using Pelso.Rules;

namespace Pelso.Scene.Exchange;

/// <summary>One offer of a counter.</summary>
public sealed class ExchangeListPanel : Component
{
    [Field] RewardIconView _icon = null!;
    [Field] Text _itemName = null!, _description = null!, _limit = null!, _exchangeCount = null!;
    [Field] CurrencyView _price = null!;
    [Field] SceneObject _ribbon = null!;
    [Field] OskorButton _exchangeButton = null!, _packDetailButton = null!;

    public RewardIconView Icon => _icon;
    public Observable<Unit> OnClickExchangeButton => _exchangeButton.OnClickAsObservable();
    public Observable<Unit> OnClickPackDetailButton => _packDetailButton.OnClickAsObservable();

    public Task Show(ExchangeModel exchange, ExchangeRewardModel offer, CancellationToken token)
    {
        (_itemName.Value, _description.Value, _limit.Value) = (ExchangeCommon.GetName(offer), ExchangeCommon.GetDetail(offer), LimitOf(exchange, offer));
        _exchangeCount.Value = offer.ExchangeLimitCount == ExchangeCommon.NoLimit
            ? StringCategory.UIExchange.Text("NumItemExchangeTurn_Infinity")
            : StringCategory.UIExchange.Text("NumItemExchangeTurn", offer.RemainingExchangeCount, offer.ExchangeLimitCount);
        _ribbon.SetActive(offer.ExchangeRewardRibbonType == CExchangeRewardRibbonType.Recommendation);
        _packDetailButton.Object.SetActive(offer.IsPack());
        _exchangeButton.Interactable = offer.CanExchange && ExchangeCommon.GetExchangeItemPossesionNum(exchange) >= offer.ExchangeConsumeOptionNum;
        return Task.WhenAll(_icon.Show(offer, token), _price.Show(exchange, offer.ExchangeConsumeOptionNum, token));
    }

    static string LimitOf(ExchangeModel exchange, ExchangeRewardModel offer)
    {
        if (exchange.ExpirationType == CExchangeExpirationType.Limited) return StringCategory.UIExchange.Text("NumExchangeStart", offer.EndDate.DateTime);
        var isRestocked = offer.ExchangeLimitCount != ExchangeCommon.NoLimit
            && offer.ExchangeRewardContentModelCollection.Exists(static content => PurchaseLimit.IsRestocked(content.RewardType));
        return isRestocked ? StringCategory.UIExchange.Text("NumExchangeLimit02",
            GameCalendar.NextMonth(HttpRequestManager.LastRequestDate).AddMinutes(-1)) : "";
    }
}
