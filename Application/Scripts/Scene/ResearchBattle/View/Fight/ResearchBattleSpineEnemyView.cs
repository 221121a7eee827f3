using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.ResearchBattle;

/// <summary>One place in the enemies' line.</summary>
public sealed class ResearchBattleSpineEnemyView : Component
{
    const double Remains = .8;

    static readonly Vector2 Thrown = new(1.2f, 0);

    [Field] Figure _skeletonAnimation = null!;

    public Figure Figure => _skeletonAnimation;

    public void SetSkeletonDataAsset(Rig rig)
    {
        _skeletonAnimation.Rig = rig;
        Play(BattleMotion.Idle, true);
    }

    public void MotionDamageIn() => Play(BattleMotion.DamageIn, false);
    public void MotionDamageOut() => Play(BattleMotion.DamageOut, false);

    /// <summary>It falls to pieces, and what it was before lies there for a moment.</summary>
    public async Task Hidden(CancellationToken token)
    {
        await StagingMoves.Shatter(Transform, _skeletonAnimation, Thrown, token);
        await Frames.Delay(Remains, token);
        _skeletonAnimation.Enabled = false;
    }

    void Play(string motion, bool loops)
    {
        if (!StagingMoves.IsBroken(_skeletonAnimation)) _skeletonAnimation.Play(motion + BattleMotion.Invert, loops);
    }
}
