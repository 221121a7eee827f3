using Pelso.Scene.Dialog;
using Pelso.Scene.Gasha.GashaTop;
using Pelso.Scene.Shop.ProductDetail;
using Pelso.SystemManager.HttpRequest.Gasha;

namespace Pelso.Scene.Exchange;

/// <summary>What one counter offers.</summary>
public sealed class ExchangeListPresenter(Roles roles, ExchangeModel exchange, ExchangeListHostPresenter host) : PresenterBase(roles)
{
    readonly ExchangeListMainView _mainView = roles.View<ExchangeListMainView>();
    readonly ExchangeListView _view = roles.View<ExchangeListView>();

    public override Task Prepare(CancellationToken cancellationToken) => SetItemListPanels(keepsPlace: false);
    public override Task Start(CancellationToken cancellationToken) => _view.In();
    public override Task Leave(CancellationToken cancellationToken) => _view.Out();

    Task SetItemListPanels(bool keepsPlace) => Task.WhenAll(
        _view.SetCounter(exchange, Token),
        _view.List.Show<ExchangeRewardModel, ExchangeListPanel>(DomainModelManager.GetExchangeRewardModelCollection(exchange.ExchangeId), Fill, keepsPlace));

    Task Fill(ExchangeListPanel panel, ExchangeRewardModel offer, CancellationToken token)
    {
        var content = offer.FirstContent();
        panel.OnClickExchangeButton.Bind(() => Exchange(offer), token, DialogButtonSEType.Confirm);
        if (offer.IsPack()) panel.OnClickPackDetailButton.Bind(() => ProductDetailDialog.Open(new(offer), Token), token);
        else if (content.RewardType == CCommonRewardType.Card)
            panel.Icon.Card.OnLongTapIcon.Bind(() => GashaCardDetailDialog.Open(new(DomainModelManager.GetCardModel(content.OptionId)!), Token), token);
        else if (content.RewardType == CCommonRewardType.BG) panel.Icon.Item.OnLongTapIcon.Bind(() => _mainView.Preview(content, Token), token);
        else PopUpDialogItemDetail.SetUp(panel.Icon.Item, content, _mainView.LinkPopup, token);
        return panel.Show(exchange, offer, token);
    }

    async Task Exchange(ExchangeRewardModel offer)
    {
        if (await ExchangeListConfirmDialog.Open(new(exchange.ExchangeId, offer), Token) is not { IsCancel: false, ExchangeCount: var count }) return;
        var first = (await APIExchange.Request(offer.ExchangeRewardId, count, Token)).RewardList[0];
        await ExchangeListCompleteDialog.Open(
            offer.IsPack() ? new(offer, count, null) : new(offer, first.Num, ExchangeCommon.GetPossessionItemNum(first)), Token);
        host.Thank();
        await SetItemListPanels(keepsPlace: true);
    }
}
