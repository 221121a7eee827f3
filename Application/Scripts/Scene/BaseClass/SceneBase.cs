namespace Pelso.Scene;

/// <summary>Names a screen and makes its facilitator; generic over itself, so that each screen has arguments of its own.</summary>
public abstract class SceneBase<TScene> : IScene where TScene : SceneBase<TScene>
{
    public abstract class SceneArgsBase : ISceneArgs;

    public abstract SceneType SceneType { get; }
    public abstract ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot);
}
