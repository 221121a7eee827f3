using Pelso.Scene.Dialog.ChaostoneDetail;

namespace Pelso.Scene.Torix;

public abstract class TorixChaostoneModelDialogBase : ModelBase
{
    public Task OpenChaostoneDetailDialog(ChaostoneModel stone, CancellationToken token) => ChaostoneDetailDialog.Open(stone, token);
}
