/*
 * Runs the chains of API calls that start the game or register a player, and keeps what the basic
 * answer says about the player's state. Both chains hand that answer to Keep, which overwrites the
 * three flags behind the static properties and, if nothing blocks the start, releases those who
 * wait in WhenPlayerIsServed. The remaining calls of a chain are sent one after another, and only
 * after a complete basic answer.
 */
using Pelso.SystemManager.HttpRequest.Card;
using Pelso.SystemManager.HttpRequest.Info;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.SystemManager;

public sealed partial class HttpRequestManager
{
    /// <summary>
    /// Nothing resets it: once completed, later waits end at once, even if a newer basic answer is
    /// incomplete.
    /// </summary>
    readonly TaskCompletionSource _served = new();
    bool _isNeetInitialRequests, _isNeedCreateUser, _isUpdateTermsOfService;

    /// <summary>The title must deal with the server's state and make the start-up requests again.</summary>
    public static bool IsNeetInitialRequests => IsReady && Manager._isNeetInitialRequests;
    public static bool IsNeedCreateUser => IsReady && Manager._isNeedCreateUser;
    public static bool IsUpdateTermsOfService => IsReady && Manager._isUpdateTermsOfService;

    public static async Task<APIInfoBasic.Result> SendInitialRequests(CancellationToken cancellationToken)
    {
        var config = await APIInfoConfig.Request(cancellationToken);
        // Needs the address from the config answer, then runs alongside the API calls until it is
        // awaited at the end.
        var download = ResourceManager.SetupDownloadServer(config.URLS3Resource);
        var basic = await APIInfoBasic.Request(cancellationToken);
        if (basic.IsComplete)
        {
            await APIInfoLow.Request(cancellationToken);
            await APIInfoEvent.Request(cancellationToken);
            if (ServerDataManager.ExistsUTmpCard()) await APICardSynthesisSimple.Request(cancellationToken);
        }
        // Waiters may be released here while the download server is still being set up.
        Manager.Keep(basic);
        await download;
        return basic;
    }

    /// <summary>False when the server refuses the names.</summary>
    public static async Task<bool> SendUserRegisterRequests(string userName, string playerName, int firstPersonType, CancellationToken cancellationToken)
    {
        var registered = await APIUserRegister.Request(userName, playerName, firstPersonType, cancellationToken);
        // Returns before Keep, so a refusal leaves the flags as they were.
        if (!registered.IsSucceeded) return false;
        var basic = await APIInfoBasic.Request(cancellationToken);
        if (basic.IsComplete)
        {
            await APIInfoLow.Request(cancellationToken);
            await APIInfoEvent.Request(cancellationToken);
        }
        Manager.Keep(basic);
        // Speaks of the registration only; the basic answer may still be incomplete, which the
        // flags then show.
        return true;
    }

    /// <summary>Completes when a chain has brought the player and all tables.</summary>
    internal static Task WhenPlayerIsServed(CancellationToken cancellationToken) => Manager._served.Task.WaitAsync(cancellationToken);

    void Keep(APIInfoBasic.Result basic)
    {
        (_isNeetInitialRequests, _isNeedCreateUser, _isUpdateTermsOfService) =
            (basic.IsNeetInitialRequests, basic.IsNeedCreateUser, basic.IsUpdateTermsOfService);
        // Both chains can get here with a complete answer, and SetResult would throw the second
        // time.
        if (basic.IsComplete) _served.TrySetResult();
    }
}
