namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameView
{
    /// <summary>Puts the event's panels and gauge in the places of the usual ones, before the layers are initialised.</summary>
    public StandardBattleIngameClassEvent GetClassEvent(StandardBattleIngameClassEvent classEvent)
    {
        classEvent.OverrideLinkSkill(_mainView.OverrideClassEventLinkSkill);
        classEvent.OverrideBattleSkill(_frontRenderTextureView.OverrideSClassEventkillPanel);
        classEvent.OverrideEnemyGauge(_charaEffectFrontView.OverrideClassEventEnemyGauge);
        classEvent.FuncTaskDisplayRightBottomNext = (key, token) =>
        {
            _mainView.SetResultRightButtonSubtHidden();
            return _mainView.TaskPlayResultRightBottom(key, token);
        };
        return classEvent;
    }
}
