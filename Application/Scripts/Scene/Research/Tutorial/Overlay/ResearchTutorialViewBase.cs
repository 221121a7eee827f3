using Pelso.Engine.Animation;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>A copy of one region of the run screen, which the script raises above the guide's filter.</summary>
public abstract class ResearchTutorialViewBase : Component
{
    [Field] Animator _animator = null!;

    public abstract TargetType TargetType { get; }

    /// <param name="tapped">is told what has been tapped</param>
    public virtual void SetButtonAction(Action<MaskTargetType> tapped) { }

    public virtual void ActiveFingerDisplay(bool isShown) { }
    public Task TaskPlay(string key, CancellationToken token) => _animator.Play(key, token);
}
