/*
 * Shows the birthday that was typed and asks whether it is right. The text travels in DialogArgs,
 * the facilitator puts it into a birthday model of its own, and the presenter writes month and day
 * into the caption. The result tells only whether the player wants to enter it again; storing the
 * date is left to the caller.
 */
namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

public sealed class BirthdaySettingConfirmDialog() : DialogBase<BirthdaySettingConfirmDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Scene/Profile/Prefab/PrefabParts/Dialog/Dialog_BirthdaySettingConfirm.prefab")
{
    public override string TitleText => StringCategory.UIPlayerProfile.Text("DialogTitle_BirthdaySetting");

    public static Task<DialogResult> Open(string birthday, CancellationToken cancellationToken) =>
        Open<BirthdaySettingConfirmDialog, DialogResult>(new DialogArgs(birthday), cancellationToken);

    public sealed record DialogArgs(string Birthday) : IDialogArgs;

    /// <param name="IsCancel">the player wants to enter it again</param>
    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class BirthdaySettingConfirmDialogFacilitator : DialogFacilitatorBase<BirthdaySettingConfirmDialog.DialogArgs>
{
    /// <summary>
    /// The order counts: Answer takes button 0, the grey one, as the wish to enter the date again,
    /// so swapping the two would turn the result round.
    /// </summary>
    protected override BotButton[] Buttons =>
        [BotButton.Gray(StringCategory.UIPlayerProfile.Text("Btn_ReEnter")), BotButton.Pink(StringCategory.UIPlayerProfile.Text("Btn_Confirmation"))];

    protected override IDialogResult Answer(int button) => new BirthdaySettingConfirmDialog.DialogResult(button == 0);

    protected override PresenterBase CreatePresenter()
    {
        // A new model, not the one of the entry dialog. It is filled before the presenter exists,
        // so Prepare finds month and day ready.
        var birthdayData = new PlayerProfileModelBirthdayData();
        birthdayData.SetBirthday(Args.Birthday);
        AddModels(birthdayData);
        return new BirthdaySettingConfirmDialogPresenterMain(Roles);
    }
}

public sealed class BirthdaySettingConfirmDialogPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly PlayerProfileModelBirthdayData _modelBirthday = roles.Model<PlayerProfileModelBirthdayData>();
    readonly BirthdaySettingConfirmDialogViewMain _mainView = roles.View<BirthdaySettingConfirmDialogViewMain>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        // The caption serves as its own format, with the month for {0} and the day for {1}. It is
        // overwritten here, so a second run would find no placeholders left.
        _mainView.TextBirthday.Value = string.Format(_mainView.TextBirthday.Value, _modelBirthday.BirthdayMonth, _modelBirthday.BirthdayDay);
        return Task.CompletedTask;
    }
}

public sealed class BirthdaySettingConfirmDialogViewMain : ViewBase
{
    [Field] Text _textBirthday = null!;

    public Text TextBirthday => _textBirthday;
}
