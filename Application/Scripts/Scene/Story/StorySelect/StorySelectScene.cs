/*
 * Enters the library: ToNextScene packs the wanted list and the choices into arguments, and
 * CreateFacilitator hands them to a new StorySelectFacilitator, which does the rest.
 */
namespace Pelso.Scene.Story.StorySelect;

/// <summary>The library: every list from which a story is chosen.</summary>
public sealed class StorySelectScene : SceneBase<StorySelectScene>
{
    public const SceneType StorySelectSceneType = SceneType.StorySelect;

    public sealed class SceneArgs : SceneArgsBase
    {
        public PresenterType ViewPresenterType { get; set; }
        public StorySelectData StoryData { get; set; } = new();
    }

    public override SceneType SceneType => StorySelectSceneType;

    /// <summary>
    /// Without arguments the defaults apply: ViewPresenterType is 0, which is Enpty, so the
    /// facilitator opens the menu.
    /// </summary>
    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new StorySelectFacilitator((SceneArgs?)sceneArgs ?? new(), sceneRoot);

    public static void ToNextScene(PresenterType viewPresenterType, StorySelectData? storyData) =>
        SceneManager.MoveTo(StorySelectSceneType, new SceneArgs { ViewPresenterType = viewPresenterType, StoryData = storyData ?? new() }).Forget("library");
}
