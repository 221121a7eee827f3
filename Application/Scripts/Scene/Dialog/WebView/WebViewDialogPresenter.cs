/*
 * Stands between the facilitators and the view of a web view dialog. Calls about the page pass to
 * the view, while Close only raises the flag in the shared state model, on which the facilitator's
 * DialogMain waits. OpenURL watches the same flag, so a close also ends the wait for a page.
 */
namespace Pelso.Scene.Dialog;

public sealed class WebViewDialogPresenter(ViewHolder views, ModelHolder models, CancellationToken cancellationToken) : PresenterBase(cancellationToken)
{
    /// <summary>
    /// Must already be in the holder when the presenter is made; both facilitators add it in their
    /// constructors.
    /// </summary>
    readonly WebViewDialogModelDialogState _model = models.GetModel<WebViewDialogModelDialogState>()!;
    readonly WebViewDialogView _webViewDialogView = views.GetView<WebViewDialogView>()!;

    public WebViewDialogTopButtonSet? TopButtonSet => _webViewDialogView.WebViewDialogTopButtonSet;

    public Task Init(CancellationToken cancellationToken) => _webViewDialogView.Init(_model, cancellationToken);
    public Task SetMargin(CancellationToken cancellationToken) => _webViewDialogView.SetMargin(cancellationToken);

    /// <summary>Done when the page is there, or when the dialog is to close before that.</summary>
    public async Task OpenURL(string url, CancellationToken cancellationToken) =>
        await await Task.WhenAny(_webViewDialogView.Open(url, cancellationToken), _model.WaitCloseDialog(cancellationToken));

    public void SetEnable(bool enabled) => _webViewDialogView.Display(enabled);
    public void SetCloseButton(Action? action, CancellationToken cancellationToken) => _webViewDialogView.SetCloseButton(action, cancellationToken);

    public void Close()
    {
        SoundManager.PlaySeCancel();
        _model.DoCloseDialog = true;
    }
}
