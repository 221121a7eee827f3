using Pelso.Engine.Animation;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A part of the battle screen that one animator moves. A motion shows it; once it has gone out, it is hidden and takes no taps.</summary>
public class StandardBattleIngameMainAnimationBase : Component
{
    [Field] Animator _anim = null!;

    protected Animator Anim => _anim;

    public void Play(PlayKey key)
    {
        Object.SetActive(key != PlayKey.Off);
        if (key != PlayKey.Off) _anim.Pose(key.ToString());
    }

    public virtual async Task TaskPlay(PlayKey key, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        if (key == PlayKey.Out && !Object.ActiveSelf) return;
        Object.SetActive(true);
        await _anim.Play(key.ToString(), cancellationToken);
        if (key is PlayKey.Out or PlayKey.InOut) Hide();
    }

    public void Hide() => Object.SetActive(false);
}
