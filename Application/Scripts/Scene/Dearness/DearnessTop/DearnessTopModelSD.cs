namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>Pictures of the small figures, kept for as long as the base.</summary>
public sealed class DearnessTopModelSD(CancellationToken sceneCancelToken) : ResourceModel
{
    public Task<Sprite?> LoadSdImage(string path) => Resources.Load<Sprite>(path, sceneCancelToken);
}
