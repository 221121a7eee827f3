/*
 * Assembles the notice board's models and presenter and runs the dialog until it closes.
 * DialogMain starts the presenter, waits on the dialog state and returns the NextAction left
 * there.
 */
namespace Pelso.Scene.Dialog.Announcement;

public sealed class AnnouncementDialogFacilitator : DialogFacilitatorBase<AnnouncementDialog.DialogArgs>
{
    /// <summary>
    /// The same instance goes into AddModels, so what the presenter writes to it is what DialogMain
    /// reads.
    /// </summary>
    readonly AnnouncementDialogModelDialogState _modelDialogState = new();
    /// <summary>
    /// Set by CreatePresenter, which must run before DialogMain.
    /// </summary>
    AnnouncementDialogPresenterMain _presenterMain = null!;

    public AnnouncementDialogFacilitator()
    {
        var collection = new AnnouncementDialogModelCollection();
        AddModels(_modelDialogState, new AnnouncementDialogModelPrefab(), collection, new AnnouncementDialogModelSaveData(),
            new AnnouncementDialogModelSprite(collection.BannerModelAllList));
    }

    protected override PresenterBase CreatePresenter() => _presenterMain = new(Roles, Args);

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        _presenterMain.StartDialog();
        await _modelDialogState.WaitCloseDialog(cancellationToken);
        return new AnnouncementDialog.DialogResult(_modelDialogState.NextAction);
    }

    /// <summary>
    /// The back key takes the same Cancel as the close button.
    /// </summary>
    public override void SetBackKeyAction(CancellationToken cancellationToken) =>
        BackActionManager.SetBackKeyAction(_modelDialogState.Cancel, cancellationToken);
}
