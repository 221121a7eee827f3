/*
 * Fills and runs the list of offers at the counter that SelectExchangeId names. Prepare writes the
 * head with the owned amounts and shows a panel for each offer, and Fill binds the buttons of a
 * panel. Exchange leads from the confirm dialog through the request to the result dialog, then
 * fills the list again. SelectExchangeId must be set before Prepare, and Counter looks its model
 * up anew at each use.
 */
using Pelso.Scene.Dialog;
using Pelso.Scene.Gasha.GashaTop;
using Pelso.SystemManager.HttpRequest.Gasha;

namespace Pelso.Scene.Exchange;

/// <summary>What one counter offers.</summary>
public sealed class ExchangeListPresenter : PresenterBase
{
    readonly ExchangeListMainView _mainView;
    readonly ExchangeListHostPresenter _host;

    public ExchangeListPresenter(Roles roles, ExchangeListHostPresenter host) : base(roles)
    {
        (_mainView, _host) = (roles.View<ExchangeListMainView>(), host);
        // Bound once in the constructor, while Prepare runs again on each move to this page.
        Bind(View.OnClickSTCLButton,
            () => LegalPage.Show("DialogTitle_SCTADisclosure", ServerDataManager.GetInfoConfigURLSpecifiedCommercialTransactionLaw(), Token));
    }

    public long SelectExchangeId { get; set; }

    ExchangeListView View => _mainView.ExchangeItemListView;
    ExchangeModel Counter => DomainModelManager.GetExchangeModel(SelectExchangeId)!;

    public override Task Prepare(CancellationToken cancellationToken) => SetItemListPanels(keepsPlace: false);
    public override Task Start(CancellationToken cancellationToken) => View.AnimationPlay(ExchangeListViewBase.Command.In);
    public override Task Leave(CancellationToken cancellationToken) => View.AnimationPlay(ExchangeListViewBase.Command.Out);

    /// <summary>
    /// keepsPlace is false on entry and true after an exchange, so that the player stays near the
    /// offer just taken.
    /// </summary>
    Task SetItemListPanels(bool keepsPlace)
    {
        var exchange = Counter;
        View.SetCategoryName(exchange.ExchangeName);
        View.SetActiveSTCLButton(exchange.ExchangeConsumeType is CExchangeConsumeType.Diamond or CExchangeConsumeType.DiamondPaid);
        // Only Diamond is split into a free and a paid amount; the other types show a single
        // number.
        return Task.WhenAll(
            exchange.ExchangeConsumeType == CExchangeConsumeType.Diamond
                ? View.SetPossessionDiaNum(exchange, Token)
                : View.SetPossessionExchangeItemNum(exchange, Token),
            _mainView.ExchangeItemListScrollContent.Show<ExchangeRewardModel, ExchangeListPanel>(
                DomainModelManager.GetExchangeRewardModelCollection(SelectExchangeId), Fill, keepsPlace));
    }

    Task Fill(ExchangeListPanel panel, ExchangeRewardModel offer, CancellationToken token)
    {
        var exchange = Counter;
        panel.SetLimitDate(offer, exchange.ExpirationType);
        panel.SetExchangeCount(offer.RemainingExchangeCount, offer.ExchangeLimitCount);
        panel.SetRibbon(offer.ExchangeRewardRibbonType);
        // Looks at the price of one exchange: with 40 owned, a cost of 50 turns the button off
        // even if CanExchange is true.
        panel.SetEnableButton(offer.CanExchange && ExchangeCommon.GetExchangeItemPossesionNum(exchange) >= offer.ExchangeConsumeOptionNum);
        panel.SetActivePackDetailButton(offer.IsPack());
        // The binding lives on the panel's token, but the dialogs and the request it starts run on
        // the presenter's Token.
        panel.OnClickExchangeButton.Bind(() => Exchange(offer), token, DialogButtonSEType.Confirm);
        BindDetail(panel, offer, token);
        return Task.WhenAll(panel.SetItemRewardInfo(offer, token), panel.SetExchangeItem(exchange, offer.ExchangeConsumeOptionNum, token));
    }

    /// <summary>
    /// Gives an offer one way to its details: the pack button, a long tap on a card, a long tap on
    /// a background, or the popup for the rest. The pack test comes first, because the first
    /// content does not speak for a pack.
    /// </summary>
    void BindDetail(ExchangeListPanel panel, ExchangeRewardModel offer, CancellationToken token)
    {
        var content = offer.FirstContent();
        if (offer.IsPack()) panel.OnClickPackDetailButton.Bind(() => ExchangeListPanel.OpenPackDetailDialog(offer, Token), token);
        else if (content.RewardType == CCommonRewardType.Card)
            panel.OnLongTapCardIcon.Bind(() => GashaCardDetailDialog.Open(new(DomainModelManager.GetCardModel(content.OptionId)!), Token), token);
        else if (content.RewardType == CCommonRewardType.BG) panel.OnLongTapItemIcon.Bind(() => Preview(content), token);
        else PopUpDialogItemDetail.SetUp(panel.Icon.Item, content, _mainView.LinkPopup, token);
    }

    /// <summary>A background fills the screen until it is tapped, or the back key is pressed.</summary>
    async Task Preview(ExchangeRewardContentModel background)
    {
        // Taps are held only while the picture loads and slides in. The hold must end before the
        // wait below, which a tap has to finish.
        using (ScreenTapManager.HoldTap())
        {
            await _mainView.SetBgImage(background, Token);
            await _mainView.SetActiveBgCheck(true, Token);
        }
        // Ties the back key action to this one preview: Cancel ends it as soon as a tap or the key
        // has come, before the picture slides out.
        using var shown = CancellationTokenSource.CreateLinkedTokenSource(Token);
        var backKey = new Subject<Unit>();
        BackActionManager.SetBackKeyAction(() => backKey.OnNext(default), shown.Token);
        await _mainView.OnClickBgCheckButton.Merge(backKey).FirstAsync(Token);
        shown.Cancel();
        SoundManager.PlaySeCancel();
        await _mainView.SetActiveBgCheck(false, Token);
    }

    async Task Exchange(ExchangeRewardModel offer)
    {
        // A null result and a cancelled one both end here, before anything is sent.
        if (await ExchangeListConfirmDialog.Open(new(SelectExchangeId, offer), Token) is not { IsCancel: false, ExchangeCount: var count }) return;
        // Taken before the request, while the models still hold the old amounts. Full is what the
        // player owns if all of it arrives: 5 owned and 3 per exchange, taken 2 times, make 11. An
        // uncounted reward gives null, and the sum stays null.
        List<(ExchangeRewardContentModel Content, int? Full)> expected =
            [.. offer.ExchangeRewardContentModelCollection.Select(content => (content, ExchangeCommon.GetPossessionItemNum(content) + content.Num * count))];
        var first = (await APIExchange.Request(offer.ExchangeRewardId, count, Token)).RewardList[0];
        // Reads the amounts again after the request: 9 owned against a Full of 11 gives true. A
        // comparison with null is false, so an uncounted reward does not set this.
        var isPartInBox = expected.Exists(static part => ExchangeCommon.GetPossessionItemNum(part.Content) < part.Full);
        // A pack has no single owned total, so it passes the count and null. Other offers take
        // amount and total from the first reward of the reply.
        await ExchangeListCompleteDialog.Open(offer.IsPack()
            ? new(offer, count, null, isPartInBox) : new(offer, first.Num, ExchangeCommon.GetPossessionItemNum(first), isPartInBox), Token);
        _host.Thank();
        await SetItemListPanels(keepsPlace: true);
    }
}
