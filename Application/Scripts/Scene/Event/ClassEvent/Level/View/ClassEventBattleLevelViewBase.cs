using Pelso.Engine.Animation;
using static Pelso.Scene.Event.ClassEvent.ClassEventBattleLevelDefines;

namespace Pelso.Scene.Event.ClassEvent;

/// <summary>A part of the screen that comes and goes. One that has not come in has no way out to play.</summary>
public abstract class ClassEventBattleLevelViewBase : Component
{
    [Field] Animator _animator = null!;

    PlayKey _last = PlayKey.Out;

    public Task TaskPlay(PlayKey key) => key == _last ? Task.CompletedTask : _animator.Play((_last = key).ToString(), Object.Token);
}
