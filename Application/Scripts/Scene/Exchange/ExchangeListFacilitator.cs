using Pelso.Scene.Header;

namespace Pelso.Scene.Exchange;

/// <summary>The lineup and one counter's list take turns beside the guide.</summary>
public sealed class ExchangeListFacilitator(long eventId, SceneObject sceneRoot)
    : HeadedFacilitatorBase(sceneRoot, StringCategory.UIHeader, "SceneTitleExchage", ["TickerExchange"], new ExchangeListModelPrefab(sceneRoot))
{
    ExchangeListTopPresenter _exchangeListTopPresenter = null!;
    ExchangeListHostPresenter _host = null!;
    PresenterBase _nowPresenter = null!;

    public override HeaderType HeaderType => HeaderType.TypeA;

    protected override PresenterBase[] CreatePresenters()
    {
        SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0021");
        HeaderRefills.Offer(Roles.Token);
        _host = new(Roles);
        _exchangeListTopPresenter = new(Roles, exchange => MovePresenter(new ExchangeListPresenter(Roles, exchange, _host)));
        _nowPresenter = CounterOfEvent() is { } counter ? new ExchangeListPresenter(Roles, counter, _host) : _exchangeListTopPresenter;
        return [_host, _nowPresenter];
    }

    protected override void BackAction()
    {
        if (_nowPresenter == _exchangeListTopPresenter) base.BackAction();
        else MovePresenter(_exchangeListTopPresenter).Forget("exchange");
    }

    ExchangeModel? CounterOfEvent() => DomainModelManager.GetClassEventModelByEventId(eventId) is { } classEvent
        ? DomainModelManager.GetAllExchangeModelCollection().Find(exchange =>
            exchange.ExchangeConsumeType == CExchangeConsumeType.ExchangeSticker && exchange.ExchangeConsumeOptionId == classEvent.ExchangeStickerId)
        : null;

    async Task MovePresenter(PresenterBase next)
    {
        using var hold = ScreenTapManager.HoldTap();
        var (previous, token) = (_nowPresenter, Roles.Token);
        DeactivatePresenter(previous);
        ActivatePresenter(_nowPresenter = next);
        BackActionManager.SetBackButtonAction(BackAction);
        await previous.Leave(token);
        await next.Prepare(token);
        await next.Start(token);
    }
}
