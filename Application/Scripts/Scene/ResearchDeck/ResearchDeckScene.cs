/*
 * Makes the run setup reachable as a scene. ToNextScene starts the move without waiting for it,
 * and CreateFacilitator needs only the scene root, so the arguments stay empty and unread.
 */
namespace Pelso.Scene.ResearchDeck;

/// <summary>Before a run: the hero, the deck and the district.</summary>
public sealed class ResearchDeckScene : SceneBase<ResearchDeckScene>
{
    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => SceneType.ResearchDeck;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new ResearchDeckFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.ResearchDeck, new SceneArgs()).Forget("run setup");
}
