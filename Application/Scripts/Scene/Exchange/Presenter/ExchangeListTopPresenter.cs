/*
 * Fills the lineup with a panel for each counter and opens the one whose banner is tapped. Prepare
 * shows the panels, Start and Leave slide the page in and out, and Open hands the choice to the
 * facilitator, which moves on to the list.
 */
namespace Pelso.Scene.Exchange;

/// <summary>The lineup of counters.</summary>
public sealed class ExchangeListTopPresenter(Roles roles, ExchangeListFacilitator facilitator) : PresenterBase(roles)
{
    readonly ExchangeListMainView _mainView = roles.View<ExchangeListMainView>();
    readonly ExchangeListFacilitator _exchangeListFacilitator = facilitator;

    public override Task Prepare(CancellationToken cancellationToken) => SetTopPanels();
    public override Task Start(CancellationToken cancellationToken) => _mainView.ExchangeTopView.AnimationPlay(ExchangeListViewBase.Command.In);
    public override Task Leave(CancellationToken cancellationToken) => _mainView.ExchangeTopView.AnimationPlay(ExchangeListViewBase.Command.Out);

    /// <summary>
    /// keepsPlace is true, so that the player comes back from a counter to the same place in the
    /// lineup.
    /// </summary>
    Task SetTopPanels() => _mainView.ExchangeTopScrollContent.Show<ExchangeModel, ExchangeListTopPanel>(
        DomainModelManager.GetAllExchangeModelCollection(), Fill, keepsPlace: true);

    /// <summary>
    /// The owned amount is read at each fill, so a return to the lineup shows what an exchange has
    /// left.
    /// </summary>
    Task Fill(ExchangeListTopPanel panel, ExchangeModel exchange, CancellationToken token)
    {
        panel.OnClickBannerButton.Bind(() => Open(exchange), token, DialogButtonSEType.Confirm);
        panel.SetLimitDate(exchange.StartDate, exchange.EndDate);
        panel.SetRibbon(exchange.ExchangeRibbonType);
        return Task.WhenAll(panel.SetBanner(exchange, token), panel.SetPossesionNum(exchange, token));
    }

    void Open(ExchangeModel exchange)
    {
        // The id goes first, since the move that follows leads to the list's Prepare, which finds
        // its offers by it.
        _exchangeListFacilitator.SetSelectedExchangeId(exchange.ExchangeId);
        _exchangeListFacilitator.SetMovePresenter(ExchangeListFacilitator.PresenterType.ExchangeList, isMove: true);
    }
}
