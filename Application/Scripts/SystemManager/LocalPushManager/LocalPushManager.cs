/*
 * Gives static access to one reminder controller and drives it. Initialize waits for the save
 * store, from which the controller loads its switch, then registers ShowDue for the Update phase
 * of the frames and reports ready. The static methods only pass their call on to the controller.
 */
namespace Pelso.SystemManager;

/// <summary>Reminders that the desktop shows at their time.</summary>
public sealed class LocalPushManager : SystemManagerBase<LocalPushManager>
{
    readonly ILocalPushController _controller = new LocalPushControllerDesktop();

    public static bool IsEnableRpRequest => Manager._controller.IsEnableRpRequest;

    public async Task Initialize()
    {
        await LocalSaveManager.WhenReady(CancellationTokenOnDeleteSystem);
        _controller.Initialize();
        // Requests only plan; it is this check in the frames that brings a due reminder to the
        // screen.
        Frames.Each(FramePhase.Update, LocalPushControllerDesktop.ShowDue, CancellationTokenOnDeleteSystem);
        SetReady(true);
    }

    public static Task RequestAuthorization(CancellationToken cancellationToken) => Manager._controller.RequestAuthorization(cancellationToken);
    public static void RequestLoginPush(DateTimeOffset currentDate) => Manager._controller.RequestLoginPush(currentDate);
    public static void RequestLogoutPush(DateTimeOffset loginDate) => Manager._controller.RequestLogoutPush(loginDate);
    public static void RequestRpMaxPush() => Manager._controller.RequestRpMaxPush();
    public static void ToggleRpMaxPush() => Manager._controller.ToggleRpMaxPush();
}
