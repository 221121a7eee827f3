using Pelso.Rules;

namespace Pelso.Scene.Exchange;

/// <summary>One counter of the lineup.</summary>
public sealed class ExchangeListTopPanel : Component
{
    [Field] OskorImage _bannerImage = null!, _ribbon = null!;
    [Field] CurrencyView _possession = null!;
    [Field] Text _title = null!, _limit = null!;
    [Field] OskorButton _bannerButton = null!;

    readonly LatestLoad _banner = new();

    public Observable<Unit> OnClickBannerButton => _bannerButton.OnClickAsObservable();

    public Task Show(ExchangeModel exchange, CancellationToken token)
    {
        // A counter without an end shows the month for which its stock lasts.
        var nextMonth = GameCalendar.NextMonth(HttpRequestManager.LastRequestDate);
        var (start, end) = exchange.EndDate.Year < GameCalendar.Never.Year
            ? (exchange.StartDate, exchange.EndDate) : (nextMonth.AddMonths(-1), nextMonth.AddMinutes(-1));
        _title.Value = exchange.ExchangeName;
        _limit.Value = StringCategory.UIExchange.Text("NumExchangeLimit01", start, end);
        _ribbon.Object.SetActive(exchange.ExchangeRibbonType != CExchangeRibbonType.None);
        _ribbon.ChangeSprite(exchange.ExchangeRibbonType == CExchangeRibbonType.Recommendation ? "Exchange_Ribbon01" : "Exchange_Ribbon02");
        return Task.WhenAll(
            _banner.Show(this, exchange.GetExchangeBannerPath(), sprite => _bannerImage.Sprite = sprite, token),
            _possession.Show(exchange, ExchangeCommon.GetExchangeItemPossesionNum(exchange), token));
    }
}
