namespace Pelso.Scene.Story.StoryBattleIngame;

/// <summary>An empty stage. The battles of the story are staged where all others are.</summary>
public sealed class StoryBattleIngameScene : SceneBase<StoryBattleIngameScene>
{
    public override SceneType SceneType => SceneType.StoryBattleIngame;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new StoryBattleIngameFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.StoryBattleIngame, null).Forget("empty stage");
}

public sealed class StoryBattleIngameFacilitator(SceneObject sceneRoot) : SceneFacilitatorBase(sceneRoot, new StoryBattleIngameModelPrefab(sceneRoot));

public sealed class StoryBattleIngameModelPrefab(SceneObject sceneRoot)
    : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/StoryBattleIngame/Prefab/StoryBattleIngame.prefab");
