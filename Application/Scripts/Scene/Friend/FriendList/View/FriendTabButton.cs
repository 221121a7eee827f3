/*
 * Drives one tab button of the friend list, playing the animator state that matches its selection
 * and switching its new icon independently of it.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene;

public sealed class FriendTabButton : Component
{
    [Field] OskorButton _button = null!;
    [Field] Animator _animator = null!;
    [Field] SceneObject _newIcon = null!;

    public Observable<Unit> OnClickButton => _button.OnClickAsObservable();

    public void SetSelected(bool isSelected) => _animator.Play(isSelected ? "Selected" : "UnSelected");
    public void SetActiveNewIcon(bool isActive) => _newIcon.SetActive(isActive);
}
