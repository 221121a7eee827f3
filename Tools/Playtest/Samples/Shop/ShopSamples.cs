/*
 * Opens the shop and its dialogs: ShopSample displays the shop itself, OfferSample fetches the
 * product list and passes one offer to a dialog, and the rest open dialogs that need little or
 * nothing.
 */
using Pelso.Scene.Dialog.AgeConfirm;
using Pelso.Scene.Dialog.AgeRegistration;
using Pelso.Scene.Shop;
using Pelso.Scene.Shop.ProductDetail;
using Pelso.Scene.Shop.ProductDetailMonthly;
using Pelso.SystemManager.HttpRequest.Product;

namespace Pelso.Playtest.Samples;

sealed class ShopSample : Sample
{
    public override bool IsSeen => Walk.All<ShopView>().Count > 0;

    public override Task Open(Walk walk)
    {
        Backdrop.Create();
        ShopManager.Display();
        // Being displayed is not enough: opening is done only when the close button is shown and
        // taps are enabled.
        return walk.Until(() => walk.IsShown("closeShop") && ScreenTapManager.IsEnabledTap, "open the shop");
    }
}

/// <summary>
/// The product list is asked for anew at each opening, and the offer is looked up in it by id, so
/// the server must list that id.
/// </summary>
abstract class OfferSample<TDialog>(long offerId, Func<ProductModel, CancellationToken, Task> open) : DialogSample<TDialog>(async token =>
    await open((await APIProductList.Request(token)).ProductModelCollection.FindById(offerId)!, token)) where TDialog : IDialog, new();

sealed class ShopSetSample() : OfferSample<ProductDetailDialog>(12, static (offer, token) => ProductDetailDialog.Open(new(offer), token));

sealed class ShopLimitedSetSample() : OfferSample<ProductDetailDialog>(13, static (offer, token) => ProductDetailDialog.Open(new(offer), token));

sealed class ShopPassSample() : OfferSample<ProductDetailMonthlyDialog>(11, ProductDetailMonthlyDialog.Open);

sealed class ShopConfirmSample()
    : OfferSample<DiamondPurchaseConfirmDialog>(4, static (offer, token) => DiamondPurchaseConfirmDialog.Open(new(offer, offer.TotalPrice), token));

sealed class ShopSheetSample() : DialogSample<StoreSheetDialog>(static token => StoreSheetDialog.Open(1600, token));

sealed class ShopHistorySample : DialogSample<PurchaseHistoryDialog>;

sealed class ShopHistoryEmptySample : DialogSample<PurchaseHistoryDialog>
{
    /// <summary>
    /// Another player than in the sample above, which is what changes the content of the same
    /// dialog.
    /// </summary>
    public override Setup Setup => new(FirstPlayer.Beginner);
}

sealed class ShopAgeSample : DialogSample<AgeConfirmDialog>;

sealed class ShopBirthDateSample : DialogSample<AgeRegistrationDialog>;
