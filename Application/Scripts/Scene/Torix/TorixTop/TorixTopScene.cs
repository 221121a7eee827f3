namespace Pelso.Scene.Torix.TorixTop;

/// <summary>The heroes' menu: the way to the cards, the stones and both kinds of deck.</summary>
public sealed class TorixTopScene : SceneBase<TorixTopScene>
{
    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => SceneType.TorixTop;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new TorixTopFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.TorixTop, new SceneArgs()).Forget("heroes");
}
