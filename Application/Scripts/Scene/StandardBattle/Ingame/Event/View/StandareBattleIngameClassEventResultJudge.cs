using Pelso.Engine.Animation;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Stamps whether the boss has fallen, as soon as it is seen.</summary>
public sealed class StandareBattleIngameClassEventResultJudge : Component
{
    [Field] Animator _animator = null!;

    string _key = "";

    public void SetStartAnimationKey(StandardBattleIngameDefines.TypeJudge judge) => _key = judge.ToString();

    protected override void OnStart() => _animator.Pose(_key);
}
