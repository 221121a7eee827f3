using Pelso.Rules;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.AgeConfirm;
using Pelso.Scene.Dialog.AgeRegistration;
using Pelso.SystemManager.HttpRequest.Product;

namespace Pelso.Scene.Shop;

/// <summary>The offers of this opening, and the ways to buy and to restore.</summary>
public sealed class ShopModelController(CancellationToken cancellationToken) : ModelBase
{
    public List<ShopData> ShopDatas { get; private set; } = [];

    static string? Birthday => DomainModelManager.GetUserStatusModel().UserBirthday;

    public async Task Prepare()
    {
        var products = (await APIProductList.Request(cancellationToken)).ProductModelCollection;
        await PurchaseManager.InitializeProduct(products, cancellationToken);
        ShopDatas = [.. products.OrderBy(static product => product.SortNo).Select(static product => new ShopData(product, PurchaseManager.GetStorePrice(product)))];
    }

    /// <returns>whether it was bought</returns>
    public async Task<bool> TaskDialogOpenBuy(ShopData product)
    {
        if (string.IsNullOrEmpty(Birthday)
            && ((await AgeConfirmDialog.Open(cancellationToken)).IsCancel || (await AgeRegistrationDialog.Open(cancellationToken)).IsCancel)) return false;
        if (Ages.Of(Birthday, HttpRequestManager.LastRequestDate) < Ages.Adult && await NormalDialog.Ask(NormalDialog.Title(44), NormalDialog.Body(170),
                [BotButton.Gray(NormalDialog.Button(18)), BotButton.Pink(NormalDialog.Button(19))], cancellationToken) == 0) return false;
        return (await DiamondPurchaseConfirmDialog.Open(product, cancellationToken)).IsRetirement;
    }

    /// <returns>whether something was delivered</returns>
    public async Task<bool> TaskRestore()
    {
        if (await NormalDialog.Ask(NormalDialog.Title(45), NormalDialog.Body(167), [BotButton.Cancel, BotButton.Ok], cancellationToken) == 0) return false;
        var isWaiting = PurchaseManager.IsExistRestoreProduct;
        if (isWaiting && !await PurchaseManager.Restore(cancellationToken)) return false;
        await NormalDialog.Tell(45, isWaiting ? 169 : 168, BotButton.Ok, cancellationToken);
        return isWaiting;
    }
}
