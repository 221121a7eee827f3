/*
 * Lists the player's past purchases. The facilitator registers the model and makes the presenter,
 * whose Prepare awaits the model's request and then hands the records to the view. The view fills
 * one panel per record, and the texts for dates and prices come from ShopData, so they read as in
 * the shop.
 */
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

    protected override PresenterBase CreatePresenter()
    {
        // Registered here because the presenter finds the model through Roles when it prepares.
        AddModels(new PurchaseHistoryDialogModel());
        return new PurchaseHistoryDialogPresenter(Roles);
    }
}

/// <summary>
/// The date is already text. TotalDia includes PaidDia, so the two must not be added up.
/// </summary>
public sealed record PurchaseHistoryDialogData(string ProductName, string ProductBuyDate, int ProductPrice, int TotalDia, int PaidDia);

public sealed class PurchaseHistoryDialogModel : ModelBase
{
    /// <summary>
    /// Entries keep the order of the response. One with 100 paid and 20 free diamonds gives
    /// TotalDia 120 and PaidDia 100.
    /// </summary>
    public async Task<List<PurchaseHistoryDialogData>> Initialize(CancellationToken token) => (await APIProductHistory.Request(token)).ProductHistoryInfoList
        .ConvertAll(static entry => new PurchaseHistoryDialogData(
            entry.ProductName, ShopData.DateText(entry.InsDate), entry.TotalPrice, entry.DiamondPaid + entry.DiamondFree, entry.DiamondPaid));
}

public sealed class PurchaseHistoryDialogPresenter(Roles roles) : PresenterBase(roles)
{
    /// <summary>
    /// The request is awaited before any panel is made, so its failure leaves Prepare with an
    /// exception and the list unfilled.
    /// </summary>
    public override async Task Prepare(CancellationToken cancellationToken) =>
        await Roles.View<PurchaseHistoryDialogView>().TaskCreateHistoryPanel(await Roles.Model<PurchaseHistoryDialogModel>().Initialize(Token));
}

public sealed class PurchaseHistoryDialogView : ViewBase
{
    [Field] IconGrid _list = null!;

    public Task TaskCreateHistoryPanel(List<PurchaseHistoryDialogData> purchases) =>
        _list.Show<PurchaseHistoryDialogData, PurchaseHistoryDialogPanel>(purchases, static (panel, purchase, _) =>
        {
            // Set only writes texts and awaits nothing, so a completed task is enough for the
            // grid.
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

    public void Set(PurchaseHistoryDialogData purchase)
    {
        _textProductName.Value = purchase.ProductName;
        _textProductDate.Value = purchase.ProductBuyDate;
        // Price and diamond total share one line, parted by a full-width space.
        _textPriceDia.Value = $"{ShopData.PriceText(purchase.ProductPrice)}　{StringCategory.UIShop.Text("Num_DiaPurchaseTotal", purchase.TotalDia)}";
        _textPaidDia.Value = StringCategory.UIShop.Text("Num_DiaPaidBreakdown", purchase.PaidDia);
    }
}
