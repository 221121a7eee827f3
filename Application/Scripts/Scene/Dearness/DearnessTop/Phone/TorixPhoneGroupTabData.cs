/*
 * Shows one tab's selection and unread badge; the selection is played only while the animator is
 * active, the badge is set either way.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Dearness.DearnessTop;

public sealed class TorixPhoneGroupTabData : Component
{
    [Field] OskorButton _btn = null!;
    [Field] Animator _animator = null!;
    [Field] SceneObject _badge = null!;

    public OskorButton Btn => _btn;

    public void Show(bool isSelected, bool hasUnread)
    {
        if (_animator.IsActive) _animator.Play(isSelected ? "Selected" : "UnSelected");
        _badge.SetActive(hasUnread);
    }
}
