namespace Pelso.Scene.Title;

/// <summary>Tells who is here now.</summary>
public sealed class TransferCompleteDialog() : DialogBase<TransferCompleteDialogFacilitator>(DialogSize.DialogS, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/Dialog/Transfer/Dialog_Transfer_Circumstances.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("Dialog_ShareComplete");

    public static Task<DialogResult> Open(long openId, string userName, CancellationToken cancellationToken) =>
        Open<TransferCompleteDialog, DialogResult>(new DialogArgs(openId, userName), cancellationToken);

    public sealed record DialogArgs(long OpenId, string UserName) : IDialogArgs;

    public sealed record DialogResult : IDialogResult;
}

public sealed class TransferCompleteDialogFacilitator : DialogFacilitatorBase<TransferCompleteDialog.DialogArgs>
{
    public TransferCompleteDialogFacilitator() => AddModels(new TransferCompleteDialogModelUserData());

    protected override PresenterBase CreatePresenter()
    {
        var userData = GetModel<TransferCompleteDialogModelUserData>()!;
        userData.SetOpenId(Args.OpenId);
        userData.SetUserName(Args.UserName);
        return new TransferCompleteDialogPresenterMain(Roles);
    }

    protected override BotButton[] Buttons => [BotButton.Ok.Tapping];
    protected override IDialogResult Answer(int button) => new TransferCompleteDialog.DialogResult();
}

public sealed class TransferCompleteDialogPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly TransferCompleteDialogModelUserData _modelUserData = roles.Model<TransferCompleteDialogModelUserData>();
    readonly TransferCompleteDialogViewBody _viewBody = roles.View<TransferCompleteDialogViewBody>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _viewBody.SetBodyText(StringCategory.UICommonDialog.Text("ShareComplete_01"));
        _viewBody.SetUserIdText(_modelUserData.GetUserIdText());
        _viewBody.SetUserNameText(_modelUserData.GetUserNameText());
        return Task.CompletedTask;
    }
}

public sealed class TransferCompleteDialogViewBody : ViewBase
{
    [Field] Text _bodyText = null!;
    [Field] Text _userIdText = null!;
    [Field] Text _userNameText = null!;

    public void SetBodyText(string text) => _bodyText.Value = text;
    public void SetUserIdText(string text) => _userIdText.Value = text;
    public void SetUserNameText(string text) => _userNameText.Value = text;
}
