using Pelso.Definitions;
using Pelso.Engine;
using Pelso.Engine.Interface;
using Pelso.SystemManager;

namespace Pelso.Scene.Title;

/// <summary>Asks whether the player that the server has found is the one to take over.</summary>
public sealed class TransferConfirmDialog : DialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogM;
    public override string TitleText => StringManager.GetString(StringCategory.UICommonDialog, "Dialog_ShareConfirm");
    public override DialogButtonType TopButtonType => DialogButtonType.None;
    public override DialogButtonType BotButtonType => DialogButtonType.Double;
    public override string DialogBodyPath => "Application/Resource/UI/Common/Prefab/Dialog/Transfer/Dialog_Transfer_Confirm.prefab";
    public override IDialogFacilitator CreateFacilitator() => new TransferConfirmDialogFacilitator();

    public static async Task<DialogResult> Open(long openId, string userName, CancellationToken cancellationToken) =>
        (DialogResult)await DialogManager.Open<TransferConfirmDialog>(new DialogArgs(openId, userName), cancellationToken);

    public sealed record DialogArgs(long OpenId, string UserName) : IDialogArgs;

    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class TransferConfirmDialogFacilitator : DialogFacilitatorBase
{
    public override Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        AddViews(dialogBody.GetComponent<ViewRoot>()!.Views);
        var args = (TransferConfirmDialog.DialogArgs)CurrentArgs!;
        var view = GetView<TransferConfirmDialogViewBody>()!;
        view.SetTopBodyText(TransferTexts.Get("ShareConfirm_01"));
        view.SetBotBodyText(TransferTexts.Get("ShareConfirm_02"));
        view.SetUserIdText(TransferTexts.UserId(args.OpenId));
        view.SetUserNameText(TransferTexts.UserName(args.UserName));
        return base.OnCreate(dialogBody, cancellationToken);
    }

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        dialogFrame.BotButtonSet!.SetBotButtonContents(
        [
            (DialogButtonColor.Gray, DialogButtonSEType.Cancel, StringManager.GetDialogStringCancel()),
            (DialogButtonColor.Pink, DialogButtonSEType.Tap, StringManager.GetDialogStringOk()),
        ]);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken) =>
        new TransferConfirmDialog.DialogResult(await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken) == 0);
}

public sealed class TransferConfirmDialogViewBody : ViewBase
{
    [Field] Text _topBodyText = null!;
    [Field] Text _botBodyText = null!;
    [Field] Text _userIdText = null!;
    [Field] Text _userNameText = null!;

    public void SetTopBodyText(string text) => _topBodyText.Value = text;
    public void SetBotBodyText(string text) => _botBodyText.Value = text;
    public void SetUserIdText(string text) => _userIdText.Value = text;
    public void SetUserNameText(string text) => _userNameText.Value = text;
}

/// <summary>Tells who is here now.</summary>
public sealed class TransferCompleteDialog : DialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogS;
    public override string TitleText => StringManager.GetString(StringCategory.UICommonDialog, "Dialog_ShareComplete");
    public override DialogButtonType TopButtonType => DialogButtonType.None;
    public override DialogButtonType BotButtonType => DialogButtonType.Single;
    public override string DialogBodyPath => "Application/Resource/UI/Common/Prefab/Dialog/Transfer/Dialog_Transfer_Circumstances.prefab";
    public override IDialogFacilitator CreateFacilitator() => new TransferCompleteDialogFacilitator();

    public static async Task<DialogResult> Open(long openId, string userName, CancellationToken cancellationToken) =>
        (DialogResult)await DialogManager.Open<TransferCompleteDialog>(new DialogArgs(openId, userName), cancellationToken);

    public sealed record DialogArgs(long OpenId, string UserName) : IDialogArgs;

    public sealed record DialogResult : IDialogResult;
}

public sealed class TransferCompleteDialogFacilitator : DialogFacilitatorBase
{
    public override Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        AddViews(dialogBody.GetComponent<ViewRoot>()!.Views);
        var args = (TransferCompleteDialog.DialogArgs)CurrentArgs!;
        var view = GetView<TransferCompleteDialogViewBody>()!;
        view.SetBodyText(TransferTexts.Get("ShareComplete_01"));
        view.SetUserIdText(TransferTexts.UserId(args.OpenId));
        view.SetUserNameText(TransferTexts.UserName(args.UserName));
        return base.OnCreate(dialogBody, cancellationToken);
    }

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        dialogFrame.BotButtonSet!.SetBotButtonContents([(DialogButtonColor.Pink, DialogButtonSEType.Tap, StringManager.GetDialogStringOk())]);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken);
        return new TransferCompleteDialog.DialogResult();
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

static class TransferTexts
{
    public static string Get(string key) => StringManager.GetString(StringCategory.UICommonDialog, key);
    public static string UserId(long openId) => string.Format(Get("UserID"), openId);
    public static string UserName(string userName) => string.Format(Get("UserName"), userName);
}
