/*
 * Takes the handler that is told which ButtonAction was pressed.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public interface IStandardBattleIngameButton
{
    void SetButtonAction(Action<ButtonAction> action);
}
