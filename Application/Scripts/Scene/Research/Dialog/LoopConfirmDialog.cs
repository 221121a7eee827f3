/*
 * Asks for confirmation of repeat mode and returns the choice with the state of its box. The
 * facilitator keeps the presenter it creates, and the shared check box presenter fills the box and
 * builds the result.
 */
namespace Pelso.Scene.Research;

/// <summary>Asks before repeat mode is switched on; the box starts auto mode with it.</summary>
public sealed class LoopConfirmDialog() : CheckBoxDialog<LoopConfirmDialogFacilitator>("LoopConfirm")
{
    public override string TitleText => StringCategory.UIResearch.Text("Dialog_LoopConfirm");

    public static Task<CheckBoxResult> Open(DialogArgs args, CancellationToken token) => Open<LoopConfirmDialog, CheckBoxResult>(args, token);

    public sealed class DialogArgs : IDialogArgs
    {
        /// <summary>
        /// State of the box when the dialog opens; the player's change comes back only in the
        /// result.
        /// </summary>
        public bool IsCheck { get; init; }
    }
}

public sealed class LoopConfirmDialogFacilitator : DialogFacilitatorBase<LoopConfirmDialog.DialogArgs>
{
    LoopConfirmDialogPresenter _presenter = null!;

    /// <summary>
    /// The order carries meaning: GetResult reads index 0, Cancel, as a refusal and index 1, Ok, as
    /// consent.
    /// </summary>
    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Ok];
    protected override PresenterBase CreatePresenter() => _presenter = new(Roles, Args);
    protected override IDialogResult Answer(int button) => _presenter.GetResult(button);
}

public sealed class LoopConfirmDialogPresenter(Roles roles, LoopConfirmDialog.DialogArgs args)
    : CheckBoxDialogPresenter(roles, roles.View<LoopConfirmDialogView>(), args.IsCheck);

public sealed class LoopConfirmDialogView : CheckBoxDialogView;
