/*
 * Shows the setting dialog and returns whether the run was given up. The facilitator creates one
 * model and shares it with the presenter, which hands the model's ButtonAction to the view and so
 * to its buttons. DialogMain then waits for the Close button or for the model's Retirement task,
 * whichever comes first.
 */
namespace Pelso.Scene.Research;

/// <summary>Leads to the settings of auto and skip, the options and the deck, and lets the player give the run up.</summary>
public sealed class ResearchSettingDialog() : DialogBase<ResearchSettingDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Single,
    ResearchDefinition.DialogPath("Setting"))
{
    public override string TitleText => StringCategory.UIResearch.Text("Dialog_Setting");

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<ResearchSettingDialog, DialogResult>(args, token);

    public sealed record DialogArgs(ResearchAutoSkipData ResearchAutoSkipData, ResearchProgressUserData ResearchProgressUserData) : IDialogArgs
    {
        /// <summary>
        /// Handed to the deck check dialog by the model; -1 unless the caller sets it.
        /// </summary>
        public long ClassEventId { get; set; } = -1;
    }

    public sealed record DialogResult(bool IsRetirement) : IDialogResult;
}

public sealed class ResearchSettingDialogFacilitator : DialogFacilitatorBase<ResearchSettingDialog.DialogArgs>
{
    ResearchSettingDialogModel _model = null!;

    protected override BotButton[] Buttons => [BotButton.Close];
    /// <summary>
    /// The model is stored while the presenter is built, so both use the same one. DialogMain reads
    /// the field and therefore needs this to have run.
    /// </summary>
    protected override PresenterBase CreatePresenter() => new ResearchSettingDialogPresenter(Roles, _model = new(Args, Roles.Token));

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // The second await matters for failures: it throws the exception of the task that ended
        // first, which WhenAny alone would not.
        await await Task.WhenAny(base.DialogMain(cancellationToken), _model.Retirement);
        // The answer comes from the state of Retirement and not from the pressed button: after a
        // plain Close the task is still open, which gives false.
        return new ResearchSettingDialog.DialogResult(_model.Retirement.IsCompleted);
    }
}

public sealed class ResearchSettingDialogPresenter(Roles roles, ResearchSettingDialogModel model) : PresenterBase(roles)
{
    readonly ResearchSettingDialogView _view = roles.View<ResearchSettingDialogView>();

    public override Task Start(CancellationToken cancellationToken)
    {
        _view.SetButtonAction(model.ButtonAction);
        return Task.CompletedTask;
    }
}

public sealed class ResearchSettingDialogView : ViewBase
{
    [Field] ResearchSettingDialogButton[] _buttons = null!;

    public void SetButtonAction(Func<ResearchSettingDialogDefines.ButtonActionType, Task> action)
    {
        // The buttons share one function and supply their own action type when pressed, so the
        // view need not tell them apart.
        foreach (var button in _buttons) button.SetButtonAction(action);
    }
}
