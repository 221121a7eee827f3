/*
 * Draws one offer and passes on its taps, without deciding what they do. ExchangeListPresenter
 * works out the values, hands them to the setters and binds the observables. The setters for
 * ribbon, button and texts write their state for both outcomes, so nothing remains from an earlier
 * fill.
 */
using OskorUI.ColorManagement;
using Pelso.Rules;
using Pelso.Scene.Shop.ProductDetail;

namespace Pelso.Scene.Exchange;

/// <summary>One offer of a counter.</summary>
public sealed class ExchangeListPanel : Component
{
    [Field] RewardIconView _icon = null!;
    [Field] Text _itemName = null!, _description = null!, _limit = null!, _exchangeCount = null!;
    [Field] CurrencyView _exchangeItemCount = null!;
    [Field] SceneObject _ribbon = null!;
    [Field] OskorColorSetController _weight = null!;
    [Field] OskorButton _exchangeButton = null!, _packDetailButton = null!;

    public RewardIconView Icon => _icon;
    public Observable<Unit> OnClickExchangeButton => _exchangeButton.OnClickAsObservable();
    public Observable<Unit> OnClickPackDetailButton => _packDetailButton.OnClickAsObservable();
    public Observable<Unit> OnLongTapItemIcon => _icon.Item.OnLongTapIcon;
    public Observable<Unit> OnLongTapCardIcon => _icon.Card.OnLongTapIcon;

    public static Task OpenPackDetailDialog(ExchangeRewardModel offer, CancellationToken token) => ProductDetailDialog.Open(new(offer), token);

    /// <summary>
    /// The two texts change at once; the returned task stands for the icon alone.
    /// </summary>
    public Task SetItemRewardInfo(ExchangeRewardModel offer, CancellationToken token)
    {
        (_itemName.Value, _description.Value) = (ExchangeCommon.GetName(offer), ExchangeCommon.GetRewradDetail(offer));
        return _icon.Show(offer, token);
    }

    public Task SetExchangeItem(ExchangeModel exchange, int cost, CancellationToken token) => _exchangeItemCount.Show(exchange, cost, token);
    public void SetEnableButton(bool isEnabled) => _exchangeButton.Interactable = isEnabled;

    /// <summary>
    /// Only Recommendation shows the ribbon, together with colour set 1; the other types hide it
    /// and take set 0.
    /// </summary>
    public void SetRibbon(CExchangeRewardRibbonType ribbonType)
    {
        var isRecommended = ribbonType == CExchangeRewardRibbonType.Recommendation;
        _ribbon.SetActive(isRecommended);
        _weight.applyingColorSetIndex = isRecommended ? 1 : 0;
    }

    public void SetActivePackDetailButton(bool isShown) => _packDetailButton.Object.SetActive(isShown);

    /// <summary>
    /// Without a limit the remaining count is not used. With 3 left of 5, the text receives 3 and
    /// then 5.
    /// </summary>
    public void SetExchangeCount(int remaining, int limit) => _exchangeCount.Value = limit == ExchangeCommon.NoLimit
        ? StringCategory.UIExchange.Text("NumItemExchangeTurn_Infinity")
        : StringCategory.UIExchange.Text("NumItemExchangeTurn", remaining, limit);

    /// <summary>
    /// Three cases, in this order: a Limited counter shows the offer's own end date, even for a
    /// restocked offer; a restocked offer shows the end of the month; the rest leave the text
    /// empty.
    /// </summary>
    public void SetLimitDate(ExchangeRewardModel offer, CExchangeExpirationType expirationType)
    {
        // An offer without a limit is not treated as restocked. In a pack, one restocked content
        // is enough.
        var isRestocked = offer.ExchangeLimitCount != ExchangeCommon.NoLimit
            && offer.ExchangeRewardContentModelCollection.Exists(static content => PurchaseLimit.IsRestocked(content.RewardType));
        // One minute is taken off to name the last moment before the change: if NextMonth gives
        // the first of a month at 00:00, the text shows 23:59 on the day before.
        _limit.Value = expirationType == CExchangeExpirationType.Limited ? StringCategory.UIExchange.Text("NumExchangeStart", offer.EndDate.DateTime)
            : isRestocked ? StringCategory.UIExchange.Text("NumExchangeLimit02", GameCalendar.NextMonth(HttpRequestManager.LastRequestDate).AddMinutes(-1))
            : "";
    }
}
