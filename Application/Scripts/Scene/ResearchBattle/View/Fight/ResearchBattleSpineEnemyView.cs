using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.ResearchBattle;

/// <summary>One place in the enemies' line.</summary>
public sealed class ResearchBattleSpineEnemyView : Component
{
    [Field] Figure _skeletonAnimation = null!;

    public void SetSkeletonDataAsset(Rig rig)
    {
        _skeletonAnimation.Rig = rig;
        Play(BattleMotion.Idle, true);
    }

    public void MotionDamageIn() => Play(BattleMotion.DamageIn, false);
    public void MotionDamageOut() => Play(BattleMotion.DamageOut, false);
    public void Hidden() => _skeletonAnimation.Enabled = false;

    void Play(string motion, bool loops) => _skeletonAnimation.Play(motion + BattleMotion.Invert, loops);
}
