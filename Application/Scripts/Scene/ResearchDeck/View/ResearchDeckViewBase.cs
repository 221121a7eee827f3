/*
 * Gives all pages the same course: TaskInit runs the subclass's setup and then hides the page,
 * TaskPlayOn and TaskPlayIn switch it on and animate it, and TaskPlayOut animates it and switches
 * it off.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.ResearchDeck;

/// <summary>A step's page, or what lies behind one. While it is away it is switched off, and costs nothing.</summary>
public abstract class ResearchDeckViewBase : Component
{
    [Field] Animator _animator = null!;

    public async Task TaskInit(CancellationToken token)
    {
        // The setup runs while the object is still on; it is hidden only when that is done.
        await TaskSubInit(token);
        SetChildrenHide(true);
    }

    public virtual Task TaskPlayOn(CancellationToken token) => Enter(PelsoAnimatorUtility.CommonAnimation.On, token);
    public virtual Task TaskPlayIn(CancellationToken token) => Enter(PelsoAnimatorUtility.CommonAnimation.In, token);

    public virtual async Task TaskPlayOut(CancellationToken token)
    {
        await _animator.Out(token);
        // Waits for the animation, so that the page is seen leaving.
        SetChildrenHide(true);
    }

    protected virtual Task TaskSubInit(CancellationToken token) => Task.CompletedTask;

    void SetChildrenHide(bool isHidden) => Object.SetActive(!isHidden);

    Task Enter(PelsoAnimatorUtility.CommonAnimation animation, CancellationToken token)
    {
        // Switched on before the animation is played, as the animator belongs to a page that was
        // off until now.
        SetChildrenHide(false);
        return _animator.Play(animation, token);
    }
}
