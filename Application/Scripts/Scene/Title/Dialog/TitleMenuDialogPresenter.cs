using Pelso.Engine.Platform;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.Inquiry;
using Pelso.Scene.Dialog.Other;
using Pelso.Scene.Title.TitleDownload;
using Pelso.Scene.Title.TitleTop;

namespace Pelso.Scene.Title;

public sealed class TitleMenuDialogPresenter(ModelHolder models, ViewHolder views, CancellationToken cancellationTokenOnDialogUnload)
    : PresenterBase(cancellationTokenOnDialogUnload)
{
    readonly TitleMenuModelTransfer _modelTransfer = models.GetModel<TitleMenuModelTransfer>()!;
    readonly TitleMenuDialogView _view = views.GetView<TitleMenuDialogView>()!;

    CancellationToken Token => CancellationTokenOnSceneUnload;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        Bind(_view.OnClickCacheDeleteButton, ClearCache);
        Bind(_view.OnClickDownloadButton, DownloadAll);
        Bind(_view.OnClickResourceRepairButton, Repair);
        Bind(_view.OnClickHandoverButton, () => _modelTransfer.OnTapTransferButton(Token));
        Bind(_view.OnClickInquiryButton, () => InquiryDialog.Open(Token));
        Bind(_view.OnClickOfficialTwitterButton, static () =>
        {
            Browser.Open(ServerDataManager.GetInfoConfigURLOfficialTwitter());
            return Task.CompletedTask;
        });
        Bind(_view.OnClickOtherButton, () => OtherDialog.Open(null, Token));
        Bind(_view.OnClickUserDataDeleteButton, DeleteUserData);
        // Both need the player, and the switch to downloaded content would wait for one for ever.
        if (!DomainModelManager.IsReady) _view.SetDisableButtons();
        return Task.CompletedTask;
    }

    void Bind(Observable<Unit> taps, Func<Task> flow) => MenuFlow.Bind(taps, flow, Token);

    async Task ClearCache()
    {
        var answer = await TextDialogM.Open(TitleDialogs.Title(7), TitleDialogs.Body(8), DialogButtonType.Double, TitleDialogs.CancelOrOk, Token);
        if (answer.ButtonIndex != 1) return;
        await ResourceManager.DeleteCacheResources(Token);
        TitleTopScene.ToNextScene();
    }

    async Task DownloadAll()
    {
        float size = ResourceManager.GetDownloadSize(ResourceManager.GetDownloadDeckProgressAll());
        if (await DownloadDialog(TitleDialogs.Title(30), TitleDialogs.DownloadBody(140, size)) == 1)
            TitleDownloadScene.ToNextScene(TitleDownloadScene.DownloadTargetType.DownloadAll, SceneType.TitleTop, null);
    }

    /// <summary>1 means OK.</summary>
    async Task<int> DownloadDialog(string title, string body) =>
        (await TextDialogS.Open(title, body, DialogButtonType.Double, TitleDialogs.CancelOrOk, Token)).ButtonIndex;

    async Task Repair()
    {
        var answer = await TextDialogS.Open(TitleDialogs.Title(31), TitleDialogs.Body(141), DialogButtonType.Double,
            [(DialogButtonColor.Gray, StringManager.GetDialogStringCancel()), (DialogButtonColor.Pink, TitleDialogs.Button(15))], Token);
        if (answer.ButtonIndex != 1) return;
        await ResourceManager.DeleteAllResources(Token);
        await BootManager.RebootApplication();
    }

    async Task DeleteUserData()
    {
        var answer = await TextDialogS.Open(TitleDialogs.Title(32), TitleDialogs.Body(142), DialogButtonType.Double,
            [(DialogButtonColor.Gray, TitleDialogs.Button(5)), (DialogButtonColor.Pink, TitleDialogs.Button(3))], Token);
        if (answer.ButtonIndex == 0) return;
        if (((DeleteUserDataDialog.DialogResult)await DialogManager.Open<DeleteUserDataDialog>(null, Token)).IsCancel) return;
        await TextDialogS.Open(TitleDialogs.Title(33), TitleDialogs.Body(143), DialogButtonType.Single, [(DialogButtonColor.Pink, StringManager.GetDialogStringOk())], Token);
        LocalSaveManager.DeleteAllData();
        await BootManager.RebootApplication();
    }
}
