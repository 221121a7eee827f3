/*
 * Fixes the sprite set in which the battle's combat power is drawn.
 */
namespace Pelso.Scene.Story.StoryBattle;

public sealed class StoryBattleNumEmotion() : SeparatedSpriteNumView("StandardBattleDeck_Num01");
