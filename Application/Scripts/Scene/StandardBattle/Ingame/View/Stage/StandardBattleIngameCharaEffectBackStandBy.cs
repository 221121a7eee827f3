/*
 * Forwards the effect's event to ActionZoomOutTrigger, which must be set before the event comes.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameCharaEffectBackStandBy : StandardBattleIngameEffect
{
    public Action ActionZoomOutTrigger { get; set; } = null!;

    protected override void ActionEventTrigger() => ActionZoomOutTrigger();
}
