/*
 * Holds two dialogs about the player of a transfer, one that asks for consent and one that reports
 * completion. Both take the same path: Open passes number and name as DialogArgs, OnCreate copies
 * them into a model, registers the body's views and starts a presenter, and the presenter writes
 * the texts. BeforeDialogIn then labels the buttons, and DialogMain waits for a tap and turns it
 * into the result. Within OnCreate the order is fixed, because each presenter looks up its model
 * and view while it is being constructed.
 */
namespace Pelso.Scene.Title;

/// <summary>Asks whether the player that the server has found is the one to take over.</summary>
public sealed class TransferConfirmDialog : DialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogM;
    public override string TitleText => StringManager.GetString(StringCategory.UICommonDialog, "Dialog_ShareConfirm");
    /// <summary>
    /// The dialog has buttons only at the bottom, where BeforeDialogIn fills in two of them.
    /// </summary>
    public override DialogButtonType TopButtonType => DialogButtonType.None;
    public override DialogButtonType BotButtonType => DialogButtonType.Double;
    public override string DialogBodyPath => "Application/Resource/UI/Common/Prefab/Dialog/Transfer/Dialog_Transfer_Confirm.prefab";
    public override IDialogFacilitator CreateFacilitator() => new TransferConfirmDialogFacilitator();

    /// <summary>
    /// The cast holds as long as DialogMain of the facilitator returns this same DialogResult;
    /// another result type would throw here.
    /// </summary>
    public static async Task<DialogResult> Open(long openId, string userName, CancellationToken cancellationToken) =>
        (DialogResult)await DialogManager.Open<TransferConfirmDialog>(new DialogArgs(openId, userName), cancellationToken);

    public sealed record DialogArgs(long OpenId, string UserName) : IDialogArgs;

    /// <summary>
    /// IsCancel is true when the left-hand entry of the button list, index 0, was tapped.
    /// </summary>
    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class TransferConfirmDialogFacilitator : DialogFacilitatorBase
{
    /// <summary>
    /// The model must be added before OnCreate, which fetches it without a check for null.
    /// </summary>
    public TransferConfirmDialogFacilitator() => AddModels(new TransferConfirmDialogModelUserData());

    public override Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        // Open supplies arguments of this type. Opening the dialog with another type would fail at
        // this cast.
        var args = (TransferConfirmDialog.DialogArgs)CurrentArgs!;
        var userData = GetModel<TransferConfirmDialogModelUserData>()!;
        // Set before the presenter is activated, so that its Prepare finds the real number and
        // name and not the model's initial 0 and empty text.
        userData.SetOpenId(args.OpenId);
        userData.SetUserName(args.UserName);
        // The views have to be registered before the next line, because the presenter asks the
        // holder for its body view in a field initializer.
        AddViews(dialogBody.GetComponent<ViewRoot>()!.Views);
        // The presenter gets a token tied to the unloading of the dialog, not the one handed to
        // OnCreate, so its lifetime follows the dialog.
        ActivatePresenter(new TransferConfirmDialogPresenterMain(ModelHolder, ViewHolder, GetCancellationTokenOnDialogUnload()));
        return base.OnCreate(dialogBody, cancellationToken);
    }

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // The position in this list is the index that DialogMain gets back: the gray cancel is 0
        // and the pink consent is 1. Changing the order means changing the comparison there as
        // well.
        dialogFrame.BotButtonSet!.SetBotButtonContents(
        [
            (DialogButtonColor.Gray, DialogButtonSEType.Cancel, StringManager.GetDialogStringCancel()),
            (DialogButtonColor.Pink, DialogButtonSEType.Tap, StringManager.GetDialogStringOk()),
        ]);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    /// <summary>
    /// Waits for one tap. Tapping cancel gives 0 and so IsCancel true; tapping OK gives 1 and so
    /// false.
    /// </summary>
    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken) =>
        new TransferConfirmDialog.DialogResult(await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken) == 0);
}

public sealed class TransferConfirmDialogPresenterMain(ModelHolder models, ViewHolder views, CancellationToken cancellationTokenOnDialogUnload)
    : PresenterBase(cancellationTokenOnDialogUnload)
{
    /// <summary>
    /// Both lookups run during construction and take it for granted that the facilitator has
    /// already added the model and the views.
    /// </summary>
    readonly TransferConfirmDialogModelUserData _modelUserData = models.GetModel<TransferConfirmDialogModelUserData>()!;
    readonly TransferConfirmDialogViewBody _viewBody = views.GetView<TransferConfirmDialogViewBody>()!;

    /// <summary>
    /// Copies fixed sentences and the model's formatted lines into the view. Later changes to the
    /// model would not show, as nothing here listens for them.
    /// </summary>
    public override Task Prepare(CancellationToken cancellationToken)
    {
        _viewBody.SetTopBodyText(StringManager.GetString(StringCategory.UICommonDialog, "ShareConfirm_01"));
        _viewBody.SetBotBodyText(StringManager.GetString(StringCategory.UICommonDialog, "ShareConfirm_02"));
        _viewBody.SetUserIdText(_modelUserData.GetUserIdText());
        _viewBody.SetUserNameText(_modelUserData.GetUserNameText());
        return Task.CompletedTask;
    }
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
    /// <summary>
    /// One button is enough, because the transfer is over and there is nothing left to decide.
    /// </summary>
    public override DialogButtonType BotButtonType => DialogButtonType.Single;
    public override string DialogBodyPath => "Application/Resource/UI/Common/Prefab/Dialog/Transfer/Dialog_Transfer_Circumstances.prefab";
    public override IDialogFacilitator CreateFacilitator() => new TransferCompleteDialogFacilitator();

    public static async Task<DialogResult> Open(long openId, string userName, CancellationToken cancellationToken) =>
        (DialogResult)await DialogManager.Open<TransferCompleteDialog>(new DialogArgs(openId, userName), cancellationToken);

    public sealed record DialogArgs(long OpenId, string UserName) : IDialogArgs;

    /// <summary>
    /// Empty on purpose of its use: that the task has completed is the whole answer.
    /// </summary>
    public sealed record DialogResult : IDialogResult;
}

public sealed class TransferCompleteDialogFacilitator : DialogFacilitatorBase
{
    public TransferCompleteDialogFacilitator() => AddModels(new TransferCompleteDialogModelUserData());

    public override Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        // Needs the DialogArgs of this very dialog; those of the confirming dialog are a separate
        // type, though they hold the same two values.
        var args = (TransferCompleteDialog.DialogArgs)CurrentArgs!;
        var userData = GetModel<TransferCompleteDialogModelUserData>()!;
        // As in the confirming dialog, the model is filled first, then the views are registered,
        // and only then is the presenter built from both.
        userData.SetOpenId(args.OpenId);
        userData.SetUserName(args.UserName);
        AddViews(dialogBody.GetComponent<ViewRoot>()!.Views);
        ActivatePresenter(new TransferCompleteDialogPresenterMain(ModelHolder, ViewHolder, GetCancellationTokenOnDialogUnload()));
        return base.OnCreate(dialogBody, cancellationToken);
    }

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // The list has a single entry to match DialogButtonType.Single.
        dialogFrame.BotButtonSet!.SetBotButtonContents([(DialogButtonColor.Pink, DialogButtonSEType.Tap, StringManager.GetDialogStringOk())]);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // The tapped index is dropped, since the one button can only mean that the user has read
        // the message.
        await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken);
        return new TransferCompleteDialog.DialogResult();
    }
}

public sealed class TransferCompleteDialogPresenterMain(ModelHolder models, ViewHolder views, CancellationToken cancellationTokenOnDialogUnload)
    : PresenterBase(cancellationTokenOnDialogUnload)
{
    /// <summary>
    /// Construction depends on OnCreate having registered this model and the body view beforehand.
    /// </summary>
    readonly TransferCompleteDialogModelUserData _modelUserData = models.GetModel<TransferCompleteDialogModelUserData>()!;
    readonly TransferCompleteDialogViewBody _viewBody = views.GetView<TransferCompleteDialogViewBody>()!;

    /// <summary>
    /// Sets one sentence and the two lines about the player, then returns a completed task because
    /// nothing is awaited.
    /// </summary>
    public override Task Prepare(CancellationToken cancellationToken)
    {
        _viewBody.SetBodyText(StringManager.GetString(StringCategory.UICommonDialog, "ShareComplete_01"));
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
