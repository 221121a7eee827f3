using Pelso.Scene.Story.StorySelect;

namespace Pelso.Scene.Story.StoryAdv;

/// <summary>The arguments of the battle that a story leads to, which comes back to the story after a win.</summary>
public interface IStoryBattleArgs : ISceneArgs
{
    int AdvResumeCommandIndex { get; set; }
}

/// <summary>Plays one script: the one that <see cref="Adv.AdvUtil.Scenario"/> names, or the next of a new player's.</summary>
public sealed class StoryAdvScene : SceneBase<StoryAdvScene>
{
    public sealed class SceneArgs : SceneArgsBase
    {
        /// <summary>The list to which the player returns.</summary>
        public PresenterType ViewPresenterType { get; set; }
        public StorySelectData StoryData { get; set; } = new();
        public IStoryBattleArgs? BattleArgs { get; set; }
        /// <summary>Not 0: the story goes on after its battle.</summary>
        public int ResumeCommandIndex { get; set; }
        /// <summary>The next story follows without a question.</summary>
        public bool IsContinuous { get; set; }
    }

    public const SceneType StoryAdvSceneType = SceneType.StoryAdv;

    public override SceneType SceneType => StoryAdvSceneType;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new StoryAdvFacilitator(sceneArgs as SceneArgs ?? new(), sceneRoot);

    public static void ToNextScene(SceneArgs args) => SceneManager.MoveTo(StoryAdvSceneType, args).Forget("story");

    public static void ToNextScene(PresenterType presenterType, StorySelectData? storyData, IStoryBattleArgs? args = null, int resumeCommandIndex = 0) =>
        ToNextScene(new() { ViewPresenterType = presenterType, StoryData = storyData ?? new(), BattleArgs = args, ResumeCommandIndex = resumeCommandIndex });
}
