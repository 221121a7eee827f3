/*
 * Joins ShopModelController and ShopView. Prepare wires the buttons one way and the display
 * delegates the other, and must run before TaskDisplay, which calls those delegates.
 */
namespace Pelso.Scene.Shop;

public sealed class ShopPresenter(Roles roles) : PresenterBase(roles)
{
    readonly ShopModelController _modelController = roles.Model<ShopModelController>();
    readonly ShopView _view = roles.View<ShopView>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _view.Initialize();
        _view.SetButtonAction(_modelController.ButtonAction);
        (_modelController.ActionSetProductData, _modelController.ActionSetStatus) = (_view.SetProductData, _view.SetStatus);
        _modelController.FuncTaskClose = _view.TaskClose;
        return Task.CompletedTask;
    }

    public async Task TaskDisplay()
    {
        // Also returns while an earlier call is still loading.
        if (_modelController.IsOpen) return;
        await _modelController.Prepare();
        // Fills the view before it animates in.
        _modelController.Initialize();
        await _view.TaskDisplay(Token);
    }
}
