namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>Passes the events of the background's motions on to the view.</summary>
public sealed class GashaTopBgAnim : Component
{
    Action? _action, _loadAction;

    public void SetBGChangeAction(Action action) => _action = action;
    public void SetLoadBGAction(Action action) => _loadAction = action;

    public void On() => _loadAction?.Invoke();
    public void Slide() => _action?.Invoke();
    public void Fade() => _action?.Invoke();
}
