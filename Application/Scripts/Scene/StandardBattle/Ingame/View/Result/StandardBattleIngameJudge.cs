using Pelso.Engine.Animation;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The stamp of a win or a loss, which comes down whenever it is shown.</summary>
public sealed class StandardBattleIngameJudge : Component
{
    [Field] Animator _animator = null!;

    public TypeJudge TypeJudge { get; set; }

    protected override void OnEnabled() => _animator.Pose(TypeJudge.ToString());
}
