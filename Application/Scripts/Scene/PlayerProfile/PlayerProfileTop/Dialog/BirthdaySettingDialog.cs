/*
 * Asks for the birthday and hands the typed text back to the caller. Each change in the input
 * field goes to the birthday model, whose IsChanged lets FormFacilitatorBase enable the confirm
 * button. A tap on either button ends the dialog, and Answer builds the result from the model.
 */
namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>Takes four digits, the month and the day. It sends nothing.</summary>
public sealed class BirthdaySettingDialog() : DialogBase<BirthdaySettingDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Scene/Profile/Prefab/PrefabParts/Dialog/Dialog_BirthdaySetting.prefab")
{
    public override string TitleText => StringCategory.UIPlayerProfile.Text("DialogTitle_BirthdaySetting");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) =>
        Open<BirthdaySettingDialog, DialogResult>(new DialogArgs(), cancellationToken);

    /// <summary>
    /// Empty, but the base class needs a type of arguments.
    /// </summary>
    public sealed record DialogArgs : IDialogArgs;
    /// <summary>
    /// Birthday is filled in after a cancel too, so read IsCancel first.
    /// </summary>
    public sealed record DialogResult(string Birthday, bool IsCancel) : IDialogResult;
}

public sealed class BirthdaySettingDialogFacilitator()
    : FormFacilitatorBase<BirthdaySettingDialog.DialogArgs, PlayerProfileModelBirthdayData>("Btn_Confirmation")
{
    protected override PlayerProfileModelBirthdayData CreateForm() => new();
    protected override PresenterBase CreatePresenter() => new BirthdaySettingDialogPresenterMain(Roles);
    /// <summary>
    /// Button 0 is the cancel button that FormFacilitatorBase puts first.
    /// </summary>
    protected override IDialogResult Answer(int button) => new BirthdaySettingDialog.DialogResult(Form.Birthday, button == 0);
}

public sealed class BirthdaySettingDialogPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly PlayerProfileModelBirthdayData _modelBirthdayData = roles.Model<PlayerProfileModelBirthdayData>();
    readonly BirthdaySettingDialogViewMain _mainView = roles.View<BirthdaySettingDialogViewMain>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        // Without this link the model would never learn of the typing, and the confirm button
        // could not follow it.
        Watch(_mainView.OnCommentChange, _modelBirthdayData.SetBirthday);
        return Task.CompletedTask;
    }
}

public sealed class BirthdaySettingDialogViewMain : ViewBase
{
    [Field] InputField _textBirthday = null!;

    public Observable<string> OnCommentChange => _textBirthday.OnTyped();
}
