namespace Pelso.Scene.Title.TitleTop;

public sealed class TitleTopFacilitator : SceneFacilitatorBase
{
    public TitleTopFacilitator(SceneObject sceneRoot) : base(sceneRoot) => AddModels(new TitleTopModelPrefab(sceneRoot));

    public override async Task Init(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        AddViews(GetModel<TitleTopModelPrefab>()!.CreateViewRoot().Views);
        await Frames.Next(cancellationToken);
        ActivatePresenter(new TitleTopPresenterMain(ViewHolder, GetCancellationTokenOnSceneUnload()));
        SoundManager.Stop(SoundManager.PlayType.BGM);
        await base.Init(cancellationToken);
    }
}
