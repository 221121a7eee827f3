namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>Tells the view when the result's motion has made room for the buttons.</summary>
public sealed class GashaIngamePanelAnim : Component
{
    Action? _act;

    public void SetAction(Action act) => _act = act;
    public void PlayAction() => _act?.Invoke();
}
