namespace Pelso.Scene.Torix.TorixTop;

/// <summary>The heroes' menu: the way to the cards, the stones and both kinds of deck.</summary>
public sealed class TorixTopScene : SceneBase<TorixTopScene>
{
    const SceneType TorixTopSceneType = SceneType.TorixTop;

    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => TorixTopSceneType;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new TorixTopFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(TorixTopSceneType, new SceneArgs()).Forget("heroes");
}
