namespace Pelso.Scene.Torix.TorixResearchDeck;

/// <summary>The decks for runs, edited outside a run and saved on leaving.</summary>
public sealed class TorixResearchDeckScene : SceneBase<TorixResearchDeckScene>
{
    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => SceneType.TorixResearchDeck;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new TorixResearchDeckFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.TorixResearchDeck, new SceneArgs()).Forget("run decks");
}
