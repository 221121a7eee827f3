using Pelso.Scene.Dialog;
using Pelso.Scene.Home;

namespace Pelso.Scene.Event.ClassEvent;

/// <summary>What the screens around an event's battle share.</summary>
public static class BattleClasssEventCommon
{
    public static bool IsBonusOccurred(ClassEventModel classEvent) => classEvent.EventBattleModelCollection
        .Find(static battle => battle.EventBattleDifficulty == CEventBattleDifficulty.Bonus)?.EventBattleState == CEventBattleState.Occurred;

    /// <summary>Damage that was dealt at another level does not count.</summary>
    public static int DamageAt(EventBattleModel battle, int level) => battle.EventBattleLv == level ? battle.TotalBattleDamage : 0;

    public static (int Full, int Remaining) HpAt(EventBattleModel battle, int level) =>
        (battle.GetSynthesisCombatPower(level), battle.GetSynthesisCombatPower(level) - DamageAt(battle, level));

    public static async Task TaskDialogOpenTicketShortage(CancellationToken token)
    {
        if (await NormalDialog.Ask(NormalDialog.Title(67), NormalDialog.Body(213), [BotButton.Close, BotButton.Pink(NormalDialog.Button(10))], token) == 1)
            await SceneEntrance.EnterResearch(token);
    }
}
