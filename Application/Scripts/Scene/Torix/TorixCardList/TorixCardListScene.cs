namespace Pelso.Scene.Torix.TorixCardList;

/// <summary>All the cards that the player owns.</summary>
public sealed class TorixCardListScene : SceneBase<TorixCardListScene>
{
    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => SceneType.TorixCardList;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new TorixCardListFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.TorixCardList, new SceneArgs()).Forget("cards");
}
