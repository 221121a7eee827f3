/*
 * Edits the user name, the hero's name and the first person in one form. The arguments seed the
 * form model, which keeps the starting values beside the current ones to tell whether anything
 * differs. The presenter copies the model into the view first and only then watches the inputs, so
 * from there on changes flow from view to model. The request sends all three values together, and
 * the result carries them back with the cancel flag.
 */
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

public sealed class EditProfileDialog() : DialogBase<EditProfileDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Double,
    "Application/Resource/UI/Scene/Profile/Prefab/PrefabParts/Dialog/Dialog_EditProfile.prefab")
{
    public override string TitleText => StringCategory.UIPlayerProfile.Text("DialogTitle_EditProfile");

    public static Task<DialogResult> Open(string userName, string playerName, CFirstPersonType firstPerson, CancellationToken cancellationToken) =>
        Open<EditProfileDialog, DialogResult>(new DialogArgs(userName, playerName, firstPerson), cancellationToken);

    public sealed record DialogArgs(string UserName, string PlayerName, CFirstPersonType FirstPersonType) : IDialogArgs;
    public sealed record DialogResult(string UserName, string PlayerName, CFirstPersonType FirstPersonType, bool IsCancel) : IDialogResult;
}

public sealed class EditProfileDialogFacilitator() : FormFacilitatorBase<EditProfileDialog.DialogArgs, EditProfileDialogModelUserData>("Btn_Change")
{
    protected override EditProfileDialogModelUserData CreateForm() => new(Args);
    protected override PresenterBase CreatePresenter() => new EditProfileDialogPresenterMain(Roles);
    /// <summary>
    /// The form's current values are returned even when button 0 cancels, so they may differ from
    /// what was sent; IsCancel tells the two cases apart.
    /// </summary>
    protected override IDialogResult Answer(int button) =>
        new EditProfileDialog.DialogResult(Form.UserName, Form.PlayerName, Form.FirstPersonType, button == 0);
}

public sealed class EditProfileDialogModelUserData(EditProfileDialog.DialogArgs before) : FormModel
{
    /// <summary>
    /// Copies of the starting values; the properties below share their source but are overwritten
    /// while typing.
    /// </summary>
    readonly string _beforeUserName = before.UserName, _beforePlayerName = before.PlayerName;
    readonly CFirstPersonType _beforeFirstPersonType = before.FirstPersonType;

    public static string DefaultPlayerName => StringCategory.UITitle.Text("HeroName_Default");

    public string UserName { get; set; } = before.UserName;
    public string PlayerName { get; set; } = before.PlayerName;
    public CFirstPersonType FirstPersonType { get; set; } = before.FirstPersonType;

    /// <summary>
    /// Both names must be filled, and then one difference is enough, as the tuples are compared
    /// member by member. From ("Aki", "Hero", Watashi), changing only the type to Ore gives true,
    /// but also clearing the hero's name gives false.
    /// </summary>
    public override bool IsChanged =>
        !string.IsNullOrWhiteSpace(UserName) && !string.IsNullOrWhiteSpace(PlayerName)
        && (UserName, PlayerName, FirstPersonType) != (_beforeUserName, _beforePlayerName, _beforeFirstPersonType);

    public override Task Request(CancellationToken cancellationToken) => APIUserProfile.Request(UserName, PlayerName, (int)FirstPersonType, cancellationToken);
}

public sealed class EditProfileDialogPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly EditProfileDialogModelUserData _modelUserData = roles.Model<EditProfileDialogModelUserData>();
    readonly EditProfileDialogViewMain _mainView = roles.View<EditProfileDialogViewMain>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _mainView.SetUserName(_modelUserData.UserName);
        _mainView.SetHeroName(_modelUserData.PlayerName);
        // Must come before the toggle is watched: that stream reports the toggle's present state
        // on subscription, which could otherwise replace the model's value with the prefab's.
        _mainView.SetFirstPersonType(_modelUserData.FirstPersonType);
        Watch(_mainView.OnUserNameChange, name => _modelUserData.UserName = name);
        Watch(_mainView.OnHeroNameChange, name => _modelUserData.PlayerName = name);
        Watch(_mainView.OnSelectFirstPerson, type => _modelUserData.FirstPersonType = type);
        // The assignment inside the call stores the default name in the model as well as showing
        // it, so the model is right whether or not filling the field by code counts as typing.
        Bind(_mainView.OnClickDefaultHeroNameButton, () => _mainView.SetHeroName(_modelUserData.PlayerName = EditProfileDialogModelUserData.DefaultPlayerName));
        return Task.CompletedTask;
    }
}

public sealed class EditProfileDialogViewMain : ViewBase
{
    [Field] InputField _textUserName = null!;
    [Field] InputField _textPlayerName = null!;
    [Field] OskorToggle _toggleWatashi = null!;
    [Field] OskorToggle _toggleBoku = null!;
    [Field] OskorButton _defaultHeroNameButton = null!;

    public Observable<string> OnUserNameChange => _textUserName.OnTyped();
    public Observable<string> OnHeroNameChange => _textPlayerName.OnTyped();
    public Observable<Unit> OnClickDefaultHeroNameButton => _defaultHeroNameButton.OnClickAsObservable();

    /// <summary>
    /// Polls one toggle for both answers: on is Ore, off is Watashi. This relies on the two toggles
    /// excluding each other, since switching _toggleWatashi on is noticed only when it switches
    /// _toggleBoku off.
    /// </summary>
    public Observable<CFirstPersonType> OnSelectFirstPerson =>
        Observable.EveryValueChanged(_toggleBoku, static toggle => toggle.IsOn ? CFirstPersonType.Ore : CFirstPersonType.Watashi);

    public void SetUserName(string name) => _textUserName.Value = name;
    public void SetHeroName(string name) => _textPlayerName.Value = name;
    /// <summary>
    /// Any type other than Ore falls to the Watashi toggle.
    /// </summary>
    public void SetFirstPersonType(CFirstPersonType type) => (type == CFirstPersonType.Ore ? _toggleBoku : _toggleWatashi).IsOn = true;
}
