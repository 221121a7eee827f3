/*
 * Queues what is to be announced and shows it in dialogs one at a time. RegisterNotification fills
 * the queue and starts Show, whose single loop serves all callers until the queue is empty.
 * Revoking acts on what is offered, pausing on what is already queued.
 */
namespace Pelso.SystemManager;

/// <summary>Shows what the player has just gained, one banner after another.</summary>
public sealed partial class NotificationManager : SystemManagerBase<NotificationManager>
{
    readonly Queue<INotificationInfo> _notificationQueue = new();
    /// <summary>
    /// The pause is on from the start, so banners gather in the queue until SetPause(false) is
    /// called.
    /// </summary>
    bool _isNotifying, _isRevoke, _isPause = true;

    public async Task Initialize()
    {
        var token = CancellationTokenOnDeleteSystem;
        await DialogManager.WhenReady(token);
        await DomainModelManager.WhenReady(token);
        // Until the main tutorial is over, offers are dropped rather than kept for later.
        _isRevoke = !DomainModelManager.GetUserStatusModel().IsMainTutorialEnd;
        SetReady(true);
    }

    public static bool IsNotifying => IsReady && Manager._isNotifying;

    /// <summary>While revoked, whatever is offered is dropped.</summary>
    public static void SetRevoke(bool isRevoke) => Manager._isRevoke = isRevoke;

    public static bool IsPause => Manager._isPause;

    /// <summary>While paused, the next banners wait.</summary>
    public static void SetPause(bool isPause) => Manager._isPause = isPause;

    public static void RegisterNotification(INotificationInfo notificationInfo) => RegisterNotification([notificationInfo]);

    public static void RegisterNotification(INotificationInfo[] notificationInfos)
    {
        var manager = Manager;
        if (manager._isRevoke) return;
        foreach (var info in notificationInfos) manager._notificationQueue.Enqueue(info);
        manager.Show(CancellationTokenOnDeleteSystem).Forget("notification");
    }

    async Task Show(CancellationToken cancellationToken)
    {
        // A loop that is already running tests the count again after each dialog, so it also shows
        // what was added meanwhile.
        if (_isNotifying) return;
        _isNotifying = true;
        try
        {
            while (_notificationQueue.Count > 0)
            {
                // Tested before each banner; one that is already open is not closed by a pause.
                await Frames.While(() => _isPause, cancellationToken);
                await DialogManager.OpenNotificationDialog(_notificationQueue.Dequeue(), cancellationToken);
            }
        }
        finally
        {
            // Reset after a failure too. What is left in the queue then waits for the next
            // registration to start the loop again.
            _isNotifying = false;
        }
    }
}
