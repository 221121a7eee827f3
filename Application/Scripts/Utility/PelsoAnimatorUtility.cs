using Pelso.Engine.Animation;

namespace Pelso.Utility;

/// <summary>Plays the motions of a screen's parts and waits for their end.</summary>
public static class PelsoAnimatorUtility
{
    /// <summary>Named as the states that the animators have.</summary>
    public enum CommonAnimation { In = 1, Out, On, Off, InOut, Loop }

    /// <summary>Starts a state from its beginning; done when it has played once, even if it goes on in a loop.</summary>
    public static Task Play(this Animator animator, string stateName, CancellationToken cancellationToken = default)
    {
        if (cancellationToken.IsCancellationRequested) return Task.FromCanceled(cancellationToken);
        animator.Play(stateName);
        animator.Update(0);
        return WaitForEnd(animator, cancellationToken);
    }

    public static Task Play(this Animator animator, CommonAnimation animation, CancellationToken cancellationToken = default) =>
        animator.Play(animation.ToString(), cancellationToken);

    public static Task In(this Animator animator, CancellationToken cancellationToken = default) => animator.Play(CommonAnimation.In, cancellationToken);
    public static Task Out(this Animator animator, CancellationToken cancellationToken = default) => animator.Play(CommonAnimation.Out, cancellationToken);
    public static Task On(this Animator animator, CancellationToken cancellationToken = default) => animator.Play(CommonAnimation.On, cancellationToken);
    public static Task Off(this Animator animator, CancellationToken cancellationToken = default) => animator.Play(CommonAnimation.Off, cancellationToken);
    public static Task InOut(this Animator animator, CancellationToken cancellationToken = default) => animator.Play(CommonAnimation.InOut, cancellationToken);
    public static Task Loop(this Animator animator, CancellationToken cancellationToken = default) => animator.Play(CommonAnimation.Loop, cancellationToken);

    /// <summary>Waits for the state of the next frame, which this frame's changes may have chosen.</summary>
    public static async Task WaitCurrentAnimation(this Animator animator, CancellationToken cancellationToken = default)
    {
        await Frames.Next(cancellationToken);
        await WaitForEnd(animator, cancellationToken);
    }

    static async Task WaitForEnd(Animator animator, CancellationToken cancellationToken)
    {
        using var ended = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken, animator.Object.Token);
        await Frames.Until(() => !animator.IsActive || animator.GetState().Time >= 1, ended.Token);
        // A hidden animator stands still, so its end would never come.
        if (!animator.IsActive) PelsoLogger.PrintWarningLog($"{animator.Object.Path} is hidden: its motion counts as ended");
    }
}
