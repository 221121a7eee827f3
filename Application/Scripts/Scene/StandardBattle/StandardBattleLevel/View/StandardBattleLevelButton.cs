/*
 * A button that reports a tap as a ButtonAction value.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

public sealed class StandardBattleLevelButton : ActionButton<StandardBattleLevelDefines.ButtonAction>;
