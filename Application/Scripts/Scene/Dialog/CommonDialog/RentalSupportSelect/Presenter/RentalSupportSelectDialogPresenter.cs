/*
 * Turns taps in the loan list into the one result that Chosen hands over. Prepare runs the model's
 * own preparation; Start then wires the own-cards button, the panels and the sort buttons, and
 * each panel is filled from the model's Shown by its index.
 */
using Pelso.Scene.Dialog.CardDetail;
using static Pelso.Scene.Dialog.RentalSupportSelect.RentalSupportSelectDialogDefines;

namespace Pelso.Scene.Dialog.RentalSupportSelect;

public sealed class RentalSupportSelectDialogPresenter(Roles roles) : PresenterBase(roles)
{
    readonly RentalSupportSelectDialogModel _model = roles.Model<RentalSupportSelectDialogModel>();
    readonly RentalSupportSelectDialogView _view = roles.View<RentalSupportSelectDialogView>();
    readonly TaskCompletionSource<IDialogResult> _chosen = new();

    /// <summary>Done when a loan, or the way to the own cards, has been chosen.</summary>
    public Task<IDialogResult> Chosen => _chosen.Task;

    public override Task Prepare(CancellationToken cancellationToken) => _model.TaskPrepare(cancellationToken);

    public override Task Start(CancellationToken cancellationToken)
    {
        Bind(_view.OnClickCardSelect, () => Close(new(DialogCloseType.SelfCardSelect)));
        _view.CreatePanel(panel =>
        {
            Bind(panel.OnClick, () => Close(new(DialogCloseType.RentalSelect, panel.Lent)));
            Bind(panel.OnLongTap, () => FriendCardDetailDialog.Open(new() { CardModel = panel.Lent }, Token));
        }, (panel, index) => panel.Set(_model.Shown[index]));
        // The count is read from Shown at each call, so that the indexes the list asks for match
        // the entries.
        _view.SortButtons.Connect(_model, () => _view.SetPanelData(_model.Shown.Count), Token);
        return Task.CompletedTask;
    }

    /// <summary>
    /// The first choice wins: TrySetResult ignores a second tap instead of throwing.
    /// </summary>
    void Close(RentalSupportSelectDialog.DialogResult result) => _chosen.TrySetResult(result);
}
