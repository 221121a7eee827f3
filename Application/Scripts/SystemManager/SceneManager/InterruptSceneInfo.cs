namespace Pelso.SystemManager;

/// <summary>The scene to which the header's back button returns.</summary>
public sealed class InterruptSceneInfo(SceneType sceneType, ISceneArgs? sceneArgs)
{
    public SceneType SceneType { get; } = sceneType;
    public ISceneArgs? SceneArgs { get; } = sceneArgs;
    public int InterruptCount { get; private set; }

    public void AddInterruptCount() => InterruptCount++;
}
