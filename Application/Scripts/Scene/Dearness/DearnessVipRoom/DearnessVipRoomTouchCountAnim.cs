namespace Pelso.Scene.Dearness.DearnessVipRoom;

public sealed class DearnessVipRoomTouchCountAnim : Component
{
    Action? _touchAnimAct;

    public void Init(Action touchAnimAct) => _touchAnimAct = touchAnimAct;

    /// <summary>The counter's clip calls it when the new number is to appear.</summary>
    public void Touch() => _touchAnimAct?.Invoke();
}
