/*
 * Runs the pages of the exchange scene: it picks the one that opens, lets the lineup and a
 * counter's list take turns, and keeps the guide beside them. CreatePresenters builds three
 * presenters but returns only the host, as SetMovePresenter activates and deactivates the two
 * pages. SetSelectedExchangeId has to come before a switch to the list, which reads that id when
 * it fills itself. The back action goes from the list to the lineup, and from the lineup to the
 * base class.
 */
using Pelso.Scene.Header;

namespace Pelso.Scene.Exchange;

/// <summary>The lineup and one counter's list take turns beside the guide.</summary>
public sealed class ExchangeListFacilitator(long eventId, SceneObject sceneRoot)
    : HeadedFacilitatorBase(sceneRoot, StringCategory.UIHeader, "SceneTitleExchage", ["TickerExchange"], new ExchangeListModelPrefab(sceneRoot))
{
    public enum PresenterType { Empty, ExchangeListTop, ExchangeList }

    ExchangeListTopPresenter _exchangeListTopPresenter = null!;
    ExchangeListPresenter _exchangeListPresenter = null!;
    /// <summary>
    /// Both are null before the first switch, so at that time there is no page to deactivate or to
    /// slide out.
    /// </summary>
    PresenterBase? _prevPresenter, _nowPresenter;
    PresenterType _viewPresenterType = PresenterType.ExchangeListTop;

    public override HeaderType HeaderType => HeaderType.TypeA;

    public void SetSelectedExchangeId(long exchangeId) => _exchangeListPresenter.SelectExchangeId = exchangeId;

    /// <summary>
    /// With isMove false the page is only activated, without the slide of MovePresenter; the
    /// opening page comes in this way.
    /// </summary>
    public void SetMovePresenter(PresenterType presenterType, bool isMove)
    {
        (_prevPresenter, _viewPresenterType) = (_nowPresenter, presenterType);
        if (_prevPresenter != null) DeactivatePresenter(_prevPresenter);
        // A type other than ExchangeList gives the lineup, Empty included.
        _nowPresenter = presenterType == PresenterType.ExchangeList ? _exchangeListPresenter : _exchangeListTopPresenter;
        ActivatePresenter(_nowPresenter);
        if (isMove && _prevPresenter != null) MovePresenter(_prevPresenter, _nowPresenter).Forget("exchange");
    }

    protected override PresenterBase[] CreatePresenters()
    {
        SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0021");
        HeaderRefills.Offer(Roles.Token);
        var host = new ExchangeListHostPresenter(Roles);
        (_exchangeListTopPresenter, _exchangeListPresenter) = (new(Roles, this), new(Roles, host));
        var counter = CounterOfEvent();
        if (counter != null) SetSelectedExchangeId(counter.ExchangeId);
        SetMovePresenter(counter == null ? PresenterType.ExchangeListTop : PresenterType.ExchangeList, isMove: false);
        return [host];
    }

    protected override void BackAction()
    {
        if (_viewPresenterType == PresenterType.ExchangeList) SetMovePresenter(PresenterType.ExchangeListTop, isMove: true);
        else base.BackAction();
    }

    /// <summary>
    /// Null when the id belongs to no class event, or when no sticker counter takes that event's
    /// sticker; the lineup opens then.
    /// </summary>
    ExchangeModel? CounterOfEvent() => DomainModelManager.GetClassEventModelByEventId(eventId) is { } classEvent
        ? DomainModelManager.GetAllExchangeModelCollection().Find(exchange =>
            exchange.ExchangeConsumeType == CExchangeConsumeType.ExchangeSticker && exchange.ExchangeConsumeOptionId == classEvent.ExchangeStickerId)
        : null;

    async Task MovePresenter(PresenterBase previous, PresenterBase next)
    {
        // Held until the method ends, also by an exception or a cancel, so that a tap cannot start
        // a second move during the first.
        using var hold = ScreenTapManager.HoldTap();
        var token = Roles.Token;
        BackActionManager.SetBackButtonAction(BackAction);
        // One after the other: the old page has slid out before the new one fills its list, and
        // that one slides in only when filled.
        await previous.Leave(token);
        await next.Prepare(token);
        await next.Start(token);
    }
}
