/*
 * Carries the list to open and the player's choices into the scene move; without story data a new,
 * empty object goes along.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed partial class StorySelectScene
{
    public sealed class SceneArgs : ISceneArgs
    {
        public PresenterType ViewPresenterType { get; set; }
        public StorySelectData StoryData { get; set; } = new();
    }

    public static void ToNextScene(PresenterType viewPresenterType, StorySelectData? storyData) =>
        SceneManager.MoveTo(SceneType.StorySelect, new SceneArgs { ViewPresenterType = viewPresenterType, StoryData = storyData ?? new() }).Forget("library");
}
