using Api.App.Classes.Info;

namespace Pelso.SystemManager;

/// <summary>What the server has sent, as rows: its own tables, the player's, and the presentation tables beside them.</summary>
public sealed partial class ServerDataManager : SystemManagerBase<ServerDataManager>
{
    const string DirectionFolder = "Application/Resource/ServerData/";

    readonly MasterDataHolder _masterDataHolder = new();
    readonly UserDataHolder _userDataHolder = new();
    DirectionDataHolder? _directionDataHolder;
    ConfigResponse _config = new();
    string _errorReason = "";

    /// <summary>Completes when the presentation tables are there, or fails with what kept them away.</summary>
    readonly TaskCompletionSource _whenDirectionData = new();

    public static bool IsReadyDirectionData => IsReady && Manager._directionDataHolder != null;

    /// <summary>Ready at once; the presentation tables follow when the content server is known.</summary>
    public async Task Initialize()
    {
        var token = CancellationTokenOnDeleteSystem;
        SetReady(true);
        try
        {
            await Frames.Until(static () => ResourceManager.IsSetupDownloadServer, token);
            await ResourceManager.DownloadDirectory(DirectionFolder, false, false, token);
            _directionDataHolder = await DirectionDataHolder.CreateDirectionDataHolder(token);
            _whenDirectionData.SetResult();
        }
        catch (Exception fault)
        {
            _whenDirectionData.TrySetException(fault);
            throw;
        }
    }

    internal static Task WhenDirectionData(CancellationToken cancellationToken) => Manager._whenDirectionData.Task.WaitAsync(cancellationToken);

    /// <summary>A master, user or presentation table as it is now; null as long as nobody has delivered it.</summary>
    internal static IReadOnlyList<TRow>? GetTable<TRow>() where TRow : class => typeof(TRow).Name[0] switch
    {
        'M' => MasterDataHolder.GetTable<TRow>(),
        'U' => UserDataHolder.GetTable<TRow>(),
        _ => Manager._directionDataHolder?.GetTable<TRow>(),
    };

    internal static void SetResponse(ConfigResponse config) => Manager._config = config;
    internal static void SetResponse(BasicMaster basicMaster) => MasterDataHolder.Set(basicMaster);
    internal static void SetResponse(LowMaster lowMaster) => MasterDataHolder.Set(lowMaster);
    internal static void SetResponse(EventMaster eventMaster) => MasterDataHolder.Set(eventMaster);
    internal static void SetResponse(BasicUser basicUser) => UserDataHolder.Set(basicUser);

    internal static void SetResponse(UpdateInfo updateInfo)
    {
        if (updateInfo.RewardUpdate is { } rewards) UserDataHolder.Apply(rewards);
        if (updateInfo.MissionUpdate is { } missions) UserDataHolder.Apply(missions);
    }

    /// <summary>What the server said of its last refusal.</summary>
    public static void SetErrorReason(string? errorReason) => Manager._errorReason = errorReason ?? "";
    public static string GetErrorReason() => Manager._errorReason;

    /// <summary>Cards that a synthesis has yet to turn into something.</summary>
    public static bool ExistsUTmpCard() => UserDataHolder.UTmpCardList.Rows is { Count: > 0 };

    static MasterDataHolder MasterDataHolder => Manager._masterDataHolder;
    static UserDataHolder UserDataHolder => Manager._userDataHolder;
}
