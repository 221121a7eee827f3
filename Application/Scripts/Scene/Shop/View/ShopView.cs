/*
 * Joins the two halves of the shop and passes calls on to them. Initialize leaves the shop hidden,
 * SetProductData switches it on and fills it, and TaskDisplay then brings both halves in together.
 */
namespace Pelso.Scene.Shop;

public sealed class ShopView : ViewBase
{
    [Field] ShopTopView _topView = null!;
    [Field] ShopBodyView _bodyView = null!;

    ShopViewBase[] ViewBases => [_topView, _bodyView];

    public void Initialize()
    {
        foreach (var view in ViewBases) view.RaycastDisable();
        Object.SetActive(false);
    }

    public void SetButtonAction(Action<ShopDefines.ButtonAction, int> action) => Array.ForEach(ViewBases, view => view.SetButtonAction(action));
    public void SetStatus() => _topView.SetStatus();

    public void SetProductData(List<ShopData> products)
    {
        // Has to precede TaskDisplay, so that the animations play on an active object. After a
        // purchase it changes nothing.
        Object.SetActive(true);
        _bodyView.SetProductData(products);
    }

    public Task TaskDisplay(CancellationToken token) => Task.WhenAll(ViewBases.Select(view => view.TaskDisplay(token)));

    public async Task TaskClose(CancellationToken token)
    {
        await Task.WhenAll(ViewBases.Select(view => view.TaskClose(token)));
        // The offers are removed only when both halves are out, so they stay visible during the
        // animation.
        _bodyView.RemoveLinkObject();
        Object.SetActive(false);
    }
}
