/*
 * Opens the review dialog only when the user status asks for it, and keeps it open until the
 * presenter's IsClose turns true. The view offers two button streams, which Prepare ties to Refuse
 * and Review. Refuse closes at once, while Review closes only after the page has been opened. The
 * facilitator waits on that flag in DialogMain and then returns a result that carries no data, so
 * a caller cannot tell the two ways out apart.
 */
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Dialog;

/// <summary>Asks for a review of the game, where the server thinks that it is time.</summary>
public sealed class StoreReviewDialog() : DialogBase<StoreReviewDialogFacilitator>(DialogSize.DialogW, DialogButtonType.None,
    "Application/Resource/UI/Common/Prefab/Dialog/Dialog_Store.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("Dialog_Store");

    public static async Task<DialogResult> Open(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // Without the flag the caller gets a result at once: no dialog opens and no request is
        // sent.
        if (!DomainModelManager.GetUserStatusModel().IsShowStoreReview) return new();
        // Awaited before the dialog opens, so a request that throws also keeps the dialog from
        // opening.
        await APIStoreLeadMessage.Request(cancellationToken);
        return (DialogResult)await DialogManager.Open<StoreReviewDialog>(null, cancellationToken);
    }

    public sealed record DialogResult : IDialogResult;
}

public sealed class StoreReviewDialogFacilitator : DialogFacilitatorBase
{
    /// <summary>
    /// Set by CreatePresenter, which therefore has to run before DialogMain and SetBackKeyAction
    /// use it.
    /// </summary>
    StoreReviewDialogPresenter _presenter = null!;

    protected override PresenterBase CreatePresenter() => _presenter = new(Roles);

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // The condition passes over the initial false, so only a later true ends the wait.
        await _presenter.IsClose.FirstAsync(static isClose => isClose, cancellationToken);
        return new StoreReviewDialog.DialogResult();
    }

    /// <summary>The frame has no buttons, so the key answers as the refusal of the body.</summary>
    public override void SetBackKeyAction(CancellationToken cancellationToken) =>
        BackActionManager.SetBackKeyAction(_presenter.Refuse, cancellationToken);
}

public sealed class StoreReviewDialogPresenter(Roles roles) : PresenterBase(roles)
{
    readonly StoreReviewDialogView _viewMain = roles.View<StoreReviewDialogView>();

    public ReactiveProperty<bool> IsClose { get; } = new(false);

    public override Task Prepare(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        _viewMain.OnClickNoReviewButton.Subscribe(_ => Refuse()).RegisterTo(CancellationTokenOnSceneUnload);
        _viewMain.OnClickReviewButton.Subscribe(_ => Review(CancellationTokenOnSceneUnload).Forget("review")).RegisterTo(CancellationTokenOnSceneUnload);
        return Task.CompletedTask;
    }

    public void Refuse()
    {
        SoundManager.PlaySeTap();
        IsClose.Value = true;
    }

    /// <summary>Where the review cannot begin, the dialog stays for another try.</summary>
    async Task Review(CancellationToken cancellationToken)
    {
        SoundManager.PlaySeTap();
        // Comes before the page is opened; if it throws, IsClose stays false and the dialog
        // remains.
        await APIStoreTransitionMessage.Request(cancellationToken);
        var manager = new ReviewManager();
        if (await manager.RequestReviewFlow() is { } review && await manager.LaunchReviewFlow(review)) IsClose.Value = true;
    }
}

public sealed class StoreReviewDialogView : ViewBase
{
    [Field] OskorButton _reviewButton = null!;
    [Field] OskorButton _noReviewButton = null!;

    public Observable<Unit> OnClickReviewButton => _reviewButton.OnClickAsObservable();
    public Observable<Unit> OnClickNoReviewButton => _noReviewButton.OnClickAsObservable();
}
