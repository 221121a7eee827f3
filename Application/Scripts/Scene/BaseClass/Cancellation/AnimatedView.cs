using Pelso.Engine.Animation;

namespace Pelso.Scene;

/// <summary>A view that one animator moves; the members of a key's enumeration are named as its states.</summary>
public abstract class AnimatedView : CancellableView
{
    [Field] Animator _animator = null!;

    protected Animator Animator => _animator;

    /// <summary>Done when the state has played once.</summary>
    public virtual Task TaskPlay(string state) => _animator.Play(state, Token);

    public Task TaskPlay<TKey>(TKey key) where TKey : struct, Enum => TaskPlay(key.ToString());

    /// <summary>Starts the state and shows its first picture.</summary>
    public void Play<TKey>(TKey key) where TKey : struct, Enum
    {
        _animator.Play(key.ToString());
        _animator.Update(0);
    }
}
