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
    InputField Input => Roles.View<AgeRegistrationDialogView>().InputBirthDay;

    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Pink(StringCategory.UIShop.Text("Btn_Confirmation"))];

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        Input.OnTyped().Prepend("").Subscribe(text => dialogFrame.BotButtonSet!.BotButton2!.SetEnable(Ages.ReadBirthday(text) != null)).RegisterTo(Roles.Token);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        while (await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken) != 0)
            if (await TaskRequestAgeRegist(Input.Value, Roles.Token)) return new AgeRegistrationDialog.DialogResult(false);
        return new AgeRegistrationDialog.DialogResult(true);
    }

    static async Task<bool> TaskRequestAgeRegist(string digits, CancellationToken token)
    {
        var day = Ages.ReadBirthday(digits)!.Value;
        if (await NormalDialog.Ask(NormalDialog.Title(44), string.Format(NormalDialog.Body(166), $"{day.Year}年{day.Month:D2}月{day.Day:D2}日"),
                [BotButton.Gray(NormalDialog.Button(16)), BotButton.Pink(NormalDialog.Button(17))], token) == 0) return false;
        await APIUserBirthday.Request(digits, token);
        return true;
    }
}

public sealed class AgeRegistrationDialogView : ViewBase
{
    [Field] InputField _inputBirthDay = null!;

    public InputField InputBirthDay => _inputBirthDay;
}
