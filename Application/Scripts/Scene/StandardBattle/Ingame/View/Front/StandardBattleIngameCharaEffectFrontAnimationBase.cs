namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A part that lies before the fighters. Unless it says otherwise, a skip takes it away.</summary>
public class StandardBattleIngameCharaEffectFrontAnimationBase : StandardBattleIngameMainAnimationBase, IStandardBattleIngameSkip
{
    public virtual void StangingSkip(bool isFinish) => Hide();
}
