using Pelso.Scene.Dialog;
using Pelso.Scene.Event.EventTop;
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

    /// <summary>An event that has ended while its battles were on the screen is told of, and left for its top.</summary>
    public static async Task<bool> IsLeftAtEnd(ClassEventModel classEvent, CancellationToken token)
    {
        if (Clock.Now <= classEvent.EndDate) return false;
        await NormalDialog.Ask(StringCategory.UIEvent.Text("Title_EventTop"), StringCategory.UIEvent.Text("Event_Finish02"), [BotButton.Ok], token);
        // The top goes by the last answer, which may be older than the end.
        HttpRequestManager.UpdateLastRequestDate(Clock.Now);
        EventTopScene.ToNextScene(classEvent);
        return true;
    }

    public static async Task TaskDialogOpenTicketShortage(CancellationToken token)
    {
        if (await NormalDialog.Ask(NormalDialog.Title(67), NormalDialog.Body(213), [BotButton.Close, BotButton.Pink(NormalDialog.Button(10))], token) == 1)
            await SceneEntrance.EnterResearch(token);
    }
}
