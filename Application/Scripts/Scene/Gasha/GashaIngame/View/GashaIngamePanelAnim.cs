using Pelso.Engine.Animation;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>Brings the result in, and tells when its motion has made room for the buttons.</summary>
public sealed class GashaIngamePanelAnim : Component
{
    [Field] Animator _panelAnim = null!;

    readonly TaskCompletionSource _reached = new();

    public Task PlayIn(CancellationToken token)
    {
        _panelAnim.Play("In");
        return _reached.Task.WaitAsync(token);
    }

    public void PlayAction() => _reached.TrySetResult();
}
