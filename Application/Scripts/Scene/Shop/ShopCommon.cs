/*
 * Opens the shop's legal pages, each by pairing a title key with the address that
 * ServerDataManager holds at the time of the call, so callers need only a token.
 */
using Pelso.Scene.Dialog;

namespace Pelso.Scene.Shop;

public static class ShopCommon
{
    public static Task TaskDialogOpenTermsOfService(CancellationToken token) =>
        LegalPage.Show("Btn_TOS", ServerDataManager.GetInfoConfigURLTermsOfService(), token);

    public static Task TaskDialogOpenPaymentServicesLaw(CancellationToken token) =>
        LegalPage.Show("DialogTitle_PSADisclosure", ServerDataManager.GetInfoConfigURLPaymentServicesAct(), token);

    public static Task TaskDialogOpenTransactionsLaw(CancellationToken token) =>
        LegalPage.Show("DialogTitle_SCTADisclosure", ServerDataManager.GetInfoConfigURLSpecifiedCommercialTransactionLaw(), token);
}
