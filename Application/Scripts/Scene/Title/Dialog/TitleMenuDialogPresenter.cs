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
        if (await OptionDialogCommon.DownloadAll(Token) == 1)
            TitleDownloadScene.ToNextScene(TitleDownloadScene.DownloadTargetType.DownloadAll, SceneType.TitleTop, null);
    }

    async Task Repair()
    {
        var answer = await TextDialogS.Open(NormalDialog.Title(31), NormalDialog.Body(141), DialogButtonType.Double,
            [(DialogButtonColor.Gray, StringManager.GetDialogStringCancel()), (DialogButtonColor.Pink, NormalDialog.Button(15))], Token);
        if (answer.ButtonIndex != 1) return;
        await ResourceManager.DeleteAllResources(Token);
        await BootManager.RebootApplication();
    }

    async Task DeleteUserData()
    {
        var answer = await TextDialogS.Open(NormalDialog.Title(32), NormalDialog.Body(142), DialogButtonType.Double,
            [(DialogButtonColor.Gray, NormalDialog.Button(5)), (DialogButtonColor.Pink, NormalDialog.Button(3))], Token);
        if (answer.ButtonIndex == 0) return;
        if (((DeleteUserDataDialog.DialogResult)await DialogManager.Open<DeleteUserDataDialog>(null, Token)).IsCancel) return;
        await TextDialogS.Open(NormalDialog.Title(33), NormalDialog.Body(143), DialogButtonType.Single,
            [(DialogButtonColor.Pink, StringManager.GetDialogStringOk())], Token);
        LocalSaveManager.DeleteAllData();
        await BootManager.RebootApplication();
    }
}
