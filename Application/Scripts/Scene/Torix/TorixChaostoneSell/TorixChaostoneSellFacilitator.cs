/*
 * Assembles the sale screen from its template, a model that opens the dialogs, a model that holds
 * the choice, and the presenter. It sets its own header type, and going back leads to the stone
 * list.
 */
using Pelso.Scene.Torix.TorixChaostoneList;

namespace Pelso.Scene.Torix.TorixChaostoneSell;

public sealed class TorixChaostoneSellFacilitator(SceneObject sceneRoot) : HeadedFacilitatorBase(sceneRoot, StringCategory.UITorix, "Title_ChaostoneSell",
    ["Ticker_ChaostoneSell01", "Ticker_ChaostoneSell02", "Ticker_ChaostoneSell03"],
    new TorixChaostoneSellModelPrefab(sceneRoot), new TorixChaostoneSellModelDialog(), new TorixChaostoneSellModelSelect())
{
    public override HeaderType HeaderType => HeaderType.TypeG;

    protected override void BackAction() => TorixChaostoneListScene.ToNextScene();

    protected override PresenterBase[] CreatePresenters() => [new TorixChaostoneSellPresenterMain(Roles)];
}
