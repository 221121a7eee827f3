/*
 * Names the places that the battle guide can point at.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

public static class StarndardBattleLevelDefinesTutorial
{
    public enum MaskTarget { None, LevelSelect, LevelEasy, DeckEmotion, HeaderBp }
}
