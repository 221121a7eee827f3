/*
 * Gives the shop's screen its animations, diamond counts and click streams, and fills a panel per
 * offer. The view decides nothing itself: callers subscribe to the streams and hand in the user or
 * the offer to show. A panel's Set writes the texts at once and adds the picture when it has
 * loaded.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;

namespace Pelso.Scene.Shop;

public sealed class ShopView : ViewBase
{
    [Field] Animator[] _animators = null!;
    [Field] ShopNum _numTotal = null!;
    [Field] ShopNum _numPaid = null!;
    [Field] ShopNum _numFree = null!;
    [Field] IconGrid _products = null!;
    [Field] ShopLaws _laws = null!;
    [Field] OskorButton _closeShop = null!;
    [Field] OskorButton _history = null!;
    [Field] OskorButton _restore = null!;

    public IconGrid Products => _products;
    public ShopLaws Laws => _laws;
    public Observable<Unit> OnClickClose => _closeShop.OnClickAsObservable();
    public Observable<Unit> OnClickHistory => _history.OnClickAsObservable();
    public Observable<Unit> OnClickRestore => _restore.OnClickAsObservable();

    /// <summary>
    /// Starts the animators together and completes when the last one is done.
    /// </summary>
    public Task TaskPlay(string state, CancellationToken token) => Task.WhenAll(_animators.Select(animator => animator.Play(state, token)));

    /// <summary>
    /// The numbers are those of the user passed in, and change only when this is called again.
    /// </summary>
    public void SetStatus(UserStatusModel user)
    {
        _numTotal.SetValue(user.DiamondTotal);
        _numPaid.SetValue(user.DiamondPaid);
        _numFree.SetValue(user.DiamongFree);
    }
}

public sealed class ShopNum() : SeparatedSpriteNumView("Shop_Num");

public sealed class ShopProductPanel : Component
{
    [Field] OskorImage _image = null!;
    [Field] Text _txtProductName = null!;
    [Field] Text _txtProductTotal = null!;
    [Field] Text _txtProductDetail = null!;
    [Field] Text _txtPrice = null!;
    [Field] Text _txtNumberOfPurchases = null!;
    [Field] Text _txtPurchaseDeadline = null!;
    [Field] SceneObject[] _ribbons = null!;
    [Field] OskorColorSetController _colorSet = null!;
    [Field] OskorButton _buy = null!;
    [Field] OskorButton _detail = null!;

    /// <summary>
    /// The offer set last, kept so that Set can tell after its load whether the panel has moved on
    /// to another.
    /// </summary>
    ShopData? _product;

    public Observable<Unit> OnClickBuy => _buy.OnClickAsObservable();
    public Observable<Unit> OnClickDetail => _detail.OnClickAsObservable();

    /// <param name="opening">the picture is released when it ends</param>
    public async Task Set(ShopData product, CancellationToken opening)
    {
        _product = product;
        _txtProductName.Value = product.ProductName;
        // An empty detail means an offer without diamonds, whose total would read as 0.
        _txtProductTotal.Value = product.ProductTotalDetail == "" ? "" : product.ProductTotalNum;
        _txtProductDetail.Value = product.ProductTotalDetail;
        _txtPrice.Value = product.ProductPrice;
        _txtNumberOfPurchases.Value = product.ProductNumberOfPurchases;
        // A pass shows when it can be bought again in place of a deadline.
        _txtPurchaseDeadline.Value = product.IsMonthly ? product.ProductMonthlyNext : product.ProductPurchaseDeadline;
        // Ribbon numbers count from 1: 3 lights the ribbon at place 2, and 0 lights none.
        foreach (var (place, ribbon) in _ribbons.Index()) ribbon.SetActive(place + 1 == product.ProductRibbonIndex);
        // Colour set 0 is for an offer that can be bought now, 1 for one that cannot.
        _colorSet.applyingColorSetIndex = product.IsCanPay ? 0 : 1;
        _detail.Object.SetActive(product.IsDispayDetail);
        // Hidden while loading, so that a panel used again does not show the former offer's
        // picture beside the new texts.
        _image.Object.SetActive(false);
        var picture = await ResourceManager.Load<Sprite>(product.ProductImgPath, opening, opening);
        // Another Set came in during the load, so this picture is out of date. Records compare by
        // value, so an equal offer still counts as the same.
        if (_product != product) return;
        _image.Sprite = picture;
        _image.Object.SetActive(true);
    }
}
