using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.Engine.Drawing;
using Pelso.ServerData;

namespace Pelso.SystemManager;

/// <summary>The way to every asset: first those that come with the program, then the downloaded ones.</summary>
public sealed partial class ResourceManager : SystemManagerBase<ResourceManager>
{
    INowLoadingController? _nowLoadingController;
    IDownloadingController? _downloadingController;
    DownloadTroubles _troubles = null!;
    bool _isSetupDownloadServer;
    int _questions;

    /// <summary>The assets that come with the program are in use.</summary>
    public static bool IsBuiltIn => IsReady && CatalogController.CatalogType == CatalogType.BuiltIn;

    public static bool IsSetupDownloadServer => IsReady && Manager._isSetupDownloadServer;

    public async Task Initialize(INowLoadingController nowLoadingController, IDownloadingController downloadingController)
    {
        var token = CancellationTokenOnDeleteSystem;
        _nowLoadingController = nowLoadingController;
        _downloadingController = downloadingController;
        nowLoadingController.EnableController();
        downloadingController.EnableController();
        await UseBuiltIn(token);
        _troubles = new DownloadTroubles(token);
        SetReady(true);
    }

    /// <summary>Makes the content that comes with the program the one in use; also before there is a manager.</summary>
    public static async Task UseBuiltIn(CancellationToken cancellationToken)
    {
        Logger.instance.viewLogGroup = Logger.LogGroup.Error;
        ClassTypeReference.AddRecords(typeof(StringTableAsset).Assembly);
        PathGetter.SetFolders(PelsoFileSystemUtility.LocalPath, PelsoFileSystemUtility.SecretPath, PelsoFileSystemUtility.CachePath);
        OskorBundleSettingInfo.CreateSingletons();
        var result = await CatalogController.SetupCatalogBuiltIn(cancellationToken);
        if (result != CatalogReport.Result.Success)
            throw new FileNotFoundException($"the content that comes with the program cannot be read ({result})", PathGetter.PathBuiltIn);
        CatalogController.SetCatalogTypeBuiltIn();
    }

    /// <summary>Meets the content server; the player is asked when that does not succeed.</summary>
    public static async Task SetupDownloadServer(string s3ResourceURL)
    {
        var token = CancellationTokenOnDeleteSystem;
        OskorBundleSettingInfo.SetSettingInfo(new SettingInfo(s3ResourceURL));
        await Manager._troubles.SetupCatalog(token);
        // What an update has replaced lies here in its old form, until the new one is downloaded.
        SoundManager.DeleteOutputCriFiles(GetNotDownloadedCriFiles());
        await Frames.Next(token);
        SoundManager.DeleteInterruptedCriFiles();
        await Frames.Next(token);
        if (OptionSettingManager.OptionSettingData.IsAutoDeleteCache == 1) await DeleteCacheResources(token);
        Manager._isSetupDownloadServer = true;
    }

    /// <summary>From here on everything comes from the downloaded content.</summary>
    public static async Task SwitchToDownloadResource(CancellationToken cancellationToken)
    {
        await WhenReady(cancellationToken);
        Loader.UnloadAll();
        await Frames.Next(cancellationToken);
        // The loading screen and the questions about the network keep theirs, and are seldom seen.
        Pixels.ReleaseAll();
        Garbage.Collect();
        CatalogController.SetCatalogTypeStorage();
    }

    public static Task ShowNowLoading(CancellationToken cancellationToken) => Manager._nowLoadingController!.ShowNowLoading(cancellationToken);
    public static Task HideNowLoading(CancellationToken cancellationToken) => Manager._nowLoadingController!.HideNowLoading(cancellationToken);

    /// <summary>Shows the loading screen until the result is disposed, whatever happens in between.</summary>
    public static IDisposable HoldNowLoading()
    {
        var controller = Manager._nowLoadingController!;
        controller.ShowNowLoading(CancellationToken.None).Forget("loading screen");
        return Disposable.Create(() => controller.HideNowLoading(CancellationToken.None).Forget("loading screen"));
    }

    /// <summary>The loading screen and the download's bar lie over all dialogs; until the result is disposed, they make way.</summary>
    public static IDisposable SetCoversAside()
    {
        var manager = Manager;
        manager.CountQuestions(+1);
        return Disposable.Create(() =>
        {
            if (ReferenceEquals(Instance, manager)) manager.CountQuestions(-1);
        });
    }

    void CountQuestions(int change)
    {
        _questions += change;
        _nowLoadingController!.SetAside(_questions > 0);
        _downloadingController!.SetAside(_questions > 0);
    }

    protected override Task OnDeleteManager(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        Downloader.CancelAll();
        Loader.UnloadAll();
        return Task.CompletedTask;
    }
}
