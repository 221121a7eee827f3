namespace Pelso.Scene.Dialog.Announcement;

using static AnnouncementDeginitions;

/// <summary>The notice board.</summary>
public sealed class AnnouncementDialog() : DialogBase<AnnouncementDialogFacilitator>(DialogSize.DialogEX_NoFold, DialogButtonType.None,
    AnnouncementDialogModelPrefab.FolderPath + "Dialog_Announcement.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("DialogTitle_Announcement");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) => Open(-1, cancellationToken);

    /// <summary>With the page of that announcement over it.</summary>
    public static Task<DialogResult> Open(int announcementId, CancellationToken cancellationToken) =>
        Open<AnnouncementDialog, DialogResult>(new DialogArgs(announcementId, AnnouncementTabType.TabAll), cancellationToken);

    public sealed record DialogArgs(int OpenAnnouncementId, AnnouncementTabType TabType) : IDialogArgs;

    /// <param name="NextAction">the move that a page has asked for, which is left to the opener</param>
    public sealed record DialogResult(Action? NextAction) : IDialogResult;
}
