/*
 * Builds the menu dialog of the title: the facilitator supplies the model, the presenter and a
 * single close button, and the view hands out the taps of its buttons. What a tap does is decided
 * in TitleMenuDialogPresenter, which also has the view disable two buttons while no player data is
 * ready.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Title;

/// <summary>The title's housekeeping: content, accounts, help.</summary>
public sealed class TitleMenuDialog() : DialogBase<TitleMenuDialogFacilitator>(DialogSize.DialogW, DialogButtonType.Single,
    "Application/Resource/UI/Scene/Title/Prefab/PrefabParts/Dialog/Dialog_TitleMenu.prefab")
{
    public override string TitleText => "タイトルメニュー";

    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class TitleMenuDialogFacilitator : DialogFacilitatorBase
{
    /// <summary>
    /// Added in the constructor, because the presenter asks Roles for this model as soon as it is
    /// created.
    /// </summary>
    public TitleMenuDialogFacilitator() => AddModels(new TitleMenuModelTransfer());

    protected override PresenterBase CreatePresenter() => new TitleMenuDialogPresenter(Roles);
    protected override BotButton[] Buttons => [BotButton.Close];
    /// <summary>
    /// Close is the only bottom button, so the result is a cancel whatever the index. The menu
    /// items act through the presenter and not through this result.
    /// </summary>
    protected override IDialogResult Answer(int button) => new TitleMenuDialog.DialogResult(true);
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
    /// <summary>
    /// Only downloading and deleting user data can be disabled, so only those two buttons have a
    /// controller for their colours.
    /// </summary>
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

    /// <summary>
    /// Sets the look and the Interactable flag of both buttons together, so that they also look
    /// disabled. Nothing here enables them again.
    /// </summary>
    public void SetDisableButtons()
    {
        _downloadButtonColorSetController.SetApplyingColorSetName("Disabled");
        _userDataDeleteButtonColorSetController.SetApplyingColorSetName("Disabled");
        _downloadButton.Interactable = _userDataDeleteButton.Interactable = false;
    }
}
