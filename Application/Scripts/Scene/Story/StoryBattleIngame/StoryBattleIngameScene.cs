/*
 * Opens a scene whose view offers a single button, which leads home. CreateFacilitator ignores its
 * arguments, so the scene can be entered from anywhere with null. The facilitator has the prefab
 * loaded through its model, and Start binds the view's button to the move to HomeTopScene.
 */
using Pelso.Scene.Home.HomeTop;

namespace Pelso.Scene.Story.StoryBattleIngame;

/// <summary>An empty stage. The battles of the story are staged where all others are.</summary>
public sealed class StoryBattleIngameScene : SceneBase<StoryBattleIngameScene>
{
    public override SceneType SceneType => SceneType.StoryBattleIngame;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new StoryBattleIngameFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.StoryBattleIngame, null).Forget("empty stage");
}

public sealed class StoryBattleIngameFacilitator(SceneObject sceneRoot) : SceneFacilitatorBase(sceneRoot, new StoryBattleIngameModelPrefab(sceneRoot))
{
    /// <summary>It has no header, and the list of scenes leads here too.</summary>
    public override Task Start(CancellationToken cancellationToken)
    {
        // Bound before base.Start, so that the way home is there while the base is still starting.
        // Roles.Token is passed along to tie the binding to the life of the roles.
        Roles.View<StoryBattleIngameView>().OnClickHome.Bind(static () => HomeTopScene.ToNextScene(), Roles.Token);
        return base.Start(cancellationToken);
    }
}

public sealed class StoryBattleIngameView : ViewBase
{
    [Field] OskorButton _homeButton = null!;

    public Observable<Unit> OnClickHome => _homeButton.OnClickAsObservable();
}

public sealed class StoryBattleIngameModelPrefab(SceneObject sceneRoot)
    : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/StoryBattleIngame/Prefab/StoryBattleIngame.prefab");
