/*
 * Way into the card list. ToNextScene starts the move without waiting for it, and the scene then
 * creates its facilitator. The arguments hold nothing, so CreateFacilitator does not read them.
 */
namespace Pelso.Scene.Torix.TorixCardList;

/// <summary>All the cards that the player owns.</summary>
public sealed class TorixCardListScene : SceneBase<TorixCardListScene>
{
    const SceneType TorixCardListSceneType = SceneType.TorixCardList;

    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => TorixCardListSceneType;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new TorixCardListFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(TorixCardListSceneType, new SceneArgs()).Forget("cards");
}
