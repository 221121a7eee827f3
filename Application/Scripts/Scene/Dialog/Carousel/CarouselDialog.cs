namespace Pelso.Scene.Dialog.Carousel;

/// <summary>Pages to swipe through: the help of a screen, or news.</summary>
public sealed class CarouselDialog() : DialogBase<CarouselDialogFacilitator>(DialogSize.DialogS, DialogButtonType.None,
    "Application/Resource/System/Dialog/Prefab/DialogFrame/DialogFrame_Carousel.prefab")
{
    public enum CarouselDialogType { Help, Announcement, AnnouncementMulti }

    public override string TitleText => "";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken cancellationToken) => Open<CarouselDialog, DialogResult>(args, cancellationToken);

    /// <param name="isTutorial">it closes only on its last page</param>
    public static Task<DialogResult> OpenHelpCarouselDialog(int helpGroupId, bool isTutorial, CancellationToken cancellationToken) =>
        Open(new(CarouselDialogType.Help, helpGroupId, isTutorial), cancellationToken);

    public static Task<DialogResult> OpenAnnoucementCarouselDialog(List<long> idList, CancellationToken cancellationToken) =>
        Open(new(CarouselDialogType.Announcement, idList), cancellationToken);

    public static Task<DialogResult> OpenAnnoucementMultiCarouselDialog(int directionId, CancellationToken cancellationToken) =>
        Open(new(CarouselDialogType.AnnouncementMulti, directionId, false), cancellationToken);

    /// <param name="GroupId">of the help, or the direction of the news</param>
    public sealed record DialogArgs(CarouselDialogType DialogType, int GroupId, bool IsTutorial) : IDialogArgs
    {
        public DialogArgs(CarouselDialogType dialogType, List<long> idList) : this(dialogType, 0, false) => IdList = idList;

        public List<long>? IdList { get; }
    }

    /// <param name="IsHide">the player has closed it and does not want to see it again</param>
    /// <param name="IdList">the single news up to the page that was shown then</param>
    /// <param name="IsFollowed">the player goes where a page leads</param>
    public sealed record DialogResult(bool IsHide = false, List<long>? IdList = null, bool IsFollowed = false) : IDialogResult;
}
