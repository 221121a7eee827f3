/*
 * Shows one offer and reports presses on its buy and detail buttons together with the offer's
 * place in the list. Set can be called again on the same panel, for it writes every part anew, and
 * lines without words are switched off.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Shop;

public sealed class ShopProductPanel : Component
{
    [Field] OskorImage _image = null!;
    [Field] Text _txtProductName = null!;
    [Field] Text _txtProductTotal = null!;
    [Field] Text _txtProductDetail = null!;
    [Field] Text _txtPrice = null!;
    [Field] Text _txtNumberOfPurchases = null!;
    [Field] Text _txtPurchaseDeadline = null!;
    [Field] OskorColorSetController _splendour = null!;
    [Field] SceneObject[] _ribbons = null!;
    [Field] ShopButton _buy = null!;
    [Field] ShopButton _detail = null!;

    /// <summary>
    /// Colour sets for offers that are not large, taken in turn. Set 1 is left out because large
    /// offers use it.
    /// </summary>
    static readonly int[] _grounds = [0, 2, 3];

    int _index;

    public void Set(ShopData product, int index)
    {
        (_index, _image.Sprite) = (index, product.Sprite);
        // Index 4 gives 4 % 3 = 1 and so set 2, unless the offer is large.
        _splendour.applyingColorSetIndex = product.IsLarge ? 1 : _grounds[index % _grounds.Length];
        _txtProductName.Value = product.ProductName;
        // Diamonds are mostly named after their number.
        Tell(_txtProductTotal,
            product.ProductTotalDetail == "" || product.ProductTotalNum.Replace(" ", "") == product.ProductName ? "" : product.ProductTotalNum);
        Tell(_txtProductDetail, product.ProductTotalDetail);
        _txtPrice.Value = product.ProductPrice;
        Tell(_txtNumberOfPurchases, product.ProductNumberOfPurchases);
        Tell(_txtPurchaseDeadline, product.IsMonthly ? product.ProductMonthlyNext : product.ProductPurchaseDeadline);
        // A pass has ribbon 4, which lights the entry at place 3.
        foreach (var (place, ribbon) in _ribbons.Index()) ribbon.SetActive(place + 1 == product.ProductRibbonIndex);
        // Only the colour changes. A press is still reported, and ShopModelController drops it if
        // the offer cannot be bought.
        _buy.SetColor(product.IsCanPay ? 0 : 1);
        _detail.Object.SetActive(product.IsDispayDetail);
    }

    /// <summary>
    /// The button's own argument is ignored for _index, which is read at the press, so a panel set
    /// to another offer reports the new place.
    /// </summary>
    public void SetButtonAction(Action<ShopDefines.ButtonAction, int> action) =>
        _buy.ActionButton = _detail.ActionButton = (button, _) => action(button, _index);

    /// <summary>What there is nothing to say about leaves no gap.</summary>
    static void Tell(Text line, string words)
    {
        line.Value = words;
        // Set both ways, so a line hidden for one offer comes back for the next.
        line.Object.SetActive(words != "");
    }
}
