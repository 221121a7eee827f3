/*
 * Makes the title reachable as a scene: ToNextScene asks the scene manager for it, and
 * CreateFacilitator supplies what runs it, ignoring the arguments, which carry nothing.
 */
namespace Pelso.Scene.Title.TitleTop;

/// <summary>The first screen that the player sees.</summary>
public sealed class TitleTopScene : SceneBase<TitleTopScene>
{
    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => SceneType.TitleTop;
    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new TitleTopFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.TitleTop, new SceneArgs()).Forget("title");
}
