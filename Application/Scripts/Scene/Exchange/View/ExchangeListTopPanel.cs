/*
 * Draws one counter of the lineup with its banner, title, owned amount, period and ribbon.
 * ExchangeListTopPresenter fills it and binds the banner button. The period is reckoned from the
 * date of the last request, not from a clock read here.
 */
using OskorUI.ColorManagement;
using Pelso.Rules;

namespace Pelso.Scene.Exchange;

/// <summary>One counter of the lineup.</summary>
public sealed class ExchangeListTopPanel : Component
{
    [Field] OskorImage _bannerImage = null!, _ribbon = null!;
    [Field] SceneObject _recommended = null!;
    [Field] CurrencyView _possesionNum = null!;
    [Field] Text _title = null!, _limit = null!;
    [Field] OskorButton _bannerButton = null!;
    [Field] OskorColorSetController _limitColors = null!;

    /// <summary>
    /// The comparison is strict: exactly 14 days left is still "Later", 13 days and 23 hours is
    /// "Soon".
    /// </summary>
    static readonly TimeSpan Soon = TimeSpan.FromDays(14);

    readonly LatestLoad _banner = new();

    public Observable<Unit> OnClickBannerButton => _bannerButton.OnClickAsObservable();

    public Task SetBanner(ExchangeModel exchange, CancellationToken token)
    {
        _title.Value = exchange.ExchangeName;
        return _banner.Show(this, exchange.GetExchangeBannerPath(), sprite => _bannerImage.Sprite = sprite, token);
    }

    public Task SetPossesionNum(ExchangeModel exchange, CancellationToken token) =>
        _possesionNum.Show(exchange, ExchangeCommon.GetExchangeItemPossesionNum(exchange), token);

    /// <summary>A counter without an end shows the month for which its stock lasts.</summary>
    public void SetLimitDate(DateTimeOffset start, DateTimeOffset end)
    {
        var now = HttpRequestManager.LastRequestDate;
        var nextMonth = GameCalendar.NextMonth(now);
        // Has to come before the next line, which gives an endless counter the end of the month.
        // After it, such a counter would turn "Soon" in the last 14 days of a month.
        _limitColors.SetApplyingColorSetName(!GameCalendar.IsNever(end) && end - now < Soon ? "Soon" : "Later");
        // Start is one month before nextMonth and end one minute before it, so the text covers the
        // running month.
        if (GameCalendar.IsNever(end)) (start, end) = (nextMonth.AddMonths(-1), nextMonth.AddMinutes(-1));
        _limit.Value = StringCategory.UIExchange.Text("NumExchangeLimit01", start, end);
    }

    /// <summary>
    /// None hides the ribbon, though its sprite is still set to the second one. Recommendation
    /// takes the first sprite and also shows the extra mark.
    /// </summary>
    public void SetRibbon(CExchangeRibbonType ribbonType)
    {
        _ribbon.Object.SetActive(ribbonType != CExchangeRibbonType.None);
        _recommended.SetActive(ribbonType == CExchangeRibbonType.Recommendation);
        _ribbon.ChangeSprite(ribbonType == CExchangeRibbonType.Recommendation ? "Exchange_Ribbon01" : "Exchange_Ribbon02");
    }
}
