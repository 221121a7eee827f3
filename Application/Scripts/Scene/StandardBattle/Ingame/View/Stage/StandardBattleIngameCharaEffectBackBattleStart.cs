/*
 * Forwards the effect's event to ActionCharaMoveTrigger, which must be set before the event comes.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameCharaEffectBackBattleStart : StandardBattleIngameEffect
{
    public Action ActionCharaMoveTrigger { get; set; } = null!;

    protected override void ActionEventTrigger() => ActionCharaMoveTrigger();
}
