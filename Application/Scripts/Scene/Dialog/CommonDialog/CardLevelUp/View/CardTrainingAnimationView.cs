/*
 * Plays the motion that belongs to a training count and reports when it ends.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Dialog;

public sealed class CardTrainingAnimationView : Component
{
    [Field] Animator _animator = null!;

    /// <summary>
    /// The names are passed to the animator and the numbers are the training counts, so a count of
    /// 2 plays Training_02. Counts run from 0 to 3.
    /// </summary>
    public enum Command { Off, Training_01, Training_02, Training_03 }

    public Action? OnAnimEnd { get; set; }

    public bool IsAnimEnd => _animator.GetState().Time >= 1;

    public Task AnimationPlay(int trainingCount, CancellationToken cancellationToken) => _animator.Play($"{(Command)trainingCount}", cancellationToken);

    /// <summary>Called by the motion at its end.</summary>
    public void AnimEnd() => OnAnimEnd?.Invoke();
}
