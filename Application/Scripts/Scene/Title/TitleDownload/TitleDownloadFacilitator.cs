namespace Pelso.Scene.Title.TitleDownload;

public sealed class TitleDownloadFacilitator : SceneFacilitatorBase
{
    public TitleDownloadFacilitator(TitleDownloadScene.SceneArgs sceneArgs, SceneObject sceneRoot) : base(sceneRoot) => AddModels(
        new TitleDownloadModelPrefab(sceneRoot), new TitleDownloadModelScene(sceneArgs), new TitleDownloadModelProfile(), new TitleDownloadModelDownload(sceneArgs));

    public override async Task Init(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        AddViews(GetModel<TitleDownloadModelPrefab>()!.CreateViewRoot().Views);
        await Frames.Next(cancellationToken);
        ActivatePresenter(new TitleDownloadPresenterMain(ModelHolder, ViewHolder, GetCancellationTokenOnSceneUnload()));
        await base.Init(cancellationToken);
    }
}
