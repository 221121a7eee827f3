/*
 * Joins the button's tap handling to a motion of its own, played by a separate animated part,
 * either at once or awaited.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameSkipButton : StandardBattleIngameButton
{
    [Field] StandardBattleIngameMainAnimationBase _animator = null!;

    public void Play(PlayKey key) => _animator.Play(key);
    public Task TaskPlay(PlayKey key, CancellationToken token) => _animator.TaskPlay(key, token);
}
