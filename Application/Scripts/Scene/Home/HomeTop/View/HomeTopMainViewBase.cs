using Pelso.Engine.Animation;

namespace Pelso.Scene.Home.HomeTop;

/// <summary>A panel of the home screen that slides in and out.</summary>
public abstract class HomeTopMainViewBase : CancellableView
{
    /// <summary>Named as the animator's states.</summary>
    public enum Command { In, Out }

    [Field] Animator _animator = null!;

    public bool IsAnimEnd => _animator.GetState().Time >= 1;

    /// <summary>A panel that is there already does not come again.</summary>
    public Task AnimationPlay(Command command, bool isWait)
    {
        if (_animator.GetState().Is(command.ToString())) return Task.CompletedTask;
        _animator.Play(command.ToString());
        _animator.Update(0);
        return isWait ? Frames.Until(() => IsAnimEnd, Token) : Task.CompletedTask;
    }
}
