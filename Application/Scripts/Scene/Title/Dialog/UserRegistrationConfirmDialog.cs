using System.ComponentModel;

namespace Pelso.Scene.Title;

/// <summary>Shows the names once more and registers the player.</summary>
public sealed class UserRegistrationConfirmDialog : DialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogL;
    public override string TitleText => "登録内容確認";
    public override DialogButtonType TopButtonType => DialogButtonType.None;
    public override DialogButtonType BotButtonType => DialogButtonType.Double;
    public override string DialogBodyPath => "Application/Resource/UI/Scene/Title/Prefab/PrefabParts/Dialog/Dialog_UserRegistrationConfirm.prefab";
    public override IDialogFacilitator CreateFacilitator() => new UserRegistrationConfirmDialogFacilitator();

    public static async Task<DialogResult> Open(string userName, string heroName, int firstPersonType, CancellationToken cancellationToken) =>
        (DialogResult)await DialogManager.Open<UserRegistrationConfirmDialog>(new DialogArgs(userName, heroName, firstPersonType), cancellationToken);

    public sealed record DialogArgs(string UserName, string HeroName, int FirstPersonType) : IDialogArgs;

    /// <param name="IsCancel">no player has been made</param>
    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class UserRegistrationConfirmDialogFacilitator : DialogFacilitatorBase
{
    public UserRegistrationConfirmDialogFacilitator() => AddModels(new UserRegistrationConfirmDialogModelUserData());

    public override Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        AddViews(dialogBody.GetComponent<ViewRoot>()!.Views);
        ActivatePresenter(new UserRegistrationConfirmDialogPresenterMain(ModelHolder, ViewHolder, GetCancellationTokenOnDialogUnload()));
        return base.OnCreate(dialogBody, cancellationToken);
    }

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        var args = (UserRegistrationConfirmDialog.DialogArgs)dialogArgs!;
        GetModel<UserRegistrationConfirmDialogModelUserData>()!.SetUserData(args.UserName, args.HeroName, args.FirstPersonType);
        dialogFrame.BotButtonSet!.SetBotButtonContents(
        [
            (DialogButtonColor.Gray, DialogButtonSEType.Cancel, StringManager.GetDialogStringNo()),
            (DialogButtonColor.Pink, DialogButtonSEType.Confirm, StringManager.GetDialogStringYes()),
        ]);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        var data = GetModel<UserRegistrationConfirmDialogModelUserData>()!;
        var isConfirmed = await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken) == 1;
        var isRegistered = isConfirmed &&
            await HttpRequestManager.SendUserRegisterRequests(data.UserName, data.PlayerName, data.FirstPersonType, cancellationToken);
        return new UserRegistrationConfirmDialog.DialogResult(!isRegistered);
    }
}

public sealed class UserRegistrationConfirmDialogModelUserData : ModelBase
{
    public string UserName { get; private set; } = "";
    public string PlayerName { get; private set; } = "";
    public int FirstPersonType { get; private set; }

    public void SetUserData(string userName, string playerName, int firstPersonType) =>
        (UserName, PlayerName, FirstPersonType) = (userName, playerName, firstPersonType);
}

public sealed class UserRegistrationConfirmDialogPresenterMain(ModelHolder models, ViewHolder views, CancellationToken cancellationTokenOnDialogUnload)
    : PresenterBase(cancellationTokenOnDialogUnload)
{
    readonly UserRegistrationConfirmDialogModelUserData _modelUserData = models.GetModel<UserRegistrationConfirmDialogModelUserData>()!;
    readonly UserRegistrationConfirmDialogViewMain _mainView = views.GetView<UserRegistrationConfirmDialogViewMain>()!;

    public override Task Start(CancellationToken cancellationToken)
    {
        var key = (CFirstPersonType)_modelUserData.FirstPersonType switch
        {
            CFirstPersonType.Watashi => "FirstPerson01",
            CFirstPersonType.Ore => "FirstPerson02",
            _ => throw new InvalidEnumArgumentException("FirstPersonType", _modelUserData.FirstPersonType, typeof(CFirstPersonType)),
        };
        _mainView.SetView(_modelUserData.UserName, _modelUserData.PlayerName, StringManager.GetString(StringCategory.UITitle, key));
        return Task.CompletedTask;
    }
}

public sealed class UserRegistrationConfirmDialogViewMain : ViewBase
{
    [Field] Text _userName = null!;
    [Field] Text _heroName = null!;
    [Field] Text _firstPerson = null!;

    public void SetView(string userName, string heroName, string firstPerson) =>
        (_userName.Value, _heroName.Value, _firstPerson.Value) = (userName, heroName, firstPerson);
}
