using Pelso.Scene.Dialog;

namespace Pelso.Scene.Title;

/// <summary>The account service's own page. It answers by sending the page on to an address that only stands for the outcome.</summary>
public sealed class VLIDAuthenticateTransferDialog : DialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogW;
    public override string TitleText => StringManager.GetString(StringCategory.UICommonDialog, "Dialog_VLIDShare");
    public override DialogButtonType TopButtonType => DialogButtonType.None;
    public override DialogButtonType BotButtonType => DialogButtonType.Single;
    public override string DialogBodyPath => "Application/Resource/UI/Common/Prefab/Dialog_WebView/Dialog_WebView_W.prefab";
    public override IDialogFacilitator CreateFacilitator() => new VLIDAuthenticateTransferDialogFacilitator();

    public static async Task<DialogResult> Open(CancellationToken cancellationToken) =>
        (DialogResult)await DialogManager.Open<VLIDAuthenticateTransferDialog>(new DialogArgs(), cancellationToken);

    public sealed record DialogArgs : IDialogArgs;

    public sealed record DialogResult(bool IsCancel, string AuthCode) : IDialogResult;
}

public sealed class VLIDAuthenticateTransferDialogFacilitator : DialogFacilitatorBase
{
    VLIDAuthenticateTransferDialogPresenterMain _presenterMain = null!;

    public VLIDAuthenticateTransferDialogFacilitator() => AddModels(new VLIDAuthenticateTransferDialogModelVLID());

    public override Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        AddViews(dialogBody.GetComponent<ViewRoot>()!.Views);
        _presenterMain = new(ModelHolder, ViewHolder, GetCancellationTokenOnDialogUnload());
        ActivatePresenter(_presenterMain);
        return base.OnCreate(dialogBody, cancellationToken);
    }

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        dialogFrame.BotButtonSet!.SetBotButtonContents([(DialogButtonColor.Gray, DialogButtonSEType.Cancel, StringManager.GetDialogStringClose())]);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override Task AfterDialogIn(CancellationToken cancellationToken) => _presenterMain.AfterDialogIn(cancellationToken);

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        var model = GetModel<VLIDAuthenticateTransferDialogModelVLID>()!;
        using var over = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        var code = model.OnGotAuthCode.FirstAsync(over.Token);
        var first = await Task.WhenAny(CurrentFrame.BotButtonSet!.WhenButtonTap(over.Token), model.OnCanceled.FirstAsync(over.Token), code);
        cancellationToken.ThrowIfCancellationRequested();
        var result = first == code ? new VLIDAuthenticateTransferDialog.DialogResult(false, await code) : new(true, "");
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
    public static string RedirectURLAccepted => Encode(URLAccepted);
    public static string RedirectURLRejected => Encode(URLRejected);

    public Observable<bool> OnCanceled => _onCanceled;
    public Observable<string> OnGotAuthCode => _onGotAuthCode;

    public string GetTargetURL() =>
        $"{ServerDataManager.GetInfoConfigURLVLID()}?client_id={ClientId}&prompt=login&redirect_uri={RedirectURLAccepted}&backto={RedirectURLRejected}";

    public bool IsRedirectURL(string url) => url.Contains(URLBase, StringComparison.Ordinal);

    /// <summary>A return without a code is no sign-in.</summary>
    public void OnRedirect(string url)
    {
        var code = url.Contains(URLAccepted, StringComparison.Ordinal) ? System.Web.HttpUtility.ParseQueryString(new Uri(url).Query)["code"] : null;
        if (string.IsNullOrEmpty(code)) _onCanceled.OnNext(true);
        else _onGotAuthCode.OnNext(code);
    }

    /// <summary>Everything but letters and digits as a code, the full stop and the hyphen too.</summary>
    static string Encode(string url) =>
        string.Concat(url.Select(static letter => char.IsAsciiLetterOrDigit(letter) ? letter.ToString() : $"%{(int)letter:X2}"));
}

public sealed class VLIDAuthenticateTransferDialogPresenterMain(ModelHolder models, ViewHolder views, CancellationToken cancellationTokenOnDialogUnload)
    : PresenterBase(cancellationTokenOnDialogUnload)
{
    readonly VLIDAuthenticateTransferDialogModelVLID _modelVLID = models.GetModel<VLIDAuthenticateTransferDialogModelVLID>()!;
    readonly VLIDAuthenticateTransferDialogViewWebView _viewWebView = views.GetView<VLIDAuthenticateTransferDialogViewWebView>()!;
    readonly WebViewDialogView _viewPlace = views.GetView<WebViewDialogView>()!;

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        _viewWebView.Init(_modelVLID.IsRedirectURL, _modelVLID.OnRedirect);
        await _viewWebView.Open(_modelVLID.GetTargetURL(), cancellationToken);
    }

    public async Task AfterDialogIn(CancellationToken cancellationToken)
    {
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

    bool _isLoading;

    public void Init(Func<string, bool> isRedirect, Action<string> onRedirect)
    {
        _dialogTop.SetButtonType(DialogButtonType.None);
        _dialogTop.TogglesOff();
        _webViewObject.Init(null, url =>
        {
            if (!isRedirect(url)) return;
            _webViewObject.Pause();
            onRedirect(url);
        }, _ => _isLoading = false);
    }

    public Task Open(string url, CancellationToken cancellationToken)
    {
        _isLoading = true;
        _webViewObject.LoadURL(url);
        return Frames.While(() => _isLoading, cancellationToken);
    }
}
