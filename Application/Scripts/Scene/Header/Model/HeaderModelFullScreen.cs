/*
 * Holds the one action behind the full-screen button; without one, a tap does nothing.
 */
namespace Pelso.Scene.Header;

public sealed class HeaderModelFullScreen : ModelBase
{
    Action? _fullScreenAction;

    public void SetFullScreenAction(Action action) => _fullScreenAction = action;
    public void ClearFullScreenActions() => _fullScreenAction = null;
    public void OnClickFullScreenButton() => _fullScreenAction?.Invoke();
}
