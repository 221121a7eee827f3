/*
 * Shows the boss's full strength at a level without damage so far.
 */
namespace Pelso.Scene.Event.ClassEvent;

public sealed class ClassEventBattleLevelPanelUnselected : Component
{
    [Field] ClassEventBattleLevelViewEventNum02 _numHp = null!;

    public void Set(EventBattleModel battle, int level) => _numHp.SetValue(battle.GetSynthesisCombatPower(level));
}
