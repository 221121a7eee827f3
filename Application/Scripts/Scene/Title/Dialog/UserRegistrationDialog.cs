/*
 * Collects a new player's details in a dialog with one confirm button. The facilitator owns a
 * single data model; the presenter copies that model into the view once and afterwards feeds the
 * player's changes back into it, so the result can be built from the model alone. DialogMain waits
 * for a usable user name, enables the button and returns the model's values after the tap. An
 * earlier answer can be handed back in as the argument, and then replaces the model's defaults
 * before the presenter exists.
 */
namespace Pelso.Scene.Title;

/// <summary>Asks a new player for names, the hero's way to say "I", and a birthday.</summary>
public sealed class UserRegistrationDialog() : DialogBase<UserRegistrationDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    "Application/Resource/UI/Scene/Title/Prefab/PrefabParts/Dialog/Dialog_UserRegistration.prefab")
{
    public override string TitleText => "ユーザー登録";

    /// <param name="typed">what stood there before, when the player comes back to change it</param>
    public static Task<DialogResult> Open(DialogResult? typed, CancellationToken cancellationToken) =>
        Open<UserRegistrationDialog, DialogResult>(typed, cancellationToken);

    /// <summary>
    /// It is both result and argument, so the answer of one opening can be passed unchanged to the
    /// next. Month and day are kept as the text in the fields, not as numbers.
    /// </summary>
    public sealed record DialogResult(string UserName, string HeroName, int FirstPersonType, string BirthdayMonth, string BirthdayDay)
        : IDialogResult, IDialogArgs;
}

public sealed class UserRegistrationDialogFacilitator : DialogFacilitatorBase
{
    /// <summary>
    /// Null until CreatePresenter has run, so SetBackKeyAction must come after it.
    /// </summary>
    UserRegistrationDialogPresenterMain _presenterMain = null!;

    public UserRegistrationDialogFacilitator() => AddModels(new UserRegistrationDialogModelUserData());

    protected override PresenterBase CreatePresenter()
    {
        // This has to happen before the presenter's Prepare, which copies the model into the view
        // only once. Null arguments fail the pattern and leave the model's defaults.
        if (CurrentArgs is UserRegistrationDialog.DialogResult typed) GetModel<UserRegistrationDialogModelUserData>()!.Restore(typed);
        return _presenterMain = new(Roles);
    }

    protected override BotButton[] Buttons => [BotButton.Pink(StringCategory.UITitle.Text("Btn_Confirm"))];

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // The button starts disabled and is enabled by DialogMain. After a restored name the
        // condition awaited there is already met.
        dialogFrame.BotButtonSet!.BotButton1!.SetEnable(false);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    /// <summary>There is no way back out of here, so the key only undoes a change of the hero's name.</summary>
    public override void SetBackKeyAction(CancellationToken cancellationToken) =>
        BackActionManager.SetBackKeyAction(_presenterMain.OnClickBackKey, cancellationToken);

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        var data = GetModel<UserRegistrationDialogModelUserData>()!;
        await Frames.Until(() => data.IsUserNameChanged, cancellationToken);
        CurrentFrame.BotButtonSet!.BotButton1!.SetEnable(true);
        await CurrentFrame.BotButtonSet.WhenButtonTap(cancellationToken);
        // The values are read after the tap, so edits made while the button was already enabled
        // still count.
        return new UserRegistrationDialog.DialogResult(data.UserName, data.MainCharacterName, data.FirstPersonType, data.BirthDayMonth, data.BirthDayDay);
    }
}

public sealed class UserRegistrationDialogModelUserData : ModelBase
{
    public static string DefaultMainCharacterName => "スナオ";

    public string UserName { get; private set; } = "";
    public string MainCharacterName { get; private set; } = DefaultMainCharacterName;
    public int FirstPersonType { get; private set; } = (int)CFirstPersonType.Watashi;
    public string BirthDayMonth { get; private set; } = "1";
    public string BirthDayDay { get; private set; } = "1";
    public bool IsUserNameChanged { get; private set; }

    public void SetUserName(string userName)
    {
        UserName = userName;
        // The flag latches: a name of nothing but white space leaves it false, the first name with
        // any other character sets it, and later input cannot clear it.
        IsUserNameChanged |= !string.IsNullOrWhiteSpace(userName);
    }

    public void Restore(UserRegistrationDialog.DialogResult typed)
    {
        // Goes through the setter rather than the property, so that a restored name also raises
        // IsUserNameChanged and the player need not type it again.
        SetUserName(typed.UserName);
        (MainCharacterName, FirstPersonType, BirthDayMonth, BirthDayDay) = (typed.HeroName, typed.FirstPersonType, typed.BirthdayMonth, typed.BirthdayDay);
    }

    public void SetMainCharacterName(string name) => MainCharacterName = name;
    public void SetFirstPersonTypy(int type) => FirstPersonType = type;
    public void SetBirthDayMonth(string month) => BirthDayMonth = month;
    public void SetBirthDayDay(string day) => BirthDayDay = day;
}

public sealed class UserRegistrationDialogPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly UserRegistrationDialogModelUserData _modelUserData = roles.Model<UserRegistrationDialogModelUserData>();
    readonly UserRegistrationDialogViewMain _viewMain = roles.View<UserRegistrationDialogViewMain>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        // The view is filled from the model first and watched only afterwards, so the
        // subscriptions start out from fields that already agree with the model.
        _viewMain.SetUserName(_modelUserData.UserName);
        _viewMain.SetHeroName(_modelUserData.MainCharacterName);
        _viewMain.SetFirstPersonType(_modelUserData.FirstPersonType);
        _viewMain.SetBirthDay(_modelUserData.BirthDayMonth, _modelUserData.BirthDayDay);
        Watch(_viewMain.OnUserNameChange, _modelUserData.SetUserName);
        Watch(_viewMain.OnHeroNameChange, _modelUserData.SetMainCharacterName);
        // A toggle reports being switched off as well as on, and only the latter is a choice. When
        // Watashi reports false nothing is written; when Ore reports true, Ore is stored.
        Watch(_viewMain.OnSelectFirstPersonWatashi.Where(static isOn => isOn), _ => _modelUserData.SetFirstPersonTypy((int)CFirstPersonType.Watashi));
        Watch(_viewMain.OnSelectFirstPersonOre.Where(static isOn => isOn), _ => _modelUserData.SetFirstPersonTypy((int)CFirstPersonType.Ore));
        Watch(_viewMain.OnBirthDayMonthChange, _modelUserData.SetBirthDayMonth);
        Watch(_viewMain.OnBirthDayDayChange, _modelUserData.SetBirthDayDay);
        Watch(_viewMain.OnClickDefaultHeroNameButton, _ =>
        {
            // Model first, then the view from the model, so both hold the default whether or not
            // writing to the field raises its change event.
            _modelUserData.SetMainCharacterName(UserRegistrationDialogModelUserData.DefaultMainCharacterName);
            _viewMain.SetHeroName(_modelUserData.MainCharacterName);
        });
        return Task.CompletedTask;
    }

    /// <summary>
    /// Presses the button instead of resetting the name here, so the key and a tap share the
    /// handler set up in Prepare.
    /// </summary>
    public void OnClickBackKey() => _viewMain.ForceClickDefaultButton();
}
