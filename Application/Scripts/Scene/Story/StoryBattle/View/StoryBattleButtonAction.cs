/*
 * Ties the generic action button to the story battle's own actions.
 */
namespace Pelso.Scene.Story.StoryBattle;

public sealed class StoryBattleButtonAction : ActionButton<StoryBattleDefines.ButtonAction>;
