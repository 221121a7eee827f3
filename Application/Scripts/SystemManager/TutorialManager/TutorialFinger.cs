/*
 * Points at something by looping the animators that belong to one side and switching the others
 * off. A hole calls TutorialFingerCtrlType, which turns its side into the animators' enum and
 * passes it to TutorialFinger; from there each TutorialFingerAnimator gets a loop or an off. The
 * chosen side is stored nowhere here: it lives on only in the animators' states.
 */
using Pelso.Engine.Animation;

namespace Pelso.SystemManager;

/// <summary>A pointing finger that comes from one of four sides.</summary>
public sealed class TutorialFinger : Component
{
    [Field(Optional = true)] TutorialFingerAnimator[] _tutorialFingerAnimators = [];

    public void DisplayLeftTop() => DisplayAnimation(TutorialFingerAnimator.FingerPosition.LeftTop);
    public void DisplayLeftBottom() => DisplayAnimation(TutorialFingerAnimator.FingerPosition.LeftBottom);
    public void DisplayRightTop() => DisplayAnimation(TutorialFingerAnimator.FingerPosition.RightTop);
    public void DisplayRighBottom() => DisplayAnimation(TutorialFingerAnimator.FingerPosition.RightBottom);
    public void HiddenFinger() => DisplayAnimation(TutorialFingerAnimator.FingerPosition.None);
    /// <summary>
    /// When hiding, from is ignored: default is None, the enum's zero.
    /// </summary>
    public void Display(bool isShown, TutorialFingerAnimator.FingerPosition from) => DisplayAnimation(isShown ? from : default);

    internal void DisplayAnimation(TutorialFingerAnimator.FingerPosition fingerPosition)
    {
        foreach (var finger in _tutorialFingerAnimators)
        {
            if (finger.GetFingerPosition() == fingerPosition) finger.PlayLoop();
            else finger.PlayOff();
        }
    }
}

public sealed class TutorialFingerAnimator : Component
{
    /// <summary>
    /// The four sides must keep the values 1 to 4 of TutorialManager.FingerDislayPosition, which is
    /// cast to this enum, and None must stay 0.
    /// </summary>
    public enum FingerPosition { None, LeftTop, LeftBottom, RightTop, RightBottom }

    [Field] FingerPosition _fingerPosition;
    [Field] Animator _animator = null!;

    public FingerPosition GetFingerPosition() => _fingerPosition;
    public void PlayLoop() => PlayAnimation("Loop");
    public void PlayOff() => PlayAnimation("Off");

    /// <summary>A finger that points already keeps its beat.</summary>
    void PlayAnimation(string key)
    {
        if (!_animator.GetState().Is(key)) _animator.Play(key);
    }
}

/// <summary>One of the fingers that a hole offers.</summary>
public sealed class TutorialFingerCtrlType : Component
{
    [Field] TutorialManager.FingerDisplayType _displayType;
    [Field] TutorialFinger _tutorialFinger = null!;

    public TutorialManager.FingerDisplayType FingerDisplayType => _displayType;

    public void DisplayFinger(TutorialManager.FingerDislayPosition fingerDislayPosition)
    {
        // An undefined value such as 0 would become None; it is dropped here, so the finger goes
        // on as before.
        if (Enum.IsDefined(fingerDislayPosition)) _tutorialFinger.DisplayAnimation((TutorialFingerAnimator.FingerPosition)fingerDislayPosition);
    }
}
