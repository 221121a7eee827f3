using Pelso.Engine.Animation;

namespace Pelso.Scene.Home;

public static class PressMotion
{
    /// <summary>Lets a button spring back before its screen goes; no tap gets through meanwhile.</summary>
    public static async Task WaitPressMotion(this OskorButton button, CancellationToken cancellationToken)
    {
        using var hold = ScreenTapManager.HoldTap();
        if (button.GetComponent<Animator>() is { } animator) await animator.WaitCurrentAnimation(cancellationToken);
    }
}
