/*
 * Way into the sale, reached from the stone list. ToNextScene starts the move without waiting for
 * it, and the arguments hold nothing, so CreateFacilitator does not read them.
 */
namespace Pelso.Scene.Torix.TorixChaostoneSell;

/// <summary>Turns stones that nothing needs into powder and coins.</summary>
public sealed class TorixChaostoneSellScene : SceneBase<TorixChaostoneSellScene>
{
    const SceneType TorixChaostoneSellSceneType = SceneType.TorixChaostoneSell;

    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => TorixChaostoneSellSceneType;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new TorixChaostoneSellFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(TorixChaostoneSellSceneType, new SceneArgs()).Forget("sale");
}
