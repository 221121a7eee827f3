namespace Pelso.Scene.Debug;

public sealed class DebugBootSceneFacilitator : SceneFacilitatorBase
{
    public DebugBootSceneFacilitator(SceneObject sceneRoot) : base(sceneRoot) =>
        AddModels(new DebugBootSceneModelPrefab(sceneRoot), new DebugBootSceneModelScene(), new DebugBootSceneModelUserData());

    public override async Task Init(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        AddViews(GetModel<DebugBootSceneModelPrefab>()!.CreateViewRoot().Views);
        await Frames.Next(cancellationToken);
        ActivatePresenter(new DebugBootScenePresenterMain(ModelHolder, ViewHolder, GetCancellationTokenOnSceneUnload()));
        await base.Init(cancellationToken);
    }
}
