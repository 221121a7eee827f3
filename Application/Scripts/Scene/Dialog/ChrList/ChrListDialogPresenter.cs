/*
 * Joins the hero list's model control and view, and turns the final choice into a task that the
 * dialog can await. Buttons and swipes go to the model control, pages come back to the view.
 */
namespace Pelso.Scene.Dialog.ChrList;

public class ChrListDialogPresenter(Roles roles) : PresenterBase(roles)
{
    readonly ChrListDialogView _view = roles.View<ChrListDialogView>();
    readonly TaskCompletionSource<CharaModel> _dialogResult = new();

    protected ChrListDialogModelControl ModelControl { get; } = roles.Model<ChrListDialogModelControl>();

    public override Task Start(CancellationToken cancellationToken)
    {
        // Comes first, because showing a page needs the renderer made here.
        _view.Initialize();
        _view.SetActionButtonClick(ModelControl.ViewButtonClickAction);
        _view.SetSliderAction(ModelControl.SliderAction);
        (ModelControl.ActionSetCharacterData, ModelControl.ActionDialogEnd) = (_view.SetCharacterData, DialogEnd);
        ModelControl.ShowFirstPage();
        return Task.CompletedTask;
    }

    /// <summary>Runs beside the wait for a choice.</summary>
    public virtual Task TaskUpdate() => Task.CompletedTask;

    public Task<CharaModel> TaskDialogWait() => _dialogResult.Task;

    /// <summary>
    /// Only the first hero counts; TrySetResult ignores later calls instead of throwing.
    /// </summary>
    protected void DialogEnd(CharaModel hero) => _dialogResult.TrySetResult(hero);
}
