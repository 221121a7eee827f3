/*
 * Shows and hides a sign through its animator: each call awaits the transition, then starts the
 * state that follows it without waiting.
 */
using Pelso.Engine.Animation;

namespace Pelso.SystemManager;

public interface IConnectingController
{
    void EnableController();
    Task ShowConnecting(CancellationToken cancellationToken);
    Task HideConnecting(CancellationToken cancellationToken);
}

/// <summary>The sign that the game talks to its server.</summary>
public sealed class ConnectingController : Component, IConnectingController
{
    [Field] Animator _animator = null!;

    public void EnableController() => Object.SetActive(true);

    public async Task ShowConnecting(CancellationToken cancellationToken)
    {
        await PelsoAnimatorUtility.In(_animator, cancellationToken);
        // Not awaited, so ShowConnecting ends as soon as the sign has come in; awaiting On would
        // hold the caller for that state too.
        PelsoAnimatorUtility.On(_animator, cancellationToken).Forget();
    }

    public async Task HideConnecting(CancellationToken cancellationToken)
    {
        await PelsoAnimatorUtility.Out(_animator, cancellationToken);
        PelsoAnimatorUtility.Off(_animator, cancellationToken).Forget();
    }
}
