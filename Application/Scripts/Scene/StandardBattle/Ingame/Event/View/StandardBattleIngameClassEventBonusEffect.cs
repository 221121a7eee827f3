/*
 * Shows its object, plays a sound with the entrance animation, and hides the object again once
 * that animation has ended.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Announces that the bonus battle has occurred.</summary>
public sealed class StandardBattleIngameClassEventBonusEffect : Component
{
    const int Sound = 90;

    [Field] Animator _animator = null!;

    public async Task TaskPlay(CancellationToken token)
    {
        Object.SetActive(true);
        SoundManager.PlaySe01Common(Sound);
        await _animator.In(token);
        Object.SetActive(false);
    }
}
