/*
 * Reads a date of birth, shows it back in a second dialog and sends it off once the player agrees.
 * The presenter checks the text as it is typed and enables the confirm button only while it reads
 * as a date, which the model relies on. DialogMain loops over the bottom buttons, so going back
 * from the second dialog leaves this one open for another try.
 */
using Pelso.Rules;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Dialog.AgeRegistration;

/// <summary>Takes the date of birth, asks once more, and stores it.</summary>
public sealed class AgeRegistrationDialog() : DialogBase<AgeRegistrationDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Scene/Shop/Prefab/PrefabParts/Dialog/Dialog_AgeRegistration.prefab")
{
    public override string TitleText => StringCategory.UIShop.Text("DialogTitle_AgeConfirm");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) => Open<AgeRegistrationDialog, DialogResult>(null, cancellationToken);

    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class AgeRegistrationDialogFacilitator : DialogFacilitatorBase
{
    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Pink(StringCategory.UIShop.Text("Btn_Confirmation"))];

    protected override PresenterBase CreatePresenter()
    {
        // The model is given the view's getter and not its text, so the digits are read at each
        // confirmation.
        AddModels(new AgeRegistrationDialogModel(Roles.View<AgeRegistrationDialogView>().GetBirthDayText, Roles.Token));
        return new AgeRegistrationDialogPresenter(Roles, ButtonEnable);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // Button 0 is Cancel and ends the loop; on any other press a false from the model leads
        // back to waiting.
        while (await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken) != 0)
            if (await Roles.Model<AgeRegistrationDialogModel>().TaskRequestAgeRegist()) return new AgeRegistrationDialog.DialogResult(false);
        return new AgeRegistrationDialog.DialogResult(true);
    }

    /// <summary>
    /// BotButton2 is the confirm button, the second entry in Buttons.
    /// </summary>
    void ButtonEnable(bool isEnabled) => CurrentFrame.BotButtonSet!.BotButton2!.SetEnable(isEnabled);
}

public sealed class AgeRegistrationDialogModel(Func<string> funcGetInputString, CancellationToken token) : ModelBase
{
    /// <returns>false if the player goes back to the entry</returns>
    public async Task<bool> TaskRequestAgeRegist()
    {
        // Read once, so that the date the player agrees to and the digits that are sent are the
        // same.
        var digits = funcGetInputString();
        // Value throws when the digits are no date; the disabled confirm button keeps that case
        // away from here.
        var day = Ages.ReadBirthday(digits)!.Value;
        // Month 4 and day 5 are shown as 04月05日. An answer of 0 is the gray button, and nothing is
        // sent then.
        if (await NormalDialog.Ask(NormalDialog.Title(44), string.Format(NormalDialog.Body(166), $"{day.Year}年{day.Month:D2}月{day.Day:D2}日"),
                [BotButton.Gray(NormalDialog.Button(16)), BotButton.Pink(NormalDialog.Button(17))], token) == 0) return false;
        await APIUserBirthday.Request(digits, token);
        return true;
    }
}

public sealed class AgeRegistrationDialogPresenter(Roles roles, Action<bool> buttonEnable) : PresenterBase(roles)
{
    readonly AgeRegistrationDialogView _view = roles.View<AgeRegistrationDialogView>();

    public override Task Start(CancellationToken cancellationToken)
    {
        // The text put in front runs the check once on subscribing, so the button has its proper
        // state before the first key is typed.
        Watch(_view.OnTyped.Prepend(""), text => buttonEnable(Ages.ReadBirthday(text) != null));
        return Task.CompletedTask;
    }
}

public sealed class AgeRegistrationDialogView : ViewBase
{
    [Field] InputField _inputBirthDay = null!;

    public Observable<string> OnTyped => _inputBirthDay.OnTyped();

    public string GetBirthDayText() => _inputBirthDay.Value;
}
