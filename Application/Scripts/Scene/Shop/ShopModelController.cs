/*
 * Keeps the offers of one opening and runs what the buttons ask for. The presenter sets the three
 * delegates first, then awaits Prepare, which gathers offers, prices and pictures, and calls
 * Initialize, which sends them to the view. From then on ButtonAction starts one flow at a time.
 * Closing lets the view go out and then releases the opening, so the next Prepare starts afresh.
 */
using Pelso.Rules;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.AgeConfirm;
using Pelso.Scene.Dialog.AgeRegistration;
using Pelso.Scene.Shop.ProductDetail;
using Pelso.Scene.Shop.ProductDetailMonthly;
using Pelso.SystemManager.HttpRequest.Product;
using static Pelso.Scene.Shop.ShopDefines.ButtonAction;

namespace Pelso.Scene.Shop;

/// <summary>The offers of this opening, and what the shop's buttons do.</summary>
public sealed class ShopModelController(CancellationToken cancellationToken) : ModelBase
{
    /// <summary>
    /// Buttons name an offer by its place in this list, so it must keep the order in which the view
    /// shows it.
    /// </summary>
    List<ShopData> _shopDatas = [];

    /// <summary>Holds the pictures and the back key while the shop is open.</summary>
    CancellationTokenSource? _opening;

    /// <summary>
    /// The flow started last. It begins as completed so that the first press gets through.
    /// </summary>
    Task _flow = Task.CompletedTask;

    public Action<List<ShopData>> ActionSetProductData { get; set; } = null!;
    public Action ActionSetStatus { get; set; } = null!;
    public Func<CancellationToken, Task> FuncTaskClose { get; set; } = null!;

    /// <summary>
    /// True from the start of Prepare, before the offers arrive, until Release.
    /// </summary>
    public bool IsOpen => _opening != null;

    /// <summary>
    /// Read from the user's status each time, so a birthday registered during a purchase counts at
    /// once.
    /// </summary>
    static string? Birthday => DomainModelManager.GetUserStatusModel().UserBirthday;

    public async Task Prepare()
    {
        // Set before the first await, so a second call to display finds the shop open even while
        // it loads. The link also ends it with the controller's own token.
        var opening = _opening = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        try
        {
            var products = (await APIProductList.Request(cancellationToken)).ProductModelCollection;
            // Comes before GetStorePrice is asked for each product below.
            await PurchaseManager.InitializeProduct(products, cancellationToken);
            // Pictures load side by side, but WhenAll returns them in the order of SortNo. One
            // failed picture fails the whole opening.
            _shopDatas = [.. await Task.WhenAll(products.OrderBy(static product => product.SortNo).Select(async product =>
                new ShopData(product, PurchaseManager.GetStorePrice(product))
                {
                    Sprite = await ResourceManager.Load<Sprite>(product.GetShopImg01(), opening.Token, opening.Token),
                }))];
        }
        catch
        {
            // Without this IsOpen would stay true after a failure, and the shop could not be
            // opened again.
            Release();
            throw;
        }
    }

    public void Initialize()
    {
        // The back key goes through ButtonAction too, so it does nothing while a flow runs. Close
        // does not read the index.
        BackActionManager.SetBackKeyAction(() => ButtonAction(Close, 0), _opening!.Token);
        SetDisplayData();
    }

    /// <param name="index">of the offer, for the buttons of its panel</param>
    public void ButtonAction(ShopDefines.ButtonAction action, int index)
    {
        // Drops a press while a flow runs or when the offer cannot be bought. The offer is looked
        // up for Buy only, so other buttons work with an empty list as well.
        if (!_flow.IsCompleted || action == None || action == Buy && !GetShopData(index).IsCanPay) return;
        SoundManager.PlaySe(action switch { Close => DialogButtonSEType.Cancel, Detail => DialogButtonSEType.TabClick, _ => DialogButtonSEType.Tap });
        ButtonFlow.Start(() => _flow = action switch
        {
            Close => TaskDialogClose(),
            Buy => TaskDialogOpenBuy(index),
            Detail when GetShopData(index).IsMonthly => TaskDialogOpenProductDetailMontly(GetShopData(index)),
            Detail => TaskDialogOpenProductDetail(GetShopData(index)),
            History => TaskDialogOpenProductHistory(),
            PaymentServicesLaw => ShopCommon.TaskDialogOpenPaymentServicesLaw(cancellationToken),
            TransactionsLaw => ShopCommon.TaskDialogOpenTransactionsLaw(cancellationToken),
            _ => TaskRestore(),
        });
    }

    ShopData GetShopData(int index) => _shopDatas[index];

    void SetDisplayData()
    {
        ActionSetProductData(_shopDatas);
        ActionSetStatus();
    }

    Task TaskDialogOpenProductDetail(ShopData product) => ProductDetailDialog.Open(new(product.ProductModel), cancellationToken);
    Task TaskDialogOpenProductDetailMontly(ShopData pass) => ProductDetailMonthlyDialog.Open(pass.ProductModel, cancellationToken);
    Task TaskDialogOpenProductHistory() => PurchaseHistoryDialog.Open(cancellationToken);

    async Task TaskDialogOpenBuy(int index)
    {
        // Without a birthday both dialogs must be passed, and a cancel in either ends the
        // purchase. With one, neither opens.
        if (string.IsNullOrEmpty(Birthday)
            && ((await AgeConfirmDialog.Open(cancellationToken)).IsCancel || (await AgeRegistrationDialog.Open(cancellationToken)).IsCancel)) return;
        // Only a player below Ages.Adult is asked, and button 0, the gray one, stops the purchase.
        if (Ages.Of(Birthday, HttpRequestManager.LastRequestDate) < Ages.Adult && await NormalDialog.Ask(NormalDialog.Title(44), NormalDialog.Body(170),
                [BotButton.Gray(NormalDialog.Button(18)), BotButton.Pink(NormalDialog.Button(19))], cancellationToken) == 0) return;
        // The same ShopData records are sent again; their texts follow the model, so no new
        // request is needed here.
        if ((await DiamondPurchaseConfirmDialog.Open(GetShopData(index), cancellationToken)).IsRetirement) SetDisplayData();
    }

    async Task TaskRestore()
    {
        if (await NormalDialog.Ask(NormalDialog.Title(45), NormalDialog.Body(167), [BotButton.Cancel, BotButton.Ok], cancellationToken) == 0) return;
        // Kept from before Restore runs, because the message and the refresh below depend on
        // whether something was waiting then.
        var isWaiting = PurchaseManager.IsExistRestoreProduct;
        // A restore that returns false ends the flow with no message from here.
        if (isWaiting && !await PurchaseManager.Restore(cancellationToken)) return;
        await NormalDialog.Tell(45, isWaiting ? 169 : 168, BotButton.Ok, cancellationToken);
        if (isWaiting) SetDisplayData();
    }

    async Task TaskDialogClose()
    {
        // Taps stay held until the method ends, also when closing throws.
        using var hold = ScreenTapManager.HoldTap();
        // The view goes out first, since Release ends the token that holds the pictures still on
        // show.
        await FuncTaskClose(cancellationToken);
        Release();
    }

    void Release()
    {
        // Cancel has to come before Dispose, which does not signal the token by itself.
        _opening?.Cancel();
        _opening?.Dispose();
        (_opening, _shopDatas) = (null, []);
    }
}
