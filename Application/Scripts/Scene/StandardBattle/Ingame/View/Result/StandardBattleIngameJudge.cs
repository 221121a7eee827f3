using Pelso.Engine.Animation;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The stamp of a win or a loss, which comes down whenever it is shown.</summary>
public sealed class StandardBattleIngameJudge : Component
{
    [Field] Animator _animator = null!;

    TypeJudge _typeJudge;

    public void SetType(TypeJudge judge) => _typeJudge = judge;

    protected override void OnEnabled() => _animator.Pose(_typeJudge.ToString());
}
