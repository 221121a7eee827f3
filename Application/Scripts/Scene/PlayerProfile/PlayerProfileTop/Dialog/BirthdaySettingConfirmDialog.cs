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
    protected override BotButton[] Buttons =>
        [BotButton.Gray(StringCategory.UIPlayerProfile.Text("Btn_ReEnter")), BotButton.Pink(StringCategory.UIPlayerProfile.Text("Btn_Confirmation"))];

    protected override IDialogResult Answer(int button) => new BirthdaySettingConfirmDialog.DialogResult(button == 0);

    public override async Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        await base.OnCreate(dialogBody, cancellationToken);
        Roles.View<BirthdaySettingConfirmDialogViewMain>().SetText(new() { Birthday = Args.Birthday });
    }
}

public sealed class BirthdaySettingConfirmDialogViewMain : ViewBase
{
    [Field] Text _textBirthday = null!;

    public void SetText(PlayerProfileModelBirthdayData date) => _textBirthday.Value = string.Format(_textBirthday.Value, date.BirthdayMonth, date.BirthdayDay);
}
