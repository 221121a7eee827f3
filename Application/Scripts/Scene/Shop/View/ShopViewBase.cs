/*
 * Gives each half of the shop its way in and out and links its buttons to the shop's action.
 * Touches hang on the CanvasGroup that must lie on the same object.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Shop;

/// <summary>A half of the shop. It takes touches only between its coming in and its going out.</summary>
public abstract class ShopViewBase : Component
{
    [Field] Animator[] _animators = null!;

    public virtual void SetButtonAction(Action<ShopDefines.ButtonAction, int> action)
    {
        // The argument true also finds buttons on inactive objects.
        foreach (var button in Object.GetComponentsInChildren<ShopButton>(true)) button.ActionButton = action;
    }

    public async Task TaskDisplay(CancellationToken token)
    {
        await TaskPlay("In", token);
        // Reached only when the animation has finished; if it is cancelled or fails, touches stay
        // off.
        GetComponent<CanvasGroup>()!.BlocksRaycasts = true;
    }

    public async Task TaskClose(CancellationToken token)
    {
        await TaskPlay("Out", token);
        // Comes after the animation. Until then ShopModelController's hold on taps covers the
        // closing.
        RaycastDisable();
    }

    public void RaycastDisable() => GetComponent<CanvasGroup>()!.BlocksRaycasts = false;

    Task TaskPlay(string state, CancellationToken token) => Task.WhenAll(_animators.Select(animator => animator.Play(state, token)));
}
