namespace Pelso.Scene.Story.StoryAdv;

public sealed class StoryAdvFacilitator(StoryAdvScene.SceneArgs sceneArgs, SceneObject sceneRoot)
    : SceneFacilitatorBase(sceneRoot, new StoryAdvModelPrefab(sceneRoot))
{
    public StoryAdvScene.SceneArgs AdvSceneArgs { get; } = sceneArgs;

    /// <summary>Only the end of the script leads on, and it has come by then.</summary>
    public override bool CanStay => false;

    protected override PresenterBase[] CreatePresenters() =>
        [StoryAdvPresenterTutorial.IsAdvTutorial ? new StoryAdvPresenterTutorial(Roles) : new StoryAdvPresenterMain(Roles, AdvSceneArgs)];
}

public sealed class StoryAdvModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/StoryAdv/Prefab/StoryAdv.prefab");
