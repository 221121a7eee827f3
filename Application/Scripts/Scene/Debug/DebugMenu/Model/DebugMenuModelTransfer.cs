/*
 * Sends a debug transfer request for a typed id, then reboots the application.
 */
using Pelso.SystemManager.HttpRequest.Transfer;

namespace Pelso.Scene.Debug.DebugMenu;

public sealed class DebugMenuModelTransfer : ModelBase
{
    public async Task ExecuteTransfer(string openId, CancellationToken cancellationToken)
    {
        // Text that does not parse as a long ends here, with neither request nor reboot.
        if (!long.TryParse(openId, out var id)) return;
        // Taps are held for the request alone and released before the reboot.
        using (ScreenTapManager.HoldTap()) await APITransferDebugExecute.Request(id, cancellationToken);
        await BootManager.RebootApplication();
    }
}
