/*
 * Lets the player edit the auto mode settings and stores them on closing. The presenter fills the
 * view from the arguments on Start, and the facilitator calls back through the presenter when the
 * dialog is answered. Until then changes live only in the view's controls.
 */
namespace Pelso.Scene.Research.Dialog.SettingAuto;

/// <summary>Which colours auto mode trains, below which chance it rests, and who answers in episodes. Closing applies what is shown.</summary>
public sealed class SettingAutoDialog() : DialogBase<SettingAutoDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    ResearchDefinition.DialogPath("AutoPlay"))
{
    public override string TitleText => StringCategory.UIResearch.Text("Dialog_AutoSetting");

    public static Task Open(DialogArgs args, CancellationToken token) => Open<SettingAutoDialog, IDialogResult>(args, token);

    /// <summary>
    /// SettingAuto is both source and target: the dialog reads it on opening and writes the choices
    /// back into it. CardModel only supplies the two colours to show.
    /// </summary>
    public sealed record DialogArgs(ResearchAutoSkipData.SettingAuto SettingAuto, CardModel CardModel) : IDialogArgs;
}

public sealed class SettingAutoDialogFacilitator : DialogFacilitatorBase<SettingAutoDialog.DialogArgs>
{
    SettingAutoDialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => [BotButton.Close];
    protected override PresenterBase CreatePresenter() => _presenter = new(Roles, Args);

    protected override IDialogResult Answer(int button)
    {
        // Saves before the base builds its answer, so the settings are already updated when the
        // caller's wait ends.
        _presenter.SetAutoData();
        return base.Answer(button);
    }
}

public sealed class SettingAutoDialogPresenter(Roles roles, SettingAutoDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly SettingAutoDialogView _view = roles.View<SettingAutoDialogView>();

    public override Task Start(CancellationToken cancellationToken)
    {
        _view.Initialize(args.SettingAuto, args.CardModel);
        return Task.CompletedTask;
    }

    public void SetAutoData() => _view.SetAutoData();
}
