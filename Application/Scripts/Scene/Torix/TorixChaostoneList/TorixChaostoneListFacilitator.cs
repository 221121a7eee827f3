/*
 * Assembles the stone list screen from its header texts, its template, one model for moving on to
 * the sale, one for the details dialog, and the presenter. Going back leads to the top scene.
 */
using Pelso.Scene.Torix.TorixTop;

namespace Pelso.Scene.Torix.TorixChaostoneList;

public sealed class TorixChaostoneListFacilitator(SceneObject sceneRoot) : HeadedFacilitatorBase(sceneRoot, StringCategory.UITorix, "Title_TorixChaostoneList",
    ["Ticker_TorixChaostoneList01", "Ticker_TorixChaostoneList02"],
    new TorixChaostoneListModelPrefab(sceneRoot), new TorixChaostoneListModelScene(), new TorixChaostoneListModelDialog())
{
    protected override void BackAction() => TorixTopScene.ToNextScene();

    protected override PresenterBase[] CreatePresenters() => [new TorixChaostoneListPresenterMain(Roles)];
}
