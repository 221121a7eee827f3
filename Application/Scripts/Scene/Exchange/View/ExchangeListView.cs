/*
 * Shows the head of a counter's page: its name, the button to the legal text, and what the player
 * owns, as one number or as free and paid diamonds. A counter calls one of the two SetPossession
 * methods, since each hides the other's views.
 */
namespace Pelso.Scene.Exchange;

public sealed class ExchangeListView : ExchangeListViewBase
{
    [Field] Text _categoryName = null!;
    [Field] CurrencyView _possessionExchangeItemNum = null!, _possessionFreeDia = null!, _possessionPaidDia = null!;
    [Field] OskorButton _stclButton = null!;

    public Observable<Unit> OnClickSTCLButton => _stclButton.OnClickAsObservable();

    public void SetCategoryName(string name) => _categoryName.Value = name;
    public void SetActiveSTCLButton(bool isShown) => _stclButton.Object.SetActive(isShown);

    public Task SetPossessionExchangeItemNum(ExchangeModel exchange, CancellationToken token)
    {
        ShowDiamonds(false);
        return _possessionExchangeItemNum.Show(exchange, ExchangeCommon.GetExchangeItemPossesionNum(exchange), token);
    }

    /// <summary>
    /// Both views get their icon from the same counter; only the amounts differ.
    /// </summary>
    public Task SetPossessionDiaNum(ExchangeModel exchange, CancellationToken token)
    {
        ShowDiamonds(true);
        var status = DomainModelManager.GetUserStatusModel();
        return Task.WhenAll(_possessionFreeDia.Show(exchange, status.DiamongFree, token), _possessionPaidDia.Show(exchange, status.DiamondPaid, token));
    }

    /// <summary>
    /// Sets all three views at each call, so a counter opened after a diamond one gets its single
    /// number back.
    /// </summary>
    void ShowDiamonds(bool isShown)
    {
        _possessionExchangeItemNum.Object.SetActive(!isShown);
        _possessionFreeDia.Object.SetActive(isShown);
        _possessionPaidDia.Object.SetActive(isShown);
    }
}
