/*
 * Runs the dialog that shows a page without title or button rows. BeforeDialogIn keeps the address
 * and connects the view, and DialogMain, which needs both, loads the page and waits for the close
 * flag of the state model. The page's messages, the close button and the back key all raise that
 * same flag.
 */
namespace Pelso.Scene.Dialog;

public sealed class WebViewDialogExNoTitleNoFoldFacilitator : DialogFacilitatorBase<WebViewDialogEXNoTitleNoFold.DialogArgs>
{
    WebViewDialogPresenter _dialogPresenter = null!;
    string _url = "";

    public WebViewDialogExNoTitleNoFoldFacilitator() => AddModels(new WebViewDialogModelDialogState());

    protected override PresenterBase CreatePresenter() => _dialogPresenter = new(ViewHolder, ModelHolder, GetCancellationTokenOnDialogUnload());

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        _url = Args.URL;
        dialogFrame.BotButtonSet?.SetButtonType(DialogButtonType.None);
        _dialogPresenter.TopButtonSet?.SetButtonType(DialogButtonType.None);
        _dialogPresenter.SetCloseButton(_dialogPresenter.Close, GetCancellationTokenOnDialogUnload());
        await _dialogPresenter.Init(cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        await _dialogPresenter.SetMargin(cancellationToken);
        // Waiting for the page does not hold up a close, because OpenURL also ends when the dialog
        // is to close.
        await _dialogPresenter.OpenURL(_url, cancellationToken);
        var model = GetModel<WebViewDialogModelDialogState>()!;
        await model.WaitCloseDialog(cancellationToken);
        _dialogPresenter.SetEnable(false);
        // NextAction is null unless the page asked for something to follow.
        return new WebViewDialogEXNoTitleNoFold.DialogResult(model.NextAction);
    }

    public override void SetBackKeyAction(CancellationToken cancellationToken) =>
        BackActionManager.SetBackKeyAction(_dialogPresenter.Close, cancellationToken);
}
