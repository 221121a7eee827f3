/*
 * Tells whether a tap on a level chooses the battle or shows its drops.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

public static class StandardBattleLevelDefines
{
    public enum ButtonAction { BattleSelect, BattleDetail }
}
