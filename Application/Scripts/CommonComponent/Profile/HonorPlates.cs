namespace Pelso.CommonComponent;

/// <summary>A player's main and sub honor side by side.</summary>
public sealed class HonorPlates : Component
{
    [Field] OskorImage _honorImage1 = null!;
    [Field] OskorImage _honorImage2 = null!;

    readonly LatestLoad _main = new(), _sub = new();

    public Task SetHonor(HonorModel? main, HonorModel? sub, CancellationToken cancellationToken) =>
        Task.WhenAll(Show(_honorImage1, _main, main, cancellationToken), Show(_honorImage2, _sub, sub, cancellationToken));

    /// <summary>For a list that has loaded its pictures beforehand.</summary>
    public static void Show(Image image, Sprite? plate)
    {
        image.Sprite = plate;
        image.Object.SetActive(plate != null);
    }

    /// <summary>Without an honor the picture is hidden.</summary>
    public static async Task Show(OskorImage image, LatestLoad load, HonorModel? honor, CancellationToken cancellationToken)
    {
        Show(image, null);
        if (honor == null) load.Drop();
        else await load.Show(image, honor.GetLogoHonorPath(), plate => Show(image, plate), cancellationToken);
    }
}
