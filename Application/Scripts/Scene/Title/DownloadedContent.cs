namespace Pelso.Scene.Title;

/// <summary>The way from the content that comes with the program into the downloaded one.</summary>
static class DownloadedContent
{
    /// <summary>Sounds are played from plain files beside the packed content.</summary>
    public static async Task WriteSounds(CancellationToken cancellationToken)
    {
        using var loading = ResourceManager.HoldNowLoading();
        await ResourceManager.OutputDownloadedCriFiles(cancellationToken);
    }

    public static async Task SwitchTo(CancellationToken cancellationToken)
    {
        using var loading = ResourceManager.HoldNowLoading();
        await BootManager.SwitchToDownloadResource(cancellationToken);
        if (!SoundManager.IsStorageLoad()) SoundManager.SetStorageLoad();
        if (!MovieManager.IsStorageLoad()) MovieManager.SetStorageLoad();
    }

    /// <summary>For a player whose game is about to begin in full: banners are shown from now on.</summary>
    public static async Task Begin(CancellationToken cancellationToken)
    {
        ResourceManager.StartBasicPreload();
        await NotificationManager.WhenReady(cancellationToken);
        NotificationManager.SetPause(false);
    }
}
