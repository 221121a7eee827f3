/*
 * Runs the tabbed dialog around the model that a variant passes in. Download hands the caller's
 * arguments to the model, CreatePresenter connects it to the screen, and DialogMain handles the
 * buttons until the dialog can close.
 */
namespace Pelso.Scene.Dialog.SortFilterWithTab;

public abstract class SortFilterWithTabDialogFacilitator(SortFilterWithTabDialogModel model) : DialogFacilitatorBase<SortFilterWithTabDialog.DialogArgs>
{
    ResearchRequestListSortFilterDialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Pink(StringCategory.UICommonDialog.Text("Change"))];

    public override Task Download(CancellationToken cancellationToken)
    {
        // Has to come before the presenter's Prepare, which reads the first tab and the saved
        // choice from these arguments.
        model.Prepare(Args.SortFilterWithTabDialogArgs);
        AddModels(model, model.ResourceHandler);
        return base.Download(cancellationToken);
    }

    protected override PresenterBase CreatePresenter() => _presenter = new(Roles, model, CurrentFrame.TopButtonSet!);

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // Button 0 is Cancel and ends the loop without running the caller's counting function, so
        // nothing is adopted.
        while (await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken) != 0)
        {
            // A choice that leaves no entry only brings up a message; the loop then waits again
            // with the choice intact, so the player can loosen it.
            if (model.IsCheckFilterCondition()) return Result(false);
            await NormalDialog.Tell(14, Args.ConditionErrorTextNum, BotButton.Close, cancellationToken);
        }
        return Result(true);
    }

    SortFilterWithTabDialog.DialogResult Result(bool isCancel) => new(isCancel, _presenter.CurrnetActiveType);
}
