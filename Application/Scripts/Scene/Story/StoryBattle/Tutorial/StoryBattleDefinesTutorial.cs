/*
 * Names the spots on the deck screen that the guide can uncover.
 */
namespace Pelso.Scene.Story.StoryBattle;

public static class StoryBattleDefinesTutorial
{
    public enum UnMaskType { None, Deck, Leader, TotalEmo, Chaostone, TotalEmo2, RecommendEmotion, Dearness, RecommendDeck, BattleStart }
}
