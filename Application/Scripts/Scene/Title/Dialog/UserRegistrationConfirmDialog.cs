/*
 * Shows the entered names and first-person form for a last look and registers the player on yes.
 * The values travel from Open through DialogArgs into a model, which the presenter reads for
 * display and DialogMain reads for the request. What is shown is therefore what is sent. The
 * result says whether a player has been made, not merely which button was tapped.
 */
using System.ComponentModel;

namespace Pelso.Scene.Title;

/// <summary>Shows the names once more and registers the player.</summary>
public sealed class UserRegistrationConfirmDialog() : DialogBase<UserRegistrationConfirmDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Double,
    "Application/Resource/UI/Scene/Title/Prefab/PrefabParts/Dialog/Dialog_UserRegistrationConfirm.prefab")
{
    public override string TitleText => "登録内容確認";

    public static Task<DialogResult> Open(string userName, string heroName, int firstPersonType, CancellationToken cancellationToken) =>
        Open<UserRegistrationConfirmDialog, DialogResult>(new DialogArgs(userName, heroName, firstPersonType), cancellationToken);

    /// <summary>
    /// HeroName is called PlayerName in the model and is sent as the second value of the
    /// registration.
    /// </summary>
    public sealed record DialogArgs(string UserName, string HeroName, int FirstPersonType) : IDialogArgs;

    /// <param name="IsCancel">no player has been made</param>
    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class UserRegistrationConfirmDialogFacilitator : DialogFacilitatorBase<UserRegistrationConfirmDialog.DialogArgs>
{
    /// <summary>
    /// The model has to be there before the presenter is created, since its field initialisers
    /// fetch it from Roles.
    /// </summary>
    public UserRegistrationConfirmDialogFacilitator() => AddModels(new UserRegistrationConfirmDialogModelUserData());

    protected override PresenterBase CreatePresenter() => new UserRegistrationConfirmDialogPresenterMain(Roles);
    protected override BotButton[] Buttons => [BotButton.No, BotButton.Yes];

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // Fills the model that the presenter's Start and DialogMain read; until then it holds
        // empty names and type 0.
        GetModel<UserRegistrationConfirmDialogModelUserData>()!.SetUserData(Args.UserName, Args.HeroName, Args.FirstPersonType);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        var data = GetModel<UserRegistrationConfirmDialogModelUserData>()!;
        var isConfirmed = await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken) == 1;
        // The request is sent only after yes, as && skips it otherwise.
        var isRegistered = isConfirmed &&
            await HttpRequestManager.SendUserRegisterRequests(data.UserName, data.PlayerName, data.FirstPersonType, cancellationToken);
        // No gives IsCancel true, and so does yes when the registration returns false; only yes
        // with a successful registration gives false.
        return new UserRegistrationConfirmDialog.DialogResult(!isRegistered);
    }
}

/// <summary>
/// Shared by the facilitator, which writes it, and the presenter, which only reads it. The setters
/// are private, so the three values change together through SetUserData.
/// </summary>
public sealed class UserRegistrationConfirmDialogModelUserData : ModelBase
{
    public string UserName { get; private set; } = "";
    public string PlayerName { get; private set; } = "";
    public int FirstPersonType { get; private set; }

    public void SetUserData(string userName, string playerName, int firstPersonType) =>
        (UserName, PlayerName, FirstPersonType) = (userName, playerName, firstPersonType);
}

public sealed class UserRegistrationConfirmDialogPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly UserRegistrationConfirmDialogModelUserData _modelUserData = roles.Model<UserRegistrationConfirmDialogModelUserData>();
    readonly UserRegistrationConfirmDialogViewMain _mainView = roles.View<UserRegistrationConfirmDialogViewMain>();

    public override Task Start(CancellationToken cancellationToken)
    {
        // The number is cast without a check, so the last arm catches whatever is neither Watashi
        // nor Ore and throws, rather than showing the player a wrong form.
        var key = (CFirstPersonType)_modelUserData.FirstPersonType switch
        {
            CFirstPersonType.Watashi => "FirstPerson01",
            CFirstPersonType.Ore => "FirstPerson02",
            _ => throw new InvalidEnumArgumentException("FirstPersonType", _modelUserData.FirstPersonType, typeof(CFirstPersonType)),
        };
        _mainView.SetView(_modelUserData.UserName, _modelUserData.PlayerName, StringCategory.UITitle.Text(key));
        return Task.CompletedTask;
    }
}

public sealed class UserRegistrationConfirmDialogViewMain : ViewBase
{
    [Field] Text _userName = null!;
    [Field] Text _heroName = null!;
    [Field] Text _firstPerson = null!;

    /// <summary>
    /// Expects finished text: the presenter has already turned the first-person number into its
    /// wording.
    /// </summary>
    public void SetView(string userName, string heroName, string firstPerson) =>
        (_userName.Value, _heroName.Value, _firstPerson.Value) = (userName, heroName, firstPerson);
}
