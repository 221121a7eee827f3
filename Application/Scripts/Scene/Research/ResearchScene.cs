namespace Pelso.Scene.Research;

/// <summary>A training run, from its opening episode or from wherever it was left, to its closing episode.</summary>
public sealed class ResearchScene : SceneBase<ResearchScene>
{
    public const SceneType SceneTypeReserach = SceneType.ResearchIngame;

    /// <param name="run">none for the tutorial</param>
    /// <param name="isLoop">repeat mode has started it</param>
    public sealed class SceneArgs(ResearchModel? run, ResearchEpModel? opening, bool isLoop) : SceneArgsBase
    {
        public ResearchModel? ResearchModel => run;
        public ResearchEpModel? ResearchEpModel => opening;
        public bool IsLoop => isLoop;
    }

    public override SceneType SceneType => SceneTypeReserach;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new ResearchFacilitator(sceneArgs as SceneArgs ?? new(null, null, false), sceneRoot);

    public static void ToNextScene(ResearchModel? run = null, ResearchEpModel? opening = null, bool isLoop = false) =>
        SceneManager.MoveTo(SceneTypeReserach, new SceneArgs(run, opening, isLoop)).Forget("run");

    public static IResearchModelLog GetResearchLog(ResearchModel run) => new ResearchProgressUserData.DataLog(run);
}
