/*
 * Assembles the card list screen from its header texts, its template and the one presenter that
 * fills the grid. Going back leads to the top scene.
 */
using Pelso.Scene.Torix.TorixTop;

namespace Pelso.Scene.Torix.TorixCardList;

public sealed class TorixCardListFacilitator(SceneObject sceneRoot) : HeadedFacilitatorBase(sceneRoot, StringCategory.UITorix, "Title_TorixCardList",
    ["Ticker_TorixCardList01", "Ticker_TorixCardList02"],
    new TorixCardListModelPrefab(sceneRoot))
{
    protected override void BackAction() => TorixTopScene.ToNextScene();

    protected override PresenterBase[] CreatePresenters() => [new TorixCardListPresenterMain(Roles)];
}
