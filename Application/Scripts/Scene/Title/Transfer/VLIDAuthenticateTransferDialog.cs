/*
 * Lets the user sign in on a web page inside a dialog and returns an authorization code or a
 * cancel. The presenter loads the page, the web view reports addresses as they come up, and the
 * model recognizes the return address and turns it into one of two outcomes. DialogMain takes
 * whichever comes first: the close button, a cancel or a code. The page is loaded during Prepare,
 * but is made visible only after the dialog has come in, and is hidden before it goes out.
 */
using Pelso.Scene.Dialog;

namespace Pelso.Scene.Title;

/// <summary>The account service's own page. It answers by sending the page on to an address that only stands for the outcome.</summary>
public sealed class VLIDAuthenticateTransferDialog() : DialogBase<VLIDAuthenticateTransferDialogFacilitator>(DialogSize.DialogW, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/Dialog_WebView/Dialog_WebView_W.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("Dialog_VLIDShare");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) =>
        Open<VLIDAuthenticateTransferDialog, DialogResult>(new DialogArgs(), cancellationToken);

    public sealed record DialogArgs : IDialogArgs;

    /// <summary>
    /// AuthCode is empty when IsCancel is true, so check IsCancel first.
    /// </summary>
    public sealed record DialogResult(bool IsCancel, string AuthCode) : IDialogResult;
}

public sealed class VLIDAuthenticateTransferDialogFacilitator : DialogFacilitatorBase
{
    /// <summary>
    /// Set in CreatePresenter, which must have run before AfterDialogIn or BeforeDialogOut is
    /// called.
    /// </summary>
    VLIDAuthenticateTransferDialogPresenterMain _presenterMain = null!;

    public VLIDAuthenticateTransferDialogFacilitator() => AddModels(new VLIDAuthenticateTransferDialogModelVLID());

    protected override PresenterBase CreatePresenter() => _presenterMain = new(Roles);
    protected override BotButton[] Buttons => [BotButton.Close];

    public override Task AfterDialogIn(CancellationToken cancellationToken) => _presenterMain.AfterDialogIn(cancellationToken);

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        var model = GetModel<VLIDAuthenticateTransferDialogModelVLID>()!;
        // Linked so that the waits end with the caller's token, and also when one of them has won
        // and the others are to be given up.
        using var over = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        var code = model.OnGotAuthCode.FirstAsync(over.Token);
        var first = await Task.WhenAny(CurrentFrame.BotButtonSet!.WhenButtonTap(over.Token), model.OnCanceled.FirstAsync(over.Token), code);
        // WhenAny does not throw when a wait was cancelled. Without this line, an outside
        // cancellation could be returned as if the user had closed the dialog.
        cancellationToken.ThrowIfCancellationRequested();
        // A tap on the button and a rejected sign-in give the same result. The code's task is
        // finished when it is the first, so awaiting it only unwraps the value.
        var result = first == code ? new VLIDAuthenticateTransferDialog.DialogResult(false, await code) : new(true, "");
        // Ends the waits that lost; disposing the source alone would not cancel them.
        over.Cancel();
        return result;
    }

    public override Task BeforeDialogOut(CancellationToken cancellationToken) => _presenterMain.BeforeDialogOut(cancellationToken);
}

public sealed class VLIDAuthenticateTransferDialogModelVLID : ModelBase
{
    const string ClientId = "bolttolvas";

    // An outcome may come before the dialog waits for it.
    readonly ReplaySubject<bool> _onCanceled = new(1);
    readonly ReplaySubject<string> _onGotAuthCode = new(1);

    public static string URLBase => HttpRequestManager.BaseURL + "/pages/signed-in/";
    public static string URLAccepted => URLBase + "accepted";
    public static string URLRejected => URLBase + "rejected";
    /// <summary>
    /// The encoded form is meant for the query of the target address: a slash becomes %2F and a
    /// hyphen %2D. Incoming addresses are compared with the plain form above. The endings are plain
    /// letters and need no encoding.
    /// </summary>
    public static string RedirectURLBase => Encode(URLBase);
    public static string RedirectURLAccepted => RedirectURLBase + "accepted";
    public static string RedirectURLRejected => RedirectURLBase + "rejected";

    public Observable<bool> OnCanceled => _onCanceled;
    public Observable<string> OnGotAuthCode => _onGotAuthCode;

    /// <summary>
    /// Both return addresses are values inside the query, so they go in encoded to keep their own
    /// punctuation from being read as part of the outer address.
    /// </summary>
    public string GetTargetURL() =>
        $"{ServerDataManager.GetInfoConfigURLVLID()}?client_id={ClientId}&prompt=login&redirect_uri={RedirectURLAccepted}&backto={RedirectURLRejected}";

    /// <summary>
    /// The target address holds the base only in encoded form, with no plain slashes in it, so
    /// loading the sign-in page is not taken for a return by its query.
    /// </summary>
    public bool IsRedirectURL(string url) => url.Contains(URLBase, StringComparison.Ordinal);

    /// <summary>A return without a code is no sign-in.</summary>
    public void OnRedirect(string url)
    {
        // An accepted address ending in ?code=abc yields "abc". The same address without a code,
        // or the rejected one, yields a cancel.
        var code = url.Contains(URLAccepted, StringComparison.Ordinal) ? System.Web.HttpUtility.ParseQueryString(new Uri(url).Query)["code"] : null;
        if (string.IsNullOrEmpty(code)) _onCanceled.OnNext(true);
        else _onGotAuthCode.OnNext(code);
    }

    /// <summary>Everything but letters and digits as a code, the full stop and the hyphen too.</summary>
    static string Encode(string url) =>
        string.Concat(url.Select(static letter => char.IsAsciiLetterOrDigit(letter) ? letter.ToString() : $"%{(int)letter:X2}"));
}

public sealed class VLIDAuthenticateTransferDialogPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly VLIDAuthenticateTransferDialogModelVLID _modelVLID = roles.Model<VLIDAuthenticateTransferDialogModelVLID>();
    readonly VLIDAuthenticateTransferDialogViewWebView _viewWebView = roles.View<VLIDAuthenticateTransferDialogViewWebView>();
    readonly WebViewDialogView _viewPlace = roles.View<WebViewDialogView>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        // Init comes first because it registers the callback that ends the wait inside Open, and
        // the one that catches a redirect during loading.
        _viewWebView.Init(_modelVLID.IsRedirectURL, _modelVLID.OnRedirect);
        await _viewWebView.Open(_modelVLID.GetTargetURL(), cancellationToken);
    }

    public async Task AfterDialogIn(CancellationToken cancellationToken)
    {
        // The margin is set and a frame passes before the page is displayed, so it does not appear
        // before its place has been set.
        await _viewPlace.SetMargin(cancellationToken);
        await Frames.Next(cancellationToken);
        _viewPlace.Display(true);
    }

    public Task BeforeDialogOut(CancellationToken cancellationToken)
    {
        _viewPlace.Display(false);
        return Task.CompletedTask;
    }
}

/// <summary>Watches where the page goes. It shares its place with the common web view of the same body.</summary>
public sealed class VLIDAuthenticateTransferDialogViewWebView : ViewBase
{
    [Field] WebViewObject _webViewObject = null!;
    [Field] WebViewDialogTopButtonSet _dialogTop = null!;

    /// <summary>
    /// Raised by Open and lowered by the third callback given to the web view; Open waits on it
    /// frame by frame.
    /// </summary>
    bool _isLoading;

    public void Init(Func<string, bool> isRedirect, Action<string> onRedirect)
    {
        _dialogTop.SetButtonType(DialogButtonType.None);
        _dialogTop.TogglesOff();
        // Other addresses pass untouched. For a return address the web view is paused before the
        // outcome is reported.
        _webViewObject.Init(null, url =>
        {
            if (!isRedirect(url)) return;
            _webViewObject.Pause();
            onRedirect(url);
        }, _ => _isLoading = false);
    }

    public Task Open(string url, CancellationToken cancellationToken)
    {
        // Raised before loading starts. Set afterwards, it could overwrite a callback that came at
        // once, and the wait would not end.
        _isLoading = true;
        _webViewObject.LoadURL(url);
        return Frames.While(() => _isLoading, cancellationToken);
    }
}
