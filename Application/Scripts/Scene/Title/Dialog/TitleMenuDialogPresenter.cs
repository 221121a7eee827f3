/*
 * Connects each button of the title menu with its action. Short actions go straight to another
 * dialog, the browser or the transfer model; downloading, repairing and deleting ask first and
 * then leave the title or restart the game.
 */
using Pelso.Engine.Platform;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.Inquiry;
using Pelso.Scene.Dialog.Option;
using Pelso.Scene.Dialog.Other;
using Pelso.Scene.Title.TitleDownload;

namespace Pelso.Scene.Title;

public sealed class TitleMenuDialogPresenter(Roles roles) : PresenterBase(roles)
{
    readonly TitleMenuModelTransfer _modelTransfer = roles.Model<TitleMenuModelTransfer>();
    readonly TitleMenuDialogView _view = roles.View<TitleMenuDialogView>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        Bind(_view.OnClickCacheDeleteButton, () => OptionDialogCommon.DeleteCache(Token));
        Bind(_view.OnClickDownloadButton, DownloadAll);
        Bind(_view.OnClickResourceRepairButton, Repair);
        Bind(_view.OnClickHandoverButton, () => _modelTransfer.OnTapTransferButton(Token));
        Bind(_view.OnClickInquiryButton, () => InquiryDialog.Open(Token));
        Bind(_view.OnClickOfficialTwitterButton, static () => Browser.Open(ServerDataManager.GetInfoConfigURLOfficialTwitter()));
        Bind(_view.OnClickOtherButton, () => OtherDialog.Open(null, Token));
        Bind(_view.OnClickUserDataDeleteButton, DeleteUserData);
        // Both need the player, and the switch to downloaded content would wait for one for ever.
        if (!DomainModelManager.IsReady) _view.SetDisableButtons();
        return Task.CompletedTask;
    }

    async Task DownloadAll()
    {
        // Any answer but 1 leaves the menu as it is.
        if (await OptionDialogCommon.DownloadAll(Token) == 1)
            TitleDownloadScene.ToNextScene(TitleDownloadScene.DownloadTargetType.DownloadAll, SceneType.TitleTop, null);
    }

    async Task Repair()
    {
        // Button 1 is the pink one; cancel, as button 0, ends here before anything is deleted.
        if (await Ask(31, 141, BotButton.Cancel, BotButton.Pink(NormalDialog.Button(15))) != 1) return;
        await ResourceManager.DeleteAllResources(Token);
        await BootManager.RebootApplication();
    }

    async Task DeleteUserData()
    {
        // Two gates stand before the deletion: this question and then DeleteUserDataDialog, which
        // itself asks twice. Stopping at either leaves the data untouched.
        if (await Ask(32, 142, BotButton.Gray(NormalDialog.Button(5)), BotButton.Pink(NormalDialog.Button(3))) == 0) return;
        if (((DeleteUserDataDialog.DialogResult)await DialogManager.Open<DeleteUserDataDialog>(null, Token)).IsCancel) return;
        // Only a notice, whose answer is not used. The data goes after it is closed, and the
        // restart follows at once.
        await Ask(33, 143, BotButton.Ok);
        LocalSaveManager.DeleteAllData();
        await BootManager.RebootApplication();
    }

    /// <summary>
    /// Returns the index of the tapped button in the order given, so the first is 0.
    /// </summary>
    Task<int> Ask(int title, int body, params BotButton[] buttons) => NormalDialog.Ask(NormalDialog.Title(title), NormalDialog.Body(body), buttons, Token);
}
