namespace Pelso.Scene.Gasha.GashaReplay;

/// <summary>Reveals cards once more, without the door, and returns to whoever asked.</summary>
public sealed class GashaReplayScene : SceneBase<GashaReplayScene>
{
    public const SceneType GashaReplaySceneType = SceneType.GashaReplay;

    public sealed class SceneArgs : SceneArgsBase
    {
        public required List<CardModel> TargetCardModelList { get; init; }
        public required SceneType AfterPlaybackScene { get; init; }
        /// <summary>For the way home: the number of the present, as a long.</summary>
        public object? Obj { get; init; }
    }

    public override SceneType SceneType => GashaReplaySceneType;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new GashaReplayFacilitator((SceneArgs)sceneArgs!, sceneRoot);

    public static void ToNextScene(SceneArgs sceneArgs) => SceneManager.MoveTo(GashaReplaySceneType, sceneArgs).Forget("replay");
}
