/*
 * Assembles the download scene from four models and one presenter, handing the same arguments to
 * the models that choose the deck and the next scene.
 */
namespace Pelso.Scene.Title.TitleDownload;

public sealed class TitleDownloadFacilitator(TitleDownloadScene.SceneArgs sceneArgs, SceneObject sceneRoot) : SceneFacilitatorBase(sceneRoot,
    new TitleDownloadModelPrefab(sceneRoot), new TitleDownloadModelScene(sceneArgs), new TitleDownloadModelProfile(), new TitleDownloadModelDownload(sceneArgs))
{
    protected override PresenterBase[] CreatePresenters() => [new TitleDownloadPresenterMain(Roles)];
}
