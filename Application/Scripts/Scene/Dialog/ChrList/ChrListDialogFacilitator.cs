/*
 * Runs the hero list from model to result. Figure loading starts before the dialog comes in but is
 * handed back only in AfterDialogIn, so it does not hold up the opening. The choice comes from the
 * presenter's task.
 */
using Pelso.Scene.Dearness;

namespace Pelso.Scene.Dialog.ChrList;

public sealed class ChrListDialogFacilitator : DialogFacilitatorBase<ChrListDialog.DialogArgs>
{
    ChrListDialogPresenter _presenter = null!;
    Task _figures = Task.CompletedTask;

    protected override BotButton[] Buttons => [BotButton.Close];

    public override Task Download(CancellationToken cancellationToken)
    {
        AddModels(new ChrListDialogModelControl(Args));
        return base.Download(cancellationToken);
    }

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        // Kept instead of awaited; AfterDialogIn returns the same task, so a failed load surfaces
        // there.
        _figures = Roles.Model<ChrListDialogModelControl>().LoadFigures(cancellationToken);
    }

    public override Task AfterDialogIn(CancellationToken cancellationToken) => _figures;

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // Must run beside the wait below, because in the tutorial this task makes the choice that
        // the wait is for.
        _presenter.TaskUpdate().Forget("hero list");
        return new ChrListDialog.DialogResult(await CurrentFrame.ChoiceOrClose(_presenter.TaskDialogWait(), cancellationToken));
    }

    /// <summary>
    /// The guide appears only while the StoryBattle tutorial has not ended.
    /// </summary>
    protected override PresenterBase CreatePresenter() =>
        _presenter = Args.IsTutorial && !DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.StoryBattle)
            ? new ChrListDialogPresenterTutorial(Roles)
            : new ChrListDialogPresenter(Roles);
}
