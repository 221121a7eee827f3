using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A part of the layer of skill panels, which is told when a motion of its begins and ends.</summary>
public abstract class StandardBattleIngameCharaEffectFrontRenderTextureAnimationBase : StandardBattleIngameMainAnimationBase
{
    public override async Task TaskPlay(PlayKey key, CancellationToken cancellationToken)
    {
        PlayPrepare();
        await base.TaskPlay(key, cancellationToken);
        PlayEnd();
    }

    protected virtual void PlayPrepare() { }
    protected virtual void PlayEnd() { }
}
