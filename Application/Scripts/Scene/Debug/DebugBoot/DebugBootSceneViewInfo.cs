namespace Pelso.Scene.Debug;

/// <summary>Tells that the saved data is gone.</summary>
public sealed class DebugBootSceneViewInfo : ViewBase
{
    public void SetActive(bool isActive) => Object.SetActive(isActive);
}
