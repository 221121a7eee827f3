/*
 * Loads and shows the moving picture on a friend's profile, and releases its data when closed or
 * destroyed.
 */
using System.Numerics;
using Pelso.Live2D;

namespace Pelso.Scene;

/// <summary>A friend's stone come alive, over its still picture.</summary>
public sealed class FriendProfileTopAnimationView : ViewBase
{
    [Field] ChaosStoneLive2dController _controller = null!;
    [Field] Vector3 _scale = Vector3.One;

    public async Task SetAnim(string path, CancellationToken cancellationToken)
    {
        // The model is loaded before the object is activated, so a failed load leaves the object's
        // active state unchanged.
        await ChaosStoneLive2dController.LoadModel(path, cancellationToken, Object.Token);
        Object.SetActive(true);
        _controller.Init(path);
        _controller.SetScale(_scale);
    }

    public void OnClose()
    {
        // The check covers a profile on which no moving picture was ever set up.
        if (_controller.IsInitialized) _controller.ReleaseData(true);
    }

    protected override void OnDestroyed() => OnClose();
}
