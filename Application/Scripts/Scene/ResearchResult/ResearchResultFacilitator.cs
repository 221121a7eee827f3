namespace Pelso.Scene.ResearchResult;

public sealed class ResearchResultFacilitator(ResearchResultScene.SceneArgs? sceneArgs, SceneObject sceneRoot)
    : SceneFacilitatorBase(sceneRoot, new ResearchResultModelPrefab(sceneRoot))
{
    protected override PresenterBase[] CreatePresenters()
    {
        AddModels(new ResearchResultModelProgress());
        return [new ResearchResultPresenter(Roles, sceneArgs)];
    }
}
