namespace Pelso.Scene.Debug;

public sealed class DebugBootSceneModelScene : ModelBase
{
    /// <summary>All but the first scene and the developers' own.</summary>
    public IEnumerable<SceneType> GetTargetSceneListToMove() =>
        Enum.GetValues<SceneType>().Order().Where(static type => type is > SceneType.MainBoot and < SceneType.DebugBoot);

    public void MoveTo(SceneType sceneType)
    {
        if (sceneType != SceneType.MainBoot) SceneManager.MoveTo(sceneType, null).Forget("scene");
    }
}
