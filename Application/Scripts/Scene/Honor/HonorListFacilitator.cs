/*
 * Sets up the honor list screen with its title, tickers, prefab and one presenter, and hands the
 * scene change on to that presenter, which saves there.
 */
namespace Pelso.Scene.Honor.HonorList;

public sealed class HonorListFacilitator(SceneObject sceneRoot) : HeadedFacilitatorBase(sceneRoot, StringCategory.UIHonor, "Title_Honor",
    ["Ticker_Honor01", "Ticker_Honor02", "Ticker_Honor03"], new HonorListModelPrefab(sceneRoot))
{
    /// <summary>
    /// Null until CreatePresenters has run; a scene change before that has nothing to save.
    /// </summary>
    HonorListPresenterMain? _presenter;

    protected override PresenterBase[] CreatePresenters() => [_presenter = new(Roles)];

    public override Task BeforeSceneChange(CancellationToken cancellationToken) => _presenter?.BeforeSceneChange(cancellationToken) ?? Task.CompletedTask;
}
