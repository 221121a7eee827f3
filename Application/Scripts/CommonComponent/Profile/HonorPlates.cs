namespace Pelso.CommonComponent;

/// <summary>A player's main and sub honor side by side.</summary>
public sealed class HonorPlates : Component
{
    [Field] OskorImage _honorImage1 = null!;
    [Field] OskorImage _honorImage2 = null!;

    readonly LatestLoad _main = new(), _sub = new();

    public Task SetHonor(HonorModel? main, HonorModel? sub, CancellationToken cancellationToken) =>
        Task.WhenAll(Show(_honorImage1, _main, main, cancellationToken), Show(_honorImage2, _sub, sub, cancellationToken));

    /// <summary>Without an honor the picture is hidden.</summary>
    public static async Task Show(OskorImage image, LatestLoad load, HonorModel? honor, CancellationToken cancellationToken)
    {
        image.Object.SetActive(false);
        if (honor == null) load.Drop();
        else if (await load.Show(image, honor.GetLogoHonorPath(), sprite => image.Sprite = sprite, cancellationToken)) image.Object.SetActive(true);
    }
}
