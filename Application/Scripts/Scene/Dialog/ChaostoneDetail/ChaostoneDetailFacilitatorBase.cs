/*
 * Registers the models of the detail dialog and, in BeforeDialogIn, moves the stone or ranking
 * entry from the arguments into the info model. This precedes the base call, so the base step
 * already finds the model filled.
 */
namespace Pelso.Scene.Dialog.ChaostoneDetail;

public abstract class ChaostoneDetailFacilitatorBase : BodyButtonFacilitatorBase<ChaostoneDetailDialog.DialogArgs>
{
    readonly ChaostoneDetailDialogModelChaostoneInfo _modelChaostoneInfo = new();

    protected ChaostoneDetailFacilitatorBase() => AddModels(new ChaostoneDetailDialogModelPrefab(), _modelChaostoneInfo);

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        if (Args.ChaostoneModel is { } stone) _modelChaostoneInfo.SetChaostoneModel(stone);
        else _modelChaostoneInfo.SetChaostoneRankingModel(Args.ChaostoneRankingModel!);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }
}
