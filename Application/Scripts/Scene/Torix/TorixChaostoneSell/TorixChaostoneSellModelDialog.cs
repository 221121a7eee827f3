/*
 * Adds the sale's confirmation to the details dialog that the stone screens share.
 */
namespace Pelso.Scene.Torix.TorixChaostoneSell;

public sealed class TorixChaostoneSellModelDialog : TorixChaostoneModelDialogBase
{
    public Task<ChaostoneSellDialog.DialogResult> OpenChaostoneSellDialog(List<ChaostoneModel> stones, CancellationToken token) =>
        ChaostoneSellDialog.Open(new(stones), token);
}
