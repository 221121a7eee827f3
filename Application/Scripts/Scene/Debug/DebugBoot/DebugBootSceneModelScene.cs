namespace Pelso.Scene.Debug;

public sealed class DebugBootSceneModelScene : ModelBase
{
    /// <summary>The story viewer, and all but the first scene and the developers' own.</summary>
    public IEnumerable<SceneType> GetTargetSceneListToMove() =>
        Enum.GetValues<SceneType>().Order().Where(static type => type is > SceneType.MainBoot and < SceneType.DebugBoot).Prepend(SceneType.StoryViewer);

    public void MoveTo(SceneType sceneType)
    {
        if (sceneType != SceneType.MainBoot) SceneManager.MoveTo(sceneType, null).Forget("scene");
    }
}
