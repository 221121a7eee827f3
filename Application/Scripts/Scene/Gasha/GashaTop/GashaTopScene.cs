namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>The open gachas; in the tutorial, only the first draw.</summary>
public sealed class GashaTopScene : SceneBase<GashaTopScene>
{
    public const SceneType GashaTopSceneType = SceneType.GashaTop;

    public sealed class SceneArgs : SceneArgsBase
    {
        /// <summary>The gacha to show first; 0 for none in particular.</summary>
        public long GashaId { get; init; }
    }

    public override SceneType SceneType => GashaTopSceneType;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new GashaTopFacilitator(sceneArgs as SceneArgs ?? new(), sceneRoot);

    public static void ToNextScene(long gashaId) => SceneManager.MoveTo(GashaTopSceneType, new SceneArgs { GashaId = gashaId }).Forget("gacha");
}
