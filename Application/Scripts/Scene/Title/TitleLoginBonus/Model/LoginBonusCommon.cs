/*
 * Offers the login bonus screens a common set of animator states, a way to skip to the end of a
 * motion, fixed sound effects and the background tune. It keeps no state; the motions return the
 * animator's task, so the caller decides whether to wait.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>The motions and sounds that all kinds of bonus share.</summary>
public static class LoginBonusCommon
{
    /// <summary>
    /// PlayBGM cuts this many characters off the cue's name to get its sheet: a cue
    /// Tune01_0001_0002 is sought in BGM/Tune01_0001. A shorter name than this throws.
    /// </summary>
    const int CueSuffixLength = 5;

    /// <summary>
    /// The methods below only fix the state's name, so an animator given to them needs states
    /// called Get, Next, In and Off.
    /// </summary>
    public static Task PlayAnimation(Animator animator, string stateName, CancellationToken token) => animator.Play(stateName, token);
    public static Task PlayAnimationGet(Animator animator, CancellationToken token) => PlayAnimation(animator, "Get", token);
    public static Task PlayAnimationNext(Animator animator, CancellationToken token) => PlayAnimation(animator, "Next", token);
    public static Task PlayAnimationIn(Animator animator, CancellationToken token) => PlayAnimation(animator, "In", token);
    public static Task PlayAnimationOff(Animator animator, CancellationToken token) => PlayAnimation(animator, "Off", token);

    /// <summary>Shows the last frame of what is playing.</summary>
    public static void SkipAnimation(Animator animator, int layer) => animator.Play(animator.GetState(layer).Name, layer, 1);

    public static void PlaySeGet() => SoundManager.PlaySe01Common("Sound01_0001_0055");
    public static void PlaySeNext() => SoundManager.PlaySe01Common("Sound01_0001_0054");
    public static void PlaySeComplete() => SoundManager.PlaySe01Common("Sound01_0001_0044");

    /// <summary>A tune that plays already goes on.</summary>
    public static void PlayBGM(string cueName) => SoundManager.Play(SoundManager.PlayType.BGM, "BGM/" + cueName[..^CueSuffixLength], cueName);
}
