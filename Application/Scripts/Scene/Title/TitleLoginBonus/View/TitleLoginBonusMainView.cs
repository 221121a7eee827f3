/*
 * Switches the four login bonus pages on and off and moves the whole screen in and out. All
 * animators start together, and the returned task ends with the last of them.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>Has a page for each kind of bonus.</summary>
public sealed class TitleLoginBonusMainView : ViewBase
{
    [Field] Animator[] _animators = [];
    [Field] SceneObject _limitLoginBonusObject = null!, _newcomerLoginBonusObject = null!, _normalLoginBonusObject = null!, _birthdayLoginBonusObject = null!;

    public Task PlayInAnimation(CancellationToken token) => Task.WhenAll(Array.ConvertAll(_animators, animator => animator.In(token)));
    public Task PlayOutAnimation(CancellationToken token) => Task.WhenAll(Array.ConvertAll(_animators, animator => animator.Out(token)));

    /// <summary>
    /// Touches this page alone: showing it hides no other, so the caller has to switch off the
    /// rest.
    /// </summary>
    public void SetActiveLimitLoginBonus(bool isShown) => _limitLoginBonusObject.SetActive(isShown);
    public void SetActiveNewcomerLoginBonus(bool isShown) => _newcomerLoginBonusObject.SetActive(isShown);
    public void SetActiveNormalLoginBonus(bool isShown) => _normalLoginBonusObject.SetActive(isShown);
    public void SetActivebirthdayLoginBonus(bool isShown) => _birthdayLoginBonusObject.SetActive(isShown);
}
