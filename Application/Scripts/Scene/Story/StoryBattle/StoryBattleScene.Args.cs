using Pelso.Scene.Story.StoryAdv;

namespace Pelso.Scene.Story.StoryBattle;

public sealed partial class StoryBattleScene
{
    /// <param name="NextArgs">for the story up to its battle</param>
    /// <param name="BackArgs">for the rest of it, and for the way back to the library</param>
    public sealed record SceneArgs(StoryMainBattleModel StoryMainBattleModel, StoryAdvScene.SceneArgs NextArgs, StoryAdvScene.SceneArgs BackArgs) : ISceneArgs;

    public static void ToNextScene(SceneArgs args) => SceneManager.MoveTo(SceneType.StoryBattle, args).Forget("story battle");
}
