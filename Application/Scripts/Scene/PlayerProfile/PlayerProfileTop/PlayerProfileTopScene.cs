/*
 * Ties the profile's scene type to its facilitator and lets other scenes move there through
 * ToNextScene, which returns without waiting; the arguments are empty and go unused.
 */
namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>The player's own staff card.</summary>
public sealed class PlayerProfileTopScene : SceneBase<PlayerProfileTopScene>
{
    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => SceneType.PlayerProfileTop;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new PlayerProfileTopFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.PlayerProfileTop, new SceneArgs()).Forget("profile");
}
