using Pelso.Scene.Gasha.GashaIngame;

namespace Pelso.Scene.Gasha.GashaReplay;

/// <summary>Reveals cards once more, without the door, and returns to whoever asked.</summary>
public sealed class GashaReplayScene : SceneBase<GashaReplayScene>
{
    public sealed class SceneArgs : SceneArgsBase
    {
        public required List<CardModel> TargetCardModelList { get; init; }
        public required SceneType AfterPlaybackScene { get; init; }
        /// <summary>For the way home: the number of the present, as a long.</summary>
        public object? Obj { get; init; }
    }

    public override SceneType SceneType => SceneType.GashaReplay;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new GashaReplayFacilitator((SceneArgs)sceneArgs!, sceneRoot);

    public static void ToNextScene(SceneArgs sceneArgs) => SceneManager.MoveTo(SceneType.GashaReplay, sceneArgs).Forget("replay");
}

public sealed class GashaReplayModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, GashaCommon.Prefabs + "GashaReplay.prefab");

public sealed class GashaReplayFacilitator(GashaReplayScene.SceneArgs args, SceneObject sceneRoot)
    : SceneFacilitatorBase(sceneRoot, new GashaReplayModelPrefab(sceneRoot), new GashaIngameCardSpriteModel())
{
    protected override PresenterBase[] CreatePresenters() => [new GashaReplayPresenterMain(Roles, args)];
}
