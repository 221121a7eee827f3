/*
 * Shows the offers in a grid and ties each panel's buttons to the shop's action. SetButtonAction
 * must come before SetProductData, which passes the stored action to the panels.
 */
namespace Pelso.Scene.Shop;

/// <summary>The offers, in rows of three.</summary>
public sealed class ShopBodyView : ShopViewBase
{
    [Field] IconGrid _products = null!;

    Action<ShopDefines.ButtonAction, int> _action = null!;
    bool _isFilled;

    /// <summary>
    /// Only stored, in place of the base's search for buttons, since the panels take it as they are
    /// filled.
    /// </summary>
    public override void SetButtonAction(Action<ShopDefines.ButtonAction, int> action) => _action = action;

    /// <summary>After a purchase the list stays where it is.</summary>
    public void SetProductData(List<ShopData> products)
    {
        _products.Show<(int Index, ShopData Item), ShopProductPanel>([.. products.Index()], (panel, product, _) =>
        {
            SetProductPanelData(panel, product.Item, product.Index);
            return Task.CompletedTask;
        }, keepsPlace: _isFilled).Forget("shop");
        // Set after Show has read it, so the first filling does not keep the place and later ones
        // do. An empty list resets it for the next opening.
        _isFilled = products.Count > 0;
    }

    public void RemoveLinkObject() => SetProductData([]);

    void SetProductPanelData(ShopProductPanel panel, ShopData product, int index)
    {
        panel.Set(product, index);
        panel.SetButtonAction(_action);
    }
}
