/*
 * Shows a hero's owned costumes as cells and answers with the one tapped. BeforeDialogIn adds a
 * cell for each costume, marks the worn one and waits until the cells are shown. A tap stores the
 * costume's id and moves the mark, and Answer looks the model up by that id.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dearness;

/// <summary>Picks one of a hero's costumes, for the small figure or for the model. It only reports the choice.</summary>
public sealed class DearnessChangeCostumeDialog() : DialogBase<DearnessChangeCostumeFacilitator>(DialogSize.DialogL, DialogButtonType.Double,
    DearnessCommon.Dialogs + "Dialog_ChangeCostume.prefab")
{
    public override string TitleText => "衣装変更";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<DearnessChangeCostumeDialog, DialogResult>(args, token);

    public sealed record DialogArgs(long CharaId, bool IsSDCostume, long SelectedCostumeId) : IDialogArgs;
    public sealed record DialogResult(CostumeSDModel? CostumeSDModel, CostumeLive2DModel? CostumeLive2D) : IDialogResult;
}

public sealed class DearnessChangeCostumeFacilitator : DialogFacilitatorBase<DearnessChangeCostumeDialog.DialogArgs>
{
    /// <summary>
    /// Null until a cell is tapped. The mark on the worn costume does not set it, so OK without a
    /// tap answers with two nulls, just as Cancel does.
    /// </summary>
    long? _chosen;

    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Ok];

    /// <summary>
    /// Brings both kinds of costume into one shape, so that the cells need not know which kind they
    /// show.
    /// </summary>
    IEnumerable<(long Id, string Icon, string Name)> Owned => Args.IsSDCostume
        ? DomainModelManager.GetCostumeSDModelsByCharaId(Args.CharaId).FilterByHasCostume()
            .Select(static costume => (costume.ID, costume.GetCostumeDearnessIconPath(), costume.CostumeName))
        : DomainModelManager.GetCostumeLive2DModelsByCharaId(Args.CharaId).FilterByHasCosutume()
            .Select(static costume => (costume.ID, costume.GetCostumeDearnessIconPath(), costume.CostumeName));

    /// <summary>
    /// At most one half of the result is filled: the id is looked up among the kind it was listed
    /// from.
    /// </summary>
    protected override IDialogResult Answer(int button) => button == 0 || _chosen is not { } id ? new DearnessChangeCostumeDialog.DialogResult(null, null)
        : Args.IsSDCostume ? new(DomainModelManager.GetCostumeSDModel(id), null) : new(null, DomainModelManager.GetCostumeLive2DModel(id));

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        // The list must be made here once: Add creates a cell each time the query runs, and the
        // cells are walked again by the loop, by each tap and by the final Show.
        var cells = Owned.Select(costume => (Costume: costume, Cell: Roles.View<DearnessChangeCostumeViewMain>().Add())).ToList();
        foreach (var (costume, cell) in cells)
        {
            cell.SetMarked(costume.Id == Args.SelectedCostumeId);
            cell.Tapped = () =>
            {
                _chosen = costume.Id;
                cells.ForEach(other => other.Cell.SetMarked(other.Cell == cell));
                return Task.CompletedTask;
            };
        }
        await Task.WhenAll(cells.ConvertAll(static entry => entry.Cell.Show(entry.Costume.Icon, entry.Costume.Name)));
    }
}

public sealed class DearnessChangeCostumeViewMain : ViewBase
{
    [Field] Transform _content = null!;
    [Field] Template _baseItem = null!;

    public HeroCell Add() => _baseItem.Create(_content).GetComponent<HeroCell>()!;
}
