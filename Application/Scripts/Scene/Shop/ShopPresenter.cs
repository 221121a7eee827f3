using Pelso.Scene.Shop.ProductDetail;
using Pelso.Scene.Shop.ProductDetailMonthly;

namespace Pelso.Scene.Shop;

public sealed class ShopPresenter(Roles roles) : PresenterBase(roles)
{
    readonly ShopModelController _modelController = roles.Model<ShopModelController>();
    readonly ShopView _view = roles.View<ShopView>();

    /// <summary>Exists while the shop is open.</summary>
    CancellationTokenSource? _opening;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        Bind(_view.OnClickClose, TaskDialogClose, DialogButtonSEType.Cancel);
        Bind(_view.OnClickHistory, () => PurchaseHistoryDialog.Open(Token));
        Bind(_view.OnClickRestore, () => Refresh(_modelController.TaskRestore()));
        _view.Laws.Bind(Token);
        _view.Object.SetActive(false);
        return Task.CompletedTask;
    }

    public async Task TaskDisplay()
    {
        if (_opening != null) return;
        await _modelController.Prepare();
        _opening = CancellationTokenSource.CreateLinkedTokenSource(Token);
        BackActionManager.SetBackKeyAction(() =>
        {
            SoundManager.PlaySeCancel();
            TaskDialogClose().Forget("shop");
        }, _opening.Token);
        _view.Object.SetActive(true);
        await Task.WhenAll(SetDisplayData(keepsPlace: false), _view.TaskPlay("In", Token));
    }

    async Task TaskDialogClose()
    {
        using var hold = ScreenTapManager.HoldTap();
        await _view.TaskPlay("Out", Token);
        await _view.Products.Show<ShopData, ShopProductPanel>([], Fill);
        _view.Object.SetActive(false);
        _opening?.Cancel();
        _opening?.Dispose();
        _opening = null;
    }

    Task SetDisplayData(bool keepsPlace)
    {
        _view.SetStatus(DomainModelManager.GetUserStatusModel());
        return _view.Products.Show<ShopData, ShopProductPanel>(_modelController.ShopDatas, Fill, keepsPlace);
    }

    Task Fill(ShopProductPanel panel, ShopData product, CancellationToken cancellationToken)
    {
        panel.OnClickBuy.Where(_ => product.IsCanPay).Bind(() => Refresh(_modelController.TaskDialogOpenBuy(product)), cancellationToken);
        panel.OnClickDetail.Bind(() => product.IsMonthly
            ? ProductDetailMonthlyDialog.Open(product.ProductModel, Token)
            : ProductDetailDialog.Open(new(product.ProductModel), Token), cancellationToken);
        return panel.Set(product, _opening!.Token);
    }

    async Task Refresh(Task<bool> isDelivered)
    {
        if (await isDelivered) await SetDisplayData(keepsPlace: true);
    }
}
