/*
 * Buys diamonds for the first time and checks the paid balance after each outcome. The first start
 * registers a birth date, loses one payment and completes another; the second start restores the
 * lost one. Both share the balance noted before the purchase, so they must run in this order.
 * Enter brings each of them from home into the shop.
 */
using Pelso.Scene.Dialog.AgeConfirm;
using Pelso.Scene.Dialog.AgeRegistration;
using Pelso.Scene.Shop;

namespace Pelso.Playtest.Roads;

/// <summary>A first purchase: the date of birth, a payment that is lost on its way and one that arrives; after a new start the first is restored.</summary>
sealed class ShopRoad : Road
{
    static int Paid => DomainModelManager.GetUserStatusModel().DiamondPaid;

    public override void Go(PlayedGame game)
    {
        // Declared outside both walks because the second start still measures against the balance
        // from before the first purchase.
        var before = 0;
        game.Play(async walk =>
        {
            await Enter(walk);
            before = Paid;
            await walk.Tap("buy");
            await walk.Answer<AgeConfirmDialog>(1);
            await walk.Dialog<AgeRegistrationDialog>();
            await walk.Fill("inputBirthDay", "19990315");
            await walk.Press(1);
            await walk.Answer<TextDialogS>(1);

            await walk.Dialog<DiamondPurchaseConfirmDialog>();
            await walk.Press(1);
            await walk.Dialog<StoreSheetDialog>();
            await walk.Tap("isLost");
            await walk.Answer<StoreSheetDialog>(1);
            await walk.Dialog<DiamondPurchaseConfirmDialog>();
            // The lost payment must not be credited yet; the confirmation is open again and the
            // next press repeats the purchase.
            Walk.Expect(Paid == before);

            await walk.Press(1);
            await walk.Answer<StoreSheetDialog>(1);
            await walk.Answer<TextDialogS>();
            Walk.Expect(Paid == before + 100);
            await walk.Tap("history");
            await walk.Answer<PurchaseHistoryDialog>();
            await walk.Tap("transactionsLaw");
            await walk.Answer<WebViewDialogW>();
            await walk.Until(static () => Walk.IsAtRest && Walk.All<DialogFrame>().Count == 0, "see the offers again");
            await walk.Driver.Scroll(Screen.Size / 2, -30);
            await walk.Stop("sets");
            await walk.Tap("detail");
            await walk.Until(static () => DialogManager.Waiting.Count > 0, "see an offer's contents");
            await walk.Back();
            // The first Back closes the offer's contents, the second the shop.
            await walk.Back();
            await walk.Stop("closed", () => !walk.IsShown("closeShop"));
        });
        game.Play(async walk =>
        {
            await Enter(walk);
            // The first round brings the lost 100 on top of the 100 bought, so before + 200. The
            // second must find nothing more to restore and leave the sum as it is.
            for (var twice = 0; twice < 2; twice++)
            {
                await walk.Tap("restore");
                await walk.Answer<TextDialogS>(1);
                await walk.Answer<TextDialogS>();
                Walk.Expect(Paid == before + 200 && !PurchaseManager.IsExistRestoreProduct);
            }
        });
    }

    static async Task Enter(Walk walk)
    {
        await walk.GoHome();
        await walk.Tap("shopButton");
        await walk.Stop("shop", "closeShop");
    }
}
