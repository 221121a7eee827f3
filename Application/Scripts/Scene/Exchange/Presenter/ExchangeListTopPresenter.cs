namespace Pelso.Scene.Exchange;

/// <summary>The lineup of counters.</summary>
public sealed class ExchangeListTopPresenter(Roles roles, Func<ExchangeModel, Task> open) : PresenterBase(roles)
{
    readonly ExchangeListTopView _view = roles.View<ExchangeListTopView>();

    public override Task Prepare(CancellationToken cancellationToken) =>
        _view.List.Show<ExchangeModel, ExchangeListTopPanel>(DomainModelManager.GetAllExchangeModelCollection(), (panel, exchange, token) =>
        {
            panel.OnClickBannerButton.Bind(() => open(exchange), token, DialogButtonSEType.Confirm);
            return panel.Show(exchange, token);
        }, keepsPlace: true);

    public override Task Start(CancellationToken cancellationToken) => _view.In();
    public override Task Leave(CancellationToken cancellationToken) => _view.Out();
}
