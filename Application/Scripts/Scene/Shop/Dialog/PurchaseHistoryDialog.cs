using Pelso.SystemManager.HttpRequest.Product;

namespace Pelso.Scene.Shop;

public sealed class PurchaseHistoryDialog() : DialogBase<PurchaseHistoryDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Single,
    "Application/Resource/UI/Scene/Shop/Prefab/PrefabParts/Dialog/Dialog_PurchaseHistory.prefab")
{
    public override string TitleText => StringCategory.UIShop.Text("DialogTitle_PurchaseHistory");

    public static Task Open(CancellationToken cancellationToken) => DialogManager.Open<PurchaseHistoryDialog>(null, cancellationToken);
}

public sealed class PurchaseHistoryDialogFacilitator : DialogFacilitatorBase
{
    protected override BotButton[] Buttons => [BotButton.Close];

    public override async Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        await base.OnCreate(dialogBody, cancellationToken);
        await Roles.View<PurchaseHistoryDialogView>().TaskCreateHistoryPanel((await APIProductHistory.Request(Roles.Token)).ProductHistoryInfoList);
    }
}

public sealed class PurchaseHistoryDialogView : ViewBase
{
    [Field] IconGrid _list = null!;

    public Task TaskCreateHistoryPanel(List<APIProductHistory.ProductHistoryInfo> purchases) =>
        _list.Show<APIProductHistory.ProductHistoryInfo, PurchaseHistoryDialogPanel>(purchases, static (panel, purchase, _) =>
        {
            panel.Set(purchase);
            return Task.CompletedTask;
        });
}

public sealed class PurchaseHistoryDialogPanel : Component
{
    [Field] Text _textProductName = null!;
    [Field] Text _textProductDate = null!;
    [Field] Text _textPriceDia = null!;
    [Field] Text _textPaidDia = null!;

    public void Set(APIProductHistory.ProductHistoryInfo purchase)
    {
        _textProductName.Value = purchase.ProductName;
        _textProductDate.Value = ShopData.DateText(purchase.InsDate);
        _textPriceDia.Value =
            $"{ShopData.PriceText(purchase.TotalPrice)}　{StringCategory.UIShop.Text("Num_DiaPurchaseTotal", purchase.DiamondPaid + purchase.DiamondFree)}";
        _textPaidDia.Value = StringCategory.UIShop.Text("Num_DiaPaidBreakdown", purchase.DiamondPaid);
    }
}
