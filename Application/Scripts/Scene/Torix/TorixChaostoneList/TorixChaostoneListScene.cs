/*
 * Way into the stone list, used from the sale when the player goes back. ToNextScene starts the
 * move without waiting for it, and the arguments hold nothing, so CreateFacilitator does not read
 * them.
 */
namespace Pelso.Scene.Torix.TorixChaostoneList;

/// <summary>All the stones that the player owns.</summary>
public sealed class TorixChaostoneListScene : SceneBase<TorixChaostoneListScene>
{
    const SceneType TorixChaostoneListSceneType = SceneType.TorixChaostoneList;

    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => TorixChaostoneListSceneType;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new TorixChaostoneListFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(TorixChaostoneListSceneType, new SceneArgs()).Forget("stones");
}
