namespace Pelso.Scene.Home.HomeTop;

/// <summary>The hub to which nearly every screen leads back.</summary>
public sealed class HomeTopScene : SceneBase<HomeTopScene>
{
    public sealed class SceneArgs : SceneArgsBase
    {
        /// <summary>The player comes from the replay of a draw that began in the present box.</summary>
        public bool FromGashaReplay { get; init; }
        public long PresentBoxContentNo { get; init; }
    }

    public override SceneType SceneType => SceneType.HomeTop;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new HomeTopFacilitator(sceneArgs as SceneArgs, sceneRoot);

    public static void ToNextScene() => ToNextScene(new());
    public static void ToNextScene(SceneArgs sceneArgs) => SceneManager.MoveTo(SceneType.HomeTop, sceneArgs).Forget("home");
}
