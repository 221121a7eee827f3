/*
 * Names the places the guide asks for; the tutorial presenter finds them.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleDeck;

public static class StandardBattleDeckDefinesTutorial
{
    public enum MaskType { None, BattleDetail, AdvantageousEmotion, Chaostone, SkillInfo, Torix, BpUse, Help }
}
