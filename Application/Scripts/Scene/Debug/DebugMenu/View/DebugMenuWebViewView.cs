/*
 * Shows the web view page, whose buttons each report an action and argument of their own through
 * the callback given to SetAction.
 */
using static Pelso.Scene.Debug.DebugMenu.DebugMenuDefines;

namespace Pelso.Scene.Debug.DebugMenu;

public sealed class DebugMenuWebViewView : ViewBase, IDebugMenuView
{
    [Field] InputField _urlText = null!;
    [Field] DebugMenuWebViewButton[] _buttons = null!;

    public MenuType MenuType => MenuType.WebView;

    public string GetUrl() => _urlText.Value;
    public void SetUrl(string url) => _urlText.Value = url;
    public void SetAction(Action<WebViewAction, int> action) => Array.ForEach(_buttons, button => button.SetAction(action));
    public void SetActive(bool isActive) => Object.SetActive(isActive);
}

public sealed class DebugMenuWebViewButton : Component
{
    [Field] WebViewAction _actionType;
    /// <summary>
    /// Stays 0 when not set, which suits a Back button, as the model ignores the argument there.
    /// </summary>
    [Field(Optional = true)] int _arg;

    /// <summary>
    /// Needs an OskorButton on the same object. The two fields are read at the press.
    /// </summary>
    public void SetAction(Action<WebViewAction, int> action) =>
        GetComponent<OskorButton>()!.OnClickAsObservable().Bind(() => action(_actionType, _arg), Object.Token);
}
