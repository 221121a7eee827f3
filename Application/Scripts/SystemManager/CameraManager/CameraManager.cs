using Pelso.Engine.Drawing;

namespace Pelso.SystemManager;

/// <summary>Knows which of the resident cameras films a layer.</summary>
public sealed class CameraManager : SystemManagerBase<CameraManager>
{
    IReadOnlyList<Camera> _cameraList = [];

    public Task Initialize(IRequiredPrefab requiredPrefab)
    {
        _cameraList = requiredPrefab.CameraList;
        SetReady(true);
        return Task.CompletedTask;
    }

    /// <summary>The first camera that films this layer alone, or none.</summary>
    public static Camera? GetCamera(int layer) => Manager._cameraList.FirstOrDefault(camera => camera.Layers == 1u << layer);

    public static Camera? GetCamera(Layer layer) => GetCamera((int)layer);
}
