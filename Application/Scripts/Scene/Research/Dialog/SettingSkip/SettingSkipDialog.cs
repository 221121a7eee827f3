/*
 * Edits one set of skip settings in a dialog: the SettingSkip held in DialogArgs is both the
 * source of what is shown and the target of what is stored. The facilitator builds the presenter
 * from its Roles and Args, the presenter fills the view at Start, and an answer makes the view
 * write its controls back. The dialog result carries no settings.
 */
namespace Pelso.Scene.Research.Dialog.SettingSkip;

/// <summary>Which episodes skip mode passes over, and which reward it takes from them. Closing applies what is shown.</summary>
public sealed class SettingSkipDialog() : DialogBase<SettingSkipDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    ResearchDefinition.DialogPath("SkipSetting"))
{
    public override string TitleText => StringCategory.UIResearch.Text("Dialog_SkipSetting");

    public static Task Open(DialogArgs args, CancellationToken token) => Open<SettingSkipDialog, IDialogResult>(args, token);

    public sealed record DialogArgs(ResearchAutoSkipData.SettingSkip SettingSkip) : IDialogArgs;
}

public sealed class SettingSkipDialogFacilitator : DialogFacilitatorBase<SettingSkipDialog.DialogArgs>
{
    SettingSkipDialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => [BotButton.Close];
    protected override PresenterBase CreatePresenter() => _presenter = new(Roles, Args);

    protected override IDialogResult Answer(int button)
    {
        // Runs before the base answer, so the settings are already written when the result is
        // made. CreatePresenter must have set _presenter by then.
        _presenter.SetSkipData();
        return base.Answer(button);
    }
}

public sealed class SettingSkipDialogPresenter(Roles roles, SettingSkipDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly SettingSkipDialogView _view = roles.View<SettingSkipDialogView>();

    public override Task Start(CancellationToken cancellationToken)
    {
        _view.Initialize(args.SettingSkip);
        return Task.CompletedTask;
    }

    public void SetSkipData() => _view.SetSkipData(args.SettingSkip);
}
