/*
 * Has iOS purchases checked and verified by the server, sending the payload as it stands.
 */
using Pelso.SystemManager.HttpRequest.Product;

namespace Pelso.SystemManager;

public sealed class PurchaseControllerIOS(LocalStore store) : PurchaseControllerBase(store, StorePlatform.IOS)
{
    protected override async Task<bool> BeforeCheck(CancellationToken token) => (await APIProductBeforeCheckiOS.Request(ProductModel!, Price, token)).IsOver;

    /// <summary>
    /// A restored purchase whose offer has ended has no model, so only its payload is sent.
    /// </summary>
    protected override Task ProductVerify(CancellationToken token) =>
        ProductModel == null ? APIProductReverifyiOS.Request(Payload, token) : APIProductVerifyiOS.Request(ProductModel, Payload, token);
}
