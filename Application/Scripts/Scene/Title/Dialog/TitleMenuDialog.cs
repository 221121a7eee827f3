using OskorUI.ColorManagement;

namespace Pelso.Scene.Title;

/// <summary>The title's housekeeping: content, accounts, help.</summary>
public sealed class TitleMenuDialog : DialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogW;
    public override string TitleText => "タイトルメニュー";
    public override DialogButtonType TopButtonType => DialogButtonType.None;
    public override DialogButtonType BotButtonType => DialogButtonType.Single;
    public override string DialogBodyPath => "Application/Resource/UI/Scene/Title/Prefab/PrefabParts/Dialog/Dialog_TitleMenu.prefab";
    public override IDialogFacilitator CreateFacilitator() => new TitleMenuDialogFacilitator();

    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class TitleMenuDialogFacilitator : DialogFacilitatorBase
{
    public TitleMenuDialogFacilitator() => AddModels(new TitleMenuModelTransfer());

    public override Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        AddViews(dialogBody.GetComponent<ViewRoot>()!.Views);
        ActivatePresenter(new TitleMenuDialogPresenter(ModelHolder, ViewHolder, GetCancellationTokenOnDialogUnload()));
        return base.OnCreate(dialogBody, cancellationToken);
    }

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        dialogFrame.BotButtonSet!.SetBotButtonContents([(DialogButtonColor.Gray, DialogButtonSEType.Cancel, StringManager.GetDialogStringClose())]);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken);
        return new TitleMenuDialog.DialogResult(true);
    }
}

public sealed class TitleMenuDialogView : ViewBase
{
    [Field] OskorButton _cacheDeleteButton = null!;
    [Field] OskorButton _handoverButton = null!;
    [Field] OskorButton _downloadButton = null!;
    [Field] OskorButton _officialTwitterButton = null!;
    [Field] OskorButton _inquiryButton = null!;
    [Field] OskorButton _userDataDeleteButton = null!;
    [Field] OskorButton _otherButton = null!;
    [Field] OskorButton _resourceRepairButton = null!;
    [Field] OskorColorSetController _downloadButtonColorSetController = null!;
    [Field] OskorColorSetController _userDataDeleteButtonColorSetController = null!;

    public Observable<Unit> OnClickCacheDeleteButton => _cacheDeleteButton.OnClickAsObservable();
    public Observable<Unit> OnClickDownloadButton => _downloadButton.OnClickAsObservable();
    public Observable<Unit> OnClickResourceRepairButton => _resourceRepairButton.OnClickAsObservable();
    public Observable<Unit> OnClickHandoverButton => _handoverButton.OnClickAsObservable();
    public Observable<Unit> OnClickInquiryButton => _inquiryButton.OnClickAsObservable();
    public Observable<Unit> OnClickOfficialTwitterButton => _officialTwitterButton.OnClickAsObservable();
    public Observable<Unit> OnClickOtherButton => _otherButton.OnClickAsObservable();
    public Observable<Unit> OnClickUserDataDeleteButton => _userDataDeleteButton.OnClickAsObservable();

    public void SetDisableButtons()
    {
        _downloadButtonColorSetController.SetApplyingColorSetName("Disabled");
        _userDataDeleteButtonColorSetController.SetApplyingColorSetName("Disabled");
        _downloadButton.Interactable = _userDataDeleteButton.Interactable = false;
    }
}
