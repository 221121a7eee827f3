using Pelso.Engine.Animation;

namespace Pelso.CommonComponent;

public static class AnimatorPose
{
    /// <summary>Starts a state and shows its first picture now: lists fill their cells after the frame's motions have run.</summary>
    public static void Pose(this Animator animator, string state)
    {
        animator.Play(state);
        animator.Update(0);
    }

    /// <summary>Lets one of several siblings come in a little after the one before it.</summary>
    public static void Follow(this Animator animator, string state, int place)
    {
        const int LastLate = 8;
        const float Step = .2f;
        animator.Play(state, 0, -Step * Math.Min(place, LastLate));
    }
}
