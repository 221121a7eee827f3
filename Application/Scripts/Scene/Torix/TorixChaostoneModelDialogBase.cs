/*
 * Opens a stone's details and, once they close, compares the marks in the result with those on the
 * stone. The favourite and the lock have a request each, which goes out just when that mark
 * differs.
 */
using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.SystemManager.HttpRequest.Chaostone;

namespace Pelso.Scene.Torix;

public abstract class TorixChaostoneModelDialogBase : ModelBase
{
    /// <summary>Opens a stone's details, and sends the marks that the player has changed there.</summary>
    public async Task OpenChaostoneDetailDialog(ChaostoneModel stone, CancellationToken token) =>
        await StatusChangeReqest(stone, await ChaostoneDetailDialog.Open(stone, token), token);

    static async Task StatusChangeReqest(ChaostoneModel stone, ChaostoneDetailDialog.DialogResult result, CancellationToken token)
    {
        if (result.IsFav != stone.IsFavorite) await APIChaostoneFavorite.Request(stone, result.IsFav, token);
        // Waits for the favourite request, and is not reached if that one throws.
        if (result.IsLock != stone.IsLock) await APIChaostoneLock.Request(stone, result.IsLock, token);
    }
}
