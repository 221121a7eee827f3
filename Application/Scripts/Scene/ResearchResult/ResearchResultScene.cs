using Pelso.SystemManager.HttpRequest.Research;

namespace Pelso.Scene.ResearchResult;

/// <summary>What a run has brought: its stone, its drops, and everything that has risen.</summary>
public sealed class ResearchResultScene : SceneBase<ResearchResultScene>
{
    public override SceneType SceneType => SceneType.ResearchResult;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new ResearchResultFacilitator(sceneArgs as SceneArgs, sceneRoot);

    public static void ToNextScene(bool isLoop) => SceneManager.MoveTo(SceneType.ResearchResult, new SceneArgs(isLoop)).Forget("result of the run");

    /// <summary>The screen is entered with the repeat flag alone; its presenter asks the server for the rest.</summary>
    public sealed class SceneArgs(bool isLoop) : SceneArgsBase
    {
        /// <param name="supportCards">the player's own, without a borrowed one</param>
        public SceneArgs(APIResearchResult.Result result, CResearchArea area, CardModel mainCard, List<CardModel> supportCards) : this(false) =>
            (ResearchEndResult, Area, MainCard, SupportCards) = (result, area, mainCard, supportCards);

        public APIResearchResult.Result? ResearchEndResult { get; }
        public ChaostoneModel? CreateChaostoneModel => ResearchEndResult?.CreatedChaostoneModel;
        public CResearchArea Area { get; }
        public CardModel? MainCard { get; }
        public List<CardModel> SupportCards { get; } = [];
        public bool IsLoop => isLoop;
    }
}
