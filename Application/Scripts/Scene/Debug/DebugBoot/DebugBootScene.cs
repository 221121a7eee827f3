/*
 * Describes the developers' scene by its type and its facilitator; ToNextScene starts the move
 * there without waiting for it to end.
 */
namespace Pelso.Scene.Debug;

/// <summary>A developer's way into every scene.</summary>
public sealed class DebugBootScene : SceneBase<DebugBootScene>
{
    public override SceneType SceneType => SceneType.DebugBoot;
    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new DebugBootSceneFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.DebugBoot, null).Forget("scene");
}
