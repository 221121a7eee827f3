/*
 * Prepares the carousel dialog for help or news and carries its result back to the caller. Load
 * fetches the pages that the dialog type asks for, CreatePresenter picks the matching presenter,
 * and DialogMain waits on the shared state model until a presenter or the back key closes it.
 */
using System.ComponentModel;
using static Pelso.Scene.Dialog.Carousel.CarouselDialog;

namespace Pelso.Scene.Dialog.Carousel;

public sealed class CarouselDialogFacilitator : DialogFacilitatorBase<DialogArgs>
{
    readonly CarouselDialogModelHelp _modelHelp = new();
    readonly CarouselDialogModelAnnouncement _modelAnnouncement = new();
    readonly CarouselDialogModelDialogState _modelDialogState = new();
    CarouselDialogPresenterBase _presenter = null!;

    public CarouselDialogFacilitator() => AddModels(new CarouselDialogModelPrefab(), _modelHelp, _modelAnnouncement, _modelDialogState);

    /// <summary>
    /// The base load and the pages run side by side, and both must finish. A missing id list counts
    /// as empty and gives no pages.
    /// </summary>
    public override Task Load(CancellationToken cancellationToken) => Task.WhenAll(base.Load(cancellationToken), Args.DialogType switch
    {
        CarouselDialogType.Help => _modelHelp.ChangeHelpGroupId(Args.GroupId, cancellationToken),
        CarouselDialogType.Announcement => _modelAnnouncement.ChangeCarousel(Args.IdList ?? [], cancellationToken),
        CarouselDialogType.AnnouncementMulti => _modelAnnouncement.ChangeMultipleCarousel(Args.GroupId, cancellationToken),
        _ => throw new InvalidEnumArgumentException("args.DialogType", (int)Args.DialogType, typeof(CarouselDialogType)),
    });

    /// <summary>
    /// Both kinds of news share one presenter; for AnnouncementMulti the id list is null.
    /// </summary>
    protected override PresenterBase CreatePresenter() => _presenter = Args.DialogType == CarouselDialogType.Help
        ? new CarouselDialogPresenterHelp(Roles, Args.IsTutorial)
        : new CarouselDialogPresenterAnnouncement(Roles, Args.IdList);

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        dialogFrame.HideSheet();
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        await _modelDialogState.WaitCloseDialog(cancellationToken);
        // Presenters set Result before they close the state, so it is complete here.
        return _presenter.Result;
    }

    public override void SetBackKeyAction(CancellationToken cancellationToken) => BackActionManager.SetBackKeyAction(() =>
    {
        if (_presenter.BackKeyActionClose()) _modelDialogState.Cancel();
        else SetBackKeyAction(cancellationToken);
    }, cancellationToken);
}
