/*
 * Drives the embedded web view: where it lies, whether it shows, what it loads and which headers
 * go with its requests. Init hands over the callbacks, which pass messages to WebViewDialogCommon
 * and keep _isLoading up to date. SetMargin fits the page to the _margin rectangle, and Open loads
 * an address and waits on that flag. Where the optional web view is missing, calls to it are
 * skipped.
 */
using System.Globalization;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Pelso.Scene.Dialog;

/// <summary>The part of a dialog's body that a page fills.</summary>
public sealed class WebViewDialogView : ViewBase
{
    const string DefaultUUID = "00000000-0000-0000-0000-000000000000";
    const string HeaderKeyUUID = "X-Uuid", HeaderKeyPlatformId = "X-Platform-IsHide", HeaderKeyModel = "X-Model", HeaderKeyUserId = "X-User-IsHide";

    [Field(Optional = true)] WebViewObject? _webViewObject;
    [Field] RectTransform _margin = null!;
    [Field(Optional = true)] WebViewDialogTopButtonSet? _dialogTop;
    [Field(Optional = true)] OskorButton? _closeButton;

    /// <summary>
    /// _isSetCustomHeader tells whether the four headers have been added; only SetCustomHeader and
    /// ClearCustomHeader change it.
    /// </summary>
    bool _isLoading, _isSetCustomHeader;

    public WebViewDialogTopButtonSet? WebViewDialogTopButtonSet => _dialogTop;

    public Task Init(WebViewDialogModelDialogState model, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // Progress can only raise the loading flag; it is the last callback that lowers it.
        _webViewObject?.Init(
            message => WebViewDialogCommon.CheckCallBack(model, message),
            _ => _isLoading |= _webViewObject.Progress != 100,
            _ => _isLoading = false);
        return Task.CompletedTask;
    }

    public Task SetMargin(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        Span<Vector2> corners = stackalloc Vector2[4];
        _margin.GetWorldCorners(corners);
        var camera = CameraManager.GetCamera(Layer._80_Window)!;
        var (low, high) = (camera.WorldToScreen(corners[0]), camera.WorldToScreen(corners[2]));
        // Left, top, right and bottom, counted from the screen's edges: on 1080 by 1920, corners
        // (40, 200) and (1040, 1700) give 40, 220, 40 and 200.
        _webViewObject?.SetMargins((int)Math.Abs(low.X), Math.Abs((int)high.Y - Screen.Height), Math.Abs((int)high.X - Screen.Width), (int)Math.Abs(low.Y));
        return Task.CompletedTask;
    }

    public async Task Open(string url, CancellationToken cancellationToken)
    {
        // Settled before LoadURL, so that headers left from an own page do not go out with a
        // foreign one. The port counts too, and an address that cannot be parsed is foreign.
        if (IsOwnPage(url)) SetCustomHeader();
        else ClearCustomHeader();
        _webViewObject?.SetVisibility(true);
        _webViewObject?.LoadURL(url);
        await Frames.While(() => _isLoading, cancellationToken);
    }

    public void Display(bool enable) => _webViewObject?.SetVisibility(enable);

    public void SetCloseButton(Action? action, CancellationToken cancellationToken) =>
        _closeButton?.OnClickAsObservable().Subscribe(_ => action?.Invoke()).RegisterTo(cancellationToken);

    /// <summary>Only the game's own server learns who is asking, not every address in which its name occurs.</summary>
    static bool IsOwnPage(string url) => Uri.TryCreate(url, UriKind.Absolute, out var page) &&
        Uri.TryCreate(HttpRequestManager.BaseURL, UriKind.Absolute, out var own) && page.Authority == own.Authority;

    void SetCustomHeader()
    {
        var uuid = LocalSaveManager.GetString(PelsoLocalSaveKey.UUID, DefaultUUID)!;
        // A changed UUID drops the old headers and the flag, so all four are added again; with the
        // same UUID the next line returns.
        if (_webViewObject?.GetCustomHeaderValue(HeaderKeyUUID) != uuid) ClearCustomHeader();
        if (_isSetCustomHeader) return;
        _webViewObject?.AddCustomHeader(HeaderKeyPlatformId, "2");
        _webViewObject?.AddCustomHeader(HeaderKeyModel, RuntimeInformation.RuntimeIdentifier);
        _webViewObject?.AddCustomHeader(HeaderKeyUUID, uuid);
        _webViewObject?.AddCustomHeader(HeaderKeyUserId, LocalSaveManager.GetInt(PelsoLocalSaveKey.UserId, 0).ToString(CultureInfo.InvariantCulture));
        _isSetCustomHeader = true;
    }

    void ClearCustomHeader()
    {
        if (!_isSetCustomHeader) return;
        _isSetCustomHeader = false;
        _webViewObject?.ClearCustomHeader();
    }
}
