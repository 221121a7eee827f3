/*
 * Names what a shop button can ask of ShopModelController, which ignores None.
 */
namespace Pelso.Scene.Shop;

public static class ShopDefines
{
    public enum ButtonAction { None, Close, Buy, Detail, History, PaymentServicesLaw, TransactionsLaw, Restore }
}
