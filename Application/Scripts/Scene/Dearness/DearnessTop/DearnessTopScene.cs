namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>The base, where up to four heroes stand. Who stands where is sent on leaving.</summary>
public sealed class DearnessTopScene : SceneBase<DearnessTopScene>
{
    public const SceneType DearnessTopSceneType = SceneType.DearnessTop;

    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => DearnessTopSceneType;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new DearnessTopFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(DearnessTopSceneType, new SceneArgs()).Forget("base");
}
