namespace Pelso.Scene.Exchange;

public sealed class ExchangeListView : ExchangeListViewBase
{
    [Field] Text _categoryName = null!;
    [Field] CurrencyView _possession = null!, _possessionPaidDia = null!;

    /// <summary>Free and paid diamonds are shown apart.</summary>
    public Task SetCounter(ExchangeModel exchange, CancellationToken token)
    {
        var (isDiamond, status) = (exchange.ExchangeConsumeType == CExchangeConsumeType.Diamond, DomainModelManager.GetUserStatusModel());
        _categoryName.Value = exchange.ExchangeName;
        _possessionPaidDia.Object.SetActive(isDiamond);
        _possession.SetCaption(isDiamond ? "無償" : "所持");
        return isDiamond
            ? Task.WhenAll(_possession.Show(exchange, status.DiamongFree, token), _possessionPaidDia.Show(exchange, status.DiamondPaid, token))
            : _possession.Show(exchange, ExchangeCommon.GetExchangeItemPossesionNum(exchange), token);
    }
}
