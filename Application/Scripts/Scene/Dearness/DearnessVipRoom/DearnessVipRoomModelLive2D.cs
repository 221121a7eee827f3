using Pelso.Live2D;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>Keeps the one model loaded that the room shows. The last one goes with the scene.</summary>
public sealed class DearnessVipRoomModelLive2D : ModelBase
{
    string? _nowLoadLive2DPath;

    /// <param name="show">replaces the model before, which is released afterwards</param>
    public async Task LoadModel(string path, Action show, CancellationToken token)
    {
        await Live2dController.LoadModel(path, token);
        show();
        if (_nowLoadLive2DPath != null && _nowLoadLive2DPath != path) Live2dController.Release(_nowLoadLive2DPath, isReleaseModelsData: true);
        _nowLoadLive2DPath = path;
    }
}
