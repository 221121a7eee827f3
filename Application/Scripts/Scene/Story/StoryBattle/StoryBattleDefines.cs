/*
 * Names what a button of the story battle screen can ask for.
 */
namespace Pelso.Scene.Story.StoryBattle;

public static class StoryBattleDefines
{
    public enum ButtonAction { None, BattleStart }
}
